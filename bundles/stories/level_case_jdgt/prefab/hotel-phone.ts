/** Messages on his telephone tell him what to do; who ignores them is bitten. */
import { Node, ProgressBar, ref } from '#engine';
import { type Beat, bounce, caught, fillTo, lookCloser, type Rule, type SpokenLine, ToldLevel, type Turn } from '#kit';
import { lines } from '../lines.ts';

/** What he says to each message, when he has read it. */
const remarks = [lines.ai, lines.yisi, lines.wan];

export type Wolf = 'wolfWife' | 'wolfMum' | 'wolfButler';

export abstract class HotelPhone extends ToldLevel {
  override reachesHidden = false;

  levelProgress = ref(ProgressBar);
  ruleBtn = ref(Node);
  ruleRed = ref(Node);
  note = ref(Node);
  /** Messages that have come. */
  private received = 0;
  private onRead = (): void => {};

  /** `says` is what calls him there. */
  protected async go(story: Beat, scene: string, progress: number, goal: string, says?: SpokenLine): Promise<void> {
    await this.changeScene(story, scene, { says, seconds: [0, 1, 0.3], keepsSounds: true });
    fillTo(progress, this.levelProgress);
    this.setGoal(goal);
  }

  // ---- the telephone

  protected receive(): void {
    this.received++;
    this.ruleBtn.active = true;
    this.ruleRed.active = true;
    bounce(this.ruleBtn);
    void this.playEffect('xinxi');
  }

  /** The button. */
  showPhoneUI(): void {
    for (const [index, message] of this.note.children.entries()) message.active = index < this.received;
    const isNew = this.ruleRed.active;
    this.ruleRed.active = false;
    lookCloser(this, 'ruleUI', () => {
      const remark = remarks[this.received - 1];
      if (isNew && remark) this.speak(remark);
      this.onRead();
    });
  }

  /** Done when he puts the telephone away. */
  protected readonly untilRead: Turn<void> = {
    begin: (_, done) => {
      this.onRead = done;
    },
    close: () => {
      this.onRead = () => {};
    },
  };

  // ---- wolves

  /** He is warned once. */
  protected dare(on: Rule['on'], warning: SpokenLine, by: Wolf, words: SpokenLine[], when?: () => boolean): Rule[] {
    return [
      { on, when, once: true, says: warning },
      { on, when, does: (_, beat) => this.playDieAnim(beat, by, words) },
    ];
  }

  /** The last words are heard in the dark. */
  protected async playDieAnim(beat: Beat, by: Wolf, words: SpokenLine[]): Promise<void> {
    for (const line of words.slice(0, -1)) await beat.say(line);
    caught(this, { by, line: words.at(-1), sound: 'bite' });
  }
}
