export * from './audio-model.ts';
