export * from './audio-manager.ts';
export * from './audio-model.ts';
