export { default } from '#bundles/level_vomtra_lanterns/sounds';
