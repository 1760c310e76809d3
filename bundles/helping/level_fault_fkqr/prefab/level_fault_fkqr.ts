/**
 * The best man has locked the couple in, and put out the light. One match shows a little of the room; candles show the
 * rest: papers, a safe, and where the groom went in search of a way out.
 */
import { Animation, Label, Node, type Point, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  type Drop,
  GameUtil,
  intoTray,
  Keypad,
  lookCloser,
  NodeDragComNew,
  NodeDragComNew1,
  Opening,
  popIn,
  type Rule,
  SceneLight,
  type SpokenLine,
  ToldLevel,
} from '#kit';
import { lines } from '../lines.ts';
import { code, decoy } from '../safe.ts';

export class WeddingNight extends ToldLevel {
  tray = ref(Node);
  matchbox = ref(Node);
  airDuct = ref(Node);
  openDuct = ref(Node);
  lightSwitch = ref(Node);
  xinLangRect = ref(Node);
  huaPengSk = ref(Skeleton);
  zhitiaoRect = ref(Node);
  keyNode = ref(Node);
  door = ref(Opening);
  xiTieAnim = ref(Animation);
  xiNode = ref(Node);
  safeBoxNode = ref(Node);
  safeBoxOpenNode = ref(Node);
  passwordUI = ref(Node);
  passwordUIMask = ref(Node);
  keypad = ref(Keypad);
  candleNode = ref(Node);
  blackSp = ref(Node);
  matchLight = ref(Node);
  light = ref(SceneLight);

  private match!: NodeDragComNew1;
  private hasWoken = false;

  override drops: Drop[] = [
    { prop: 'matches', on: 'candles', when: () => this.isDark, does: (_, beat) => this.lightCandles(beat) },
    { prop: 'matches', on: 'candles', does: () => void this.playEffect('huochai') },
    { prop: 'key', on: 'door', does: () => this.leave() },
    { prop: 'xiNode', on: 'safeBoxNode', says: lines.dangzhe },
  ];
  override misfits = { matches: lines.bieshao, key: lines.kaimen };

  override taps: Rule[] = [
    { on: 'matchbox', does: (box, beat) => this.take('matches', box, beat) },
    { on: 'lightSwitch', when: () => this.lightSwitch.scaleY > 0, does: (_, beat) => this.dropGroom(beat) },
    { on: 'safeBoxNode', does: () => this.tryCode() },
    { on: 'xinLangRect', when: () => this.xiTieAnim.node.active, says: lines.xingxing },
    { on: 'xinLangRect', does: (_, beat) => this.searchPockets(beat) },
    { on: 'huaNode', does: () => lookCloser(this, 'huaNodeUI') },
    { on: 'huaPengRect', when: () => !this.zhitiaoRect.active, does: (_, beat) => this.shakePlant(beat) },
    { on: 'zhitiaoRect', does: () => lookCloser(this, 'zhitiaoUI') },
    { on: 'huaPengRect', when: () => this.zhitiaoRect.active, says: lines.huapen },
    { on: 'xinNode', does: () => lookCloser(this, 'xinUI') },
    { on: 'keyNode', when: () => !this.safeBoxNode.active, does: (key, beat) => this.take('key', key, beat) },
    { on: 'sk_bride', does: () => this.speak(this.wonder()) },
    { on: 'xiTieAnim', does: () => lookCloser(this, 'xitieNode') },
    { on: 'door', says: lines.suozhe },
    { on: ['lanternLeft', 'lanternRight'], when: () => !this.isDark, says: lines.denglong },
    { on: 'drawers', when: () => !this.isDark, says: lines.chouti },
    { on: 'bed', when: () => !this.isDark, says: lines.zhentou },
  ];

  override initOne(): void {
    super.initOne();
    this.match = this.tray.child('matches')!.getComponentInChildren(NodeDragComNew1)!;
    this.passwordUIMask.on('touchend', () => {
      this.passwordUI.active = false;
    });
    this.keypad.answer = code;
    this.keypad.onPress = () => void this.playEffect('anjian');
    this.keypad.onAnswer = (isRight, typed) => (isRight ? this.openSafe() : this.refuseCode(typed));
  }

  override init(): void {
    super.init();
    const { xiNode } = this;
    // In the dark nobody gets hold of it.
    xiNode.touchArea = place => !this.isDark && xiNode.localBox().contains(place);
  }

  protected override async tell(story: Beat): Promise<void> {
    await story.say(lines.kaitou);
  }

