/** Four wishes on the hottest day, and the power bill melts away. Each can be paid for; whoever thinks need not. */
import { Animation, Node, ref, register, type Skeleton } from '#engine';
import {
  type Beat,
  closingSeconds,
  type Drop,
  GoalBoard,
  Purse,
  type Rule,
  SpriteEx,
  ToldLevel,
  TouchFriction,
  useTool,
} from '#kit';
import { lines } from '../lines.ts';

const MONEY = 100;
const RICHES = 1000;
const prices = { kettle: 20, socket: 40, airConditioner: 50 };

export class PowerBill extends ToldLevel {
  goals = ref(GoalBoard);
  moneyLeft = ref(Purse);
  blackout = ref(Node);

  sk_dad!: Skeleton;
  sk_kid!: Skeleton;
  sk_youth!: Skeleton;
  sk_mum!: Skeleton;

  bowl = ref(SpriteEx);
  bowlSteam = ref(Node);
  kettle = ref(Node);
  kettleSteam = ref(Node);
  kettleAnim = ref(Node);
  pan = ref(SpriteEx);
  panSteam = ref(Node);
  computer = ref(Animation);

  cord = ref(Node);
  cordOnDad = ref(Node);
  tablet = ref(SpriteEx);

  fromConditioner = ref(Node);
  hole = ref(Node);
  fromHole = ref(Node);
  duct = ref(Node);
  breach = ref(Node);
  drillAnim = ref(Node);
  hammerAnim = ref(Node);

  scissorsAnim = ref(Node);
  wire = ref(SpriteEx);
  lightAnim = ref(Animation);

  private isTabletFlat = false;
  private isBlanketOff = false;
  private isCharged = false;

  override reachesHidden = false;

  override drops: Drop[] = [
    { prop: 'noodles', on: 'youthRect', once: true, does: () => this.serve() },
    { prop: 'kettle', on: 'bowl', when: () => this.kettleSteam.active, does: (bowl, beat) => this.pour(bowl, beat) },
    { prop: 'kettle', on: 'bowl', says: lines.meishao },
    { prop: 'bowl', on: 'youthRect', when: () => this.bowlSteam.active, does: (_, beat) => this.feed(beat, this.bowl) },
    { prop: 'bowl', on: 'youthRect', says: lines.sheng },
    { prop: 'rawPan', on: 'tower', once: true, does: () => this.heatPan() },
    { prop: 'rawPan', on: 'youthRect', says: lines.sheng },
    { prop: 'pan', on: 'youthRect', when: () => !this.panSteam.active, says: lines.wendu },
    { prop: 'pan', on: 'youthRect', when: () => !this.goals.has('eat'), does: (_, beat) => this.feed(beat, this.pan) },

    { prop: 'cable', on: 'kidRect', when: () => !this.isTabletFlat, does: () => this.missPower() },
    { prop: 'cable', on: 'kidRect', when: () => !this.goals.has('charge'), once: true, does: () => this.plugIn() },
    { prop: 'cable', on: 'dadRect', when: () => !this.goals.has('charge'), does: () => this.wireDad() },

    { prop: 'remote', on: 'airConditioner', once: true, does: () => this.switchOn() },
    { prop: 'drill', on: 'wall', once: true, does: (_, beat) => this.drill(beat) },
    { prop: 'hose', on: 'hole', once: true, does: (_, beat) => this.layHose(beat) },
    { prop: 'hammer', on: 'wall', does: wall => this.breakWall(wall) },

    { prop: 'scissors', on: 'wire', once: true, does: (wire, beat) => this.cutWire(wire, beat) },
    { prop: 'rose', on: 'youthRect', does: () => this.swear() },
    // What lies on her is not his, however close he sits.
    { prop: 'rose', on: 'mumRect', says: lines.meigui },
  ];

  override misfits = {
    noodles: lines.paomian,
    kettle: lines.paomian,
    bowl: lines.paomian,
    pan: lines.e,
    rawPan: lines.jianguo,
    cable: lines.chongdian,
    remote: lines.kongtiao,
    drill: lines.duizhe,
    hose: lines.guanzi,
    hammer: lines.haojia,
    scissors: lines.jiandao,
    rose: lines.meigui,
  };

