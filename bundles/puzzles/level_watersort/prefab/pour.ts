/** One tube is carried to another, leans until the water runs, and comes back. The other one fills meanwhile. */
import { degreesToRadians } from '#engine';
import { FULL, topRun } from '../rules/pouring.ts';
import type { Stream } from '../water/stream.ts';
import { tiltAngles, tube } from '../water/tube.ts';
import type { Unit, vessel } from './vessel.ts';

/** How high a tube is held that was chosen. */
export const LIFT = 50;

const SECONDS_PER_UNIT = 0.7;
const SECONDS_BACK = 0.5;
/** For a pour of nothing, when another tube has just taken the room. */
const SECONDS_IN_VAIN = 0.2;
/** The last water is still falling when the tube turns back. */
const LATE_SECONDS = 0.12;
const HASTE = 3;

export class Pour {
  readonly units: readonly Unit[];
  /** Listed in the other tube already, but not landed yet. */
  falling = 0;
  speed = 1;

  /** 1 to the left, which is the way in which angles grow. */
  private readonly way: 1 | -1;
  private readonly tilts: readonly [first: number, last: number];
  private readonly comes: number;
  private readonly pours: number;
  private stage: 'coming' | 'pouring' | 'leaving' = 'coming';
  /** 0 in its own place, 1 above the other tube. */
  private nearness = 0;
  /** Since the stage began. */
  private time = 0;

  constructor(
    private readonly source: vessel,
    private readonly target: vessel,
  ) {
    const { cData } = source;
    const count = Math.min(topRun(source.colours), FULL - target.vslCount);
    this.units = cData.slice(cData.length - count);
    this.way = source.home.x >= target.home.x ? 1 : -1;
    this.tilts = [tiltAngles[cData.length]!, tiltAngles[cData.length - count]!];
    this.pours = SECONDS_PER_UNIT * count;
    this.comes = count ? (this.pours * (FULL - cData.length)) / FULL : SECONDS_IN_VAIN;
    source.vslCount -= count;
    target.vslCount += count;
    target.inflows.add(this);
    source.carried.turnAbout(this.way === 1 ? -1 : 1);
  }

  get stream(): Stream {
    return this.source.stream;
  }

  hurry(): void {
    this.speed = HASTE;
  }

  /** False when the tube is back. */
  pass(frame: number): boolean {
    const seconds = frame * this.speed;
    this.time += seconds;
    if (this.stage === 'coming') this.come();
    if (this.stage === 'pouring') this.pourOut();
    const isBack = this.stage === 'leaving' && this.leave();
    this.fill(seconds);
    this.keepClear();
    return !isBack;
  }

  private next(stage: 'pouring' | 'leaving', seconds: number): void {
    this.stage = stage;
    this.time -= seconds;
  }

  private come(): void {
    const share = this.comes ? Math.min(1, this.time / this.comes) : 1;
    this.carry(share, this.tilts[0]);
    if (share < 1) return;
    this.next('pouring', this.comes);
    this.falling = this.units.length;
    this.target.take(this.units);
    this.source.playWaterSound(this.units.length);
  }

  private pourOut(): void {
    const { source, pours, time, way } = this;
    const [first, last] = this.tilts;
    const share = pours ? Math.min(1, time / pours) : 1;
    source.carried.angle = way * (first + (last - first) * share);
    if (share < 1) return this.run();
    this.next('leaving', pours);
    source.lose(this.units);
  }

  /** As soon as the glass is there and the water at its lip. */
  private run(): void {
    const { stream, liquid, carried } = this.source;
    if (stream.isFlowing || !liquid.isAtLip || !carried.isNear) return;
    this.source.runInto(this.target);
    stream.begin(this.units[0]!.tint, this.way, this.pours - this.time);
  }

  /** The water rises from the moment when the first of it has landed. */
  private fill(seconds: number): void {
    if (!this.target.inflows.has(this) || this.stage === 'coming') return;
    const isPouring = this.stage === 'pouring';
    if (isPouring && !this.source.stream.isLanding) return;
    const left = LATE_SECONDS + (isPouring ? this.pours : 0) - this.time;
    this.falling *= left > seconds ? 1 - seconds / left : 0;
    if (left <= seconds) this.target.endFill(this);
  }

  private leave(): boolean {
    const share = Math.min(1, this.time / SECONDS_BACK);
    this.carry(1 - share, this.tilts[1]);
    if (share === 1) this.source.carried.turnAbout(0);
    return share === 1;
  }

  private carry(share: number, tilt: number): void {
    const { source, target, way } = this;
    const { carried, home } = source;
    const x = home.x - (way * tube.width) / 2;
    carried.x = x + (target.home.x - x) * share;
    const y = home.y + (this.stage === 'coming' ? LIFT : 0);
    carried.y = y + (target.home.y + tube.unit - y) * share;
    carried.angle = way * tilt * share;
    this.nearness = share;
  }

  /** A steep tube would stand in front of the other one: it is held higher. */
  private keepClear(): void {
    const { carried } = this.source;
    const near = this.nearness * Math.max(0, 1 - Math.abs(carried.x - this.target.home.x) / tube.width);
    const tilt = degreesToRadians(Math.max(4, Math.abs(carried.angle)));
    const room = (tube.width / 2 + 6) / Math.tan(tilt) - tube.unit + 4;
    carried.raise = near * Math.min(1.9 * tube.unit, Math.max(0, room));
  }
}
