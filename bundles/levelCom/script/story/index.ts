export * from './behind-black.ts';
export * from './caption.ts';
export * from './choice-panel.ts';
export * from './plot-level.ts';
export * from './read-out.ts';
export * from './take-photo.ts';
export { thumbRests } from './thumb-rest.ts';
