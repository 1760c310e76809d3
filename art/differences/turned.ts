/** In a state, the number of a look that is turned to the other side; turned again, it is the look's own. */
export const turned = (look: number): number => -1 - look;

/** The number of the drawing that a state's number shows. */
export const drawnLook = (look: number): number => (look < 0 ? turned(look) : look);
