/** How each piece of a place is shown in a picture. */
export type Trick = 'turned' | 'small';

/** The number of its look, and perhaps what is done to it. */
export type Shown = number | readonly [look: number, trick: Trick];

/** By the names of the switches; those left out have their usual look, 0. */
export type State = Record<string, Shown>;

type Scale = readonly [x: number, y: number];

/** Around the middle of its foot: it stands where it stood. */
const scales: Record<Trick, Scale> = { turned: [-1, 1], small: [0.72, 0.72] };
const AS_DRAWN: Scale = [1, 1];

export const lookOf = (shown: Shown = 0): number => (typeof shown === 'number' ? shown : shown[0]);

export const scaleOf = (shown: Shown = 0): Scale => (typeof shown === 'number' ? AS_DRAWN : scales[shown[1]]);
