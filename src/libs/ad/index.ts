export * from './ad-config.ts';
export * from './ad-model.ts';
