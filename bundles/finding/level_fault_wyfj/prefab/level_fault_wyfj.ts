/** Nine hundred and ninety-nine days off: she has a reason for each, and he has an excuse. */
import { Animation, Node, ref, register, type Skeleton } from '#engine';
import { Answers, type Beat, type Drop, NodeDragComNew, type Rule, type SpokenLine, sell, ToldLevel, work } from '#kit';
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

const READING_SECONDS = 1.8;
/** Of a lever, from the middle of the box. */
const LEVER = 24;

export class Plorq_Level48 extends ToldLevel {
  sk_boss!: Skeleton;
  sk_women!: Skeleton;
  sunglasses = ref(Node);
  belly = ref(Node);
  /** Where she drinks from. */
  mouth = ref(Node);
  sahua = ref(Node);

  phone = ref(Node);
  midPhone = ref(Node);
  phoneBtn = ref(Node);
  phoneText = ref(Node);
  haibao = ref(Node);
  bigZdbg = ref(Node);
  biggongpai = ref(Node);
  ks1 = ref(Node);
  ks2 = ref(Node);
  /** The room without power. */
  dark = ref(Node);
  bigzhuanpan = ref(Animation);
  /** On the large wheel. */
  clipInUse = ref(Node);
  clipOnWheel = ref(Node);

  jianDao = ref(Node);
  langyabang = ref(Node);
  st = ref(NodeDragComNew);
  jiazi = ref(Node);

  private readonly leave = sell(things, {
    from: 0,
    to: 999,
    opening: [lines.m_0, lines.xingli],
    after: async () => this.settle(),
  });
  private readonly answers = new Answers(this);

  override missSounds = false;
  override reachesHidden = false;
  override taps: Rule[] = [
    { on: 'phone', when: () => !this.leave.isFound(BROTHER), does: () => this.takePhone() },
    { on: 'haibao2', when: () => !this.haibao.active, finds: CHAMPION },
    { on: 'zhengduanbaogao', does: (report, beat) => this.read(report, this.bigZdbg, beat), finds: REPORT },
    { on: 'gongpai', does: (badge, beat) => this.read(badge, this.biggongpai, beat), finds: BADGE },
    { on: 'kaiguan', does: () => this.cutPower(), finds: POWER },
    { on: 'kaiguan', does: () => this.pullLevers() },
    { on: 'guizi', does: cabinet => this.openCabinet(cabinet) },
    { on: 'dangao', takes: 9 },
    { on: 'zhanpan', when: () => this.canSpin && this.isClamped, does: (_, beat) => this.spin(beat), finds: HOLIDAY },
    { on: 'zhanpan', when: () => this.canSpin, once: true, says: lines.chayige },
    { on: 'zhanpan', when: () => this.canSpin, does: (_, beat) => this.spin(beat), finds: OVERTIME },
    { on: 'qiandai', does: bag => this.openBag(bag) },
    { on: 'qiandaiOpen', takes: COMPANY },
    { on: 'st', does: () => this.answers.give(lines.kouke) },
    { on: 'cooler', when: () => this.st.node.active, does: () => this.answers.give(lines.kouke) },
    { on: 'womenTouch', finds: COURAGE },
    { on: 'womenTouch', does: () => this.answers.give(...this.ideas) },
    { on: 'bossTouch', does: () => this.answers.give(lines.kehu, lines.nianqing, lines.wodou) },
  ];
  /** A finger can push the wheel round; whoever does so in play gets no work for it. */
  override swipes: Rule[] = [
    { on: 'haibao', once: true, does: (poster, beat) => this.tearOff(poster, beat) },
    { on: 'zhanpan', when: () => this.canSpin && this.isClamped, does: (_, beat) => this.spin(beat), finds: HOLIDAY },
    { on: 'zhanpan', when: () => this.canSpin, does: () => this.answers.give(lines.chayige) },
  ];
  override drops: Drop[] = [
    { prop: 'jianDao', on: 'xian', does: (cable, beat) => this.cut(cable, beat), finds: KEYBOARD },
    { prop: 'jianDao', on: 'womenTouch', says: lines.jianguo },
    { prop: 'jianDao', on: 'bossTouch', says: lines.jianfa },
    { prop: 'langyabang', on: 'cooler', says: lines.shuitong },
    { prop: 'langyabang', on: 'monitor', says: lines.beifen },
    { prop: 'langyabang', on: 'bossTouch', does: (boss, beat) => this.hit(boss, beat), finds: BEATEN },
    { prop: 'langyabang', on: 'bossTouch', does: (boss, beat) => this.hitAgain(boss, beat) },
    { prop: 'langyabang', on: 'womenTouch', says: lines.gongshang },
    { prop: 'st', on: 'womenTouch', does: (_woman, beat) => this.drink(beat), finds: WATER },
    { prop: 'st', on: 'bossTouch', says: lines.yeji },
    { prop: 'jiazi', on: 'zhanpan', when: () => this.canSpin, does: () => this.clamp() },
    // Whoever brings it to him need not look inside.
    { prop: 'qiandai', on: 'bossTouch', does: () => this.hide('qiandai'), finds: COMPANY },
    ...['qiandaiOpen', 'dangao', 'zhengduanbaogao', 'gongpai'].map(prop => ({
      prop,
      on: 'bossTouch',
      does: () => this.tapProp(this.placeOf(prop)!),
    })),
  ];
  override reactions = { packed: lines.xingli, monitor: lines.banben };

