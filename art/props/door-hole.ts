/** Where the leaf of a door hangs in its frame. By itself, since the running game asks for it and needs no drawings. */
export const hole = { x: 16, y: 16, width: 180, height: 384 };
