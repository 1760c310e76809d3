/** Nine hundred and ninety-nine days off: she has a reason for each, and he has an excuse. */
import { Animation, Node, ref, register, type Skeleton } from '#engine';
import {
  type Beat,
  type Drop,
  NodeDragComNew,
  PricedLevel,
  type SpokenLine,
  type Taking,
  ToucheDirectionExtension,
} from '#kit';
import { lines, things } from '../lines.ts';

const BROTHER = 1;
const CHAMPION = 2;
const REPORT = 3;
const POWER = 4;
const KEYBOARD = 5;
const BEATEN = 6;
const OVERTIME = 7;
const HOLIDAY = 8;
const BADGE = 10;
const WATER = 11;
const COURAGE = 12;
const COMPANY = 13;

const TARGET = 999;
const READING_SECONDS = 1.6;
/** Of a lever, from the middle of the box. */
const LEVER = 24;
const LEAVE_SECONDS = 2.4;

export class Plorq_Level48 extends PricedLevel {
  override findItemCfg = things;
  override needMoney = 0;
  override unit = '天';

  sk_boss!: Skeleton;
  sk_women!: Skeleton;
  sunglasses = ref(Node);
  belly = ref(Node);
  /** Where she drinks from. */
  mouth = ref(Node);
  sahua = ref(Node);
  packed = ref(Node);

  phone = ref(Node);
  midPhone = ref(Node);
  phoneBtn = ref(Node);
  phoneText = ref(Node);
  haibao = ref(ToucheDirectionExtension);
  bigZdbg = ref(Node);
  biggongpai = ref(Node);
  ks1 = ref(Node);
  ks2 = ref(Node);
  /** The room without power. */
  dark = ref(Node);
  openGuizi = ref(Node);
  xian = ref(Node);
  duanxian = ref(Node);
  bigzhuanpan = ref(Animation);
  /** On the large wheel. */
  clipInUse = ref(Node);

  jianDao = ref(NodeDragComNew);
  langyabang = ref(NodeDragComNew);
  st = ref(NodeDragComNew);
  jiazi = ref(NodeDragComNew);
  clipOnWheel = ref(Node);

  /** Can be tapped, or held under his nose. */
  dangao = ref(NodeDragComNew);
  zhengduanbaogao = ref(NodeDragComNew);
  gongpai = ref(NodeDragComNew);
  qiandai = ref(NodeDragComNew);
  qiandaiOpen = ref(NodeDragComNew);
  wheelArea = ref(ToucheDirectionExtension);

  private isClamped = false;
  private isTorn = false;

  override takings: Taking[] = [
    { thing: 'phone', stays: true, when: () => !this.itemIsFindById(BROTHER), does: () => this.show(this.midPhone) },
    { thing: 'haibao2', id: CHAMPION, stays: true, when: () => !this.haibao.node.active },
    { thing: 'zhengduanbaogao', stays: true, does: () => this.lookAt(this.bigZdbg, REPORT, 'zhengduanbaogao') },
    { thing: 'gongpai', stays: true, does: () => this.lookAt(this.biggongpai, BADGE, 'gongpai') },
    { thing: 'kaiguan', id: POWER, stays: true, does: () => this.cutPower() },
    { thing: 'kaiguan', stays: true, does: () => this.controlDz() },
    { thing: 'guizi', does: () => this.openCabinet() },
    { thing: 'dangao', id: 9 },
    { thing: 'zhanpan', stays: true, when: () => this.isClamped && this.canSpin, does: () => this.spin(HOLIDAY) },
    {
      thing: 'zhanpan',
      stays: true,
      when: () => this.canSpin,
      warning: lines.chayige,
      does: () => this.spin(OVERTIME),
    },
    { thing: 'qiandai', does: () => this.openBag() },
    { thing: 'qiandaiOpen', id: COMPANY },
    { thing: 'st', stays: true, does: () => this.answer([lines.kouke]) },
    { thing: 'cooler', stays: true, when: () => this.st.node.active, does: () => this.answer([lines.kouke]) },
    { thing: 'womenTouch', id: COURAGE, stays: true },
    { thing: 'womenTouch', stays: true, does: () => this.answer(this.ideas) },
    { thing: 'bossTouch', stays: true, does: () => this.answer([lines.kehu, lines.nianqing, lines.wodou]) },
  ];

