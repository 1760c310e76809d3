/** Rows of tubes, as large as their room allows. Everything is measured from its middle. */
import type { Size } from '#engine';
import { tube } from '../water/tube.ts';

const BETWEEN = 30;
const BETWEEN_ROWS = 72;
/** A tube that pours into the uppermost row rises so far above it. */
const ABOVE = 110;
const LARGEST = 1.35;
/** The boards reach so far beyond the outermost tubes. */
const BESIDE = 22;

export interface Arrangement {
  scale: number;
  /** Of all boards. */
  width: number;
  /** Of each row: where its tubes stand, and the middle of each. */
  rows: { y: number; tubes: number[] }[];
}

const widthOf = (tubes: number): number => tubes * (tube.width + BETWEEN) - BETWEEN;

/** The first row keeps room for one more tube. */
export function arrange(lengths: readonly number[], room: Size, spare: number): Arrangement {
  const width = Math.max(...lengths.map((length, row) => widthOf(row ? length : length + spare))) + 2 * BESIDE;
  const height = lengths.length * (tube.height + BETWEEN_ROWS) - BETWEEN_ROWS + ABOVE;
  const scale = Math.min(LARGEST, room.width / width, room.height / height);
  const top = Math.min((height - ABOVE) / 2, room.height / 2 / scale - ABOVE);
  return {
    scale,
    width,
    rows: lengths.map((length, row) => ({
      y: top - tube.height - row * (tube.height + BETWEEN_ROWS),
      tubes: Array.from(
        { length },
        (_, index) => (index + 0.5) * (tube.width + BETWEEN) - (widthOf(length) + BETWEEN) / 2,
      ),
    })),
  };
}
