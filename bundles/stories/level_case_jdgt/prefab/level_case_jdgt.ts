/**
 * On holiday with his wife and his parents, a man gets strange messages. The last one is from his wife: they will be there
 * tomorrow. Who looks at the shadows has known it all along.
 */
import { Node, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  closingSeconds,
  either,
  fillTo,
  follow,
  lookCloser,
  Opening,
  type Rule,
  roam,
  ToucheDirection,
  ToucheRotate,
  tapOn,
  walk,
} from '#kit';
import { lines } from '../lines.ts';
import { WifesRoom } from './wifes-room.ts';

/** Of the hour hand, in degrees from twelve to the left: ten o'clock, and nine. */
const TEN = 60;
const NINE = 90;
/** A hand that seems to stand at nine does. */
const NEARLY = 2;

export class Plorq_Level63 extends WifesRoom {
  override reactions = {
    bg3_zhu_rect: lines.zhu,
    bg3_guogai: lines.gaizi,
    sk_mum: lines.zhuzhu,
    sk_wife: lines.re,
  };

  bg1_door = ref(Opening);
  bg1_guanjia = ref(Node);
  bg1_baoan = ref(Node);
  served = ref(Node);
  bg1_pingzi = ref(Node);
  bg1_beizi = ref(Node);
  dial = ref(ToucheRotate);
  bg1_house = ref(Node);
  bg1_mine = ref(Node);
  bg1_house_da = ref(Node);
  bg1_mine_da = ref(Node);

  bg3_guogai = ref(ToucheDirection);
  bg3_quan = ref(Node);

  bg3_mama_sk = ref(Skeleton);
  bg3_banane = ref(Node);

  wolves = ref(Node);

  protected override async tell(story: Beat): Promise<void> {
    fillTo(0.09, this.levelProgress);
    this.setGoal('查看信息');
    await story.say(lines.shijian);
    this.receive();
    const phone = follow({ taps: [{ on: 'bg0_oncePhone', does: () => this.showPhoneUI() }] });
    await story.turn(either(this.untilRead, phone));
    this.bg0_oncePhone.active = false;
    await this.answerDoor(story);
    await this.leaveMum(story);
    await this.drink(story);
    await this.distractWife(story);
    await this.letGuardIn(story);
    this.findOut();
  }

  // ---- somebody knocks

  private async answerDoor(story: Beat): Promise<void> {
    void story.sound('qiaomen');
    await this.go(story, 'entrance', 0.27, '支走管家');
    this.dial.init();
    this.bg3_guogai.init();
    await story.say(lines.shei);
    const isLate = () => !this.isBeforeNine;
    const hasSeenMenu = () => this.bg3_quan.active;
    let hasLooked = false;
    const look = () => {
      hasLooked = true;
      this.enter('spyHole');
      this.speak(lines.wancan);
    };
    const done = { 1: () => this.isBeforeNine, 2: hasSeenMenu };
    await story.turn(
      roam({
        entrance: {
          done,
          taps: [
            ...this.dare('bg1_catEye', lines.jidian, 'wolfButler', [lines.ni], isLate),
            { on: 'bg1_catEye', does: look },
            { on: 'bg1_clock', does: () => lookCloser(this, 'bg1_clockUI') },
            ...this.dare('bg1_door', lines.dafa, 'wolfButler', [lines.ni], () => hasLooked),
            ...this.dare('bg1_door', lines.xianbie, 'wolfButler', [lines.ni]),
          ],
        },
        spyHole: {
          done,
          taps: [
            { on: 'bg3_quan', says: lines.e, ends: 'refused' },
            { on: 'sk_butler', when: hasSeenMenu, says: lines.e, ends: 'refused' },
            { on: 'sk_butler', says: lines.wancan },
          ],
        },
      }),
    );
  }

  private get isBeforeNine(): boolean {
    const angle = ((this.bg1_house_da.angle % 360) + 360) % 360;
    return angle >= NINE - NEARLY;
  }

  /** A twelfth as fast as the other hand, and so on the wall. */
  override update(seconds: number): void {
    super.update(seconds);
    const { angle } = this.bg1_mine_da;
    this.bg1_mine.angle = angle;
    this.bg1_house.angle = this.bg1_house_da.angle = TEN + angle / 12;
  }

  click_btn_Leave(): void {
    this.enter('entrance');
  }

  wonderAtCover(): void {
    this.speak(lines.gaizi);
  }

  /** The cover is off. */
  touchGuoGaiEnd(): void {
    this.beat(async beat => {
      const { node } = this.bg3_guogai;
      void beat.sound('canju');
      await beat.move(node, 0.4, { y: node.y + 300, opacity: 0 });
      node.active = false;
      this.bg3_quan.active = true;
    });
  }

