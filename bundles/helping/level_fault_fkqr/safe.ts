/** Five magpies in the painting, dinner at six, and nine points for the groom. */
export const code = '569';
