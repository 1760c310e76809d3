export { FindSlot } from '../parts/find-slot.ts';
export { type FindItem, FindListLevel, type FoundThing } from './find-list-level.ts';
export { type FindListRules, findListRules, scrollAt } from './rules.ts';
export { TalkingLevel } from './talking-level.ts';
