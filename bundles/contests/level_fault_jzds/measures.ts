/** Heights in the scene: of the table's upper edge, and of the band that the notes run over. */
export const EDGE = 590;
export const TRACK = 774;
