export { default } from '#bundles/level_vomtra_toys/sounds';
