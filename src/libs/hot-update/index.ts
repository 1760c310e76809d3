export * from './hot-update-manager.ts';
export * from './newest-version.ts';
export { keepVersion, updateItems } from './version-folders.ts';
