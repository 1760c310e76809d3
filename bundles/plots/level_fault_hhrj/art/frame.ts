/** Where the picture is on a page of the diary; its own places are counted from there. */
export const frame = { x: 30, y: 196, width: 690, height: 700 } as const;
