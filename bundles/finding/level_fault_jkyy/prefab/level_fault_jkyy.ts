/**
 * A cheap flat in a stormy night. Whoever walks through its three rooms finds that something has changed behind their
 * back; a blink of the eyes, and it is as it was.
 */
import { Animation, Label, Node, type Point, ref, refs, register, type Skeleton, Sprite } from '#engine';
import { type Beat, FindListLevel, findListRules, GameUtil, levelScreen, toastScreen } from '#kit';
import { lines, things } from '../lines.ts';
import { Haunting, roomOf } from './haunting.ts';

const LIVING_ROOM = 0;
const roomNames = ['客厅', '卧室', '婴儿房'];
/** Her face at the window. */
const FACE = 6;

const FIRST_AFTER = 3;
const NEXT_AFTER = 0.1;

/** The marker's way on the time bar. */
const bar = { start: -222, length: 458 };

export class Plorq_Level38 extends FindListLevel {
  override findItemCfg = things;
  override findRules = {
    ...findListRules,
    taps: 'picture' as const,
    errorClick: false,
    miss: { costsTime: false, sound: 'dianji' },
  };

  /** One of them is shown. */
  scNodeArr = refs(Node);
  eyes = ref(Animation);
  /** How much of the night is over. */
  preg = ref(Sprite);
  preg_Icon = ref(Node);
  /** To the rooms on both sides. */
  left = ref(Animation);
  right = ref(Animation);

  /** She, in the living room; then both of them, elsewhere. */
  guest = ref(Node);
  /** The bubble of her whispers. */
  ghost = ref(Node);
  visit = ref(Node);

  sk_youth!: Skeleton;

  scIndex = LIVING_ROOM;
  private haunting = new Haunting();
  private isFirst = true;
  private isArmed = false;
  /** Found, and gone with the next blink. */
  private readonly fading = new Set<number>();

  override init(): void {
    super.init();
    this.haunting = new Haunting();
    this.isFirst = true;
    this.isArmed = false;
    for (const id of Object.keys(things)) this.show(Number(id), false);
    this.guest.active = this.visit.active = false;
    this.sk_youth.play('daiji');
    this.enter(LIVING_ROOM);
    this.beat(async beat => {
      await beat.say(lines.kaitou);
      await beat.say(lines.dianhua);
    });
  }

  override update(): void {
    const gone = 1 - levelScreen().getTimeRange();
    this.preg.fillRange = gone;
    this.preg_Icon.x = bar.start + bar.length * gone;
  }

  // ---- from room to room

  /** A tap on one of the arrows. */
  changeSC(_event: unknown, step: string): void {
    // What was whispered stays where it was.
    this.hush();
    this.enter(this.beside(Number(step)));
    void this.playEffect('jiaobu');
    if (this.scIndex === LIVING_ROOM && this.haunting.showing.has(FACE)) void this.playEffect('tianxian');
    else if (this.haunting.isNearHer(this.scIndex)) void this.playEffect('yanwang');
    this.arm();
  }

  private beside(step: number): number {
    return (this.scIndex + step + roomNames.length) % roomNames.length;
  }

  private enter(room: number): void {
    this.scIndex = room;
    this.haunting.enter(room);
    for (const [index, node] of this.scNodeArr.entries()) node.active = index === room;
    for (const spot of this.clickParentRoot.children) spot.active = roomOf(Number(spot.name)) === room;
    this.node_fault_bg.setPosition(0, 0);
    this.nameOn(this.left, this.beside(-1));
    this.nameOn(this.right, this.beside(1));
  }

  private nameOn(arrow: Animation, room: number): void {
    arrow.node.child('room')!.getComponent(Label)!.text = roomNames[room]!;
  }

  // ---- what changes

  private arm(): void {
    if (this.isArmed) return;
    this.isArmed = true;
    this.scheduleOnce(() => this.haunt(), this.isFirst ? FIRST_AFTER : NEXT_AFTER);
    this.isFirst = false;
  }

  private haunt(): void {
    this.isArmed = false;
    const id = this.haunting.haunt(this.scIndex);
    if (!id) return;
    this.show(id, true);
    this.sk_youth.play('pa');
    void this.playEffect('dalei');
    (roomOf(id) === this.beside(1) ? this.right : this.left).play('stir');
  }

  private show(id: number, haunted: boolean): void {
    const thing = this.node_fault_bg.find(`thing_${id}`)!;
    thing.child('0')!.active = !haunted;
    thing.child('1')!.active = haunted;
  }

  protected override canFind(id: number): boolean {
    return this.haunting.showing.has(id);
  }

  /** Nothing tells what is still to change there: the answer is the same everywhere. */
  protected override miss(point: Point): void {
    void this.playEffect('dianji');
    this.showMiss(point);
    toastScreen()?.showMoneyTip('这儿没变', point);
  }

  /** She whispers from the thing itself. */
  protected override onFind(id: number): void {
    GameUtil.nodeToNodePos(this.ghost, this.clickParentRoot.child(`${id}`)!);
    super.onFind(id);
  }

  // ---- a blink, and it is as it was

  protected override onArrival(id: number): void {
    this.fading.add(id);
    // Two finds in one moment take one blink.
    if (this.fading.size === 1) this.beat(beat => this.blink(beat));
  }

  private async blink(beat: Beat): Promise<void> {
    await beat.play(this.eyes, 'close');
    for (const id of this.fading) {
      this.haunting.calm(id);
      this.show(id, false);
    }
    this.fading.clear();
    const isOver = this.isComplete() && !Object.keys(this.findIdMap).some(id => this.haunting.showing.has(Number(id)));
    if (isOver) this.meetHer();
    else this.eyes.play('open');
  }

  protected override allFound(): void {
    // The end waits for the blink.
  }

  /** She has been polite all along. */
  private meetHer(): void {
    this.ending(async beat => {
      this.enter(LIVING_ROOM);
      this.guest.active = true;
      await beat.wait(1.6);
      await beat.play(this.eyes, 'open');
      await beat.say(lines.bieguolai);
      await beat.say(lines.yajin);
      await beat.say(lines.yiqi);
      await beat.play(this.eyes, 'close');
      this.scNodeArr[LIVING_ROOM]!.active = false;
      for (const spot of this.clickParentRoot.children) spot.active = false;
      this.visit.active = true;
      await beat.play(this.eyes, 'open');
      await beat.say(lines.huan);
      await beat.say(lines.huanhuanhuan);
      this.gameWin(0.4);
    });
  }
}
register({ Plorq_Level38 });
