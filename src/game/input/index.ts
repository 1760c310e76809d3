export { giveWay, settle } from './give-way.ts';
export { levelDrag } from './level-drag.ts';
export { levelFault } from './level-fault.ts';
export { levelItem } from './level-item.ts';
export { levelMap } from './level-map.ts';
export { levelNoramlClick } from './level-normal-click.ts';
export { levelPzlDrag, type PuzzleButton } from './level-pzl-drag.ts';
export { keepCovered, largestScale } from './map-frame.ts';
export { MoveCode } from './move-codes.ts';
