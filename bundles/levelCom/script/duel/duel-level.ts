/**
 * A duel of words: opponents come on one after the other and ask, the player replies with one of three buttons, and whoever
 * was right strikes. The player's lives have to last for all of them. The level shows how opponents come on (`arenaAni`), how
 * each side strikes (`correctAni`, `errAni`), and the two ends.
 *
 * The prefab has the figures "sk_role" and those of the opponents, `<Replies />`, and the player's lives:
 * `<Lives name="node_hp" />` or a `<LifeBar>`. Opponents who can stand several blows have theirs in `node_hp2`. `<AtTop>` keeps
 * them in sight on every phone. Each question has its own row of hints; the answer is told by itself.
 */
import type { SpokenLine } from '#art/sound/lines';
import { optionalRef, ref } from '#engine';
import { type Beat, levelMap } from '#game';
import { ChoicePanel } from '../story/choice-panel.ts';
import { choose } from '../told/choose.ts';
import { LivesLeft } from '../told/lives.ts';
import { ToldLevel } from '../told/told-level.ts';

export interface Challenge {
  asked: SpokenLine;
  /** On the buttons, from the upper one. */
  replies: readonly string[];
  right: SpokenLine;
  /** The row of its hint. */
  hint: number;
}

export interface Opponent {
  /** His figure is "sk_WHO". */
  who: string;
  /** He leaves after the last one, or when `node_hp2` has no life left. */
  challenges: readonly Challenge[];
}

/** How long a silly reply can be read before it is paid for, and a blow be enjoyed. */
const PAUSE_SECONDS = 1;

export abstract class DuelLevel extends ToldLevel {
  replies = ref(ChoicePanel);
  /** The player's. */
  node_hp = ref(LivesLeft);
  /** Those of whoever is on stage, where it takes more than one blow. */
  node_hp2 = optionalRef(LivesLeft);

  override missSounds = false;

  private challenge: Challenge | null = null;

  /** In the order in which they come on. */
  protected abstract opponents(): readonly Opponent[];
  protected abstract arenaAni(story: Beat, opponent: Opponent): Promise<void>;
  /** The player was right. */
  protected abstract correctAni(story: Beat, opponent: Opponent, challenge: Challenge): Promise<void>;
  protected abstract errAni(story: Beat, opponent: Opponent, challenge: Challenge): Promise<void>;
  protected abstract won(end: Beat): Promise<void>;
  protected abstract lost(end: Beat): Promise<void>;

  override init(): void {
    super.init();
    this.node_fault_bg.getComponent(levelMap)!.banScale(true);
  }

  protected override async tell(story: Beat): Promise<void> {
    const opponents = this.opponents();
    for (const opponent of opponents) {
      await this.nextStep(story, opponent, opponent === opponents.at(-1));
      if (!this.node_hp.left) return this.ending(end => this.lost(end));
    }
    this.ending(end => this.won(end));
  }

  private async nextStep(story: Beat, opponent: Opponent, isLast: boolean): Promise<void> {
    this.node_hp2?.refill();
    await this.arenaAni(story, opponent);
    for (const challenge of opponent.challenges) {
      const { right } = challenge;
      const reply = await this.setAnswer(story, challenge);
      const isRight = reply === right.text;
      if (isLast && this.outlasts(opponent, challenge, isRight)) this.keepWin();
      if (isRight) {
        await story.say(right);
        await this.correctAni(story, opponent, challenge);
      } else {
        await this.sayWrong(story, right.who!, reply);
        await this.errAni(story, opponent, challenge);
      }
      this.hideTalk();
      await story.linger(PAUSE_SECONDS);
      if (!this.node_hp.left || this.node_hp2?.left === 0) return;
    }
  }

  /** After the blow that follows, which takes one life, the opponent leaves and the player still stands. */
  private outlasts({ challenges }: Opponent, challenge: Challenge, isRight: boolean): boolean {
    if (!isRight && this.node_hp.left === 1) return false;
    return challenge === challenges.at(-1) || (isRight && this.node_hp2?.left === 1);
  }

  /** Whoever knows it need not hear the question out. */
  private async setAnswer(story: Beat, challenge: Challenge): Promise<string> {
    const { asked, replies, hint } = challenge;
    this.challenge = challenge;
    this.speak({ ...asked, stays: true });
    const button = await story.turn(choose(this.replies, { answers: replies, hint }));
    return replies[this.replies.answers.indexOf(button)]!;
  }

  private async sayWrong(story: Beat, who: string, reply: string): Promise<void> {
    this.hush();
    this.figureOf(who)?.play('shuohua');
    this.showTalkMsg(who, reply, 2 * PAUSE_SECONDS);
    await story.linger(PAUSE_SECONDS);
  }

  override nextAnswer(): string {
    return this.challenge?.right.text ?? '';
  }
}