  override drops: Drop[] = [
    { prop: 'jianDao', on: 'xian', does: () => this.cutCable() },
    { prop: 'jianDao', on: 'womenTouch', does: () => void this.speak(lines.jianguo) },
    { prop: 'jianDao', on: 'bossTouch', does: () => void this.speak(lines.jianfa) },
    { prop: 'langyabang', on: 'cooler', does: () => void this.speak(lines.shuitong) },
    { prop: 'langyabang', on: 'monitor', does: () => void this.speak(lines.beifen) },
    { prop: 'langyabang', on: 'bossTouch', does: place => this.beatBoss(place) },
    { prop: 'langyabang', on: 'womenTouch', does: () => void this.speak(lines.gongshang) },
    { prop: 'st', on: 'womenTouch', does: () => this.drink() },
    { prop: 'st', on: 'bossTouch', does: () => void this.speak(lines.yeji) },
    { prop: 'jiazi', on: 'zhanpan', when: () => this.canSpin, does: () => this.clamp() },
    { prop: 'qiandai', on: 'bossTouch', does: () => this.buyAtOnce() },
    ...['qiandaiOpen', 'dangao', 'zhengduanbaogao', 'gongpai'].map(prop => ({
      prop,
      on: 'bossTouch',
      does: () => void this.takeThing(prop),
    })),
  ];

  override reactions = { packed: lines.xingli, monitor: lines.banben };

  // ---- the start

  override initOne(): void {
    super.initOne();
    for (const tool of [this.jianDao, this.langyabang, this.st, this.jiazi]) tool.init();
    const { dangao, zhengduanbaogao, gongpai, qiandai, qiandaiOpen } = this;
    for (const reason of [dangao, zhengduanbaogao, gongpai, qiandai, qiandaiOpen]) reason.init();
    this.haibao.init();
    this.wheelArea.init();
    this.midPhone.on('touchend', () => {
      this.midPhone.active = false;
    });
    this.phoneBtn.on('touchend', event => {
      event.stop();
      this.listen();
    });
  }

  override init(): void {
    super.init();
    this.playBGM();
    this.sk_women.follow('torso', this.belly);
    this.sk_women.follow('face', this.sunglasses);
    this.open(lines.m_0, lines.xingli);
  }

  private show(...nodes: Node[]): void {
    for (const node of nodes) node.active = true;
  }

  /** What she has not thought of yet. */
  private get ideas(): SpokenLine[] {
    const ideas: [SpokenLine, boolean][] = [
      [lines.kouke, this.itemIsFindById(WATER)],
      [lines.haibao, this.itemIsFindById(CHAMPION)],
      [lines.shouji, this.itemIsFindById(BROTHER)],
      [lines.guizi, this.isClamped || !this.canSpin],
      [lines.bangzi, this.itemIsFindById(BEATEN)],
      [lines.jianpan, this.itemIsFindById(KEYBOARD)],
      [lines.qiandai, this.itemIsFindById(COMPANY)],
      [lines.xingli, false],
    ];
    return ideas.filter(([, isDone]) => !isDone).map(([line]) => line);
  }

  // ---- what is touched

  private listen(): void {
    this.beat(async beat => {
      this.show(this.phoneText);
      await beat.sound('m_1');
      await beat.wait(0.5);
      this.midPhone.active = false;
      this.show(this.sahua);
      this.sk_boss.play('saihua');
      this.find(BROTHER, this.phone);
    });
  }

  /** From near first. */
  private lookAt(view: Node, id: number, name: string): void {
    this.beat(async beat => {
      view.active = true;
      view.scale = 0.5;
      await beat.move(view, 0.2, { scale: 1 }, { easing: 'backOut' });
      await beat.wait(READING_SECONDS);
      view.active = false;
      const thing = this.thing(name);
      thing.active = false;
      this.find(id, thing);
    });
  }

  /** Up or down: they can be played with for ever. */
  controlDz(): void {
    void this.playEffect('switch');
    for (const lever of [this.ks1, this.ks2]) lever.y = lever.y < 0 ? LEVER : -LEVER;
  }

  private cutPower(): void {
    this.controlDz();
    this.show(this.dark);
  }

  private openCabinet(): void {
    void this.playEffect('open');
    this.show(this.openGuizi, this.jiazi.node);
  }

  private openBag(): void {
    void this.playEffect('open');
    this.show(this.qiandaiOpen.node);
    this.speak(lines.qiandai);
  }

