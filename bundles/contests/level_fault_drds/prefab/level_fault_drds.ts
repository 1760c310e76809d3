/** Quarrels that were lost by day are fought again in a dream, with pillows. */
import { Node, ref, register, Skeleton } from '#engine';
import { type Beat, closingSeconds, DuelLevel, type Opponent, popIn, toss } from '#kit';
import { lines, said } from '../lines.ts';
import { questionCfg } from '../quarrels.ts';

/** The last one: nobody throws a pillow at her. */
const MOTHER = 'role10';

/** Between the portraits of those who are still to come. */
export const STEP = 42;

export class Plorq_Level57 extends DuelLevel {
  sk_self = ref(Skeleton);
  enetrSk = ref(Skeleton);
  pillow = ref(Node);
  heart = ref(Node);
  feathers = ref(Node);
  /** Whoever is beaten becomes one. */
  stars = ref(Node);
  /** Portraits of those who are still to come; the next one is the last child, and lies on top. */
  enemyHandRoot = ref(Node);
  asleep = ref(Node);
  quilt = ref(Node);

  /** It is night. */
  protected override opponents(): readonly Opponent[] {
    return Object.entries(questionCfg).map(([key, { msg, spineName }]) => {
      const { taunt, right } = said[spineName]!;
      return { who: spineName, challenges: [{ asked: taunt, replies: msg, right, hint: Number(key) }] };
    });
  }

  protected override async tell(story: Beat): Promise<void> {
    await story.say(lines.kaishi);
    await super.tell(story);
  }

  protected override async arenaAni(story: Beat, { who }: Opponent): Promise<void> {
    const { node } = this.figureOf(who)!;
    void story.sound('so');
    this.enetrSk.node.active = true;
    await story.moment(this.enetrSk, 'animation', 's');
    node.active = true;
    await popIn(node);
    this.enetrSk.node.active = false;
  }

  // ---- blows

  protected override async correctAni(story: Beat, { who }: Opponent): Promise<void> {
    const opponent = this.figureOf(who)!;
    if (who === MOTHER) await this.embrace(story, opponent);
    else {
      await this.throwPillow(story, this.sk_self, 'atk', opponent);
      await this.flyAway(story, opponent);
    }
    this.callNext(story);
  }

  private async embrace(story: Beat, mother: Skeleton): Promise<void> {
    await toss(story, this.heart, this.sk_self.node, mother);
    mother.play('bao');
  }

  protected override async errAni(story: Beat, { who }: Opponent): Promise<void> {
    const opponent = this.figureOf(who)!;
    await story.say(said[who]!.comeback);
    await this.throwPillow(story, opponent, 'flash', this.sk_self);
    this.node_hp.lose();
    await story.play(this.sk_self, 'hit', 'qifu');
    await story.move(opponent.node, 0.4, { x: opponent.node.x + 300 }, { easing: 'quadIn' });
    opponent.node.active = false;
    this.callNext(story);
  }

  private async throwPillow(story: Beat, from: Skeleton, motion: string, to: Skeleton): Promise<void> {
    await story.moment(from, motion, 'hit', 'idle');
    await toss(story, this.pillow, from.node, to);
    void story.sound('zhentou');
    void this.burst(story);
  }

  private async burst(story: Beat): Promise<void> {
    const { feathers } = this;
    feathers.position = this.pillow.position;
    feathers.scale = 0.4;
    feathers.opacity = 255;
    await story.move(feathers, 0.6, { scale: 1.6, angle: feathers.angle + 50, opacity: 0 }, { easing: 'quadOut' });
  }

  private async flyAway(story: Beat, opponent: Skeleton): Promise<void> {
    const { node } = opponent;
    const star = this.stars.children.find(({ active }) => !active)!;
    const { x, y } = node.parent!.toLocal(star.worldPosition());
    opponent.play('hit');
    await story.move(node, 0.7, { x, y, scale: 0.05, angle: -720 }, { easing: 'quadOut' });
    node.active = false;
    star.active = true;
    void story.sound('xingxing');
    void popIn(star);
  }

  private callNext(story: Beat): void {
    const queue = this.enemyHandRoot;
    queue.children.filter(({ active }) => active).at(-1)!.active = false;
    void story.move(queue, 0.3, { x: queue.x - STEP });
  }

  // ---- ends

  protected override async won(end: Beat): Promise<void> {
    await end.say(lines.shui);
    this.hideTalk();
    const { node } = this.sk_self;
    node.position = this.asleep.position;
    this.sk_self.play('shui');
    this.quilt.active = true;
    this.gameWin(closingSeconds);
  }

  protected override async lost(end: Beat): Promise<void> {
    await end.say(lines.qi);
    this.sk_self.play('qi');
    this.gameLose(1);
  }
}
register({ Plorq_Level57 });
