/**
 * The time of a song that is played along with. The ear leads: a slow phone drops frames, and its picture would fall
 * behind; a wireless headphone is late, and the picture waits for it. Without sound the frames alone count.
 */
import { G } from '#core';

/** Of the difference to the sound, in each frame: what the sound card tells is not even. */
const CATCH_UP = 0.15;
/** As shares of a frame: nobody sees it, and a sound that has got stuck does not stop the game. */
const [SLOWEST, FASTEST] = [0.8, 3];
/** Seconds. After a longer standstill the music goes back to the picture: nobody misses notes that were never shown. */
const LOST = 0.15;

export class SongTime {
  seconds = 0;

  restart(): void {
    this.seconds = 0;
  }

  /** Another frame: tells by how much the song has gone on. */
  pass(frame: number): number {
    const step = frame * this.pace(frame);
    this.seconds += step;
    return step;
  }

  private pace(frame: number): number {
    const heard = G.audio.musicHeard;
    if (heard === null) return 1;
    const late = heard - this.seconds;
    if (Math.abs(late) < LOST) return Math.min(FASTEST, Math.max(SLOWEST, 1 + (late * CATCH_UP) / frame));
    G.audio.moveMusicTo(this.seconds);
    return 1;
  }
}
