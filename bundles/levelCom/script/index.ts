/**
 * What levels share: components to put on their nodes, and `GameUtil`. A level imports them from "#levelCom".
 *
 * Components that carry a number or a level's short name differ from the one they extend in a detail of that level.
 */
export * from './drag/drag-and-return.ts';
export * from './drag/framed-glass.ts';
export * from './drag/latched-drag.ts';
export * from './drag/level-drag.ts';
export * from './drag/level-move.ts';
export * from './drag/press.ts';
export * from './drag/returning-prop.ts';
export * from './drag/tap-or-drag.ts';
export * from './drag/tray-drag.ts';
export { GameUtil } from './game-util/index.ts';
export * from './polygon-collider.ts';
export * from './small/fly-coin.ts';
export * from './small/num-scroll-effect.ts';
export * from './small/quick-click.ts';
export * from './small/shake.ts';
export * from './small/sprite-ex.ts';
export * from './small/text-label.ts';
export * from './small/through-input-events.ts';
export * from './surface/map-control.ts';
export * from './surface/scratch-tool.ts';
export * from './surface/touch-friction.ts';
export { DirectionType } from './swipe/directions.ts';
export * from './swipe/four-way-swipe.ts';
export * from './swipe/one-way-swipe.ts';
export * from './swipe/rotate.ts';
export * from './swipe/single-swipe.ts';
export type { Gate } from './touch-component.ts';
