/** Where things are in the garden, for the pictures of it and for what lies over them. */
type Place = [x: number, y: number];

export const places = {
  /** Their middles. */
  sign: [320, 214],
  helicopter: [522, 148],
  medallion: [138, 350],
  poster: [504, 350],
  /** Where the sun hangs on its rail, and the moon. */
  day: [96, 78],
  night: [654, 78],
  /** Where feet, paws and trunks stand. */
  tree: [92, 716],
  gardener: [196, 762],
  throne: [332, 786],
  bag: [452, 830],
  lady: [532, 806],
  robe: [650, 716],
  hawker: [676, 560],
  gun: [104, 900],
  glass: [256, 880],
  rockery: [562, 914],
} satisfies Record<string, Place>;
