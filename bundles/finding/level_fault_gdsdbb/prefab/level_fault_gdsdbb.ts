/**
 * A child visits the father, who works far from home and says that all is well. Whatever is found to the contrary, he
 * has an answer to. Then it is time to part.
 */
import { G } from '#core';
import { Node, ref, register, Skeleton } from '#engine';
import type { Beat, SpokenLine } from '#kit';
import { DirectionType, findAll, lookAt, type Rule, type Swipe, ToldLevel, tapOn } from '#kit';
import { lines, replies, secrets } from '../lines.ts';
import { TrainMove } from '../train-move.ts';

const DINNER = 4;
const ALLOWANCE = 7;
const NIGHT_SHIFT = 10;

const GIFT_SLIDES_TO = -95;
/** From the start of the train until the child cries, and from there to the end. */
const BRAVE_SECONDS = 2;
const CRY_SECONDS = 5;

export class Plorq_Level56 extends ToldLevel {
  /** His empty stomach. */
  eSk = ref(Skeleton);
  /** The trouser leg over the injured leg. */
  legRect = ref(Node);
  diaryNodeUI = ref(Node);
  /** What he thinks of. */
  qiPao = ref(Node);
  trainMoveNode = ref(TrainMove);

  sk_role_1!: Skeleton;
  sk_child!: Skeleton;
  sk_traveller!: Skeleton;
  sk_father!: Skeleton;
  node_wave!: Node;

  private readonly secrets = findAll(secrets, id => this.reply(id));
  /** What he says just now. */
  private talk: Beat | null = null;

  override taps: Rule[] = [
    { on: 'legRect', does: () => this.rollUp() },
    { on: 'locker', once: true, does: () => this.openLocker() },
    { on: 'diaryNode', does: (_book, beat) => this.read(beat), finds: ALLOWANCE },
    // These he has to feel, or to think of, first.
    { on: 'clickParentRoot/4', does: (_cake, beat) => this.growl(beat), finds: DINNER },
    { on: 'clickParentRoot/10', does: (_roster, beat) => this.think(beat), finds: NIGHT_SHIFT },
  ];
  override swipes: Swipe[] = [
    { on: 'giftNode', way: DirectionType.Left, does: (gift, beat) => this.unwrap(gift, beat) },
  ];
  override reactions = {
    giftNode: lines.liwu,
    fan: lines.fengshan,
    bulb: lines.deng,
    window: lines.chuanghu,
    bed: lines.chuang,
    crate: lines.muxiang,
    sk_child: lines.haizi,
    sk_role_1: lines.baba,
  };

  protected override async tell(story: Beat): Promise<void> {
    void this.playEffect('wan', undefined, true);
    this.beat(beat => beat.say(lines.zhangda));
    await story.turn(this.secrets);
    await this.changeScene(story, 'train');
    this.trainMoveNode.reset();
    G.audio.playMusic('audio/bgm2', this.getLevelId());
    await story.say(lines.dushu);
    this.node_wave.active = true;
    await story.turn(tapOn('renwuRect'));
    this.ending(end => this.depart(end));
  }

  private async depart(end: Beat): Promise<void> {
    const { node } = this.sk_father;
    this.node_wave.active = false;
    this.trainMoveNode.startMove();
    void end.sound('huoche');
    // He runs along for as long as there is a platform.
    this.sk_father.play('zhui');
    void end.move(node, 3, { x: node.x + 520 });
    await end.wait(BRAVE_SECONDS);
    void end.sound('ku');
    this.sk_traveller.play('ku');
    await end.wait(CRY_SECONDS);
    this.gameWin();
  }

  // ---- the father speaks

  override speak(line: SpokenLine): number {
    return super.speak({ pose: this.legRect.active ? 'shuohua01' : 'shuohua02', ...line });
  }

  /** The child listens. He is heard out where he has begun by himself, and at the end. */
  private reply(id: number): void {
    const isHeardOut = [DINNER, ALLOWANCE, NIGHT_SHIFT].includes(id) || this.secrets.isComplete;
    const talk = async (beat: Beat) => {
      this.sk_child.play('gandong');
      await beat.say(replies[id]!);
      this.sk_child.play('daiji');
    };
    this.talk?.cancel();
    this.talk = isHeardOut ? this.beat(talk) : this.aside(talk);
  }

  // ---- what is not seen at first

  private rollUp(): void {
    this.legRect.active = false;
    void this.playEffect('buliao');
    this.sk_role_1.play('daiji02');
    this.talk?.cancel();
    this.speak(lines.kujiao);
  }

  private openLocker(): void {
    this.showThings('openGuiZi');
    void this.playEffect('guizi');
  }

  private async unwrap(gift: Node, beat: Beat): Promise<void> {
    void beat.sound('guizi');
    await beat.move(gift, 0.3, { x: GIFT_SLIDES_TO });
    gift.active = false;
    this.showThings('giftOpenNode');
  }

  private read(beat: Beat): Promise<void> {
    this.talk?.cancel();
    void beat.sound('zhangben');
    return lookAt(beat, this.diaryNodeUI);
  }

  private async growl(beat: Beat): Promise<void> {
    this.talk?.cancel();
    this.eSk.node.active = true;
    void beat.sound('gu');
    void beat.play(this.eSk, 'ziti01', 'ziti02');
    await beat.wait(2);
    this.eSk.node.active = false;
  }

  private async think(beat: Beat): Promise<void> {
    this.talk?.cancel();
    Object.assign(this.qiPao, { active: true, scale: 0 });
    void beat.sound('shangban');
    void beat.move(this.qiPao, 0.15, { scale: 1 });
    await beat.wait(2.1);
  }
}
register({ Plorq_Level56 });
