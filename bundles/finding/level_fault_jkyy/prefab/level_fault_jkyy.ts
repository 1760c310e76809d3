/**
 * A cheap flat in a stormy night. Whoever walks through its three rooms finds that something has changed behind their
 * back; a blink of the eyes, and it is as it was.
 */
import { Animation, Label, Node, type Point, ref, refs, register, type Skeleton, Sprite } from '#engine';
import { type Beat, closingSeconds, FindAll, GameUtil, levelScreen, ToldLevel, toastScreen } from '#kit';
import { lines, things } from '../lines.ts';
import { Haunting, roomOf } from './haunting.ts';

const LIVING_ROOM = 0;
const roomNames = ['客厅', '卧室', '婴儿房'];
/** Her face at the window. */
const FACE = 6;

/** From the first walk to the first change, and from each later one to the next. */
const FIRST_AFTER = 3;
const NEXT_AFTER = 0.1;
/** From a find to the blink. */
const BLINK_AFTER = 0.4;

/** The marker's way on the time bar. */
const bar = { start: -222, length: 458 };

/** Nothing tells what is still to change there: the answer is the same everywhere. */
class Changes extends FindAll {
  override miss(point: Point): boolean {
    void this.level.playEffect('dianji');
    this.level.showMiss(point);
    toastScreen()?.showMoneyTip('这儿没变', point);
    return true;
  }
}

export class Plorq_Level38 extends ToldLevel {
  rooms = refs(Node);
  eyes = ref(Animation);
  /** How much of the night is over. */
  preg = ref(Sprite);
  preg_Icon = ref(Node);
  /** To the rooms on both sides. */
  left = ref(Animation);
  right = ref(Animation);
  /** The bubble of her whispers. */
  ghost = ref(Node);

  sk_youth!: Skeleton;

  private readonly changes = new Changes(things, id => this.onFind(id));
  private readonly haunting = new Haunting();
  private room = LIVING_ROOM;
  /** Waits for the next change. */
  private change: Beat | null = null;
  /** Found, and gone with the next blink. */
  private fading: number[] = [];

  protected override async tell(story: Beat): Promise<void> {
    this.goTo(LIVING_ROOM);
    this.beat(async beat => {
      await beat.say(lines.kaitou);
      await beat.say(lines.dianhua);
    });
    await story.turn(this.changes);
    await story.wait(BLINK_AFTER);
    await this.shutEyes(story);
    this.ending(end => this.visitLandlord(end));
  }

  /** Both want the same of him. */
  private async visitLandlord(end: Beat): Promise<void> {
    // She has no time to whisper about the last find.
    this.changes.last = 0;
    this.enter('visit');
    void end.play(this.eyes, 'open');
    await end.say(lines.huan);
    this.speak(lines.huanhuanhuan);
    this.gameWin(closingSeconds);
  }

  override update(seconds: number): void {
    super.update(seconds);
    const gone = 1 - levelScreen().getTimeRange();
    this.preg.fillRange = gone;
    this.preg_Icon.x = bar.start + bar.length * gone;
  }

  // ---- from room to room

  /** A tap on one of the arrows. */
  changeSC(_event: unknown, step: string): void {
    // What was whispered stays where it was.
    this.hush();
    this.goTo(this.beside(Number(step)));
    void this.playEffect('jiaobu');
    if (this.room === LIVING_ROOM && this.haunting.showing.has(FACE)) void this.playEffect('tianxian');
    else if (this.haunting.isNearHer(this.room)) void this.playEffect('yanwang');
    this.awaitChange();
  }

  private beside(step: number): number {
    return (this.room + step + roomNames.length) % roomNames.length;
  }

  /** As near as the player looks. */
  private goTo(room: number): void {
    this.room = room;
    this.haunting.enter(room);
    for (const [index, node] of this.rooms.entries()) node.active = index === room;
    this.node_fault_bg.setPosition(0, 0);
    this.nameOn(this.left, this.beside(-1));
    this.nameOn(this.right, this.beside(1));
  }

  private nameOn(arrow: Animation, room: number): void {
    arrow.node.child('room')!.getComponent(Label)!.text = roomNames[room]!;
  }

  // ---- what changes

  private awaitChange(): void {
    if (this.change && !this.change.isOver) return;
    const seconds = this.change ? NEXT_AFTER : FIRST_AFTER;
    this.change = this.aside(async beat => {
      await beat.wait(seconds);
      this.haunt();
    });
  }

  private haunt(): void {
    const id = this.haunting.haunt(this.room);
    if (!id) return;
    this.show(id, true);
    this.sk_youth.play('pa');
    void this.playEffect('dalei');
    (roomOf(id) === this.beside(1) ? this.right : this.left).play('stir');
  }

  private show(id: number, haunted: boolean): void {
    const thing = this.node.find(`thing_${id}`)!;
    thing.child('0')!.active = !haunted;
    thing.child('1')!.active = haunted;
  }

  // ---- a blink, and it is as it was

  private onFind(id: number): void {
    // She whispers from the thing itself.
    GameUtil.nodeToNodePos(this.ghost, this.scene.find(`clickParentRoot/${id}`)!);
    this.fading.push(id);
    // Two finds in one moment take one blink, and the last one is the story's.
    if (this.fading.length > 1) return;
    this.aside(async beat => {
      await beat.wait(BLINK_AFTER);
      if (!this.changes.isComplete) this.beat(beat => this.blink(beat));
    });
  }

  private async blink(beat: Beat): Promise<void> {
    await this.shutEyes(beat);
    this.eyes.play('open');
  }

  private async shutEyes(beat: Beat): Promise<void> {
    await beat.play(this.eyes, 'close');
    for (const id of this.fading) {
      this.haunting.calm(id);
      this.show(id, false);
    }
    this.fading = [];
  }
}
register({ Plorq_Level38 });
