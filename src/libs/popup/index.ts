export * from './popup-base.ts';
export * from './popup-manager.ts';
export * from './toast.ts';
export * from './web-page.ts';
