export { ADManager, type AdListener } from './ad/manager.ts';
export { CoreManager } from './core/manager.ts';
export { Define } from './define.ts';
export { GameLogic, type VideoResult } from './game-logic.ts';
export { type OwnPages, ownPages } from './own-pages.ts';
export { PayManager, PayStatus } from './pay/manager.ts';
export type { PublisherSdk } from './sdk.ts';
export { settings } from './settings.ts';
export { TaskTimer } from './task-timer.ts';
