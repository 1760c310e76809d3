export { default } from '#bundles/level_vomtra_kitchen/sounds';
