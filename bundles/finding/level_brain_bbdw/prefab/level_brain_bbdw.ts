/**
 * Mum comes back after three days, and dad has minded the house. One crazy step leads to the next; whatever comes to
 * light has an explanation.
 */
import { Animation, Node, type Point, type Rect, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  type Drop,
  type FindListRules,
  flights,
  Keypad,
  NodeDragComNew,
  type Taking,
  TakingLevel,
  ToucheDirectionExtension,
} from '#kit';
import { lines, messes } from '../lines.ts';

const SCRIBBLE = 1;
const DOG = 2;
const COUPON = 3;
const MONEY = 4;
const MAKE_UP = 5;
const BOTTLES = 6;
const CLOTHES = 7;
const MOUSE = 8;
const COMPUTER = 9;

/** Their wedding day, as the photograph has it. */
export const weddingDay = '0520';

const onThings = { goal: 9 };
const inBareRoom = { ...onThings, missCosts: true };

export class Plorq_Level49 extends TakingLevel {
  override findItemCfg = messes;
  override findRules: FindListRules = onThings;
  override flight = flights.popUp;

  sk_men!: Skeleton;
  sk_women!: Skeleton;
  sk_xiaohai!: Skeleton;
  gou = ref(Skeleton);
  /** All that stands and lies about. */
  furniture = ref(Node);

  hua = ref(Node);
  hezi = ref(Node);
  jiuxiang = ref(Node);
  xianhua1 = ref(Node);
  xianhua2 = ref(Node);
  dibanTouch = ref(Node);
  baoxian = ref(Node);
  youhueijuan = ref(Node);
  passwordUI = ref(Node);
  passwordUIMask = ref(Node);
  keypad = ref(Keypad);
  safaPatch = ref(Node);
  safaMoney = ref(Node);
  yiguei = ref(Animation);
  suo = ref(Node);
  bingxiang = ref(Animation);
  moveJidanTouch = ref(Node);
  friedEgg = ref(Node);

  cuiziTouch = ref(Node);
  mabu = ref(Node);
  jiandao = ref(Node);
  yaoshi = ref(Node);

  /** For the end. */
  sofaSeat = ref(Node);
  washboards = ref(Node);

  /** What a tap can find by now. */
  private readonly ready = new Set<number>();
  private readonly pulledAway = new Set<Node>();
  private isFridgeOpen = false;
  private latest = 0;
  private talk: Beat | null = null;

  override takings: Taking[] = [
    { thing: 'baoxian', stays: true, does: () => this.show(this.passwordUI) },
    { thing: 'bingxiang', stays: true, when: () => !this.isFridgeOpen, does: () => this.openFridge() },
    {
      thing: 'gou',
      stays: true,
      when: () => this.itemIsFindById(DOG),
      does: () => void this.aside(beat => this.stare(beat)),
    },
  ];

  override drops: Drop[] = [
    { prop: 'cuiziTouch', on: 'xianhua1', when: () => this.xianhua1.active, does: () => this.breakVase() },
    { prop: 'cuiziTouch', on: 'dibanTouch', when: () => this.dibanTouch.active, does: () => this.breakFloor() },
    { prop: 'mabu', on: 'gouTouch', when: () => !this.itemIsFindById(DOG), does: dog => this.washDog(dog) },
    { prop: 'jiandao', on: 'safaPatch', when: () => this.safaPatch.active, does: patch => this.cutSofa(patch) },
    { prop: 'yaoshi', on: 'suo', when: () => this.suo.active, does: lock => this.unlock(lock) },
    { prop: 'moveJidanTouch', on: 'diannao', does: computer => this.fry(computer) },
  ];

  override reactions = {
    teddy: lines.xiongxiong,
    ball: lines.zuqiu,
    luggage: lines.xingli,
    xianhua1: lines.huaping,
    redScrawl: lines.caogao,
    blueScrawl: lines.caogao,
    paper: lines.juanzhi,
    zhaopian: lines.zhaopian,
    sk_women: lines.muqin,
    sk_men: lines.fuqin,
    sk_xiaohai: lines.haizi,
  };

  // ---- the start

  override initOne(): void {
    super.initOne();
    for (const cover of [this.hua, this.hezi, this.jiuxiang]) {
      cover.getComponent(ToucheDirectionExtension)!.init(() => !this.pulledAway.has(cover), this);
      this.initClick(cover);
    }
    for (const tool of [this.mabu, this.cuiziTouch, this.jiandao, this.yaoshi, this.moveJidanTouch]) {
      tool.getComponent(NodeDragComNew)!.init();
    }
    this.passwordUIMask.on('touchend', () => this.hide(this.passwordUI));
    this.keypad.answer = weddingDay;
    this.keypad.onPress = () => void this.playEffect('anjian');
    this.keypad.onAnswer = isRight => (isRight ? this.openSafe() : void this.playEffect('cuowu'));
  }

  override init(): void {
    super.init();
    this.playBGM();
    this.beat(beat => beat.say(lines.daiwa));
  }

  private show(node: Node): void {
    node.active = true;
  }

  private hide(node: Node): void {
    node.active = false;
  }

  // ---- taps

  itemIsFindById(id: number): boolean {
    return !!this.findIdMap[id];
  }

  protected override canFind(id: number): boolean {
    return this.ready.has(id);
  }

  /** Who tries things out loses no time; who taps on walls does. */
  protected override miss(point: Point): void {
    const isOnThing = this.furniture.children.some(thing => this.isHit(thing, point));
    this.findRules = isOnThing ? onThings : inBareRoom;
    super.miss(point);
  }

