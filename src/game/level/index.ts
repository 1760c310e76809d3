export type { Beat, Script } from './beat.ts';
export { levelBase } from './level-base.ts';
export { isTimeHeld, type LevelScreen, levelScreen, type OpenRow, type SlotResult } from './level-screen.ts';
export { closingSeconds, Type_level } from './level-services.ts';
export { onceRead } from './once-seen.ts';
export { drawPen } from './pen-mark.ts';
export type { Turn } from './turn.ts';
