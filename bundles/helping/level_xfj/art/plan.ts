/** How the pieces of the plane lie on each other; they are all drawn in one frame. The rearmost first. */
type Box = readonly [left: number, top: number, width: number, height: number];

export const boxes = {
  farWing: [264, 28, 126, 80],
  ribs: [18, 86, 600, 164],
  welds: [60, 130, 490, 80],
  tank: [244, 164, 134, 70],
  blackBox: [134, 124, 78, 52],
  wheels: [166, 218, 382, 101],
  base: [50, 172, 560, 72],
  top: [0, 20, 612, 186],
  seam: [70, 168, 500, 12],
  door: [428, 114, 52, 92],
  wing: [214, 180, 202, 134],
  paint: [0, 20, 612, 296],
  engine: [334, 202, 108, 56],
  propeller: [434, 174, 30, 108],
} satisfies Record<string, Box>;

export type PieceName = keyof typeof boxes;

/** The middle of a box, from the middle of the plane's foot, y up. */
export const placeOf = ([left, top, width, height]: Box): [x: number, y: number] => [
  left + width / 2 - 320,
  317 - top - height / 2,
];

export const places = Object.fromEntries(Object.entries(boxes).map(([name, box]) => [name, placeOf(box)])) as Record<
  PieceName,
  [x: number, y: number]
>;

/** What the finished plane can lose is drawn apart from its body. */
export const loose = {
  body: [0, 20, 612, 226],
  wheel: [168, 218, 56, 101],
  noseWheel: [490, 218, 56, 101],
  door: boxes.door,
  wing: boxes.wing,
  engine: boxes.engine,
  propeller: boxes.propeller,
} satisfies Record<string, Box>;
