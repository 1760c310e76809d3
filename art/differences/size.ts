/** Of each of the two pictures. */
export const pictureSize = { width: 696, height: 436 } as const;
