export { reported } from './game-report.ts';
export { LOAD_FAILED, levelController, levelCtrl, type OpenableRow } from './level-ctrl.ts';
export { bundlesOf, fetchLevel, fetchRest, loadLevelFiles, loadRowFiles, placeBundle } from './level-files.ts';
export * from './level-lists.ts';
export * from './modes.ts';
export { openLevel } from './open-level.ts';
export type { ServerRank } from './ranks.ts';
export { restOtherLevels } from './rest-others.ts';
export { refundStamina, staminaWait } from './stamina.ts';