  private spot(id: number): Node {
    return this.clickParentRoot.child(`${id}`)!;
  }

  // ---- what is pulled away

  touchHuaCB(): void {
    this.pullAway(this.hua, { y: this.hua.y - 240, angle: 60 }, 'diao');
    this.find(SCRIBBLE, this.spot(SCRIBBLE));
  }

  touchHeziCB(): void {
    this.pullAway(this.hezi, { y: this.hezi.y + 130, angle: -20 }, 'diao');
    this.ready.add(MAKE_UP);
  }

  private pullAway(cover: Node, way: { y: number; angle: number }, sound: string): void {
    this.pulledAway.add(cover);
    this.aside(async beat => {
      void beat.sound(sound);
      await beat.move(cover, 0.5, { ...way, opacity: 0 }, { easing: 'sineIn' });
      this.hide(cover);
    });
  }

  /** Out from under the table. */
  touchJiuxiangCB(): void {
    const { jiuxiang } = this;
    this.pulledAway.add(jiuxiang);
    this.beat(async beat => {
      void beat.sound('pijiu');
      await beat.move(jiuxiang, 0.5, { x: jiuxiang.x + 40, y: jiuxiang.y - 104 }, { easing: 'backOut' });
      this.spot(BOTTLES).position = jiuxiang.position;
      this.ready.add(BOTTLES);
    });
  }

  // ---- what is opened

  private openFridge(): void {
    this.isFridgeOpen = true;
    this.beat(async beat => {
      void beat.sound('bingxiang');
      await beat.play(this.bingxiang, 'open');
      this.show(this.moveJidanTouch);
      this.find(MOUSE, this.spot(MOUSE));
    });
  }

  private openSafe(): void {
    void this.playEffect('kaisuo');
    this.hide(this.passwordUI);
    this.hide(this.baoxian);
    this.show(this.youhueijuan);
    this.ready.add(COUPON);
  }

  // ---- tools

  private breakVase(): void {
    void this.playEffect('za');
    this.work(this.cuiziTouch, this.xianhua1, async beat => {
      void beat.sound('sui');
      this.hide(this.xianhua1);
      this.show(this.xianhua2);
      await beat.say(lines.suisui);
      await this.stare(beat);
    });
  }

  private breakFloor(): void {
    void this.playEffect('za');
    this.work(this.cuiziTouch, this.dibanTouch, async beat => {
      void beat.sound('za');
      this.hide(this.dibanTouch);
      this.show(this.baoxian);
    });
  }

  private washDog(dog: Node): void {
    void this.playEffect('ca');
    this.work(this.mabu, dog, async () => {
      this.gou.skin = 'white';
      this.find(DOG, this.spot(DOG));
    });
  }

  private cutSofa(patch: Node): void {
    void this.playEffect('jiandao');
    this.work(this.jiandao, patch, async () => {
      this.hide(patch);
      this.show(this.safaMoney);
      this.find(MONEY, this.spot(MONEY));
    });
  }

  private unlock(lock: Node): void {
    this.work(this.yaoshi, lock, async beat => {
      void beat.sound('kaisuo');
      this.hide(lock);
      await beat.play(this.yiguei, 'open');
      this.ready.add(CLOTHES);
    });
  }

  /** So much for not having played. */
  private fry(computer: Node): void {
    this.work(this.moveJidanTouch, computer, async beat => {
      this.hide(this.moveJidanTouch);
      this.show(this.friedEgg);
      void beat.sound('jiandan');
      await beat.wait(0.5);
      this.ready.add(COMPUTER);
    });
  }

  // ---- what is said of it

  protected override onFind(id: number): void {
    super.onFind(id);
    this.latest = id;
    this.talk?.cancel();
    // He may have been in the middle of a look.
    this.gou.node.scale = 1;
    this.gou.play('chaijia');
  }

  /** The player goes on meanwhile; a later find is talked about instead. */
  protected override onArrival(id: number): void {
    if (id !== this.latest) return;
    if (this.isComplete()) {
      this.ending(async beat => {
        await this.discuss(id, beat);
        await this.punish(beat);
      });
    } else this.talk = this.aside(beat => this.discuss(id, beat));
  }

  private async discuss(id: number, beat: Beat): Promise<void> {
    for (const line of messes[id]!.says) await beat.say(line);
    if (id === MAKE_UP) await this.stare(beat);
  }

  /** The dog has heard all that, and has his own opinion. */
  private async stare(beat: Beat): Promise<void> {
    const { node } = this.gou;
    const staring = beat.play(this.gou, 'zhuantou', 'chaijia');
    await beat.wait(0.5);
    void beat.sound('dong');
    await beat.move(node, 0.15, { scale: 1.5 }, { easing: 'backOut' });
    await staring;
    await beat.move(node, 0.2, { scale: 1 });
  }

  /** Nobody talks over his face. */
  protected override keepFree(): Rect[] {
    return [...super.keepFree(), this.gou.node.worldBoxWithChildren()];
  }

  // ---- the end

  private async punish(beat: Beat): Promise<void> {
    await beat.say(lines.guihao);
    this.show(this.washboards);
    this.sk_men.play('gui');
    this.sk_xiaohai.play('gui');
    void beat.sound('wang');
    this.gou.play('deyi');
    const { x, y } = this.gou.node.parent!.toLocal(this.sofaSeat.worldPosition());
    await beat.move(this.gou.node, 0.6, { x, y }, { easing: 'quadOut' });
    await beat.say(lines.xiaci);
    this.gameWin(1.5);
  }
}
register({ Plorq_Level49 });
