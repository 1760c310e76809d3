import { beforeEach, expect, test } from 'vitest';
import type { RankBand } from '#core/config/tables';
import { seedRandom } from '#engine/random';
import { formatRank, makeRanking, type Outcome, type Ranking } from './ranking.ts';

const bands: RankBand[] = [
  { rangeLevel: [0, 5], rangeRank: [3, 88], rangeWin: [2, 6], rangeAi3: [1, 2] },
  { rangeLevel: [6, 50], rangeRank: [89, 360], rangeWin: [8, 24], rangeAi3: [1, 3] },
];
const names = ['晚风', '爱笑的小满', '星星收集员们'];

const rankingOf = (outcome: Outcome, rank: number, passed = 20): Ranking =>
  makeRanking({ name: '我', outcome, passed, levels: 40, rank }, 1, bands, names);

/** One ranking for each number of places that can be moved. */
function oneOfEach(outcome: Outcome): Ranking[] {
  const found: Ranking[] = [];
  while (found.filter(Boolean).length < 3) {
    const ranking = rankingOf(outcome, 200);
    found[ranking.places] = ranking;
  }
  return found;
}

beforeEach(() => seedRandom(5));

/** Ranks from the top, measured from the player's own. */
const orders: [Outcome, before: number[][]][] = [
  [
    'win',
    [
      [-2, -1, 0],
      [-1, 1, 0],
      [1, 2, 0],
    ],
  ],
  [
    'loss',
    [
      [0, 1, 2],
      [0, -1, 1],
      [0, -2, -1],
    ],
  ],
];

test.each(orders)('after a %s the rows stand so that the moves sort them', (outcome, before) => {
  const rankings = oneOfEach(outcome);
  expect(rankings.map(({ rank, entries }) => entries.map(entry => entry.rank - rank))).toEqual(before);
  for (const { entries } of rankings) {
    const sorted = [...entries].sort((one, other) => one.rank - other.rank);
    for (const [index, { count }] of sorted.slice(1).entries()) expect(count).toBeLessThan(sorted[index]!.count);
  }
});

test('wins better the rank up to the best of the band, losses worsen it', () => {
  let rank = 360;
  const ranks = Array.from({ length: 60 }, () => {
    rank = rankingOf('win', rank).rank;
    return rank;
  });
  expect(ranks).toEqual([...ranks].sort((one, other) => other - one));
  expect(rank).toBe(89);
  for (let round = 0; round < 20; round++) expect(rankingOf('win', 12).rank).toBe(12);
  while (rank === 89) rank = rankingOf('loss', rank).rank;
  expect(rank).toBeGreaterThan(89);
});

test('a player without a rank, or from a worse band, gets one of the band', () => {
  for (let round = 0; round < 50; round++) {
    expect(rankingOf('win', 0).rank).toSatisfy(rank => rank >= 89 && rank <= 360);
    expect(rankingOf('win', 9000).rank).toSatisfy(rank => rank >= 360 - 48 && rank <= 360);
    expect(rankingOf('win', 9000, 38).rank).toSatisfy(rank => rank >= 88 - 12 && rank <= 88);
  }
});

test('long names are cut, and nobody has passed less than nothing', () => {
  const rivals = Array.from({ length: 50 }, () => rankingOf('loss', 0, 0).entries.slice(1)).flat();
  expect(new Set(rivals.map(rival => rival.name))).toEqual(new Set(['晚风', '爱笑的小满', '星星收集员...']));
  expect(Math.min(...rivals.map(rival => rival.count))).toBe(0);
});

test.each([
  [1000, '1000'],
  [1001, '1.0k+'],
  [1500, '1.5k+'],
  [9999, '10.0k+'],
  [10_000, '1.0w+'],
  [123_456, '12.3w+'],
])('rank %i reads %s', (rank, text) => {
  expect(formatRank(rank)).toBe(text);
});
