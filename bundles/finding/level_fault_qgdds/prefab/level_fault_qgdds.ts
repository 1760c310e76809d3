/** An old house, a very low rent, and somebody who keeps knocking. Half of what is odd stands behind the door. */
import type { Speaker } from '#art/sound/cast';
import { Animation, Label, Node, type Point, ref, register, type Skeleton, tween } from '#engine';
import { closingSeconds, FindListLevel, findListRules, ToucheDirectionExtension } from '#kit';
import { knocks, lines, oddThings, sights } from '../lines.ts';

const BABY = 1;
const WRITING = 3;
const DOLL = 4;
const COW = 8;
const HORSE = 9;
/** They show, or show what they are, once the door is open. */
const behindDoor = [2, WRITING, 6, COW, HORSE, 12];

const KNOCK_EVERY = 5;
/** Without a sound the cue still has to be seen. */
const SILENT_KNOCK = 1;
const BABY_BELOW = -1200;
const BABY_IN_SIGHT = -65;
/** Hardly to be seen. */
const FAINT = 36;

export class Plorq_Level28 extends FindListLevel {
  override findItemCfg = oddThings;
  override findRules = {
    ...findListRules,
    goal: Object.keys(oddThings).length,
    miss: { costsTime: true, sound: 'dianji' },
    win: { after: 0.5, delay: closingSeconds },
  };
  override speaker: Speaker = 'youth';
  /** What is not odd, though one may well ask. */
  override reactions = { lease: lines.zujin, plaque: lines.jiwu, package: lines.xiangzi, sk_youth: lines.zuke };

  knockDoorEffect = ref(Node);
  leftDoor = ref(Node);
  /** The one with the peephole. */
  rightDoor = ref(Node);
  openDoor = ref(Node);
  /** What is seen through the peephole. */
  catEye = ref(Node);
  catAnim = ref(Animation);
  /** Its first child circles it. */
  catEyeBaby = ref(Node);
  eyeWords = ref(Label);

  yanwang = ref(Node);
  face = ref(Node);
  coffin = ref(Node);
  maskLight = ref(Node);
  /** Shown as they are on the first, and once the door is open, on the second. */
  cowRoot = ref(Node);
  horseRoot = ref(Node);
  /** The lucky sign that hides the writing. */
  fuNode = ref(Node);
  writing = ref(Node);

  sk_youth!: Skeleton;

  private clickDoorCount = 0;
  /** Looks through the peephole after which he has asked who it is. */
  private hasAsked = -1;

  private get charm(): ToucheDirectionExtension {
    return this.fuNode.getComponent(ToucheDirectionExtension)!;
  }

  // ---- the start

  override initOne(): void {
    super.initOne();
    this.catEye.on('touchend', () => this.closeEye());
    this.charm.init();
    this.fuNode.on('touchend', () => this.speak(lines.fu));
    for (const node of [this.leftDoor, this.rightDoor]) this.initClick(node);
  }

  override init(): void {
    super.init();
    this.spot(WRITING).active = false;
    this.clickDoorCount = 0;
    this.hasAsked = -1;
    for (const node of [this.knockDoorEffect, this.catEye, this.openDoor, ...this.underworld]) node.active = false;
    for (const wing of [this.leftDoor, this.rightDoor]) wing.active = true;
    this.showFigures(0);
    this.charm.reset();
    this.fuNode.opacity = 255;
    this.writing.opacity = FAINT;

    void this.playEffect('yu', undefined, true);
    this.speak(lines.kaitou);
    this.startKnocking();
  }

  private spot(id: number): Node {
    return this.clickParentRoot.child(`${id}`)!;
  }

  private get underworld(): Node[] {
    return [this.yanwang, this.face, this.coffin, this.maskLight];
  }

  private showFigures(view: number): void {
    for (const root of [this.cowRoot, this.horseRoot]) {
      for (const [index, child] of root.children.entries()) child.active = index === view;
    }
  }

  // ---- somebody knocks

  private startKnocking(): void {
    this.unschedule(this.knockDoor);
    this.schedule(this.knockDoor, KNOCK_EVERY);
  }