  // ---- his mother's room

  private async leaveMum(story: Beat): Promise<void> {
    await this.go(story, 'mumsRoom', 0.45, '离开卧室', lines.erzi);
    await story.say(lines.zhuzhu);
    this.receive();
    const isThere = () => this.bg3_mama_sk.node.active;
    const whereIsDad = [lines.ba, lines.zhao];
    const feed = (on: Rule['on']) => this.dare(on, lines.biewei, 'wolfMum', [lines.zhushi], isThere);
    const fed = feed(['sk_mum', 'bg3_zhu_rect', 'bg3_zhu_zhengtou']);
    await story.turn(
      follow({
        taps: [
          ...this.dare('bg3_zhu_rect', lines.zhu, 'wolfMum', whereIsDad, isThere),
          ...this.dare('bg3_zhu_zhengtou', lines.zuowei, 'wolfMum', whereIsDad, isThere),
          ...feed('bg3_pig_food'),
          ...this.dare('bg3_pig_phone', lines.haizai, 'wolfMum', [lines.zou], isThere),
          { on: 'bg3_pig_phone', says: lines.wei, ends: 'called' },
        ],
        drops: [
          { prop: 'bg3_banane', on: 'sk_mum', does: (_, beat) => this.feedMum(beat) },
          { prop: 'bg3_banane', on: ['bg3_zhu_rect', 'bg3_zhu_zhengtou'], says: lines.biewei },
          ...fed.map(rule => ({ ...rule, prop: 'bg3_pig_food' })),
        ],
        done: { 1: () => !isThere() },
      }),
    );
  }

  /** What can be dragged can be touched, too. */
  protected override tapProp(thing: Node): void {
    if (!this.turns.present?.tap?.(thing.worldPosition())) super.tapProp(thing);
  }

  private async feedMum(beat: Beat): Promise<void> {
    const { bg3_mama_sk: mum } = this;
    this.bg3_banane.active = false;
    await beat.say(lines.chi);
    mum.play('chi');
    await beat.hear('duzi');
    await beat.say(lines.cesuo);
    await walk(beat, mum, { x: 420, y: 0 }, { pace: 2 });
    mum.node.active = false;
  }

  // ---- the butler

  private async drink(story: Beat): Promise<void> {
    void story.sound('menling');
    await this.go(story, 'entrance', 0.63, '和管家对话');
    await story.say(lines.nihao);
    await story.turn(tapOn('bg1_door'));
    await this.openTo(story, this.bg1_guanjia);
    this.served.active = true;
    await story.say(lines.he);
    const isPure = () => this.bg1_pingzi.active;
    await story.turn(
      follow({
        taps: [
          { on: 'bg1_pingzi', does: (_, beat) => this.pourAntidote(beat) },
          ...this.dare('bg1_beizi', lines.guaiwei, 'wolfButler', [lines.daodi], isPure),
          { on: 'bg1_beizi', ends: 'drunk' },
        ],
        drops: [{ prop: 'bg1_pingzi', on: 'bg1_beizi', does: (_, beat) => this.pourAntidote(beat) }],
      }),
    );
    void story.sound('heshui');
    this.served.active = false;
    await this.bg1_door.shut();
    this.bg1_guanjia.active = false;
  }

  private async openTo(beat: Beat, visitor: Node): Promise<void> {
    visitor.active = true;
    void beat.sound('men');
    await this.bg1_door.open();
  }

  private async pourAntidote(beat: Beat): Promise<void> {
    const { bg1_pingzi: bottle, bg1_beizi: glass } = this;
    // The hand lets go first.
    await beat.wait(0);
    await beat.move(bottle, 0.3, { x: glass.x + 50, y: glass.y + 96, angle: 110 });
    void beat.sound('shui');
    await beat.wait(0.7);
    bottle.active = false;
  }

  // ---- help, and the truth

  private async letGuardIn(story: Beat): Promise<void> {
    await this.go(story, 'entrance', 1, '接受调查');
    await story.say(lines.baoan);
    await story.say(lines.jiancha);
    await story.say(lines.jiancha_01);
    await story.turn(tapOn('bg1_door'));
    await this.openTo(story, this.bg1_baoan);
    this.receive();
    await story.turn(this.untilRead);
  }

  private findOut(): void {
    this.keepWin();
    this.ending(async end => {
      await end.say(lines.shi);
      this.bg0_nvSk.node.active = false;
      this.wolves.active = true;
      this.enter('room');
      await end.say(lines.haowan);
      this.enter('entrance');
      this.speak(lines.xu);
      this.gameWin(closingSeconds);
    });
  }
}
register({ Plorq_Level63 });
