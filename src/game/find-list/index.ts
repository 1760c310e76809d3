export * as flights from './flights.ts';
export type { FoundThing } from './found-thing.ts';
export { SCROLL_SECONDS, scrollToFind } from './scroll-to-find.ts';