  knockDoor(): void {
    this.knockDoorEffect.active = true;
    this.knockDoorEffect.scale = 0;
    this.rightDoor.getComponent(Animation)!.play('knock');
    void this.showKnock();
    if (this.hasAsked === this.clickDoorCount || this.isTalking) return;
    this.hasAsked = this.clickDoorCount;
    this.speak(knocks[this.hasAsked]!);
  }

  /** For as long as it is heard. */
  private async showKnock(): Promise<void> {
    const half = ((await this.playEffect('dong')) || SILENT_KNOCK) / 2;
    tween(this.knockDoorEffect)
      .to(half, { scale: 1 }, { easing: 'backOut' })
      .delay(half)
      .set({ active: false })
      .start();
  }

  // ---- the door

  clickDoor(): void {
    this.unschedule(this.knockDoor);
    const looks = this.clickDoorCount++;
    if (looks >= sights.length) return this.openUp();
    this.catEye.active = true;
    this.catAnim.node.active = false;
    this.catEyeBaby.active = false;
    this.eyeWords.text = sights[looks]!;
    if (looks === 0) void this.playEffect('maoyan');
    if (looks === 1) this.showCat();
    if (looks === 2) this.showBaby();
  }

  private showCat(): void {
    this.touchMask.active = true;
    this.catAnim.node.active = true;
    this.catAnim.play('catAnim');
    this.catAnim.events.once('finished', () => {
      this.touchMask.active = false;
    });
    void this.playEffect('mao');
  }

  private showBaby(): void {
    const baby = this.catEyeBaby;
    this.touchMask.active = true;
    baby.active = true;
    baby.y = BABY_BELOW;
    baby.children[0]!.active = false;
    void this.playEffect('tianxian');
    tween(baby)
      .to(0.15, { y: BABY_IN_SIGHT })
      .call(() => this.unlock())
      .start();
  }

  private unlock(): void {
    this.touchMask.active = false;
  }

  private closeEye(): void {
    const baby = this.catEyeBaby;
    const mark = baby.children[0]!;
    if (!baby.active || mark.active) return this.leaveEye();
    mark.active = true;
    this.find(BABY, mark);
    this.touchMask.active = true;
    this.scheduleOnce(() => {
      this.unlock();
      this.leaveEye();
    }, 1);
  }

  private leaveEye(): void {
    this.catEye.active = false;
    this.startKnocking();
  }

  /** The landlord is there, and has not come alone. */
  private openUp(): void {
    this.touchMask.active = true;
    this.leftDoor.active = false;
    this.openDoor.active = true;
    this.speak(lines.yanwang);
    for (const node of this.underworld) {
      node.active = true;
      tween(node).set({ opacity: 0 }).to(1, { opacity: 255 }).start();
    }
    tween(this.writing)
      .to(1, { opacity: 255 })
      .call(() => {
        this.unlock();
        this.showFigures(1);
      })
      .start();
  }

  // ---- the lucky sign

  touchFuCB(): void {
    // A slanting swipe counts in two directions.
    if (this.touchMask.active) return;
    this.touchMask.active = true;
    tween(this.fuNode)
      .to(0.5, { opacity: 0, y: this.fuNode.y - 60 })
      .call(() => {
        this.fuNode.active = false;
        this.unlock();
        this.spot(WRITING).active = true;
      })
      .start();
  }

  // ---- taps

  override checkBoxCollider(node: Node, point: Point): void {
    if (!this.tapDoor(point)) super.checkBoxCollider(node, point);
  }

  private tapDoor(point: Point): boolean {
    if (!this.leftDoor.active) return false;
    const isLeft = this.isHit(this.leftDoor, point);
    if (!isLeft && !this.isHit(this.rightDoor, point)) return false;
    if (isLeft && this.clickDoorCount < sights.length) this.speak(lines.zuomen);
    else this.clickDoor();
    return true;
  }

  protected override canFind(id: number): boolean {
    return this.openDoor.active || !behindDoor.includes(id);
  }

  // ---- what the scene does

  protected override onFind(id: number): void {
    super.onFind(id);
    if (id === DOLL) void this.playEffect('xiaopengyou');
  }

  /** The cold light goes: they are only neighbours. */
  protected override allFound(): void {
    super.allFound();
    tween(this.maskLight).to(1, { opacity: 0 }).start();
    this.sk_youth.play('huanhu');
  }
}
register({ Plorq_Level28 });
