/** The water in a tube: up to four units of colour, level however the tube leans, and never quite still. */
import { Drawing, degreesToRadians, PaintedMesh, register, view } from '#engine';
import { liquidColours } from './liquid-colours.ts';
import { Slosh } from './slosh.ts';
import { smoothStep } from './smooth-step.ts';
import { areaBelow, HALF, LIP, levelOf, mostTilt, tube } from './tube.ts';

/** Red, green and blue from 0 to 1. */
export type Tint = Float32Array;

const UNIT = tube.unit / HALF;
/** Less cannot be seen. */
const TRACE = 0.004;
const FOAM_SECONDS = 0.12;
const RIPPLE = 0.035;

/** The whole inside of the tube, and a little more for soft edges. */
const [SIDE, FOOT, HEAD] = [1.03, -0.03, LIP + 0.3];
const corners = [
  [-SIDE, FOOT],
  [SIDE, FOOT],
  [SIDE, HEAD],
  [-SIDE, HEAD],
].flatMap(([x, y]) => [x! * HALF, y! * HALF, x!, y!, 0]);

export class Liquid extends Drawing {
  readonly slosh = new Slosh();
  /** Above the middle of the floor, along the true upright, in halves of the tube's width. */
  surface = 0;
  /** It runs over. */
  isAtLip = false;
  private scale = 1;
  private hasWater = false;

  private readonly tints = [0, 1, 2, 3].map(() => new Float32Array(3));
  private readonly values = {
    /** Upper ends of the four units; the last is the surface. */
    levels: new Float32Array(4),
    /** The true upright in the tube's own space, and the size of a pixel. */
    up: new Float32Array([0, 1, 0]),
    /** Slope, hollow, ripple, and the ripple's phase. */
    wave: new Float32Array(4),
    /** Where water falls in, and how much foam it makes. */
    fall: new Float32Array(2),
    ...Object.fromEntries(this.tints.map((tint, unit) => [`colour${unit}`, tint])),
  };

  draw(): void {
    if (!this.shown) {
      const { values } = this;
      this.show(new PaintedMesh({ points: corners, triangles: [0, 1, 2, 0, 2, 3], values, code: liquidColours }));
    }
    this.shown!.visible = this.hasWater;
    const { a, b } = this.node.worldTransform();
    this.scale = Math.hypot(a, b);
  }

  /** `amount` of the units are there, from the bottom up; the angle is the tube's own. */
  fill(units: readonly Tint[], amount: number, angle: number): void {
    const { levels, up, wave } = this.values;
    const tilt = Math.abs(angle);
    const sin = Math.sin(degreesToRadians(tilt));
    const cos = Math.max(0.001, Math.cos(degreesToRadians(tilt)));
    const lean = amount > 0 ? smoothStep(tilt / Math.max(mostTilt(amount), 14)) ** 1.5 : 0;
    const level = levelOf(2 * UNIT * amount, sin, cos);
    this.surface = level + (LIP * cos - sin - 0.05 - level) * lean;
    this.isAtLip = lean > 0.97;
    this.layer(units, amount, sin, cos);
    levels[3] = this.surface;
    up[0] = Math.sin(degreesToRadians(angle));
    up[1] = cos;
    up[2] = 1 / (view.pixelRatio * this.scale * HALF);
    // Where there is little water, or none can rise, it does not swing far.
    const room = Math.min(1, amount * 2) * (1 - 0.85 * lean);
    wave.set([this.slosh.slope * room, this.slosh.hollow * room, this.slosh.ripple, this.slosh.phase]);
    this.hasWater = amount > TRACE;
    if (this.shown) this.shown.visible = this.hasWater;
  }

  private layer(units: readonly Tint[], amount: number, sin: number, cos: number): void {
    const { levels } = this.values;
    const area = areaBelow(this.surface, sin, cos);
    const top = Math.min(units.length, Math.max(1, Math.ceil(amount - TRACE))) - 1;
    for (let unit = 3; unit >= 0; unit--) {
      const tint = units[Math.min(unit, top)];
      if (!tint) continue;
      this.tints[unit]!.set(tint);
      if (unit === 3) continue;
      // Two units of one colour are one water.
      const isOne = tint === units[Math.min(unit + 1, top)];
      levels[unit] = isOne ? this.upperEnd(unit + 1) : levelOf(area * Math.min(1, (unit + 1) / amount), sin, cos);
    }
  }

  private upperEnd(unit: number): number {
    return unit === 3 ? this.surface : this.values.levels[unit]!;
  }

  /** Water falls in at x, from the middle; null when none does. */
  stir(x: number | null, seconds: number): void {
    const { fall } = this.values;
    fall[1]! += ((x === null ? 0 : 1) - fall[1]!) * Math.min(1, seconds / FOAM_SECONDS);
    if (x !== null) fall[0] = x / HALF;
    this.slosh.ripple = RIPPLE * fall[1]!;
  }
}
register({ Liquid });
