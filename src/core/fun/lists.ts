import { random } from '#engine/random';

/** Compares as text, so that 1 and "1" are the same; a listed text with commas matches by its parts too. */
export function inArray(list: readonly unknown[] | null | undefined, value: unknown): boolean {
  return !!list?.length && `,${list.join(',')},`.includes(`,${value},`);
}

export const inArrayIdx = <Item>(list: readonly Item[], value: Item): number => list.indexOf(value);

/** A whole number from `min` to `max`, both included but half as likely as those between; -1 when they are swapped. */
export function Range(min: number, max: number): number {
  if (min > max) return -1;
  return min === max ? min : Math.round(random() * (max - min) + min);
}

/** A whole number from `min` up to, but without, `max`. */
export const intRange = (min: number, max: number): number => Math.floor(min + random() * (max - min));

/** Copies each record of the list, one level deep; lists in it become records by index. */
export function arrayDeepCopy<Item>(list: readonly Item[] | null | undefined): Item[] {
  if (!Array.isArray(list)) return [];
  return list.map(item => (typeof item === 'object' ? { ...item } : item));
}

/** That many different items by chance; the list itself when it holds no more. */
export function randomSelectArr<Item>(list: Item[], count: number): Item[] {
  if (count < 0) return [];
  return list.length <= count ? list : shuffle([...list]).slice(0, count);
}

/** A new list in random order. The one given is emptied. */
export function shuffle<Item>(list: Item[]): Item[] {
  const shuffled: Item[] = [];
  while (list.length) shuffled.push(...list.splice(intRange(0, list.length), 1));
  return shuffled;
}
