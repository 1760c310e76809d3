export * from './load-scene-base.ts';
