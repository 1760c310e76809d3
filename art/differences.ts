/** Places for spot the difference: see docs/spot-the-difference.md. */
export * from './differences/board.tsx';
export * from './differences/parts.ts';
export * from './differences/place.tsx';
export * from './differences/size.ts';
export type * from './differences/state.ts';
