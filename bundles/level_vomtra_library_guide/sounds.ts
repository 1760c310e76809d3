export { default } from '#bundles/level_vomtra_library/sounds';
