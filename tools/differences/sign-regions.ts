/** Whoever sees that a sign differs taps anywhere on it, not just on the word that has changed. */
import { overlap, type Region } from './puzzle.ts';
import type { Box } from './sight.ts';

/** `signsOf` tells where the sign of a region is, in both pictures; there is none for all that is no sign. */
export function coverSigns(regions: Region[], signsOf: (name: string) => Box[]): Region[] {
  const covering = [...regions];
  for (const [index, region] of regions.entries()) {
    const others = covering.filter((_, other) => other !== index);
    covering[index] = signsOf(region.name).reduce<Region>((grown, sign) => reachOver(sign, grown, others), region);
  }
  return covering;
}

/** Sideways first, as words are wide. */
const reachOver = (sign: Box, region: Region, others: Box[]): Region =>
  stretch(stretch(region, sign, others, 'x', 'width'), sign, others, 'y', 'height');

/** Both ends move outwards until the sign is covered or another region is in the way. */
function stretch(region: Region, sign: Box, others: Box[], start: 'x' | 'y', length: 'width' | 'height'): Region {
  const endOf = (box: Box) => box[start] + box[length];
  let from = Math.min(region[start], sign[start]);
  let to = Math.max(endOf(region), endOf(sign));
  for (const other of others) {
    if (!overlap(other, { ...region, [start]: from, [length]: to - from })) continue;
    if (other[start] < region[start]) from = endOf(other);
    else to = other[start];
  }
  return { ...region, [start]: from, [length]: to - from };
}
