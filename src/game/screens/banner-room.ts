import { system } from '#engine';

const HEIGHT = 160;

/** So much of the screen a banner ad takes at the lower edge. Browsers show none. */
export const bannerRoom = (): number => (system.isBrowser ? 0 : HEIGHT);
