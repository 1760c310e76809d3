import type { Units } from '#bundles/puzzles/level_watersort/rules/pouring';

/** Puzzles that differ only in the order of their tubes, and in which colours they have, give the same text. */
export function patternOf(tubes: readonly Units[]): string {
  const heights = new Map<number, string>();
  for (const height of [0, 1, 2, 3]) {
    for (const tube of tubes) {
      const colour = tube[height];
      if (colour !== undefined) heights.set(colour, (heights.get(colour) ?? '') + height);
    }
  }
  return tubes
    .map(tube => tube.map(colour => heights.get(colour)).join('-'))
    .sort()
    .join();
}
