/** How feet go: what each of them does in a round of walking or running. */
export const legs = ['nearFore', 'farFore', 'nearHind', 'farHind'] as const;
export type Leg = (typeof legs)[number];

export interface Gait {
  /** In hundredths of the leg. */
  stride: number;
  lift: number;
  /** Share of the round for which a foot stands. */
  stands: number;
  /** When each foot comes down. */
  order: Record<Leg, number>;
}

/** Ahead of its place, and up. */
export type Step = readonly [x: number, y: number];

export function stepOf({ stride, lift, stands, order }: Gait, leg: Leg, phase: number): Step {
  const time = (phase - order[leg] + 1) % 1;
  if (time < stands) return [stride * (0.5 - time / stands), 0];
  const swing = (time - stands) / (1 - stands);
  return [stride * (-0.5 + (1 - Math.cos(swing * Math.PI)) / 2), lift * Math.sin(swing * Math.PI) ** 0.8];
}

export const walking: Gait = {
  stride: 46,
  lift: 15,
  stands: 0.62,
  order: { nearHind: 0, nearFore: 0.25, farHind: 0.5, farFore: 0.75 },
};
export const running: Gait = {
  stride: 96,
  lift: 30,
  stands: 0.36,
  order: { nearHind: 0, nearFore: 0.42, farHind: 0.1, farFore: 0.54 },
};
