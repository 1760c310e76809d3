/**
 * Water that falls from a lip into another tube. It remembers when each part of it has left the lip, and how wide the flow
 * was then: so it thins out and breaks from above, while what has left goes on falling.
 */
import { Drawing, PaintedMesh, type Point, register } from '#engine';
import { Drops } from './drops.ts';
import type { Tint } from './liquid.ts';
import { smoothStep } from './smooth-step.ts';

const PIECES = 44;
const NUMBERS = 5;

/** Units per second at the lip, and what is added in each second. */
const START = 330;
const GRAVITY = 9000;
/** It runs over the lip from so far within, almost level at first, and then drifts away a little. */
const INSIDE = 13;
const BEND_SECONDS = 0.016;
const DRIFT = 60;

const HALF_WIDTH = 9.4;
const SWELLS = 0.1;
const THINS = 0.26;
/** The head of the stream is a drop: widths of its last pieces. */
const HEAD = [0.3, 0.95, 1.3, 1.2];
const SOFT = 0.7;

const colours = `
vec4 colour(vec3 at) {
  float far = length(at.xy);
  float alpha = clamp((1.0 - far) * at.z, 0.0, 1.0) * 0.96;
  float light = clamp(1.0 - length(vec2(at.x + 0.30, at.y - 0.1)) * 1.9, 0.0, 1.0);
  vec3 water = tint * (1.12 - 0.12 * far * far) + 0.38 * light;
  return vec4(min(water, 1.0) * alpha, alpha);
}`;

/** Between two rows of points. */
const strip = Array.from({ length: PIECES }, (_, piece) => [0, 1, 2, 1, 3, 2].map(point => 2 * piece + point)).flat();
const points = 2 * (PIECES + 1);

export class Stream extends Drawing {
  /** It falls on the surface now. */
  isLanding = false;
  /** Where, from the middle of the tube. */
  landsAt = 0;
  /** Nothing of it is in the air. */
  isOver = true;

  private readonly tint = new Float32Array(3);
  private readonly shape = new Float32Array((points + 4 * Drops.most) * NUMBERS);
  private readonly drops = new Drops();
  /** 1 when it pours to the left, -1 to the right. */
  private way = 1;
  private lip: Point = { x: 0, y: 0 };
  private now = 0;
  private begun = Number.POSITIVE_INFINITY;
  private ends = 0;

  /** Empty at first: but its program is there, and no phone stops to think at the first pour. */
  draw(): void {
    if (this.shown) return;
    const triangles = [...strip, ...Drops.triangles(points)];
    this.show(new PaintedMesh({ points: this.shape, triangles, values: { tint: this.tint }, code: colours }));
  }

  get isFlowing(): boolean {
    return this.now >= this.begun && this.now < this.ends;
  }

  /** The last of it leaves the lip after so many seconds. */
  begin(tint: Tint, way: number, seconds: number): void {
    this.tint.set(tint);
    this.way = way;
    this.begun = this.now;
    this.ends = this.now + seconds;
    this.isOver = false;
  }

  /** How wide the flow was at the lip at that moment, from 0 to 1. */
  private flowAt(moment: number): number {
    if (moment < this.begun || moment > this.ends) return 0;
    const swollen = smoothStep((moment - this.begun) / SWELLS + 0.25);
    return swollen * Math.sqrt(Math.min(1, (this.ends - moment) / THINS));
  }

  /** `floor` is the height of the surface on which it falls. */
  pass(seconds: number, lip: Point, floor: number): void {
    this.now += seconds;
    // What has left the lip does not go away with it.
    if (this.now < this.ends) this.lip = lip;
    const height = Math.max(1, this.lip.y - floor);
    const falling = (Math.sqrt(START * START + 2 * GRAVITY * height) - START) / GRAVITY;
    const oldest = Math.min(falling, this.now - this.begun);
    const youngest = Math.max(0, this.now - this.ends);
    const wasLanding = this.isLanding;
    this.landsAt = this.lip.x - this.way * DRIFT * falling;
    this.isLanding = oldest === falling && this.flowAt(this.now - falling) > 0.05;
    if (this.isLanding) this.drops.splash(this.landsAt, floor, wasLanding ? seconds : null);
    this.drops.pass(seconds, floor);
    this.isOver = youngest >= falling && this.drops.areGone;
    if (!this.shown) return;
    this.shown.visible = !this.isOver;
    this.shapeStrip(youngest, Math.max(youngest, oldest), falling);
    this.drops.write(this.shape, points * NUMBERS);
    (this.shown as PaintedMesh).movePoints();
  }

  private shapeStrip(youngest: number, oldest: number, falling: number): void {
    const hasHead = oldest < falling;
    const { x, y } = this.lip;
    for (let piece = 0; piece <= PIECES; piece++) {
      const age = youngest + (oldest - youngest) * (piece / PIECES);
      const bend = Math.exp(-age / BEND_SECONDS);
      let width = this.widthAt(age);
      if (hasHead) width *= HEAD[PIECES - piece] ?? 1;
      // It spreads where it lands.
      else width *= 1 + 0.9 * smoothStep((age - falling) / 0.009 + 1);
      this.writePiece(piece, width, {
        x: x + this.way * (INSIDE * bend - DRIFT * age),
        y: y - START * age * (1 - 0.8 * bend) - (GRAVITY * age * age) / 2,
        speedX: -this.way * (DRIFT + (INSIDE / BEND_SECONDS) * bend),
        speedY: -(START + GRAVITY * age) * (1 - 0.8 * bend),
      });
    }
  }

  /** The faster the thinner; a thin flow breaks into beads. */
  private widthAt(age: number): number {
    const left = this.now - age;
    const flow = this.flowAt(left);
    const thinness = 1 - smoothStep((flow - 0.25) / 0.5);
    const beads = 1 + (0.07 + 1.5 * thinness * Math.min(1, age / 0.07)) * Math.sin(240 * left);
    return HALF_WIDTH * flow * Math.sqrt((START / (START + GRAVITY * age)) * Math.max(0, beads));
  }

  private writePiece(
    piece: number,
    width: number,
    { x, y, speedX, speedY }: { x: number; y: number; speedX: number; speedY: number },
  ): void {
    const half = width + SOFT;
    const speed = Math.hypot(speedX, speedY);
    const hardness = width > 0.15 ? half / 1.1 : 0;
    for (const side of [-1, 1]) {
      const across = (side * half) / speed;
      const first = (2 * piece + (side + 1) / 2) * NUMBERS;
      this.shape.set([x - across * speedY, y + across * speedX, side, 0, hardness], first);
    }
  }
}
register({ Stream });
