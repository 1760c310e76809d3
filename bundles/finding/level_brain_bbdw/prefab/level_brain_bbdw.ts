/**
 * Mum comes back after three days, and dad has minded the house. One crazy step leads to the next; whatever comes to
 * light has an explanation.
 */
import { Animation, Node, type Point, type Rect, ref, register, Skeleton } from '#engine';
import { type Beat, type Drop, findAll, Keypad, type Rule, ToldLevel, work } from '#kit';
import { lines, messes } from '../lines.ts';

const SCRIBBLE = 1;
const DOG = 2;
const MONEY = 4;
const MAKE_UP = 5;
const BOTTLES = 6;
const MOUSE = 8;

/** Their wedding day, as the photograph has it. */
export const weddingDay = '0520';

/** From a find until it lies in the list. */
const ARRIVES_AFTER = 0.9;

export class Plorq_Level49 extends ToldLevel {
  sk_men!: Skeleton;
  sk_women!: Skeleton;
  sk_xiaohai!: Skeleton;
  gou = ref(Skeleton);
  /** All that stands and lies about. */
  furniture = ref(Node);

  pulledOut = ref(Node);
  baoxian = ref(Node);
  passwordUI = ref(Node);
  passwordUIMask = ref(Node);
  keypad = ref(Keypad);
  yiguei = ref(Animation);
  bingxiang = ref(Animation);

  cuiziTouch = ref(Node);
  mabu = ref(Node);
  jiandao = ref(Node);
  yaoshi = ref(Node);
  moveJidanTouch = ref(Node);

  /** For the end. */
  sofaSeat = ref(Node);

  private readonly messes = findAll(messes, id => this.onFind(id));
  private talk: Beat | null = null;

  override reachesHidden = false;
  override taps: Rule[] = [
    { on: 'baoxian', does: () => this.askForCode() },
    { on: 'bingxiang', does: (_door, beat) => this.openFridge(beat), finds: MOUSE },
    { on: 'gou', when: () => this.messes.isFound(DOG), does: () => void this.aside(beat => this.stare(beat)) },
  ];
  override swipes: Rule[] = [
    { on: 'hua', does: picture => void this.aside(beat => this.takeDown(picture, beat)), finds: SCRIBBLE },
    { on: 'hezi', once: true, does: (box, beat) => this.lift(box, beat) },
    { on: 'jiuxiang', once: true, does: (crate, beat) => this.pullOut(crate, beat) },
  ];
  override drops: Drop[] = [
    { prop: 'cuiziTouch', on: 'xianhua1', does: (vase, beat) => this.breakVase(vase, beat) },
    { prop: 'cuiziTouch', on: 'dibanTouch', does: (boards, beat) => this.breakFloor(boards, beat) },
    { prop: 'mabu', on: 'gouTouch', does: (dog, beat) => this.wash(dog, beat), finds: DOG },
    { prop: 'jiandao', on: 'safaPatch', does: (patch, beat) => this.cutSofa(patch, beat), finds: MONEY },
    { prop: 'yaoshi', on: 'suo', does: (lock, beat) => this.unlock(lock, beat) },
    { prop: 'moveJidanTouch', on: 'diannao', does: (computer, beat) => this.fry(computer, beat) },
  ];
  override reactions = {
    teddy: lines.xiongxiong,
    ball: lines.zuqiu,
    luggage: lines.xingli,
    xianhua1: lines.huaping,
    redScrawl: lines.caogao,
    blueScrawl: lines.caogao,
    paper: lines.juanzhi,
    table: lines.jiuxiang,
    zhaopian: lines.zhaopian,
    sk_women: lines.muqin,
    sk_men: lines.fuqin,
    sk_xiaohai: lines.haizi,
  };

  protected override async tell(story: Beat): Promise<void> {
    this.passwordUIMask.on('touchend', () => this.hide(this.passwordUI));
    this.keypad.answer = weddingDay;
    this.keypad.onPress = () => void this.playEffect('anjian');
    this.keypad.onAnswer = isRight => (isRight ? this.openSafe() : void this.playEffect('cuowu'));
    this.beat(beat => beat.say(lines.daiwa));
    await story.turn(this.messes);
    this.ending(async end => {
      await this.discuss(this.messes.last, end);
      this.punish(end);
    });
  }

