/** Where things are in the flat, for the picture of it and for what lies over it. */
type Place = [x: number, y: number];

export const places = {
  /** On the ceiling, where legs come through. */
  hatch: [118, 16],
  /** Where it hangs from. */
  chandelier: [416, 62],
  window: [122, 266],
  airConditioner: [314, 258],
  /** Over the door. */
  sign: [606, 132],
  door: [606, 330],
  lamp: [46, 444],
  pillow: [74, 566],
  /** Where feet stand. */
  bed: [170, 690],
  parasol: [450, 600],
  armchair: [650, 680],
  rug: [420, 692],
} satisfies Record<string, Place>;

export const doorway = { width: 200, height: 296 };
export const pane = { width: 176, height: 214 };
