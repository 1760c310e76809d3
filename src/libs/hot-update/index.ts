export * from './hot-update-manager.ts';
export * from './newest-version.ts';
export { SEARCH_PATHS } from './version-folders.ts';
