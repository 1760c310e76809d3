/** For tests: see testing/play-levels.tsx. */
export * from './testing/play-levels.tsx';