  /** Who tries things out loses no time; who taps on walls does. */
  protected override miss(point: Point): void {
    if (this.furniture.children.some(thing => this.isHit(thing, point))) this.showMiss(point);
    else super.miss(point);
  }

  private hide(node: Node): void {
    node.active = false;
  }

  // ---- what is pulled away

  private async takeDown(picture: Node, beat: Beat): Promise<void> {
    void beat.sound('diao');
    await beat.move(picture, 0.5, { y: picture.y - 240, angle: 60, opacity: 0 }, { easing: 'sineIn' });
    this.hide(picture);
  }

  private async lift(box: Node, beat: Beat): Promise<void> {
    void beat.sound('diao');
    await beat.move(box, 0.5, { y: box.y + 130, angle: -20, opacity: 0 }, { easing: 'sineIn' });
    this.hide(box);
  }

  /** From under the table. */
  private async pullOut(crate: Node, beat: Beat): Promise<void> {
    const { position } = this.pulledOut;
    void beat.sound('pijiu');
    await beat.move(crate, 0.5, position, { easing: 'backOut' });
    this.hide(crate);
    this.showThings('pulledOut');
    this.placeOf(`clickParentRoot/${BOTTLES}`)!.position = position;
  }

  // ---- what is opened

  private async openFridge(beat: Beat): Promise<void> {
    void beat.sound('bingxiang');
    await beat.play(this.bingxiang, 'open');
    this.showThings('moveJidanTouch');
  }

  private askForCode(): void {
    this.passwordUI.active = true;
  }

  private openSafe(): void {
    void this.playEffect('kaisuo');
    this.hide(this.passwordUI);
    this.hide(this.baoxian);
    this.showThings('youhueijuan');
  }

  // ---- tools

  private async breakVase(vase: Node, beat: Beat): Promise<void> {
    void beat.sound('za');
    await work(beat, this.cuiziTouch, vase);
    void beat.sound('sui');
    this.hide(vase);
    this.showThings('xianhua2');
    await beat.say(lines.suisui);
    await this.stare(beat);
  }

  private async breakFloor(boards: Node, beat: Beat): Promise<void> {
    void beat.sound('za');
    await work(beat, this.cuiziTouch, boards);
    void beat.sound('za');
    this.hide(boards);
    this.showThings('baoxian');
  }

  private async wash(dog: Node, beat: Beat): Promise<void> {
    void beat.sound('ca');
    await work(beat, this.mabu, dog);
    this.gou.skin = 'white';
  }

  private async cutSofa(patch: Node, beat: Beat): Promise<void> {
    void beat.sound('jiandao');
    await work(beat, this.jiandao, patch);
    this.hide(patch);
    this.showThings('safaMoney');
  }

  private async unlock(lock: Node, beat: Beat): Promise<void> {
    await work(beat, this.yaoshi, lock);
    void beat.sound('kaisuo');
    this.hide(lock);
    this.aside(doors => doors.play(this.yiguei, 'open'));
  }

  /** So much for not having played. */
  private async fry(computer: Node, beat: Beat): Promise<void> {
    await work(beat, this.moveJidanTouch, computer);
    this.hide(this.moveJidanTouch);
    this.showThings('friedEgg');
    void beat.sound('jiandan');
    await beat.wait(0.5);
  }

  // ---- what is said of it

  /** The player goes on meanwhile; a later find is talked about instead. */
  private onFind(id: number): void {
    this.talk?.cancel();
    // He may have been in the middle of a look.
    this.gou.node.scale = 1;
    this.gou.play('chaijia');
    if (!this.messes.isComplete) this.talk = this.aside(beat => this.discuss(id, beat));
  }

  private async discuss(id: number, beat: Beat): Promise<void> {
    await beat.wait(ARRIVES_AFTER);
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

  private punish(end: Beat): void {
    this.showThings('washboards');
    this.sk_men.play('gui');
    this.sk_xiaohai.play('gui');
    void end.sound('wang');
    this.gou.play('deyi');
    const { x, y } = this.gou.node.parent!.toLocal(this.sofaSeat.worldPosition());
    void end.move(this.gou.node, 0.6, { x, y }, { easing: 'quadOut' });
    this.gameWin(0.5 + this.speak(lines.guihao));
  }
}
register({ Plorq_Level49 });
