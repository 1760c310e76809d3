export * from './fragment-base.ts';
export * from './page-base.ts';
export * from './scene-base.ts';
export * from './scene-manager.ts';
