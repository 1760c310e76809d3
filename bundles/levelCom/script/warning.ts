/** What was said at the first touch of a thing, which may be beyond recall. Only a later touch counts. */
import type { SpokenLine } from '#art/sound/lines';
import { clock } from '#engine';
import { readingSeconds } from './told/reading.ts';

/** Whoever taps on and on has not listened. */
const REST_SECONDS = 0.7;

/** Made as the line is said. */
export class Warning {
  private readonly saidAt = clock.uptime();
  private touchedAt = this.saidAt;
  private wasHeard = false;

  /** To be asked at each later touch: that counts once there was time to read the line, and closes it if it still stands. */
  isHeard(line: SpokenLine, level: { hush(line: SpokenLine): boolean }): boolean {
    if (this.wasHeard) return true;
    const now = clock.uptime();
    const hasRested = now - this.touchedAt >= REST_SECONDS * 1000;
    this.touchedAt = now;
    this.wasHeard = now - this.saidAt >= readingSeconds(line.text) * 1000 && !level.hush(line) && hasRested;
    return this.wasHeard;
  }
}
