/**
 * A tube of water sort: its units, what it looks like, and how it pours into another one.
 *
 * The node stays in its place and takes the touches. What is seen of it, `look`, lies with that of all other tubes in one
 * node, and moves: so a tube in somebody's hand is before all others, and covers none from the finger.
 */
import { G } from '#core';
import { Component, Node, type Point, ref, register } from '#engine';
import { isSorted } from '../rules/pouring.ts';
import { Liquid, type Tint } from '../water/liquid.ts';
import { Stream } from '../water/stream.ts';
import { HALF, heldAt, tube } from '../water/tube.ts';
import { Carried } from './carried.ts';
import { EventCode } from './event-code.ts';
import { LIFT, Pour } from './pour.ts';

/** A quarter of a tube. Each is itself, so that an undo finds it wherever it has got to. */
export interface Unit {
  readonly colour: number;
  readonly tint: Tint;
}

const HOP = 520;
const PUT_DOWN = 70;
/** Before the water, behind the front of the glass. */
const STREAM_Z = 2;
/** The water runs over the inner edge. */
const EDGE = 4;

export class vessel extends Component {
  look = ref(Node);
  glass = ref(Node);
  liquid = ref(Liquid);
  stream = ref(Stream);

  /** From the bottom up. */
  cData: readonly Unit[] = [];
  /** With those on their way in, without those on their way out. */
  vslCount = 0;
  /** Pours that have not yet arrived wholly. */
  readonly inflows = new Set<Pour>();

  /** Where the middle of its upper edge is when it stands. */
  home: Point = { x: 0, y: 0 };
  carried!: Carried;

  private initData: readonly Unit[] = [];
  private pour: Pour | null = null;
  /** Into which it has poured last. */
  private below: vessel | null = null;
  private shownData: readonly Unit[] | null = null;
  private isUp = false;

  override onLoad(): void {
    this.carried = new Carried(this.look, this.glass);
    this.node.on('touchstart', this.touchStart, this);
  }

  override onDestroy(): void {
    this.look.destroy();
  }

  init(units: readonly Unit[] = []): void {
    this.initData = units;
    this.reset();
  }

  /** Back to what it was built with. */
  reset(): void {
    this.cData = [...this.initData];
    this.vslCount = this.cData.length;
  }

  /** It pours. */
  get isMove(): boolean {
    return !!this.pour;
  }

  /** It is being filled. */
  get isAdd(): boolean {
    return this.inflows.size > 0;
  }

  get colours(): number[] {
    return this.cData.map(({ colour }) => colour);
  }

  /** The colours once all water that runs has arrived. */
  get coming(): number[] {
    const leaving = this.pour?.units ?? [];
    const arriving = [...this.inflows].flatMap(({ units }) => units).filter(unit => !this.cData.includes(unit));
    return [...this.cData.filter(unit => !leaving.includes(unit)), ...arriving].map(({ colour }) => colour);
  }

  // ---- in its place, or in a hand

  /** It stands there from now on, and goes there by itself; at first it is put down, so that its water swings. */
  settle(home: Point): void {
    if (!this.shownData) this.look.setPosition(home.x, home.y + PUT_DOWN);
    this.home = home;
    this.stand();
  }

  private stand(): void {
    this.carried.x = this.home.x;
    this.carried.y = this.home.y + (this.isUp ? LIFT : 0);
  }

  lift(isUp: boolean): void {
    this.isUp = isUp;
    if (isUp) this.look.siblingIndex = -1;
    this.stand();
  }

  hop(): void {
    this.carried.push(HOP);
  }

  private touchStart(): void {
    if (!this.isMove) G.event.emit(EventCode.SELECT_VESSEL, this);
  }

  // ---- pouring

  /** Gives back the units that go over. */
  lessen(target: vessel): readonly Unit[] {
    this.isUp = false;
    this.look.siblingIndex = -1;
    this.pour = new Pour(this, target);
    return this.pour.units;
  }

  take(units: readonly Unit[]): void {
    this.cData = [...this.cData, ...units];
  }

  lose(units: readonly Unit[]): void {
    this.cData = this.cData.filter(unit => !units.includes(unit));
  }

  /** The units go back to where they came from; both tubes stand. */
  giveBack(units: readonly Unit[], source: vessel): void {
    this.lose(units);
    source.take(units);
    for (const one of [this, source]) {
      one.vslCount = one.cData.length;
      one.liquid.slosh.push(0, 400, 0);
    }
  }

  endFill(pour: Pour): void {
    this.inflows.delete(pour);
    if (!this.isAdd && isSorted(this.colours)) G.event.emit(EventCode.SAME_FINISH, this);
  }

  hurry(): void {
    this.pour?.hurry();
    for (const inflow of this.inflows) inflow.hurry();
  }

  playWaterSound(units: number): void {
    if (units) void G.audio.playEffect(`audio/pourWater${units}`, 'level_watersort', { flag: 'level_watersort' });
  }

  override update(seconds: number): void {
    if (!this.pour || this.pour.pass(seconds)) return;
    this.pour = null;
    this.stand();
    G.event.emit(EventCode.POUR_FINISH);
  }

  // ---- what is seen

  /** The stream falls between this tube's front and its back. */
  runInto(target: vessel): void {
    this.below = target;
    target.glass.addChild(this.stream.node, STREAM_Z);
  }

  override lateUpdate(seconds: number): void {
    if (this.isStill) return;
    const { carried, liquid, cData } = this;
    const { across, up, turn } = carried.pass(seconds);
    liquid.slosh.push(across, up, turn);
    liquid.slosh.pass(seconds);
    const streams = [...this.inflows].map(({ stream }) => stream);
    const landing = streams.find(({ isLanding }) => isLanding);
    liquid.stir(landing?.landsAt ?? null, seconds);
    const falling = [...this.inflows].reduce((units, pour) => units + pour.falling, 0);
    const amount = Math.min(cData.length, heldAt(carried.angle)) - falling;
    liquid.fill(
      cData.map(({ tint }) => tint),
      Math.max(0, amount),
      carried.angle,
    );
    this.shownData = cData;
    this.flow(seconds * (this.pour?.speed ?? 1));
  }

  private get isStill(): boolean {
    const { cData, shownData, carried, liquid, stream } = this;
    return (
      cData === shownData && !this.isMove && !this.isAdd && carried.isStill && liquid.slosh.isStill && stream.isOver
    );
  }

  private flow(seconds: number): void {
    const { stream, look, below } = this;
    if (!below || stream.isOver) return;
    const floor = tube.floor - tube.height + below.liquid.surface * HALF;
    stream.pass(seconds, { x: look.x - below.look.x, y: look.y - below.look.y - EDGE }, floor);
  }
}
register({ vessel });
