/**
 * Four friends are singing when their wives ring, one after the other. Each husband has an excuse, and the room has to look
 * like it before she wants to see him.
 */
import { Animation, Node, ref, refs, register } from '#engine';
import {
  type Beat,
  CountdownBar,
  follow,
  Opening,
  type Rule,
  type Rules,
  SceneLight,
  type SpokenLine,
  ToldLevel,
  ToucheDirectionExtension,
  useTool,
  walk,
} from '#kit';
import { lines } from '../lines.ts';

const SECONDS = 20;

type Friend = 'A' | 'B' | 'C' | 'D';
type Husband = Exclude<Friend, 'C'>;

const atParty = { A: 'changge', B: 'chidongxi', C: 'dahan', D: 'chaoxiao' };

/** What each of them says he is doing. */
const excuses: Record<Husband, string> = {
  A: '他说在睡觉，让他躺下',
  B: '他说在加班，变台电脑',
  D: '他说在开车，变辆车出来',
};

export class Alibis extends ToldLevel {
  timeLeft = ref(CountdownBar);
  light = ref(SceneLight);
  lightSk = ref(Animation);
  roleADragNode = ref(Node);
  asleep = ref(Node);
  tv = ref(Node);
  remoteControl = ref(Node);
  curtain = ref(Opening);
  curtainTouch = ref(Node);
  roleDDragNode = ref(Node);
  atWindow = ref(Node);
  screwdriverNode = ref(Node);
  qiziAnim = ref(Node);
  luosiList: Node[] = refs(Node);
  fenshanNode = ref(Node);
  dragFenShan = ref(Node);
  wheel = ref(Node);

  override reachesHidden = false;

  private ringing: Husband = 'A';

  override taps: Rule[] = [
    { on: ['sk_roleA', 'sk_roleB', 'sk_roleD', 'tv'], does: () => this.speak(this.wish) },
    { on: 'sk_roleC', says: lines.danshen },
    { on: 'fenshanNode', says: lines.luosi },
  ];

  /** The remote control can be pointed at the television, or just pressed. */
  private readonly buttons: Omit<Rule, 'on'>[] = [
    { when: () => this.isSinging, says: lines.huanle, does: () => this.show('tv_03') },
    { does: () => this.goToWork(), ends: 'at work' },
  ];

  private readonly ways: Record<Husband, Rules> = {
    A: { drops: [{ prop: 'roleADragNode', on: 'roleRectB', does: (_, beat) => this.layDown(beat), ends: 'asleep' }] },
    B: {
      drops: this.buttons.map(button => ({ ...button, prop: 'remoteControl', on: 'tv' })),
      taps: this.buttons.map(button => ({ ...button, on: 'remoteControl' })),
    },
    D: {
      drops: [
        { prop: 'roleDDragNode', on: 'byWindow', when: () => this.isCurtainOpen, does: () => this.goToWindow() },
        { prop: 'screwdriverNode', on: 'fenshanNode', does: (_, beat) => this.unscrew(beat) },
        { prop: 'dragFenShan', on: 'atWindow', does: () => this.takeWheel(), ends: 'driving' },
      ],
    },
  };

  override initOne(): void {
    super.initOne();
    this.curtainTouch.getComponent(ToucheDirectionExtension)!.init(() => this.ringing === 'D', this);
  }

  /** He stays where he is until his own wife rings. */
  protected override canLift(prop: Node): boolean {
    return prop !== this.roleDDragNode || this.ringing === 'D';
  }

  protected override async tell(story: Beat): Promise<void> {
    await this.sing(story, 4);
    this.pose({ A: 'haipa', B: 'daiji', C: 'daiji', D: 'daiji01' });
    await story.say(lines.manA_1);
    await this.prepare(story, 'A');
    await this.call(story, [lines.manA_2, lines.manA_3]);
    await story.say(lines.manA_4);
    await this.runAway(story, 'A');
    this.remoteControl.active = true;

    await this.sing(story, 1.1);
    this.pose({ B: 'dianhua01', C: 'daiji', D: 'daiji01' });
    await story.say(lines.manB_1);
    await this.prepare(story, 'B');
    await this.call(story, [lines.manB_2, lines.manB_3]);
    await story.say(lines.manB_4);
    await this.runAway(story, 'B');
    this.screwdriverNode.active = true;

    await this.sing(story, 1.1);
    this.pose({ C: 'shouji', D: 'daiji01' });
    await story.say(lines.manD_1);
    await story.say(lines.manC_1);
    this.pose({ C: 'daiji', D: 'shouji' });
    await story.hear('ring');
    await story.say(lines.manC_2);
    await this.prepare(story, 'D');
    this.keepWin();
    await this.call(story, [lines.manD_2, lines.manD_3, lines.manD_31, lines.manD_4]);
    this.wheel.active = false;
    await story.say(lines.manD_5);
    await story.say(lines.manD_6);
    await this.runAway(story, 'D');
    this.bringBill();
  }

