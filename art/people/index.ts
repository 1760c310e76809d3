/** People, animals and machines that move: see docs/figures.md. */
export * from './faces.ts';
export * from './figure.ts';
export * from './looks.ts';
export * from './motions.ts';
export * from './moves.ts';
export * from './person.ts';
export * from './portrait.tsx';
export type * from './pose.ts';
export * from './silhouette.tsx';
export * from './still.tsx';
export type * from './timeline.ts';
