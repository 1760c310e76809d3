/**
 * The last underground train of the night has seven rules. Whoever keeps them learns whose footprints followed him: his own
 * shadow's. He is the only one who throws none.
 */
import { Animation, Label, Node, ref, register, Skeleton, type TouchEvent } from '#engine';
import {
  type Beat,
  caught,
  closingSeconds,
  type Drop,
  jw_touchMove,
  NotesFound,
  Opening,
  type Rule,
  SceneLight,
  SlipDirection,
  type SpokenLine,
  ToldLevel,
  type Turn,
  tapOn,
  within,
} from '#kit';
import { DONE, lines, riding } from '../lines.ts';

/** Those that are kept while the train runs. */
const ON_THE_WAY = 5;
/** One footprint a second, and a last breath. */
const SECONDS_TO_HIDE = 5.5;
/** Of the door, how wide. */
const LEAF = 125;

const RUNNING = 'gzgt_地铁行驶';
const HEARTBEAT = 'gzgt_脚印出现心跳';

const passengers = { laotou1: 'lao', qigai: 'gai', cwy: 'cwy', heiyiren1: 'hei', heiyiren2: 'hei', heiyiren3: 'hei' };
type Passenger = keyof typeof passengers;

export class jw_level_gzgt extends ToldLevel {
  override missSounds = false;
  override reachesHidden = false;

  sz_view = ref(NotesFound);
  sz_btnStr = ref(Label);
  hint = ref(Node);
  str = ref(Label);

  trainLight = ref(SceneLight);
  deng = ref(Animation);
  chengke = ref(Node);
  nvgui = ref(Node);
  tunnel = ref(Node);
  cl = ref(Opening);
  meng_l = ref(Node);
  meng_r = ref(Node);
  men_box = ref(Node);
  zhanpai = ref(Node);
  jiaoyin = ref(Node);

  nan1 = ref(Node);
  nan2 = ref(Node);
  nan3 = ref(Node);
  nan4 = ref(Node);
  nantou_box = ref(Node);
  sd_nv = ref(Node);
  rope = ref(Node);
  qigai = ref(Node);
  laotou1 = ref(Node);
  laotou2 = ref(Node);
  cwy = ref(Node);
  ying = ref(Node);
  jd = ref(Node);
  qz = ref(Node);

  curStep = 0;
  private readonly kept = new Set<number>();
  private bubble: Beat | null = null;
  private arrive: () => void = () => {};

  override drops: Drop[] = [
    { prop: 'jd', on: 'sd_nv', does: (_, beat) => this.cutRope(beat) },
    { prop: 'qz', on: 'qigai', does: (_, beat) => this.payBeggar(beat) },
  ];

  override misfits = { jd: lines.jiandao, qz: lines.zhiqian };

  override taps: Rule[] = [
    { on: 'nan2_box', does: (_, beat) => this.nanBoxClick2(beat) },
    { on: 'cl', when: () => !this.kept.has(5), does: (_, beat) => this.checkCl(beat) },
    { on: ['nan2', 'nan3'], when: () => this.cwy.active, says: lines.taitou },
    { on: 'sd_nv', says: lines.hongsheng },
    // Rows that end something heed no tap that was meant to hurry the words before.
    { on: Object.keys(passengers), does: who => this.roleClick(who), ends: 'disturbed' },
    { on: 'men_box', does: () => this.fail('ying', lines.xiache), ends: 'left' },
  ];

  /** Until he has given up his seat, he talks sitting. */
  override speak(line: SpokenLine): number {
    const sits = line.who === 'nan' && this.nan1.active;
    return super.speak(sits ? { ...line, pose: 'zuoshuo' } : line);
  }

  /** Nothing but the train is heard. */
  override init(): void {
    this.chengke.active = false;
    super.init();
    const head = this.nantou_box.addComponent(jw_touchMove);
    head.setMoveData({ slipDirection: SlipDirection.下, moveNeedDis: 70, callSuccess: () => this.checkNanTou() });
    this.node_fault_bg.on('touchmove', this.pull, this);
  }

  protected override async tell(story: Beat): Promise<void> {
    this.sz_view.add(riding.length);
    await story.turn(this.sz_view.read());
    await this.startCarMove(story);
    await story.turn(this.ride);
    await this.stopCarMove(story);
    await this.hide(story);
  }

  // ---- the rules

  /** Over when the bubble of the fifth rule has closed, whichever that is. */
  private readonly ride: Turn = {
    begin: (_, done) => {
      this.arrive = done;
    },
    isFound: rule => this.kept.has(rule),
  };

  /** Each is kept once; a later one takes the bubble of the one before. */
  private showHint(rule: number): void {
    this.kept.add(rule);
    this.curStep++;
    this.sz_btnStr.text = `${this.curStep} / ${riding.length} 条`;
    this.sz_view.mark(rule, `\n${DONE}`);
    this.str.text = riding[rule - 1] + DONE;
    this.bubble?.cancel();
    this.bubble = this.aside(async beat => {
      this.hint.active = true;
      this.hint.scale = 0;
      void beat.sound('zhengque');
      await beat.move(this.hint, 0.3, { scale: 1 }, { easing: 'backOut' });
      await beat.wait(1.3);
      await beat.move(this.hint, 0.3, { scale: 0 });
      this.hint.active = false;
      if (this.curStep !== ON_THE_WAY) return;
      await this.sz_view.untilPutAway();
      this.arrive();
    });
  }

  private async cutRope(beat: Beat): Promise<void> {
    this.jd.active = false;
    void beat.sound('gzgt_剪刀声');
    await beat.move(this.rope, 0.3, { y: this.rope.y - 100 }, { easing: 'quadIn' });
    this.rope.active = false;
    this.showHint(1);
    await this.leave(beat, this.sd_nv, 160);
  }

