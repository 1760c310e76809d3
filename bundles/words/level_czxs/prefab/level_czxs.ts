/** A young man has written 富 for a fortune-teller, who reads the future from what is in it. */
import { register, type Skeleton, tween } from '#engine';
import { FindWordStokeItem, jw_level_zzry, nodeOf } from '#kit';
import { lines, readings, sign } from '../sign.ts';

export class FortuneTeller extends jw_level_zzry {
  sk_guest!: Skeleton;

  override reactions = {
    sk_master: lines.kanzi,
    sk_guest: lines.jizhe,
    tea: lines.cha,
    brush: lines.maobi,
    coins: lines.qian,
  };

  override initLevelCfg(): void {
    this.config = sign;
  }

  override init(): void {
    super.init();
    this.aside(async beat => {
      await beat.say(lines.kaitou);
      // Whoever has begun meanwhile knows what to do.
      if (!this._curAnswers.length) await beat.say(lines.chaikai);
    });
  }

  protected override onFound(word: string): void {
    this.cancelBeats();
    // The last one is where the ending begins.
    if (this._curAnswers.length < this.config.wordNum) this.speak(readings[word]!);
  }

  protected override onFoundAgain(): void {
    this.speak(lines.chaiguo);
  }

  protected override onRefused(isBlank: boolean): void {
    this.cancelBeats();
    this.speak(isBlank ? lines.kongbai : lines.bushi);
  }

  protected override allFound(): void {
    const last = readings[this._curAnswers.at(-1)!]!;
    this.ending(async end => {
      await end.say(last);
      this.reset();
      nodeOf(this.node, 'submit').active = false;
      this.scatter();
      await end.say(lines.meile);
      await end.say(lines.wode);
      this.speak(lines.pin);
      this.gameWin(2);
    });
  }

  /** The strokes lie all over the paper. */
  private scatter(): void {
    for (const { node, ownId } of this.wordContainer.getComponentsInChildren(FindWordStokeItem)) {
      const way = { x: 60 * Math.cos(ownId * 2.4), y: 60 * Math.sin(ownId * 2.4), angle: ownId % 2 ? 14 : -14 };
      tween(node).to(0.8, way, { easing: 'backOut' }).start();
    }
  }
}
register({ FortuneTeller });
