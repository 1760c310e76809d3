export { reported } from './game-report.ts';
export { LOAD_FAILED, levelCtrl, type OpenableRow } from './level-ctrl.ts';
export * from './level-lists.ts';
export * from './modes.ts';
export { openLevel } from './open-level.ts';
export type { RankRow } from './ranks.ts';
