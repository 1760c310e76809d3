export { type FindItem, FindListLevel, type FoundThing } from './find-list-level.ts';
export { type FindListRules, findListRules } from './rules.ts';
