/** Five magpies in the painting, dinner at six, and nine points for the groom. */
export const code = '569';

/** What every couple tries first. The letter warns of it. */
export const decoy = '520';
