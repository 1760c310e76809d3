export * as flights from './flights.ts';
export { SCROLL_SECONDS, scrollToFind } from './scroll-to-find.ts';
