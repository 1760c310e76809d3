/**
 * Whoever is touched again has something else to say, one line after the other, and is not interrupted by it:
 *
 *     private readonly answers = new Answers(this);
 *     { on: 'boss', does: () => this.answers.give(lines.busy, lines.stillBusy) }
 */
import type { SpokenLine } from '#art/sound/lines';
import type { levelBase } from '#game';

export class Answers {
  /** By speaker: how often each has answered. */
  private readonly given = new Map<string, number>();
  /** Who is still at it; whoever is asked meanwhile takes over. */
  private present = '';

  constructor(private readonly level: Pick<levelBase, 'speak' | 'scheduleOnce'>) {}

  give(...lines: readonly SpokenLine[]): void {
    const { speaker, who = speaker } = lines[0]!;
    if (this.present === who) return;
    const count = this.given.get(who) ?? 0;
    this.given.set(who, count + 1);
    this.present = who;
    const isDone = () => {
      if (this.present === who) this.present = '';
    };
    this.level.scheduleOnce(isDone, this.level.speak(lines[count % lines.length]!));
  }
}
