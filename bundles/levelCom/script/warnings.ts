/** What somebody says at the first touch of a thing that cannot be taken back. Only a later touch counts. */
import type { SpokenLine } from '#art/sound/lines';
import type { levelBase } from '#game';
import { readingSeconds } from './told/reading.ts';

export class Warnings {
  /** True once there was time to hear it. */
  private readonly heard = new Map<SpokenLine, boolean>();

  constructor(private readonly level: Pick<levelBase, 'speak' | 'scheduleOnce'>) {}

  /** The first time it says the warning instead. */
  isHeard(warning: SpokenLine): boolean {
    if (!this.heard.has(warning)) {
      this.level.speak(warning);
      this.heard.set(warning, false);
      this.level.scheduleOnce(() => this.heard.set(warning, true), readingSeconds(warning.text));
    }
    return this.heard.get(warning)!;
  }
}
