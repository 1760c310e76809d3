/**
 * All that levels are made of, for their prefabs, classes and tests alike: `import { … } from '#kit'`. Nodes and their own
 * components come from `#engine`; drawings, sounds and lines, which the compiler reads, from `#art`.
 */
export * from '#art/parts';
export type { PartProps, Size } from '#art/parts/part';
export type { SpokenLine } from '#art/sound/lines';
export * from '#game';
export * from '#game/parts';
export * from './parts.ts';
export * from './script/index.ts';
