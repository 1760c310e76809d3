export { type FindItem, FindListLevel, type FoundThing } from './find-list-level.ts';
export * as flights from './flights.ts';
export { type FindListRules, findListRules, freeTapRules, scrollToFind } from './rules.ts';
