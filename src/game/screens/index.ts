export { Cover } from './cover.ts';
export { Drift } from './drift.ts';
export * from './effects.ts';
export { HomeScreen } from './home-screen.ts';
export * from './level-popup.ts';
export * from './rewards.ts';
export * from './stamina-bar.ts';
export { Sway } from './sway.ts';
export * from './toast-screen.ts';
