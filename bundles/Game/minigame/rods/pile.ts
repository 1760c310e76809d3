export const stickSize = [620, 50] as const;

interface Stick {
  layer: number;
  at: [x: number, y: number];
  angle: number;
  /** The other end goes first. */
  backwards?: boolean;
}

/** The lowest first. Every stick lies across all of the next layer. */
export const rods: Stick[] = [
  { layer: 0, at: [0, -196], angle: 3 },
  { layer: 1, at: [-250, 66], angle: 86, backwards: true },
  { layer: 1, at: [96, 70], angle: 93 },
  { layer: 2, at: [6, 226], angle: -4, backwards: true },
  { layer: 2, at: [-4, -78], angle: 2 },
  { layer: 3, at: [-46, 64], angle: 95 },
  { layer: 4, at: [8, 40], angle: -5, backwards: true },
  { layer: 5, at: [236, 62], angle: 87 },
  { layer: 5, at: [-150, 60], angle: 97 },
  { layer: 6, at: [0, 130], angle: 4 },
];