  override taps: Rule[] = [
    { on: 'dadRect', when: () => this.cordOnDad.active, says: lines.fama },
    { on: 'dadRect', says: lines.xinjing },
    { on: 'kidRect', when: () => this.goals.has('charge'), says: lines.heihei },
    { on: 'kidRect', does: () => this.missPower() },
    { on: 'youthRect', when: () => this.goals.has('eat'), says: lines.baole },
    { on: 'youthRect', says: lines.e },
    { on: 'mumRect', when: () => !this.goals.has('cool'), says: lines.re },
    { on: 'tower', says: lines.taiyang },
    {
      on: 'computer',
      when: () => this.pan.node.active && !this.panSteam.active,
      does: (_, beat) => this.overload(beat),
    },
    { on: 'computer', says: lines.liaotian },
    { on: 'airConditioner', when: () => !this.fromConditioner.active, says: lines.kongtiao },
    { on: 'wire', when: () => !this.isBlanketOff, says: lines.xian },
    { on: 'socket', when: () => !this.goals.has('charge'), says: lines.chongdian },
    { on: 'wall', when: () => !this.duct.active, says: lines.liangqiang },
    { on: 'kettle', says: lines.shuikai },
    { on: 'bowl', when: () => !this.bowlSteam.active, says: lines.sheng },
  ];

  override initOne(): void {
    super.initOne();
    this.node.getComponentInChildren(TouchFriction)!.init(() => this.cordOnDad.active, this);
  }

  protected override async tell(story: Beat): Promise<void> {
    this.moneyLeft.open(MONEY, 1);
    await story.say(lines.dianfei);
  }

  // ---- what is reached, and what it costs

  /** Only a scene lies between the player's touch and that goal. */
  private expect(goal: string): void {
    if (this.goals.lacksOnly(goal)) this.keepWin();
  }

  private reach(goal: string): void {
    this.goals.reach(goal);
    void this.playEffect('zhengque');
    if (this.goals.isFull) this.celebrate();
  }

  private celebrate(): void {
    this.moneyLeft.keep();
    this.keepWin();
    this.ending(async beat => {
      await beat.wait(0.5);
      for (const glad of [this.sk_mum, this.sk_dad]) glad.play('huanhu');
      this.sk_kid.play('gaoxing');
      this.speak(this.moneyLeft.amount > 0 ? lines.xigua : lines.kangua);
      this.gameWin(closingSeconds);
    });
  }

  /** False when the lights go out instead. */
  private pay(price: number): boolean {
    const isLeft = this.moneyLeft.pay(price);
    if (!isLeft) this.goDark();
    return isLeft;
  }

  private goDark(): void {
    this.moneyLeft.keep();
    this.ending(async beat => {
      await beat.wait(0.5);
      void beat.sound('guandneg');
      this.hush();
      this.blackout.active = true;
      await beat.say(lines.heideng);
      this.gameLose();
    });
  }

  // ---- somebody is hungry

  private serve(): void {
    this.bowl.node.active = true;
    this.speak(lines.sheng);
  }

  protected override tapProp(prop: Node): void {
    if (prop === this.kettle && !this.kettleSteam.active) this.boil();
    else super.tapProp(prop);
  }

  private boil(): void {
    if (!this.pay(prices.kettle)) return;
    this.kettleSteam.active = true;
    void this.playEffect('kaishui');
  }

  private async pour(bowl: Node, beat: Beat): Promise<void> {
    this.kettle.active = false;
    void beat.sound('reshui');
    await useTool(beat, this.kettleAnim, bowl);
    this.bowl.index = 1;
    this.bowlSteam.active = true;
  }

  private async feed(beat: Beat, meal: SpriteEx): Promise<void> {
    this.expect('eat');
    meal.node.active = false;
    void beat.sound('chi');
    await beat.play(this.sk_youth, 'chi', 'manzu');
    this.reach('eat');
  }

