export { type FindItem, FindListLevel } from './find-list-level.ts';
export { type FindListRules, findListRules } from './rules.ts';
