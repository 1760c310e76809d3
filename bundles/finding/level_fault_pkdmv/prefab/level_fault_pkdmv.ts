/** The rent is paid with what stands in the room; it gets colder with everything that goes. */
import { Animation, Node, type Point, ref, register, Skeleton, tween } from '#engine';
import { type Beat, type Drop, NodeDragCom_34, NodeDragComNew, PricedLevel, ShakeCompoent, type Taking } from '#kit';
import { lines, things } from '../lines.ts';

const CLOTHES = 3;
const SILK_TEA = 4;
const STOCKINGS = 5;
const FLOOR = 10;
const COIN = 13;
const BOWL = 9;

/** He cannot believe these. */
const amazing = [SILK_TEA, BOWL, COIN];

const FROST = 190;

export class Plorq_Level34 extends PricedLevel {
  override findItemCfg = things;
  override needMoney = 100000;

  girlSk = ref(Skeleton);
  boySk = ref(Skeleton);
  pigRect = ref(Node);
  /** Where the toilet was. */
  pengFengSk = ref(Node);
  normalFloor = ref(Node);
  badFloor = ref(Node);
  badWall = ref(Node);
  haystackNode = ref(Node);
  keyNode = ref(Node);
  lockSk = ref(Animation);
  closedBox = ref(Node);
  openBox = ref(Node);
  hammerNode = ref(Node);
  hammerAnim = ref(Animation);
  vibrationAnim = ref(ShakeCompoent);
  tea = ref(Node);
  siwa = ref(Node);
  frost = ref(Node);
  ice = ref(Node);

  override takings: Taking[] = [
    { thing: 'pigRect', id: 2 },
    { thing: 'toilet', id: 1, when: () => !this.pigRect.active, does: () => this.show(this.pengFengSk, 'water') },
    { thing: 'upBodyRect', id: CLOTHES, does: () => this.undress() },
    { thing: 'window', id: 6, does: () => this.show(this.badWall) },
    { thing: 'bed', id: 7, does: () => this.show(this.haystackNode) },
    { thing: 'straw', does: () => this.show(this.keyNode) },
    { thing: 'heater', at: 'sun', id: 8 },
    { thing: 'bowl', id: BOWL },
    { thing: 'chandelier', at: 'ligthRect', id: 11 },
    { thing: 'cleaner', id: 12 },
    { thing: 'coin', id: COIN },
  ];

  override drops: Drop[] = [
    { prop: 'tea', on: 'siwa', when: () => this.siwa.active, does: () => this.mixTea(this.siwa) },
    { prop: 'siwa', on: 'tea', does: () => this.mixTea(this.tea) },
    { prop: 'hammerNode', on: 'normalFloor', when: () => this.normalFloor.active, does: () => this.breakFloor() },
    { prop: 'hammerNode', on: 'closedBox', when: () => this.closedBox.active, does: () => void this.speak(lines.suo) },
    { prop: 'hammerNode', on: 'boyRect', does: () => void this.speak(lines.zaren) },
    { prop: 'hammerNode', on: 'bricks', does: () => void this.speak(lines.qiang) },
    { prop: 'keyNode', on: 'closedBox', does: () => this.unlock() },
  ];

  override reactions = {
    boyRect: lines.fangdong,
    toilet: lines.zuozhe,
    normalFloor: lines.dizhuan,
    hammerNode: lines.chuizi,
    bricks: lines.qiang,
  };

  // ---- the start

  override initOne(): void {
    super.initOne();
    for (const tool of [this.hammerNode, this.keyNode]) tool.getComponent(NodeDragComNew)!.init();
    this.tea.getComponent(NodeDragCom_34)!.init(() => !this.itemIsFindById(STOCKINGS), this);
    this.siwa.getComponent(NodeDragCom_34)!.init();
  }

  override init(): void {
    super.init();
    this.playBGM();
    this.beat(async beat => {
      await beat.say(lines.man_0);
      this.speak(lines.xiangnian);
    });
  }

  protected override figureOf(who: string): Skeleton {
    return who === 'girlTalk' ? this.girlSk : this.boySk;
  }

  // ---- what is touched

  override checkBoxCollider(node: Node, point: Point): void {
    void this.playEffect('click');
    super.checkBoxCollider(node, point);
  }

  private show(node: Node, sound = ''): void {
    node.active = true;
    void this.playEffect(sound);
  }

  private undress(): void {
    this.girlSk.skin = 'thin';
  }

  // ---- tools

  clickTea(): void {
    this.speak(this.itemIsFindById(STOCKINGS) ? lines.tangshui : lines.naicha);
  }

  /** Alone they are worth next to nothing: she says first what they are good for. */
  clickHeiSi(): void {
    if (!this.isWarned(lines.xiangnian)) return;
    this.putAway(this.siwa);
    this.find(STOCKINGS, this.siwa);
  }

  private mixTea(from: Node): void {
    this.putAway(this.tea);
    this.putAway(this.siwa);
    this.find(SILK_TEA, from);
  }

  private putAway(thing: Node): void {
    thing.getComponent(NodeDragCom_34)!.isTrigger = true;
    thing.active = false;
  }

  private breakFloor(): void {
    this.hammerNode.active = false;
    this.hammerAnim.node.active = true;
    this.beat(async beat => {
      void beat.sound('hammer');
      await beat.play(this.hammerAnim, 'hammerAnim');
      this.vibrationAnim.shaker(1.5);
      void beat.sound('break');
      this.hammerAnim.node.active = false;
      this.badFloor.active = true;
      await beat.move(this.normalFloor, 0.3, { opacity: 0 });
      this.normalFloor.active = false;
      this.find(FLOOR, this.badFloor);
    });
  }

  private unlock(): void {
    this.keyNode.active = false;
    this.beat(async beat => {
      void beat.sound('open');
      await beat.play(this.lockSk, 'kaisuo');
      this.closedBox.active = false;
      this.openBox.active = true;
    });
  }

  // ---- the cold

  protected override onFind(id: number): void {
    super.onFind(id);
    const opacity = (FROST * Object.keys(this.findIdMap).length) / this.goal;
    tween(this.frost).to(1, { opacity }).start();
    this.girlSk.play(this.idle);
  }

  private get idle(): string {
    const isBarefoot = this.itemIsFindById(SILK_TEA) || this.itemIsFindById(STOCKINGS);
    if (this.itemIsFindById(CLOTHES)) return isBarefoot ? 'daiji04' : 'daiji03';
    return isBarefoot ? 'daiji02' : 'daiji01';
  }

  protected override async judge(id: number, beat: Beat): Promise<void> {
    if (amazing.includes(id)) await beat.play(this.boySk, 'zhenjing01', 'daiji');
    await super.judge(id, beat);
  }

  // ---- the end

  protected override won(): void {
    this.ending(async beat => {
      await beat.say(lines.jieqing);
      await beat.say(lines.xiayue);
      await this.freeze(beat);
      super.won();
    });
  }

  protected override lost(): void {
    this.ending(async beat => {
      await beat.say(lines.haicha);
      await beat.say(lines.peinaicha);
      await this.freeze(beat);
      super.lost();
    });
  }

  private async freeze(beat: Beat): Promise<void> {
    this.girlSk.skin = 'frozen';
    this.girlSk.play('dongzhu');
    void beat.sound('frozen');
    this.ice.active = true;
    this.ice.scale = 0.8;
    await beat.move(this.ice, 0.3, { scale: 1 }, { easing: 'backOut' });
    await beat.wait(0.7);
  }
}
register({ Plorq_Level34 });
