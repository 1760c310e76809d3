export * from './app-base.ts';
export * from './app-model.ts';
export * from './component-base.ts';
export * from './config-manager.ts';
export * from './event-manager.ts';
export * from './model-base.ts';
export * from './settle.ts';
export * from './surroundings.ts';
