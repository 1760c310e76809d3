/** An office in which the sayings of working life are taken at their word. */
import { Node, type Point, ref, register, type Skeleton, stopTweens, tween } from '#engine';
import { type Beat, DirectionType, type Drop, findAll, lookAt, type Rule, type Swipe, ToldLevel } from '#kit';
import { lines, reactions, remarks, sayings } from '../lines.ts';

const DOVE = 4;
const PIE = 5;
const DONKEY = 6;
const SQUID = 7;
const OIL_CAKE = 8;

const CUSTOMER_SPEAKS = 1;
/** From a find until it lies in the list, and from there until the player goes on. */
const ARRIVES_AFTER = 0.65;
const PAUSE = 0.3;
const LID_SHUT = 46;

export class Plorq_Level54 extends ToldLevel {
  compultePop = ref(Node);
  /** The big screen, and what calls for its next page. */
  pingmuNode = ref(Node);
  arrow = ref(Node);
  wenjianNode = ref(Node);
  labaNode = ref(Node);
  /** What holds the loudspeaker among the blossoms. */
  labaHuaNode = ref(Node);
  /** What the new work makes of him. */
  donkeyEars = ref(Node);
  load = ref(Node);
  /** Over her head, once she is awake. */
  awake = ref(Node);
  /** Of her steamer. */
  lid = ref(Node);

  sk_man!: Skeleton;
  sk_woman!: Skeleton;

  private readonly sayings = findAll(sayings, id => this.onFind(id));

  override taps: Rule[] = [
    { on: 'bossRect', does: (_boss, beat) => beat.say(lines.boss_2) },
    { on: 'girlCompute', does: (_screen, beat) => this.readMessage(beat), finds: DOVE },
    { on: 'girlRect', when: () => this.awake.active, does: () => this.ask(), says: lines.wm, finds: OIL_CAKE },
    // As long as it calls for a swipe, a tap does nothing.
    { on: 'pingmuNode', when: () => this.arrow.active },
    { on: 'pingmuNode', says: lines.boss_3, finds: PIE },
    { on: 'thing_8', when: () => !this.sayings.isFound(OIL_CAKE), does: () => this.rattle() },
  ];
  override swipes: Swipe[] = [
    { on: 'pingmuNode', way: DirectionType.Left, once: true, does: screen => this.turnPage(screen) },
  ];
  override drops: Drop[] = [
    { prop: 'wenjianNode', on: 'memgNanRect', does: () => this.giveWork(), says: lines.man, finds: DONKEY },
    { prop: 'labaNode', on: 'bossRect', does: () => this.shout(), says: lines.boss_4, finds: SQUID },
  ];
  override reactions = reactions;

  protected override async tell(story: Beat): Promise<void> {
    this.sk_man.follow('head', this.donkeyEars);
    this.sk_man.follow('torso', this.load);
    void this.playEffect('jianpan', undefined, true);
    this.beat(beat => beat.say(lines.boss_1));
    await story.turn(this.sayings);
    // Time to go home.
    this.ending(async end => {
      this.show('xiaban');
      this.sk_woman.play('huanhu');
      void end.sound('xiaban');
      await end.wait(1.5);
      this.gameWin();
    });
  }

  override errClick(point: Point): void {
    void this.playEffect('click');
    super.errClick(point);
  }

  private onFind(id: number): void {
    if (id === DONKEY) this.donkeyEars.active = true;
    if (remarks[id]) this.speak(remarks[id]);
    this.beat(async beat => {
      await beat.wait(ARRIVES_AFTER);
      void beat.sound('show');
      await beat.wait(PAUSE);
      if (this.sayings.found.size === OIL_CAKE - 1) this.wakeHer();
    });
  }

  // ---- the big screen

  private show(page: string): void {
    void this.setImg(this.pingmuNode, `image/image/${page}`, this.getLevelId());
  }

  private turnPage(screen: Node): void {
    this.arrow.active = false;
    void this.playEffect('fanye');
    this.show('pingmu');
    tween(screen).set({ x: screen.width }).to(0.3, { x: 0 }, { easing: 'quadOut' }).start();
  }

  // ---- the customer, and whom he has

  private async readMessage(beat: Beat): Promise<void> {
    this.compultePop.active = true;
    void beat.sound('kehu');
    await beat.wait(CUSTOMER_SPEAKS);
    await lookAt(beat, this.compultePop);
    void beat.sound('click');
  }

  private giveWork(): void {
    this.wenjianNode.active = false;
    this.load.active = true;
    this.sk_man.play('fuwocheng02');
  }

  private shout(): void {
    this.labaNode.active = false;
  }

  /** It is torn off its stalk as long as somebody holds it. */
  liftSpeaker(): void {
    this.labaHuaNode.active = false;
  }

  override dragPropEnd(prop: Node): void {
    super.dragPropEnd(prop);
    this.labaHuaNode.active = this.labaNode.active;
  }

  // ---- she has slept through all the rest, and has an opinion

  private wakeHer(): void {
    this.sk_woman.play('xinglai');
    this.awake.active = true;
    void this.playEffect('xing');
  }

  private ask(): void {
    this.awake.active = false;
  }

  /** Something is in there, but it is hers: the lid falls shut. */
  private rattle(): void {
    const { lid } = this;
    stopTweens(lid);
    tween(lid)
      .to(0.14, { y: LID_SHUT + 26, angle: -14 }, { easing: 'quadOut' })
      .to(0.3, { y: LID_SHUT, angle: 0 }, { easing: 'bounceOut' })
      .start();
  }
}
register({ Plorq_Level54 });