  /** Whoever brings it to him need not look inside. */
  private buyAtOnce(): void {
    this.qiandai.node.active = false;
    this.find(COMPANY, this.qiandai.node);
  }

  /** Whichever way it is pulled; a slanting one is told twice. */
  touchHaiBaoCB(): void {
    if (this.isTorn) return;
    this.isTorn = true;
    const { node } = this.haibao;
    this.beat(async beat => {
      void beat.sound('tear');
      await beat.move(node, 0.5, { angle: -50, y: node.y - 130, opacity: 0 }, { easing: 'quadIn' });
      node.active = false;
    });
  }

  // ---- the wheel

  private get canSpin(): boolean {
    return !this.bigzhuanpan.node.active && !this.itemIsFindById(OVERTIME) && !this.itemIsFindById(HOLIDAY);
  }

  tapWheel(): void {
    this.takeThing('zhanpan');
  }

  /** By a finger that pushes it round; whoever does so in play gets no work for it. */
  turnWheel(): void {
    if (this.isClamped) this.takeThing('zhanpan');
    else if (this.canSpin) this.answer([lines.chayige]);
  }

  /** Now it has to stay where it stops. */
  private clamp(): void {
    this.jiazi.node.active = false;
    this.show(this.clipOnWheel);
    this.isClamped = true;
    void this.playEffect('clip');
    this.showHit(this.clipOnWheel.worldPosition());
    this.speak(lines.jiazhu);
  }

  private spin(id: number): void {
    const { node } = this.bigzhuanpan;
    this.beat(async beat => {
      node.active = true;
      this.clipInUse.active = this.isClamped;
      void beat.sound('wheel');
      await beat.play(this.bigzhuanpan, this.isClamped ? 'jiazi' : 'zhuan');
      node.active = false;
      this.find(id, node);
    });
  }

  // ---- tools

  private cutCable(): void {
    void this.playEffect('cut');
    this.work(this.jianDao.node, this.xian, async () => {
      this.jianDao.node.active = false;
      this.xian.active = false;
      this.show(this.duanxian);
      this.find(KEYBOARD, this.duanxian);
    });
  }

  /** Helps every time, but pays only once. */
  private beatBoss(place: Node): void {
    this.work(this.langyabang.node, place, async beat => {
      void beat.sound('hit');
      await beat.play(this.sk_boss, 'dayun01', 'dayun02');
      if (!this.itemIsFindById(BEATEN)) return this.find(BEATEN, place);
      await beat.say(lines.m_8);
      this.sk_boss.play('daiji');
    });
  }

  /** All of it. */
  private drink(): void {
    const { node } = this.st;
    this.st.isTrigger = true;
    this.beat(async beat => {
      void beat.move(node, 0.3, { ...node.parent!.toLocal(this.mouth.worldPosition()), angle: 125 });
      void beat.sound('drink');
      await beat.play(this.sk_women, 'heshui', 'daduzi');
      node.active = false;
      this.show(this.belly);
      this.belly.scale = 0.3;
      await beat.move(this.belly, 0.4, { scale: 1 }, { easing: 'backOut' });
      this.find(WATER, this.belly);
    });
  }

  // ---- days

  protected override amountAfter(days: number): number {
    return this.currMoney + days;
  }

  protected override isPaid(): boolean {
    return this.currMoney >= TARGET;
  }

  /** And then everything is as it was, but for the days. */
  protected override async judge(id: number, beat: Beat): Promise<void> {
    await super.judge(id, beat);
    for (const node of [this.belly, this.sahua, this.dark]) node.active = false;
    this.sk_boss.play('daiji');
    this.sk_women.play('daiji');
  }

  // ---- the end

  /** She owns the company now, and has learnt from him. */
  protected override won(): void {
    this.ending(async beat => {
      await beat.say(lines.fangjia);
      await beat.say(lines.laoban);
      this.sk_boss.play('qiuni');
      this.show(this.sunglasses);
      await beat.say(lines.budabiao);
      this.sk_boss.play('ku');
      this.sk_women.play('zou');
      void beat.move(this.packed, LEAVE_SECONDS, { x: this.packed.x + 420 });
      await beat.move(this.sk_women.node, LEAVE_SECONDS, { x: this.sk_women.node.x + 420 });
      this.gameWin(1.5);
    });
  }

  protected override lost(): void {
    this.ending(async beat => {
      await beat.say(lines.jiaban);
      await beat.say(lines.yinian);
      this.gameLose();
    });
  }
}
register({ Plorq_Level48 });
