/** Height in the scene of the band that the notes run over. */
export const TRACK = 774;
