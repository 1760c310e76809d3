export { default } from '#bundles/level_vomtra_market/sounds';
