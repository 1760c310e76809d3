export { default } from '#bundles/hidden/level_vomtra_beach/sounds';
