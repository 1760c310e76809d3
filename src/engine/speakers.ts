/** The device's sound output, or null where there is none. Browsers let it speak only after a first touch. */
import { system } from './system.ts';

export const speakers: AudioContext | null = typeof AudioContext === 'undefined' ? null : new AudioContext();

if (speakers) {
  const wake = () => void speakers.resume();
  for (const event of ['pointerdown', 'pointerup', 'keydown']) addEventListener(event, wake, { capture: true });
  system.events.on('hide', () => void speakers.suspend());
  system.events.on('show', wake);
}
