/** Middle and size, as the drawings have them. */
export const doorway = { x: 375, y: 390, width: 349, height: 440 };
export const porthole = { x: 375, y: 230, width: 132 };