  protected override async tell(story: Beat): Promise<void> {
    this.sk_women.follow('torso', this.belly);
    this.sk_women.follow('face', this.sunglasses);
    this.midPhone.on('touchend', () => {
      this.midPhone.active = false;
    });
    this.phoneBtn.on('touchend', event => {
      event.stop();
      this.listen();
    });
    await story.turn(this.leave);
    this.ending(end => (this.leave.isPaid ? this.goOnHoliday(end) : this.workOn(end)));
  }

  private hide(name: string): void {
    this.placeOf(name)!.active = false;
  }

  /** What she has not thought of yet. */
  private get ideas(): SpokenLine[] {
    const { leave } = this;
    const ideas: [SpokenLine, boolean][] = [
      [lines.kouke, leave.isFound(WATER)],
      [lines.haibao, leave.isFound(CHAMPION)],
      [lines.shouji, leave.isFound(BROTHER)],
      [lines.guizi, this.isClamped || !this.canSpin],
      [lines.bangzi, leave.isFound(BEATEN)],
      [lines.jianpan, leave.isFound(KEYBOARD)],
      [lines.qiandai, leave.isFound(COMPANY)],
      [lines.xingli, false],
    ];
    return ideas.filter(([, isDone]) => !isDone).map(([line]) => line);
  }

  // ---- what is touched

  private takePhone(): void {
    this.midPhone.active = true;
  }

  private listen(): void {
    this.leave.foresee(BROTHER);
    this.beat(async beat => {
      this.phoneText.active = true;
      await beat.sound('m_1');
      await beat.wait(0.5);
      this.midPhone.active = false;
      this.sahua.active = true;
      this.sk_boss.play('saihua');
      this.leave.find(BROTHER, this.phone);
    });
  }

  /** From near first. */
  private async read(thing: Node, view: Node, beat: Beat): Promise<void> {
    view.active = true;
    view.scale = 0.5;
    await beat.move(view, 0.2, { scale: 1 }, { easing: 'backOut' });
    await beat.wait(READING_SECONDS);
    view.active = thing.active = false;
  }

  /** Up or down: they can be played with for ever. */
  private pullLevers(): void {
    void this.playEffect('switch');
    for (const lever of [this.ks1, this.ks2]) lever.y = lever.y < 0 ? LEVER : -LEVER;
  }

  private cutPower(): void {
    this.pullLevers();
    this.dark.active = true;
  }

  private openCabinet(cabinet: Node): void {
    cabinet.active = false;
    void this.playEffect('open');
    this.showThings('openGuizi', 'jiazi');
  }

  private openBag(bag: Node): void {
    bag.active = false;
    void this.playEffect('open');
    this.showThings('qiandaiOpen');
    this.speak(lines.qiandai);
  }

  private async tearOff(poster: Node, beat: Beat): Promise<void> {
    void beat.sound('tear');
    await beat.move(poster, 0.5, { angle: -50, y: poster.y - 130, opacity: 0 }, { easing: 'quadIn' });
    poster.active = false;
  }

  // ---- the wheel

  private get canSpin(): boolean {
    return !this.leave.isFound(OVERTIME) && !this.leave.isFound(HOLIDAY);
  }

  private get isClamped(): boolean {
    return this.clipOnWheel.active;
  }

  /** Now it has to stay where it stops. */
  private clamp(): void {
    this.jiazi.active = false;
    this.clipOnWheel.active = true;
    void this.playEffect('clip');
    this.showHit(this.clipOnWheel.worldPosition());
    this.speak(lines.jiazhu);
  }

  private async spin(beat: Beat): Promise<void> {
    const { node } = this.bigzhuanpan;
    node.active = true;
    this.clipInUse.active = this.isClamped;
    void beat.sound('wheel');
    await beat.play(this.bigzhuanpan, this.isClamped ? 'jiazi' : 'zhuan');
    node.active = false;
  }

  // ---- tools

  private async cut(cable: Node, beat: Beat): Promise<void> {
    void this.playEffect('cut');
    await work(beat, this.jianDao, cable);
    this.jianDao.active = cable.active = false;
    this.showThings('duanxian');
  }

  private async hit(boss: Node, beat: Beat): Promise<void> {
    await work(beat, this.langyabang, boss);
    void beat.sound('hit');
    await beat.play(this.sk_boss, 'dayun01', 'dayun02');
  }

  /** It helps every time, but pays only once. */
  private async hitAgain(boss: Node, beat: Beat): Promise<void> {
    await this.hit(boss, beat);
    await beat.say(lines.m_8);
    this.sk_boss.play('daiji');
  }

  /** All of it. */
  private async drink(beat: Beat): Promise<void> {
    const { node } = this.st;
    this.st.isTrigger = true;
    void beat.move(node, 0.3, { ...node.parent!.toLocal(this.mouth.worldPosition()), angle: 125 });
    void beat.sound('drink');
    await beat.play(this.sk_women, 'heshui', 'daduzi');
    node.active = false;
    this.belly.active = true;
    this.belly.scale = 0.3;
    await beat.move(this.belly, 0.4, { scale: 1 }, { easing: 'backOut' });
  }

  // ---- days

  /** After each reason everything is as it was, but for the days. */
  private settle(): void {
    for (const node of [this.belly, this.sahua, this.dark]) node.active = false;
    this.sk_boss.play('daiji');
    this.sk_women.play('daiji');
  }

  /** She owns the company now, and has learnt from him. */
  private async goOnHoliday(end: Beat): Promise<void> {
    await end.say(lines.laoban);
    this.sk_boss.play('ku');
    this.sunglasses.active = true;
    this.speak(lines.budabiao);
    this.gameWin(2);
  }

  private async workOn(end: Beat): Promise<void> {
    await end.say(lines.jiaban);
    await end.say(lines.yinian);
    this.gameLose();
  }
}
register({ Plorq_Level48 });
