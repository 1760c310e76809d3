export { type FindItem, FindListLevel, type FoundThing } from './find-list-level.ts';
export { type FindListRules, findListRules, scrollAt } from './rules.ts';
export { TalkingLevel } from './talking-level.ts';
