/** Where things are in the three rooms. */
type Place = [x: number, y: number];

/** Of what can be haunted: its middle, by the id of the find. */
export const places = {
  // The living room.
  6: [150, 196],
  7: [290, 530],
  8: [134, 846],
  9: [622, 386],
  10: [512, 742],
  14: [400, 214],
  // The bedroom.
  1: [90, 392],
  2: [330, 180],
  3: [574, 512],
  4: [672, 456],
  5: [330, 684],
  // The nursery.
  11: [360, 306],
  12: [112, 566],
  13: [600, 580],
} satisfies Record<number, Place>;

/** Where feet and furniture stand. */
export const floor = {
  sofa: [290, 672],
  man: [290, 682],
  television: [622, 556],
  table: [512, 848],
  wardrobe: [90, 566],
  bed: [330, 716],
  bedside: [574, 650],
  mirror: [672, 596],
  crib: [360, 712],
  chair: [112, 708],
  ghost: [600, 720],
} satisfies Record<string, Place>;
