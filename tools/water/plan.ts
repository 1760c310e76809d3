/** How hard each puzzle is to be, and how many colours it may have. */

/** Within each ten: up to a small summit, down to take breath, up to a higher one, and down again. */
const WAVE = [-0.1, -0.04, 0.02, 0.08, -0.16, -0.06, 0, 0.06, 0.14, -0.2];

/** From so many puzzles on there may be one colour more than before. */
const NEW_COLOURS = [3, 4, 8, 13, 19, 26, 40, 70, 120];

/** From here on two colours are no question any more. */
const NEVER_TWO = 5;

/** As long as a short break lasts, and half of that where the wave goes down. */
const LONGEST = 36;

export interface Wanted {
  /** See `riskOf`. */
  risk: number;
  colours: [least: number, most: number];
  mostPours: number;
}

export function wantedAt(number: number): Wanted {
  const rise = 0.9 * (1 - Math.exp(-number / 100));
  const wave = WAVE[(number - 1) % WAVE.length]!;
  // The first steps are small ones.
  const swing = wave * Math.min(1, number / 40);
  const isRest = wave < -0.12;
  const most = 1 + NEW_COLOURS.filter(from => number >= from).length - (isRest && number > 30 ? 2 : 0);
  return {
    risk: Math.min(0.97, Math.max(0, rise + swing)),
    colours: [Math.max(number < NEVER_TWO ? 2 : 3, Math.ceil(most * 0.6)), most],
    mostPours: Math.min(isRest ? LONGEST * 0.6 : LONGEST, 5 + 0.7 * number),
  };
}
