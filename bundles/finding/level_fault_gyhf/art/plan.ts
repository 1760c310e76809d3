/** Where things are in the room, for the picture of it, for what lies over it, and for the camera's view. */
type Place = [x: number, y: number];

export const places = {
  /** The middle of the pane. */
  window: [131, 196],
  letter: [410, 224],
  photo: [665, 158],
  handprint: [636, 392],
  camera: [168, 690],
  /** Where feet, paws and vessels stand. */
  bride: [478, 644],
  bear: [326, 500],
  vase: [70, 706],
  mirror: [646, 868],
  gift: [310, 812],
  apple: [540, 120],
  underBed: [334, 608],
  behindCurtain: [62, 512],
  wardrobe: [668, 522],
} satisfies Record<string, Place>;

export const pane = { width: 150, height: 206 };
