/** All that can differ in a place. */
import { pictureSize } from '#art/differences/size';
import { FINGER, isPlain, type Region } from './puzzle.ts';
import type { Scenery } from './scenery.ts';
import { amountSeen, type Box, boxAround, compare, contrast, countSpots, glance } from './sight.ts';

export interface SwitchInfo {
  name: string;
  looks: number;
  jokes: number[];
  isRead: boolean;
  isSign?: boolean;
  /** What lies there in each look, when it is nothing but that. */
  things?: string[];
}

export interface Difference {
  name: string;
  looks: readonly [number, number];
  region: Region;
  isJoke: boolean;
  /** There in one picture, and not in the other. */
  isGone: boolean;
  /** Something else lies there, and that is all. */
  isThing: boolean;
  /** From 0, what is seen at a glance, to 1, what takes a second look. */
  slyness: number;
}

/** Whoever changes a drawing a little later on need not make all puzzles anew. */
const GENEROSITY = 1.2;
/** How much more it strikes the eye when something is not there at all. */
const GONE = 2;
/** Half of the picture has changed: nothing to search for. */
const MOST_SEEN = 7000;
/** Around what differs. */
const MARGIN = 8;

export function findDifferences(scenery: Scenery, switches: SwitchInfo[]): Difference[] {
  const found = switches.flatMap(info => pairsOf(info).flatMap(looks => differenceOf(scenery, info, looks) ?? []));
  found.sort((one, other) => other.striking - one.striking);
  return found.map(({ striking, ...difference }, rank) => ({ ...difference, slyness: rank / (found.length - 1) }));
}

function pairsOf({ looks }: SwitchInfo): [number, number][] {
  const numbers = Array.from({ length: looks }, (_, look) => look);
  return numbers.flatMap(one => numbers.slice(one + 1).map((other): [number, number] => [one, other]));
}

function differenceOf(
  scenery: Scenery,
  { name, isRead, jokes, things }: SwitchInfo,
  looks: readonly [number, number],
): (Omit<Difference, 'slyness'> & { striking: number }) | null {
  const [one, other] = [scenery.shoot({ [name]: looks[0] }), scenery.shoot({ [name]: looks[1] })];
  const distances = compare(one, other);
  const box = boxAround(distances);
  const seen = amountSeen(distances);
  if (!box || seen > MOST_SEEN || countSpots(distances) > 1) return null;
  const region = regionAround(name, box);
  if (!isPlain(seen, contrast(one, other, region), isRead, GENEROSITY)) return null;
  const isJoke = looks.some(look => jokes.includes(look));
  const isGone = looks.some(look => !scenery.sizeOf(name, look));
  const striking = glance(one, other) * (isGone ? GONE : 1);
  return { name, looks, region, isJoke, isGone, isThing: !!things, striking };
}

export function regionAround(name: string, { x, y, width, height }: Box): Region {
  const along = (start: number, length: number, whole: number) => {
    const side = Math.max(FINGER, length + 2 * MARGIN);
    const from = Math.round(start + length / 2 - side / 2);
    return [Math.max(0, Math.min(from, whole - side)), Math.min(side, whole)] as const;
  };
  const [left, wide] = along(x, width, pictureSize.width);
  const [top, high] = along(y, height, pictureSize.height);
  return { name, x: left, y: top, width: wide, height: high };
}
