/** What makes a pair of pictures fair: each difference can be seen, and each can be tapped by itself. */
import { pictureSize } from '#art/differences/size';
import type { State } from '#art/differences/state';
import type { Scenery } from './scenery.ts';
import { amountSeen, type Box, compare, contrast, type Distances, differing } from './sight.ts';

export interface Region extends Box {
  /** The switch that differs there. */
  name: string;
}

export interface Puzzle {
  up: State;
  down: State;
  regions: Region[];
}

/** A finger's breadth on a small phone. */
export const FINGER = 80;

/** `amountSeen` of what is easily overlooked. Eyes find faces and words by themselves. */
const LEAST = { thing: 220, read: 160 } as const;
const LEAST_CONTRAST = 5;

/** `generosity` above 1 asks for more than that. */
export function isPlain(seen: number, contrast: number, isRead = false, generosity = 1): boolean {
  return seen >= (isRead ? LEAST.read : LEAST.thing) * generosity && contrast >= LEAST_CONTRAST * generosity;
}

export const overlap = (one: Box, other: Box): boolean =>
  one.x < other.x + other.width &&
  other.x < one.x + one.width &&
  one.y < other.y + other.height &&
  other.y < one.y + one.height;

/** `read` names the switches that are faces or words. */
export function faultsOf({ up, down, regions }: Puzzle, scenery: Scenery, read: ReadonlySet<string>): string[] {
  const [above, below] = [scenery.shoot(up), scenery.shoot(down)];
  const distances = compare(above, below);
  const faults = regions.flatMap(region => {
    const { name } = region;
    const seen = amountSeen(distances, region);
    return [
      ...(isPlain(seen, contrast(above, below, region), read.has(name)) ? [] : [`${name} is hardly seen`]),
      ...(isTappable(region) ? [] : [`${region.name} is hardly tapped`]),
    ];
  });
  for (const [index, one] of regions.entries()) {
    for (const other of regions.slice(index + 1)) {
      if (overlap(one, other)) faults.push(`${one.name} overlaps ${other.name}`);
    }
  }
  const strays = countOutside(distances, regions);
  return strays ? [...faults, `${strays} pixels differ beside them`] : faults;
}

const isTappable = ({ x, y, width, height }: Box): boolean =>
  width >= FINGER &&
  height >= FINGER &&
  x >= 0 &&
  y >= 0 &&
  x + width <= pictureSize.width &&
  y + height <= pictureSize.height;

function countOutside(distances: Distances, regions: Box[]): number {
  let count = 0;
  for (const [x, y] of differing(distances)) {
    if (!regions.some(region => overlap(region, { x, y, width: 1, height: 1 }))) count += 1;
  }
  return count;
}
