/** All that can differ in a place. */
import { lookOf, type Shown, type Trick } from '#art/differences/shown';
import { pictureSize } from '#art/differences/size';
import { FINGER, isPlain, type Region, trickOf, turnsPlainly } from './puzzle.ts';
import type { Scenery } from './scenery.ts';
import { amountSeen, type Box, boxAround, compare, contrast, countSpots, glance } from './sight.ts';

export interface SwitchInfo {
  name: string;
  looks: number;
  jokes: number[];
  isRead: boolean;
  tricks: Trick[];
}

export interface Difference {
  name: string;
  looks: readonly [Shown, Shown];
  region: Region;
  isJoke: boolean;
  /** From 0, what is seen at a glance, to 1, what takes a second look. */
  slyness: number;
}

/** Whoever changes a drawing a little later on need not make all puzzles anew. */
const GENEROSITY = 1.2;
/** A cake that is turned round looks the same; a duck does not. */
const TRICK_GENEROSITY = { turned: 2.5, small: 2 } as const;
/** How much more or less it strikes the eye when something is still the same, or not there at all. */
const SAME = 0.3;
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

/** Any two looks, and each that is no joke beside itself with a trick. */
function pairsOf({ looks, jokes, tricks }: SwitchInfo): [Shown, Shown][] {
  const numbers = Array.from({ length: looks }, (_, look) => look);
  const others = numbers.flatMap(one => numbers.slice(one + 1).map((other): [Shown, Shown] => [one, other]));
  const serious = numbers.filter(look => !jokes.includes(look));
  return [...others, ...serious.flatMap(look => tricks.map((trick): [Shown, Shown] => [look, [look, trick]]))];
}

function differenceOf(
  scenery: Scenery,
  { name, isRead, jokes }: SwitchInfo,
  looks: readonly [Shown, Shown],
): (Omit<Difference, 'slyness'> & { striking: number }) | null {
  const [one, other] = [scenery.shoot({ [name]: looks[0] }), scenery.shoot({ [name]: looks[1] })];
  const distances = compare(one, other);
  const box = boxAround(distances);
  const seen = amountSeen(distances);
  if (!box || seen > MOST_SEEN || countSpots(distances) > 1) return null;
  const trick = trickOf(...looks);
  if (trick === 'turned' && !turnsPlainly(seen, scenery.sizeOf(name, lookOf(looks[0])), GENEROSITY)) return null;
  const generosity = trick ? TRICK_GENEROSITY[trick] : GENEROSITY;
  if (!isPlain(seen, contrast(one, other, box), isRead, generosity)) return null;
  const isJoke = !trick && looks.some(look => jokes.includes(lookOf(look)));
  const isGone = looks.some(look => !scenery.sizeOf(name, lookOf(look)));
  const striking = glance(one, other) * (trick ? SAME : isGone ? GONE : 1);
  return { name, looks, region: regionAround(name, box), isJoke, striking };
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