  private heatPan(): void {
    this.pan.node.active = true;
    this.speak(lines.wendu);
  }

  /** Every game at once. */
  private async overload(beat: Beat): Promise<void> {
    void beat.sound('b');
    await beat.play(this.computer, 'computerAnim');
    void beat.sound('dianliu');
    this.panSteam.active = true;
    await beat.wait(1);
    this.pan.index = 1;
  }

  // ---- a tablet is flat

  private missPower(): void {
    this.isTabletFlat = true;
    this.sk_kid.play('daiji01');
    this.speak(lines.meidian);
  }

  private plugIn(): void {
    if (!this.pay(prices.socket)) return;
    this.cord.active = true;
    this.haveFun();
  }

  private haveFun(): void {
    this.cordOnDad.active = false;
    this.sk_kid.play('daiji02');
    this.reach('charge');
  }

  private wireDad(): void {
    this.isTabletFlat = true;
    this.sk_kid.play('daiji01');
    this.cordOnDad.active = true;
    this.sk_dad.play('daiji02');
    this.speak(lines.fama);
  }

  /** Hair, a hand, and what was learnt at school. */
  rubHead(): void {
    this.expect('charge');
    this.beat(async beat => {
      this.hush();
      this.isCharged = true;
      this.dressDad();
      this.sk_dad.play('motou01');
      void beat.sound('jingdian');
      this.tablet.node.active = true;
      await beat.wait(1.5);
      this.tablet.index = 1;
      await beat.wait(0.8);
      this.tablet.node.active = false;
      this.sk_dad.play('daiji01');
      await beat.say(lines.heihei);
      await beat.say(lines.wulixue);
      this.haveFun();
    });
  }

  private dressDad(): void {
    this.sk_dad.skin = ['', 'cut', 'charged', 'cutCharged'][Number(this.isBlanketOff) + 2 * Number(this.isCharged)]!;
  }

  // ---- somebody is hot

  private switchOn(): void {
    if (!this.pay(prices.airConditioner)) return;
    this.fromConditioner.active = true;
    void this.playEffect('kongtiaoji');
    this.sk_mum.play('daiji03');
    this.speak(lines.liangkuai);
    this.reach('cool');
  }

  private async drill(beat: Beat): Promise<void> {
    void beat.sound('dianzuan');
    await useTool(beat, this.drillAnim, this.hole);
    this.hole.active = true;
    this.fromHole.active = true;
    if (!this.goals.has('cool')) this.speak(lines.lengqi);
  }

  private async layHose(beat: Beat): Promise<void> {
    this.expect('cool');
    this.fromHole.active = false;
    this.duct.active = true;
    this.sk_mum.play('daiji01');
    await beat.say(lines.dian);
    this.reach('cool');
  }

  private breakWall(wall: Node): void {
    this.ending(async beat => {
      void beat.sound('chuizi');
      await useTool(beat, this.hammerAnim, wall);
      void beat.sound('qiangta');
      this.breach.active = true;
      await beat.say(lines.maren);
      this.gameLose();
    });
  }

  // ---- a blanket that cools

  private async cutWire(wire: Node, beat: Beat): Promise<void> {
    this.expect('blanket');
    this.moneyLeft.keep();
    void beat.sound('jiandaosheng');
    await useTool(beat, this.scissorsAnim, wire);
    this.wire.index = 1;
    this.isBlanketOff = true;
    this.dressDad();
    await beat.say(lines.dianbingtan);
    this.reach('blanket');
  }

  // ---- an oath

  /** The bill is paid for years; he is not the same. */
  private swear(): void {
    this.moneyLeft.keep();
    this.ending(async beat => {
      await beat.say(lines.fahsi);
      void beat.sound('leipi');
      this.lightAnim.node.active = true;
      void beat.play(this.lightAnim, 'lightAnim');
      await beat.play(this.sk_youth, 'beidian01', 'beidian02');
      this.sk_youth.skin = 'burnt';
      this.moneyLeft.earn(RICHES, 3);
      await beat.wait(3.5);
      this.gameLose();
    });
  }
}
register({ PowerBill });
