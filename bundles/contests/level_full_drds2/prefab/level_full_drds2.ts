/** New Year's Eve. Relatives come to ask, and stop when their mouths are full; who is wrong gets long johns. */
import { Node, ref, register, Skeleton } from '#engine';
import { type Beat, type Challenge, closingSeconds, type Opponent, popIn, QuizDuel, toss, walk } from '#kit';
import { lines } from '../lines.ts';
import { talk } from '../talk.ts';

/** By the lives that are left. */
const clothes = ['warmest', 'warmer', 'warm'];

export class level_full_drds2 extends QuizDuel {
  override readonly _talkTxtObj = talk;
  protected override isMixed = false;

  sk_role = ref(Skeleton);
  dumpling = ref(Node);
  longJohns = ref(Node);
  plate = ref(Node);
  /** Where whoever asks stands. */
  guest = ref(Node);
  fireworks = ref(Node);

  protected override async arenaAni(story: Beat, { who }: Opponent): Promise<void> {
    const figure = this.figureOf(who)!;
    void story.sound('audio_cc');
    this.showNote(who);
    figure.node.active = true;
    await walk(story, figure, this.guest, { pace: 2 });
  }

  /** Who it is, and what he wants to know. */
  private showNote(who: string): void {
    const own = who.replace('role', 'node_note');
    for (const note of this.node.find('notes')!.children) note.active = note.name === own;
  }

  // ---- blows

  protected override async correctAni(story: Beat, { who }: Opponent): Promise<void> {
    const figure = this.figureOf(who)!;
    void story.sound('auido_hh');
    await toss(story, this.dumpling, this.plate, figure);
    void story.sound('audio_atk');
    const isHungry = this.node_hp2!.lose() > 0;
    await story.play(figure, 'shouji01', isHungry ? 'daiji' : 'shouji02');
    if (!isHungry) await this.sitDown(story, who, figure);
  }

  private async sitDown(story: Beat, who: string, figure: Skeleton): Promise<void> {
    void story.sound('audio_die');
    await story.wait(0.3);
    // Behind the table.
    figure.node.siblingIndex = 0;
    await walk(story, figure, this.node.find(`seat_${who}`)!, { pace: 2 });
  }

  /** What would have been right comes to mind too late. */
  protected override async errAni(story: Beat, { who }: Opponent, { right }: Challenge): Promise<void> {
    const figure = this.figureOf(who)!;
    await story.moment(figure, 'atk', 'hit', 'daiji');
    void story.sound('auido_xx');
    await toss(story, this.longJohns, figure.node, this.sk_role);
    void story.sound('audio_sj');
    this.sk_role.skin = clothes[this.node_hp.lose()]!;
    await story.play(this.sk_role, 'shouji', 'daiji');
    await story.say(right);
  }

  // ---- ends

  /** All are full, and it is midnight. */
  protected override async won(end: Beat): Promise<void> {
    this.sk_role.play('xiao');
    for (const firework of this.fireworks.children) {
      firework.active = true;
      void end.sound('yanhua');
      void popIn(firework);
      await end.wait(0.35);
    }
    this.speak(lines.guonian);
    this.gameWin(closingSeconds);
  }

  protected override async lost(end: Beat): Promise<void> {
    this.sk_role.play('ku');
    void end.sound('auido_k');
    await end.say(lines.bulengle);
    this.gameLose(1);
  }
}
register({ level_full_drds2 });
