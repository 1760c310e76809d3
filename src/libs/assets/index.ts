export type { Atlas, AtlasFrame } from './atlas.ts';
export * as EngineUtil from './engine-util.ts';
