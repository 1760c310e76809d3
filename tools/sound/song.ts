/*
 * Plays a song's parts together in a light room, then cuts the room's tail at the song's length
 * and fades the end.
 */
import type { Song } from '#art/sound/index';
import { playTogether } from './band.ts';
import { inRoom } from './room.ts';
import { fade, RATE } from './samples.ts';

export async function playSong({ parts, seconds }: Song): Promise<Float32Array> {
  const whole = inRoom(await playTogether(parts, seconds), 0.18);
  return fade(whole.slice(0, Math.round(seconds * RATE)), 0, 0.25);
}
