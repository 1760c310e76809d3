/** Where things are in the hall, for its picture and for what lies over it. */
type Place = [x: number, y: number];

export const places = {
  banner: [375, 60],
  screen: [375, 176],
  /** On the left; its twin is as far from the right. */
  spotlight: [88, 128],
  loudspeaker: [70, 438],
  /** Where feet stand. */
  drums: [214, 436],
  star: [376, 446],
  cooling: [552, 440],
  crowd: [375, 548],
  table: [128, 724],
  seat: [376, 738],
  phone: [614, 744],
  /** Only where there is straw. */
  chick: [560, 868],
} satisfies Record<string, Place>;
