/** Somebody wants to sleep below eight loud flats. Each sentence that is found is one flat that falls silent. */
import { Animation, type Rect, ref, register, type Skeleton } from '#engine';
import { hzlxxc, type SpokenLine } from '#kit';
import { board, lines } from '../noise.ts';

/** By the number of flats that are still loud. */
const mutters: Record<number, SpokenLine> = { 4: lines.yiban, 1: lines.haiyou };

/** So many characters of a sentence are no chance. */
const NEARLY = 4;

export class LoudHouse extends hzlxxc {
  sk_sleeper!: Skeleton;
  awake = ref(Animation);

  override initLevelCfg(): void {
    this.remoteLevelCfg = board;
  }

  override init(): void {
    super.init();
    this.speak(lines.kaitou);
  }

  protected override onCleared(sentence: string): void {
    this.cancelBeats();
    this.setLoud(sentence, false);
    this.aside(async beat => {
      await beat.hear(sentence);
      const mutter = mutters[this.sentenceArray.length];
      if (mutter) await beat.say(mutter);
    });
  }

  /** Who stops too early hears that there is more. */
  protected override onMissed(spelled: string): void {
    if (spelled.length >= NEARLY && this.sentenceArray.some(sentence => sentence.includes(spelled)))
      this.speak(lines.meiwan);
  }

  private setLoud(sentence: string, isLoud: boolean): void {
    const flat = this.node.find(`flat_${this.sentenceArrayTip.indexOf(sentence) + 1}`)!;
    flat.child('loud')!.active = isLoud;
    flat.child('quiet')!.active = !isLoud;
  }

  protected override allCleared(sentence: string): void {
    this.setLoud(sentence, false);
    this.ending(async end => {
      await end.hear(sentence);
      await end.say(lines.wan);
      this.sk_sleeper.play('shuijiao');
      void end.sound('hulu');
      await end.wait(0.8);
      for (const woken of this.sentenceArrayTip) this.setLoud(woken, true);
      // Words find room among windows that are there.
      await end.play(this.awake, 'awake');
      this.speak(lines.shui);
      this.gameWin(1.8);
    });
  }

  /** Nobody talks before the board, nor before those who stand in its place in the end. */
  protected override keepFree(): Rect[] {
    const left = [...this.wordMap.values()].map(({ node }) => node);
    const busy = left.length ? left : this.awake.node.child('people')!.children;
    return [...super.keepFree(), ...busy.map(node => node.worldBox())];
  }
}
register({ LoudHouse });
