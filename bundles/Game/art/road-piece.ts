/** Length of one piece of the way past which the girl runs, for its drawings and for the screen that moves them. */
export const PIECE = 520;
