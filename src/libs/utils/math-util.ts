/** Sorting by a numeric key, rounding, random numbers over ranges and weights, and angles. */
import { random } from '#engine/random';

export const SortOrder = { ASC: 0, DESC: 1 } as const;
export type SortOrder = (typeof SortOrder)[keyof typeof SortOrder];

export const SortAlgorithm = { SYSTEM: 0, BUBBLE: 1, DICHOTOMY: 2, INSERTION: 3 } as const;
export type SortAlgorithm = (typeof SortAlgorithm)[keyof typeof SortAlgorithm];

/** Above 0 when the first element belongs after the second. */
type Compare<T> = (first: T, second: T) => number;

function compareBy<T>(key: string | undefined, order: SortOrder): Compare<T> {
  const keyOf = (element: T): number => Number((element && key ? element[key as keyof T] : element) || 0);
  const direction = order === SortOrder.ASC ? 1 : -1;
  return (first, second) => direction * (keyOf(first) - keyOf(second));
}

function bubble<T>(list: T[], compare: Compare<T>): T[] {
  // Behind the last swap of a pass everything is in place.
  for (let bound = list.length; bound > 1; ) {
    let lastSwap = 0;
    for (let index = 1; index < bound; index++) {
      if (compare(list[index - 1], list[index]) <= 0) continue;
      [list[index - 1], list[index]] = [list[index], list[index - 1]];
      lastSwap = index;
    }
    bound = lastSwap;
  }
  return list;
}

function dichotomy<T>(list: T[], compare: Compare<T>): T[] {
  if (list.length < 2) return list;
  const middle = Math.floor(list.length / 2);
  const pivot = list[middle];
  const before: T[] = [];
  const after: T[] = [];
  list.forEach((element, index) => {
    if (index === middle) return;
    // Equal elements stay on their side of the pivot.
    const place = compare(element, pivot) || index - middle;
    (place > 0 ? after : before).push(element);
  });
  return [...dichotomy(before, compare), pivot, ...dichotomy(after, compare)];
}

function insertion<T>(list: T[], compare: Compare<T>): T[] {
  for (let index = 1; index < list.length; index++) {
    const [moving] = list.splice(index, 1);
    let place = index;
    while (place > 0 && compare(list[place - 1], moving) > 0) place--;
    list.splice(place, 0, moving);
  }
  return list;
}

/** Sorts in place, save for DICHOTOMY, which leaves the list alone and answers with a new one. */
export function sort<T>(
  list: T[],
  key?: string,
  order: SortOrder = SortOrder.ASC,
  algorithm: SortAlgorithm = SortAlgorithm.SYSTEM,
): T[] {
  if (list.length < 2) return list;
  const compare = compareBy<T>(key, order);
  switch (algorithm) {
    case SortAlgorithm.SYSTEM:
      return list.sort(compare);
    case SortAlgorithm.BUBBLE:
      return bubble(list, compare);
    case SortAlgorithm.DICHOTOMY:
      return dichotomy(list, compare);
    case SortAlgorithm.INSERTION:
      return insertion(list, compare);
    default:
      return list;
  }
}

export const toFixed = (value: number, decimals: number): number => Number(value.toFixed(decimals));

export const getRandom = (): number => random();
export const getAreaRandom = (min: number, max: number): number => min + getRandom() * (max - min);

/** Both ends are drawn half as often as each number between them; `getRandomInt` is even. */
export const getIntAreaRandom = (min: number, max: number): number => min + Math.round(getRandom() * (max - min));

export function getRandomInt(min: number | [min: number, max: number], max?: number): number {
  const [low, high] = Array.isArray(min) ? min : [min, max!];
  return Math.floor(getRandom() * (high - low + 1)) + low;
}

/** The first and the last element are drawn half as often as the others. */
export const getRandomFormArr = <T>(list: T[]): T | undefined => list[getIntAreaRandom(0, list.length - 1)];

export function getAreasRandom(areas: [min: number, max: number][]): number | undefined {
  const area = getRandomFormArr(areas);
  return area && getAreaRandom(...area);
}

/** The index drawn by weight; 0 when nothing can be drawn. */
export function getArrIndex(weights: number[]): number {
  const drawn = getAreaRandom(
    0,
    weights.reduce((sum, weight) => sum + weight, 0),
  );
  let total = 0;
  const index = weights.findIndex(weight => {
    total += weight;
    return drawn < total;
  });
  return Math.max(index, 0);
}

/** The same direction as an angle in [0, 360). */
export const getMinRotate = (angle: number): number => ((angle % 360) + 360) % 360;

export const angle2Radians = (angle: number): number => (angle * Math.PI) / 180;
