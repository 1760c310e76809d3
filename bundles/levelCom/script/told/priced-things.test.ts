import { expect, test } from 'vitest';
import { things as rent } from '../../../finding/level_fault_pkdmv/lines.ts';
import { things as flat } from '../../../finding/level_fault_tmmdh/lines.ts';
import { things as holiday } from '../../../finding/level_fault_wyfj/lines.ts';
import { things as petrol } from '../../../finding/level_fault_yjlb/lines.ts';
import type { PricedThings } from './priced-thing.ts';
import { PRICED_GOAL } from './sell.ts';

type Ids = readonly number[];

function* choices(ids: Ids, count: number): Generator<number[]> {
  if (!count) yield [];
  for (let first = 0; count && first <= ids.length - count; first++)
    for (const others of choices(ids.slice(first + 1), count - 1)) yield [ids[first]!, ...others];
}

/** `never` lists what cannot be had together. */
const levels: [string, PricedThings, needed: number, never: Ids[]][] = [
  ['the rent', rent, 100000, [[4, 5]]],
  [
    'the flat',
    flat,
    400000,
    [
      [12, 13],
      [14, 16],
      [15, 16],
    ],
  ],
  ['the holiday', holiday, 999, [[7, 8]]],
  ['the petrol', petrol, 100000, []],
];

test.each(levels)(
  '%s: what keeps the sum from coming out is regretted aloud, and nothing else',
  (_, things, needed, never) => {
    const ids = Object.keys(things).map(Number);
    const useful = new Set<number>();
    for (const chosen of choices(ids, PRICED_GOAL)) {
      const isPossible = !never.some(pair => pair.every(id => chosen.includes(id)));
      const sum = chosen.reduce((sum, id) => sum + things[id]!.price, 0);
      if (isPossible && sum >= needed) for (const id of chosen) useful.add(id);
    }
    expect(ids.filter(id => things[id]!.spoils)).toEqual(ids.filter(id => !useful.has(id)));
  },
);
