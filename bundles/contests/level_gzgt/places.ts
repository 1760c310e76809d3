/** In the drawing of the carriage. */
export const pane = { x: 60, y: 130, width: 290, height: 250 };
export const doorway = { x: 476, y: 180, width: 250, height: 460 };
