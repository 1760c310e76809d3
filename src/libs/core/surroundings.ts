/**
 * What accounts and servers need of the layers that draw and play sound. Those layers build on this one, so they put
 * their part in here when they load; until then there is nothing to draw on or to silence.
 */
export const surroundings = {
  /** Shows what the server has to say to this device: at the bottom of the screen, for long enough to read. */
  showServerNotice(_text: string): void {},
  stopAudio(): void {},
};