  private async payBeggar(beat: Beat): Promise<void> {
    this.qz.active = false;
    void beat.sound('gzgt_点击守则');
    this.showHint(2);
    await this.leave(beat, this.qigai);
  }

  /** The seat is free. The next who wants something of him is already there. */
  private async nanBoxClick2(beat: Beat): Promise<void> {
    this.nan1.active = false;
    this.nan2.active = true;
    await beat.wait(0.5);
    this.laotou1.active = false;
    this.laotou2.active = true;
    await beat.say(lines.gzgt_老人出场咳嗽);
    this.showHint(3);
    await this.leave(beat, this.laotou2);
    this.cwy.opacity = 0;
    this.cwy.active = true;
    await beat.move(this.cwy, 0.5, { opacity: 255 });
    this.nantou_box.active = true;
    this.speak(lines.gzgt_售货员出场说话);
  }

  private checkNanTou(): void {
    this.nantou_box.active = false;
    this.hush(lines.gzgt_售货员出场说话);
    this.beat(async beat => {
      this.nan2.active = false;
      this.nan3.active = true;
      this.showHint(4);
      await this.leave(beat, this.cwy);
    });
  }

  /** At the curtains, at him or the old man while he sits, or at him when he has to hide: it does what a tap does. */
  private pull({ startLocation }: TouchEvent): void {
    if (this.isInputClosed) return;
    const isAt = (name: string) => this.placeOf(name)!.worldBox().contains(startLocation);
    if (isAt('cl') && !this.kept.has(5)) this.beat(beat => this.checkCl(beat));
    else if (this.nan1.active && (isAt('nan2_box') || isAt('sk_lao'))) this.beat(beat => this.nanBoxClick2(beat));
    else if (this.men_box.active) this.turns.present?.tap?.(startLocation);
  }

  private async checkCl(beat: Beat): Promise<void> {
    void beat.sound('gzgt_关窗帘');
    this.showHint(5);
    await this.cl.shut();
    this.nvgui.active = false;
    this.deng.stop();
  }

  private async leave(beat: Beat, who: Node, rises = 0): Promise<void> {
    await beat.move(who, 0.6, { opacity: 0, y: who.y + rises });
    who.active = false;
  }

  // ---- the train

  private async startCarMove(story: Beat): Promise<void> {
    await this.slideDoors(story, 0);
    void this.playEffect(RUNNING, RUNNING, true);
    this.tunnel.active = true;
    void story.sound('gzgt_鬼同事出现');
    await this.trainLight.turn('phone', 0.3);
    this.chengke.active = true;
    await this.trainLight.turn('ward', 0.6);
    await story.say(lines.kaishi);
  }

  private async slideDoors(story: Beat, open: number): Promise<void> {
    void story.sound('gzgt_门开门关');
    const x = LEAF * (0.5 + open);
    void story.move(this.meng_l, 1, { x: -x }, { easing: 'sineInOut' });
    await story.move(this.meng_r, 1, { x }, { easing: 'sineInOut' });
  }

  private async stopCarMove(story: Beat): Promise<void> {
    this.stopEffect(RUNNING, RUNNING);
    void story.sound('gzgt_车到站');
    for (const sign of this.zhanpai.children) sign.active = !sign.active;
    await this.pmDouDon(story);
    this.tunnel.active = false;
    await this.slideDoors(story, 1);
    await Promise.all(['heiyiren1', 'heiyiren2', 'heiyiren3'].map(name => this.leave(story, this.placeOf(name)!)));
    this.showHint(6);
    this.nan3.getComponentInChildren(Skeleton)!.play('daiji');
    await story.say(lines.daozhan);
  }

  /** The brakes take hold. */
  private async pmDouDon(story: Beat): Promise<void> {
    const { x } = this.node_fault_bg;
    for (const [seconds, way] of [
      [0.1, -8],
      [0.2, 8],
      [0.2, -8],
      [0.2, 8],
      [0.1, 0],
    ] as const)
      await story.move(this.node_fault_bg, seconds, { x: x + way });
  }

  // ---- footprints come nearer, and nobody makes them

  private async hide(story: Beat): Promise<void> {
    this.men_box.active = true;
    void this.playEffect(HEARTBEAT, HEARTBEAT, true);
    const inTime = await story.turn(within(SECONDS_TO_HIDE, tapOn('nan4_box', 'nan3'), () => this.jiaoYinShow()));
    this.stopEffect(HEARTBEAT, HEARTBEAT);
    if (inTime) this.nanBoxClick3();
    else this.fail('ying', lines.cai);
  }

  private jiaoYinShow(): void {
    const next = this.jiaoyin.children.find(({ active }) => !active);
    if (next) next.active = true;
    void this.playEffect('jiaobu');
  }

  private nanBoxClick3(): void {
    this.keepWin();
    this.ending(async end => {
      this.nan3.active = false;
      this.nan4.active = true;
      this.showHint(7);
      await end.wait(0.8);
      this.ying.active = true;
      await end.say(lines.baoyuan);
      this.nan4.active = false;
      this.nan2.active = true;
      void this.trainLight.turn('ceiling');
      this.ying.getComponentInChildren(Skeleton)!.play('huishou');
      this.speak(lines.daoqian);
      this.gameWin(closingSeconds);
    });
  }

  // ---- who breaks a rule

  private roleClick(who: Node): void {
    who.getComponentInChildren(Skeleton)!.play('zhen');
    this.fail(passengers[who.name as Passenger], lines.darao);
  }

  private fail(by: string, line: SpokenLine): void {
    caught(this, { by, line, sound: 'gzgt_失败鬼出现怼脸' });
  }
}
register({ jw_level_gzgt });
