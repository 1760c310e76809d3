/**
 * The ranking on the result screens. It is made up on the device: the player's own rank is kept and moves with every
 * win and loss, the rivals next to it are invented each time.
 */
import type { RankBand } from '#core/config/tables';
import { Range } from '#core/fun/lists';

export type Outcome = 'win' | 'loss';

export interface Standing {
  /** What the player is called. */
  name: string;
  outcome: Outcome;
  /** Levels that the player has passed, and all that there are. */
  passed: number;
  levels: number;
  /** From the last time; 0 for a player without a rank. */
  rank: number;
}

export interface RankEntry {
  own: boolean;
  rank: number;
  name: string;
  /** Passed levels. */
  count: number;
  /** Number of the picture, from 1. */
  icon: number;
}

export interface Ranking {
  /** To be kept. */
  rank: number;
  /** How many rivals the own row passes, or is passed by. */
  places: number;
  /** From the top, as they stand before anybody moves. */
  entries: RankEntry[];
}

export const OWN_ICONS = 3;
const RIVAL_ICONS = 100;

const LONGEST_NAME = 5;

const drawn = ([least, most]: number[]): number => Range(least!, most!);

/** The better the player, the fewer levels are left and the better the ranks of the band. */
function bandOf({ levels, passed }: Standing, bands: readonly RankBand[]): RankBand {
  const left = Math.max(0, levels - passed);
  return bands.find(band => band.rangeLevel[1]! >= left) ?? bands.at(-1)!;
}

/** Who has come into another band gets a rank of that band: a winner its last, a loser any. */
function startingRank({ outcome, rank }: Standing, { rangeRank }: RankBand): number {
  const last = rangeRank[1]!;
  if (!rank || (outcome === 'loss' && rank > last)) return drawn(rangeRank);
  return Math.min(rank, last);
}

export function makeRanking(
  standing: Standing,
  ownIcon: number,
  bands: readonly RankBand[],
  names: readonly string[],
): Ranking {
  const { outcome, passed, name } = standing;
  const isWin = outcome === 'win';
  const band = bandOf(standing, bands);
  const places = Range(0, 2);
  let rank = startingRank(standing, band);
  if (places) {
    const distance = places * drawn(band.rangeWin);
    const moved = Math.max(band.rangeRank[0]!, isWin ? rank - distance : rank + distance);
    // A rank from another mode may be better than this one's best: no win takes it away.
    rank = isWin ? Math.min(rank, moved) : moved;
  }

  const own: RankEntry = { own: true, rank, name, count: passed, icon: ownIcon };
  const ahead = isWin ? 2 - places : places;
  const rivals = rivalsAround(own, ahead, band).map(rival => ({
    ...rival,
    own: false,
    name: shortened(names[Range(0, names.length - 1)]!),
    icon: Range(1, RIVAL_ICONS),
  }));
  return { rank, places, entries: isWin ? [...rivals, own] : [own, ...rivals] };
}

/** Two, the better one first: it also has the more levels. */
function rivalsAround({ rank, count }: RankEntry, ahead: number, { rangeAi3 }: RankBand) {
  const distances = [-2, -1, 1, 2].slice(2 - ahead, 4 - ahead);
  const counts = distances.map(distance => count - Math.sign(distance) * drawn(rangeAi3));
  counts.sort((one, other) => other - one);
  return distances.map((distance, index) => ({ rank: rank + distance, count: Math.max(0, counts[index]!) }));
}

const shortened = (name: string): string => (name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name);

/** 1000 as it is, 1.5k+, 12.3w+. */
export function formatRank(rank: number): string {
  if (rank <= 1000) return String(rank);
  return rank < 10_000 ? `${(rank / 1000).toFixed(1)}k+` : `${(rank / 10_000).toFixed(1)}w+`;
}
