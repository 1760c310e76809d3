/** Where things are on the yacht, for the picture of it and for what lies over it. */
type Place = [x: number, y: number];

export const places = {
  island: [104, 318],
  /** Where its lower corner meets the mast. */
  sail: [424, 402],
  flag: [646, 262],
  wall: [548, 408],
  /** Where feet stand on the deck. */
  lounger: [134, 488],
  chair: [262, 490],
  wheel: [354, 490],
  hull: [178, 566],
  ring: [336, 566],
  portholes: [500, 566],
  engine: [676, 668],
} satisfies Record<string, Place>;
