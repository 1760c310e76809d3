/** The people around a matching game: somebody asks, somebody knows better, and they have the last word. */
import type { SpokenLine } from '#art/sound/lines';
import { Animation, type Node, tween } from '#engine';
import { type Beat, closingSeconds, levelBase } from '#game';

/** Whoever comes forward. */
const STEP = { way: 130, seconds: 0.25 };

export abstract class MatchStage extends levelBase {
  /** All that is said, by its words. */
  words: Record<string, SpokenLine> = {};
  /** Said before the first pair, and one after the other after the last. */
  opening: SpokenLine | null = null;
  closing: SpokenLine[] = [];
  /** How many of these come before the node "finale", where there is one, plays its clip of that name. */
  finaleAfter = 1;

  protected open(): void {
    if (this.opening) this.speak(this.opening);
  }

  protected say(words: string): number {
    return this.speak(this.words[words]!);
  }

  /** Where each card has somebody of its own: the node "guest_3" for the third. */
  protected guestOf(index: number): Node | null {
    return this.node.find(`guest_${index + 1}`);
  }

  protected callForward(index: number): void {
    const guest = this.guestOf(index);
    if (!guest || guest.active) return;
    for (const other of guest.parent!.children) other.active = other === guest;
    tween(guest)
      .set({ x: -STEP.way, opacity: 0 })
      .to(STEP.seconds, { x: 0, opacity: 255 }, { easing: 'quadOut' })
      .start();
  }

  /** Whoever has said that is glad; without words it is the guest. */
  protected rejoice(words = ''): void {
    this.hush();
    const figure = this.figureOf(this.words[words]?.who ?? 'guest');
    figure?.play('gaoxing', false).on('complete', () => figure.play('daiji'));
  }

  protected close(seconds: number): void {
    this.keepWin();
    this.ending(async end => {
      await end.linger(seconds);
      await this.lastWords(end);
      this.gameWin(closingSeconds);
    });
  }

  /** The last one is still heard when the level is over. */
  private async lastWords(end: Beat): Promise<void> {
    const finale = this.node.find('finale')?.getComponent(Animation);
    for (const [index, line] of this.closing.entries()) {
      if (finale && index === this.finaleAfter) await end.play(finale, 'finale');
      if (index < this.closing.length - 1) await end.say(line);
      else this.speak(line);
    }
  }
}
