/** A letter, five friends, two votes. The first one always hits the wrong man; the second one is up to the player. */
import { Label, Node, ref, register } from '#engine';
import { type Beat, bounce, ChoicePanel, caught, choose, either, follow, readOut, search, ToldLevel } from '#kit';
import { clues, goals, lines, openings } from '../lines.ts';
import { firstVotes, lastVotes, names, type Suspect } from './suspects.ts';

const CULPRIT = 'dingding';
const OPINION_SECONDS = 2.6;

export class Plorq_Level93 extends ToldLevel {
  toupiao = ref(ChoicePanel);
  toupiao2 = ref(ChoicePanel);
  end = ref(Node);

  override missSounds = false;

  protected override async tell(story: Beat): Promise<void> {
    await this.play(story, 0, '雨夜，五人收到一封信');
    for (const line of [lines.dh_0_1, lines.dh_0_2, lines.dh_0_3]) await story.say(line);
    void this.playEffect('女尖叫');
    await this.play(story, 1, '半夜十二点……');
    await this.play(story, 2);
    await this.voteFirst(story);
    await this.play(story, 3, '老鄂被投进了酒窖');
    await this.play(story, 4);
    const vote = await this.voteLast(story);
    if (vote === CULPRIT) this.ending(end => this.hearTruth(end));
    else await this.stayBehind(story, vote);
  }

  /** A scene with what is said at its beginning, and the search in it. */
  private async play(story: Beat, scene: number, caption?: string): Promise<void> {
    await this.show(story, scene, caption);
    for (const line of openings[scene]!) await story.say(line);
    await story.turn(search(clues[scene]!));
  }

  private async show(story: Beat, scene: number, caption?: string): Promise<void> {
    if (caption) void this.playEffect('下雨');
    await this.changeScene(story, `${scene}`, { caption, keepsSounds: true });
    this.stopEffect('下雨');
    this.setGoal(goals[scene]!);
  }

  // ---- the votes

  private async voteFirst(story: Beat): Promise<void> {
    const board = this.toupiao;
    const vote = await this.ask(story, board);
    void story.sound('click');
    this.count(board, [vote]);
    await story.linger(1);
    this.count(board, [vote, ...Object.values(firstVotes)]);
    await this.hearOpinions(story);
    board.hide();
  }

  private async voteLast(story: Beat): Promise<Suspect> {
    const board = this.toupiao2;
    const others = Object.values(lastVotes);
    this.count(board, others);
    await this.hearOpinions(story);
    const vote = await this.ask(story, board);
    if (vote === CULPRIT) this.keepWin();
    void story.sound('click');
    this.count(board, [vote, ...others]);
    await story.linger(1);
    board.hide();
    return vote;
  }

  /** Whoever is tapped on himself shows where to vote for him: a vote can't be taken back. */
  private async ask(story: Beat, board: ChoicePanel): Promise<Suspect> {
    const taps = board.answers.map(who => ({ on: `sk_${who}`, does: () => bounce(board.node.find(who)!) }));
    const tea = { on: 'teapot', says: lines.cha };
    return (await story.turn(either(choose(board), follow({ taps: [tea, ...taps] })))) as Suspect;
  }

  private count(board: ChoicePanel, votes: readonly Suspect[]): void {
    board.node.active = true;
    for (const who of board.answers) {
      board.node.find(`${who}/num`)!.getComponent(Label)!.text = `${votes.filter(vote => vote === who).length}`;
    }
  }

  private async hearOpinions(story: Beat): Promise<void> {
    const opinions = this.scene.find('dh_min')!;
    opinions.active = true;
    await story.linger(OPINION_SECONDS);
    opinions.active = false;
  }

  // ---- the ends

  private async hearTruth(end: Beat): Promise<void> {
    await readOut(end, this.end);
    this.gameWin(0.9);
  }

  private async stayBehind(story: Beat, sentAway: Suspect): Promise<void> {
    this.node.find(`5/people/sk_${sentAway}`)!.active = false;
    await this.show(story, 5, `${names[sentAway]}被投出局`);
    await story.say(lines.dh_5_0);
    this.scene.find('gd')!.active = true;
    for (const guest of this.scene.find('people')!.children) guest.active = guest.name === `sk_${CULPRIT}`;
    await story.say(lines.dh_5_1);
    caught(this, { by: CULPRIT, line: lines.end_dh, sound: '怼脸出现' });
  }
}
register({ Plorq_Level93 });
