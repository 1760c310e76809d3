export { Cover } from './cover.ts';
export { Drift } from './drift.ts';
export * from './effects.ts';
export { GameHeading } from './game-heading.tsx';
export { Sway } from './sway.ts';
export * from './toast-screen.ts';
export { UnderHead } from './under-head.ts';