  // ---- the party

  private pose(poses: Partial<Record<Friend, string>>): void {
    for (const [friend, pose] of Object.entries(poses)) this.figureOf(`role${friend}`)!.play(pose);
  }

  /** Until somebody's telephone rings. */
  private async sing(story: Beat, seconds: number): Promise<void> {
    this.pose(atParty);
    this.lightSk.play('tiaowu');
    void this.light.turn('party');
    void story.sound('open');
    await story.linger(seconds);
    this.stopEffect('open');
    this.lightSk.play('idle');
    void this.light.turn('ceiling');
    await story.hear('ring');
  }

  private async runAway(story: Beat, friend: Husband): Promise<void> {
    const figure = this.figureOf(`role${friend}`)!;
    void story.sound('run');
    await walk(story, figure, { x: -700, y: 0 }, { does: 'liuzou', pace: 3.4 });
    figure.node.active = false;
    for (const left of ['B', 'C', 'D']) {
      const other = this.figureOf(`role${left}`)!;
      if (other.node.isActive) other.play('jingya');
    }
    await story.linger(1);
  }

  // ---- excuses

  private async prepare(story: Beat, husband: Husband): Promise<void> {
    this.ringing = husband;
    this.setGoal(excuses[husband]);
    this.timeLeft.run(SECONDS, () => this.beFound());
    await story.turn(follow(this.ways[husband]));
    this.timeLeft.stop();
    this.timeLeft.node.active = false;
  }

  /** What she sees on her telephone. */
  private async call(story: Beat, said: SpokenLine[]): Promise<void> {
    await story.linger(1);
    this.enter(`call${this.ringing}`);
    this.scene.child('phone')!.active = true;
    for (const line of said) await story.say(line);
    this.enter('party');
  }

  /** Of whoever is in need. */
  private get wish(): SpokenLine {
    if (this.ringing === 'A') return lines.tangna;
    if (this.ringing === 'B') return this.isSinging ? lines.diannao : lines.huanle;
    if (!this.isCurtainOpen) return lines.jiejing;
    return this.atWindow.active ? lines.fangxiangpan : lines.chuangbian;
  }

  protected override tapProp(prop: Node): void {
    if (this.turns.present?.tap?.(prop.worldPosition())) return;
    const isStuck = prop === this.screwdriverNode && this.fenshanNode.active;
    this.speak(isStuck ? lines.luosi : this.wish);
  }

  protected override refuse(prop: Node): void {
    super.refuse(prop);
    this.speak(this.wish);
  }

  private async layDown(beat: Beat): Promise<void> {
    this.roleADragNode.active = false;
    this.asleep.active = true;
    await beat.sound('tang');
  }

  private show(picture: string): void {
    void this.playEffect('huantai');
    for (const each of this.tv.children) each.active = each.name === picture;
  }

  private get isSinging(): boolean {
    return this.tv.child('tv_01')!.active;
  }

  private goToWork(): void {
    this.show('tv_02');
    this.pose({ B: 'dianhua02' });
  }

  private get isCurtainOpen(): boolean {
    return this.curtain.share > 0;
  }

  touchCurtainEnd(): void {
    if (this.isCurtainOpen || this.ringing !== 'D') return;
    void this.playEffect('window');
    void this.curtain.open();
  }

  private goToWindow(): void {
    this.roleDDragNode.active = false;
    this.atWindow.active = true;
  }

  private async unscrew(beat: Beat): Promise<void> {
    this.screwdriverNode.active = false;
    for (const screw of this.luosiList) {
      void beat.sound('screwdriver');
      await useTool(beat, this.qiziAnim, screw);
      screw.active = false;
    }
    this.screwdriverNode.active = true;
    this.fenshanNode.active = false;
    this.dragFenShan.active = true;
  }

  private takeWheel(): void {
    this.dragFenShan.active = false;
    this.wheel.active = true;
    this.pose({ D: 'daiji03' });
  }

  // ---- ends

  private beFound(): void {
    const wife = this.figureOf('waifu')!;
    this.ending(async end => {
      wife.node.active = true;
      if (this.ringing !== 'A') wife.skin = this.ringing;
      void end.sound('men');
      await walk(end, wife, { x: -300, y: 0 }, { pace: 2 });
      await end.say(lines.zhuazhu);
      this.gameLose();
    });
  }

  /** Whoever has nobody to run home to pays for all. */
  private bringBill(): void {
    this.setGoal('兄弟们都溜光了……');
    this.ending(async end => {
      const waitress = this.figureOf('fuwuyuan')!;
      this.pose({ C: 'daiji' });
      waitress.node.active = true;
      await walk(end, waitress, { x: -330, y: 0 }, { does: 'yidong', pace: 1.6 });
      await end.say(lines.wm_2);
      void end.sound('puzzle');
      await end.say(lines.laideji);
      this.gameWin(1);
    });
  }
}
register({ Alibis });
