/** Where things are in the bathroom, for the picture of it, for what lies over it, and for the camera's view. */
type Place = [x: number, y: number];

export const places = {
  /** Their middles. */
  planter: [664, 150],
  fan: [536, 150],
  porthole: [652, 468],
  newspaper: [116, 770],
  camera: [620, 336],
  glass: [272, 806],
  /** Where feet and vessels stand. */
  lady: [520, 612],
  girl: [312, 668],
  fire: [100, 692],
  trolley: [536, 860],
  bather: [142, 560],
} satisfies Record<string, Place>;