  // ---- in the dark

  private get isDark(): boolean {
    return this.blackSp.active;
  }

  override errClick(point: Point): void {
    if (this.isDark && !this.isHit(this.matchbox, point))
      this.speak(this.matchbox.active ? lines.hei : lines.zhaolazhu);
    else super.errClick(point);
  }

  /** A match burns as long as it is held, and lights what is around it. */
  override update(seconds: number): void {
    super.update(seconds);
    const { node, dragParent, isMouseDown } = this.match;
    this.matchLight.active = isMouseDown && node.parent === dragParent;
    if (this.matchLight.active) GameUtil.nodeToNodePos(this.matchLight, node);
  }

  private async lightCandles(beat: Beat): Promise<void> {
    void beat.sound('huochai');
    this.candleNode.active = true;
    await beat.move(this.blackSp, 0.8, { opacity: 0 });
    this.blackSp.active = false;
    this.misfits.matches = lines.goule;
    await beat.say(lines.liangle);
  }

  // ---- things

  private async take(prop: string, from: Node, beat: Beat): Promise<void> {
    from.active = false;
    void beat.sound('shiqu');
    await intoTray(beat, this.tray.child(prop)!, from);
  }

  private async shakePlant(beat: Beat): Promise<void> {
    void beat.sound('luoye');
    await beat.play(this.huaPengSk, 'luoye');
    this.zhitiaoRect.active = true;
    void popIn(this.zhitiaoRect);
  }

  protected override tapProp(prop: Node): void {
    if (prop === this.xiNode) this.speak(lines.xi);
  }

  protected override refuse(prop: Node): void {
    if (prop === this.xiNode) this.takeSignOff(prop.getComponent(NodeDragComNew)!);
    else super.refuse(prop);
  }

  private takeSignOff(drag: NodeDragComNew): void {
    drag.isTrigger = true;
    this.aside(async beat => {
      await beat.move(drag.node, 1, { x: 1700 });
      drag.node.active = false;
    });
  }

  // ---- the safe

  private tryCode(): void {
    this.keypad.clear();
    this.passwordUI.active = true;
  }

  private refuseCode(typed: string): void {
    void this.playEffect('cuowu');
    this.keypad.erroMsg.getComponent(Label)!.text = typed === decoy ? '说了不是520！' : '密码错误';
  }

  private openSafe(): void {
    void this.playEffect('kaisuo');
    this.passwordUI.active = false;
    this.safeBoxNode.active = false;
    this.safeBoxOpenNode.active = true;
    this.keyNode.active = true;
  }

  // ---- the couple

  private wonder(): SpokenLine {
    if (!this.hasWoken) {
      this.hasWoken = true;
      return lines.zaina;
    }
    if (!this.groom.active) return lines.xinlang;
    return this.safeBoxNode.active ? lines.yaoshi : lines.kaimen;
  }

  private get groom(): Node {
    return this.figureOf('groom')!.node;
  }

  /** The fan stops, and lets go of who was stuck behind it. */
  private async dropGroom(beat: Beat): Promise<void> {
    const { groom } = this;
    const floor = groom.y;
    this.lightSwitch.scaleY = -1;
    void beat.sound('kaiguan');
    this.airDuct.active = false;
    this.openDuct.active = true;
    await beat.wait(0.3);
    groom.active = true;
    groom.y = this.openDuct.y;
    void beat.move(groom, 0.45, { y: floor }, { easing: 'quadIn' });
    void beat.sound('shuai');
    await beat.play(this.figureOf('groom')!, 'diaoluo', 'shui');
    await beat.say(lines.diaoxialai);
    this.xinLangRect.active = true;
  }

  private async searchPockets(beat: Beat): Promise<void> {
    this.xiTieAnim.node.active = true;
    void beat.sound('show');
    await beat.play(this.xiTieAnim, 'xitieAnim');
  }

  private leave(): void {
    this.keepWin();
    this.ending(async end => {
      void end.sound('men');
      await this.door.open();
      void this.light.turn('ceiling');
      void end.sound('huanhu');
      this.figureOf('bride')!.play('kaixin');
      await end.say(lines.kaile);
      if (this.groom.active) await this.smellDinner(end);
      this.gameWin(1.5);
    });
  }

  private async smellDinner(end: Beat): Promise<void> {
    this.figureOf('groom')!.play('xing');
    // Until he sits: words have to keep off his face.
    await end.wait(0.4);
    await end.say(lines.kaixi);
  }
}
register({ WeddingNight });
