export { default } from '#bundles/level_vomtra_beach/sounds';
