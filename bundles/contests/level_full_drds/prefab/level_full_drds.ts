/** Three masters of old words hold the stage. Right words fly, and they hit. */
import { Label, Node, ref, register, Skeleton } from '#engine';
import { type Beat, type Challenge, closingSeconds, type Opponent, QuizDuel, ShakeCompoent } from '#kit';
import { talk } from '../talk.ts';

/** Above the feet. */
const MOUTH = 255;
/** From whom they hit: so near to the edge of the stage they can still be read. */
const BESIDE = 76;
const FLIGHT_SECONDS = 0.16;

export class level_full_drds extends QuizDuel {
  override readonly _talkTxtObj = talk;

  sk_role = ref(Skeleton);
  /** A puff of smoke. */
  sk_ruchang = ref(Skeleton);
  audience = ref(Skeleton);
  stage = ref(ShakeCompoent);
  /** The words that hit, and how. */
  blow = ref(Label);
  burst = ref(Node);

  /** They stand in the order in which they come on, the last in front. */
  protected override opponents(): readonly Opponent[] {
    const opponents = super.opponents();
    const places = [1, 2, 3].map(id => this.groupOf(`role_${id}`).position);
    for (const [index, { who }] of opponents.entries()) {
      const group = this.groupOf(who);
      group.position = places[index]!;
      group.siblingIndex = index;
    }
    return opponents;
  }

  private groupOf(who: string): Node {
    return this.node.find(`node_${who}`)!;
  }

  /** What is left of whoever was beaten. */
  private markOf(who: string): Node {
    return this.groupOf(who).children[1]!;
  }

  // ---- coming on

  protected override async tell(story: Beat): Promise<void> {
    void story.sound('audio_cc');
    await this.passSmoke(story, this.sk_role);
    await super.tell(story);
  }

  protected override arenaAni(story: Beat, { who }: Opponent): Promise<void> {
    void story.sound('audio_cc');
    return this.passSmoke(story, this.figureOf(who)!);
  }

  /** Whoever was there is gone, and whoever was not appears. */
  private async passSmoke(story: Beat, { node }: Skeleton): Promise<void> {
    const smoke = this.sk_ruchang;
    smoke.node.position = node.parent!.position;
    smoke.node.active = true;
    const passing = story.play(smoke, 'animation');
    await story.wait(smoke.momentOf('animation', 'shows'));
    node.active = !node.active;
    await passing;
    smoke.node.active = false;
  }

  // ---- blows

  protected override async correctAni(story: Beat, { who }: Opponent, { right }: Challenge): Promise<void> {
    const opponent = this.figureOf(who)!;
    await this.hurl(story, right.text, this.sk_role, opponent);
    void story.sound('audio_atk');
    void story.sound('auido_hh');
    void story.play(this.audience, 'huanhu', 'daiji');
    if (this.node_hp2!.lose()) return story.play(opponent, 'shouji01', 'daiji');
    void story.sound('audio_die');
    this.markOf(who).active = true;
    await story.play(opponent, 'shouji02');
    await this.passSmoke(story, opponent);
  }

  /** It is the right answer that hits the player: next time it is known. */
  protected override async errAni(story: Beat, { who }: Opponent, { right }: Challenge): Promise<void> {
    await this.hurl(story, right.text, this.figureOf(who)!, this.sk_role);
    void story.sound('audio_sj');
    void story.sound('auido_xx');
    this.node_hp.lose();
    await story.play(this.sk_role, 'shouji', 'daiji');
  }

  private async hurl(story: Beat, words: string, from: Skeleton, to: Skeleton): Promise<void> {
    await story.moment(from, 'atk', 'hit', 'daiji');
    const { node } = this.blow;
    const [start, end] = [from, to].map(({ node: { parent } }) => parent!.position);
    const side = Math.sign(start!.x - end!.x);
    this.blow.text = words;
    node.setPosition(start!.x, start!.y + MOUTH);
    node.scale = 0.3;
    node.opacity = 255;
    await story.move(
      node,
      FLIGHT_SECONDS,
      { x: end!.x + side * BESIDE, y: end!.y + MOUTH, scale: 1 },
      { easing: 'quadIn' },
    );
    void this.land(story, end!.y);
  }

  /** The words drop to the boards, so that the face can be seen. */
  private async land(story: Beat, floor: number): Promise<void> {
    const { blow, burst } = this;
    this.stage.shaker(2);
    burst.position = blow.node.position;
    burst.scale = 0.5;
    burst.opacity = 255;
    void story.move(burst, 0.16, { scale: 1 }, { easing: 'backOut' });
    await story.wait(0.3);
    void story.move(burst, 0.16, { opacity: 0 });
    await story.move(blow.node, 0.4, { y: floor + 30 }, { easing: 'bounceOut' });
    await story.wait(0.6);
    await story.move(blow.node, 0.2, { opacity: 0 });
  }

  // ---- ends

  /** As the board over the stage has it, words have won them over. */
  protected override async won(end: Beat): Promise<void> {
    this.sk_role.play('xiao');
    for (const who of ['role_1', 'role_2', 'role_3']) {
      const opponent = this.figureOf(who)!;
      opponent.play('fuqi');
      this.markOf(who).active = false;
      await this.passSmoke(end, opponent);
    }
    void end.sound('auido_hh');
    void end.play(this.audience, 'huanhu', 'daiji');
    this.gameWin(closingSeconds);
  }

  protected override async lost(end: Beat): Promise<void> {
    this.markOf('role').active = true;
    this.sk_role.play('ku');
    void end.sound('auido_k');
    this.gameLose(1);
  }
}
register({ level_full_drds });
