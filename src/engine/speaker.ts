/** The device's speaker, silent while the game is in the background. */
import { device } from '#device';
import { system } from './system.ts';

export type { Recording, Voice } from './device/speaker.ts';

export const { speaker } = device;
system.events.on('hide', () => speaker.hide(true));
system.events.on('show', () => speaker.hide(false));
