import { shuffle } from '#core/fun/lists';
import { randomInt } from './numbers.ts';

/** That many by chance; a list that holds no more is given back itself, a longer one is emptied. */
export const randomSelectArr = <Item>(list: Item[], count: number): Item[] =>
  list.length <= count ? list : shuffle(list).reverse().slice(0, count);

/** Takes that many out of the list by chance. */
export const arrRandomArr = <Item>(list: Item[], count: number): Item[] =>
  Array.from({ length: count }, () => list.splice(randomInt(0, list.length - 1), 1)[0]!);

/** Mixes the list itself. */
export function arrRoust<Item>(list: Item[]): Item[] {
  for (let index = list.length - 1; index >= 0; index--) {
    const other = randomInt(0, list.length - 1);
    [list[index], list[other]] = [list[other]!, list[index]!];
  }
  return list;
}

/** The same values equally often, in any order; 1 and "1" are the same. */
export function compareArrayValueEqual(one: readonly unknown[], other: readonly unknown[]): boolean {
  const [first, second] = [one, other].map(list => list.map(String).sort()) as [string[], string[]];
  return first.length === second.length && first.every((value, index) => value === second[index]);
}
