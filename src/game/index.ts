export * from './find-list/index.ts';
export * from './input/index.ts';
export * from './level/index.ts';
export * from './level-ctrl/index.ts';
export { circle } from './parts/circle.ts';
export { FindSlot } from './parts/find-slot.ts';
export { moveFound } from './parts/move-found.ts';
export * from './results/index.ts';
export * from './screens/index.ts';
