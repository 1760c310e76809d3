/** Who is in trouble here, and what is funny about helping? */
import { Node, ref, register } from '#engine';
import { type Drop, HelpLevel, type Rule, useTool } from '#kit';
import { lines } from '../lines.ts';

export class Example extends HelpLevel {
  fly = ref(Node);
  swatterAnim = ref(Node);

  override drops: Drop[] = [
    { prop: 'swatter', on: 'fly', once: true, does: fly => this.swat(fly) },
    { prop: 'coat', on: 'sk_oldMan', when: () => this.fly.active, says: lines.wenzi },
    { prop: 'coat', on: 'sk_oldMan', does: () => this.fallAsleep() },
  ];
  override taps: Rule[] = [{ on: 'sk_oldMan', says: lines.kaitou }];
  override misfits = { drum: lines.gu, coat: lines.wenzi, swatter: lines.wenzi };

  override init(): void {
    super.init();
    this.speak(lines.kaitou);
    this.showHow('swatter', this.fly);
  }

  private swat(fly: Node): void {
    this.beat(async beat => {
      void beat.sound('pai');
      await useTool(beat, this.swatterAnim, fly);
      fly.active = false;
      this.addMoodNum(4);
    });
  }

  private fallAsleep(): void {
    this.ending(async beat => {
      this.addMoodNum(6);
      await beat.say(lines.xiexie);
      this.gameWin();
    });
  }
}
register({ Example });
