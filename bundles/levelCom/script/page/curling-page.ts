/**
 * A page of a book, turned from right to left by a finger or by an angle. The node's box is the page as it lies on the right,
 * its left edge the spine. What lies below shows where the paper has gone.
 */
import {
  Drawing,
  optionalFrame,
  PaintedMesh,
  type Point,
  register,
  reportError,
  type SpriteFrame,
  view,
} from '#engine';
import { carried, type Fold, foldAt, withinReach } from './fold.ts';
import { pageColours } from './page-colours.ts';

/** Around the paper, for its shadow. */
const ROOM = 0.2;
/** The finger is a little ahead of the paper. */
const FOLLOWS = 22;
/** A page that is let go falls to the side to which it was moving. */
const SWING = 0.15;
const FALL = { least: 0.28, perWidth: 0.24, arc: 0.1 } as const;

const FOOT: Point = { x: 1, y: 0 };
const EDGE = 0.02;
/** So far out it hardly hangs in the air, and the other corner can be taken. */
const LYING = 0.98;

interface Fall {
  from: Point;
  side: 1 | -1;
  /** From 0 to 1. */
  time: number;
}

export class CurlingPage extends Drawing {
  front = optionalFrame();
  back = optionalFrame();

  /** Called once when it has been let go and lies still; true on the left. */
  onLanding: (isTurned: boolean) => void = () => {};

  /** The corner that is carried, and where it is, in widths of the page. */
  private corner = FOOT;
  private place = FOOT;
  private finger: Point | null = null;
  private speed = 0;
  private fall: Fall | null = null;
  private readonly points = new Float32Array(20);

  private readonly values = {
    /** Height, and the size of a pixel. */
    size: new Float32Array(2),
    fold: new Float32Array(4),
    lift: new Float32Array(2),
  };

  /** Another picture on its front; it lies on the right. */
  print(front: SpriteFrame | null): void {
    this.front = front;
    this.show(null);
    this.updateAngle(0);
    this.redraw();
  }

  // ---- how it is turned

  /** 0 lies on the right, 180 on the left. */
  updateAngle(angle: number): void {
    const isLeft = angle > 90;
    const share = (isLeft ? 180 - angle : angle) / 90;
    const x = (1 - share ** 3) * (isLeft ? -1 : 1);
    this.fall = null;
    this.corner = FOOT;
    this.carry({ x, y: (1 - x * x) / 4 });
  }

  /** Takes the upper or the lower corner, whichever is nearer; all places are the world's. */
  grab(point: Point): void {
    const finger = this.toPage(point);
    const isLying = Math.abs(this.place.x) > LYING;
    this.fall = null;
    this.corner = { x: 1, y: finger.y > this.height / 2 ? this.height : 0 };
    if (isLying) this.place = { x: this.place.x < 0 ? -1 : 1, y: this.corner.y };
    this.finger = finger;
    this.speed = 0;
  }

  pull(point: Point): void {
    if (this.finger) this.finger = this.toPage(point);
  }

  letGo(): void {
    if (!this.finger) return;
    this.finger = null;
    this.fallTo(this.place.x + SWING * this.speed < 0 ? -1 : 1);
  }

  /** To the left, by itself. */
  turnOver(): void {
    this.finger = null;
    this.fallTo(-1);
  }

  private fallTo(side: 1 | -1): void {
    this.fall = { from: this.place, side, time: 0 };
  }

  private get height(): number {
    return this.node.height / this.node.width;
  }

  private toPage(point: Point): Point {
    const { x, y } = this.node.toLocal(point);
    const { anchorX, anchorY, width } = this.node;
    return { x: x / width + anchorX, y: y / width + anchorY * this.height };
  }

  override lateUpdate(seconds: number): void {
    if (this.finger) this.follow(this.finger, seconds);
    else if (this.fall) this.sink(this.fall, seconds);
  }

  private follow(finger: Point, seconds: number): void {
    const { x, y } = this.place;
    const share = 1 - Math.exp(-FOLLOWS * seconds);
    this.carry({ x: x + (finger.x - x) * share, y: y + (finger.y - y) * share });
    this.speed += ((this.place.x - x) / seconds - this.speed) * 0.3;
  }

  private sink(fall: Fall, seconds: number): void {
    const { from, side } = fall;
    const way = Math.abs(side - from.x);
    fall.time = Math.min(1, fall.time + seconds / (FALL.least + FALL.perWidth * way));
    const share = fall.time * fall.time * (3 - 2 * fall.time);
    const arc = FALL.arc * way * Math.sin(Math.PI * share) * (this.corner.y ? -1 : 1);
    this.carry({ x: from.x + (side - from.x) * share, y: from.y + (this.corner.y - from.y) * share + arc });
    if (fall.time < 1) return;
    this.fall = null;
    this.onLanding(side < 0);
  }

  // ---- how it looks

  /** The paper follows as far as it reaches. */
  private carry(wanted: Point): void {
    const { corner, height } = this;
    this.place = withinReach(corner, wanted, height);
    const fold = foldAt(corner, this.place, height);
    this.values.fold.set([fold.x, fold.y, fold.line, fold.radius]);
    this.values.lift[0] = fold.lift;
    if (this.shown) this.fit(this.shown as PaintedMesh, fold);
  }

  draw(): void {
    const { front, back } = this;
    if (!front || !back) return this.show(null);
    const waiting = [front, back].filter(({ isLoaded }) => !isLoaded);
    if (waiting.length)
      return void Promise.all(waiting.map(frame => frame.load())).then(() => this.redraw(), reportError);
    if (!this.shown) this.show(this.paint(front, back));
    const { width, height, anchorX, anchorY } = this.node;
    const { a, b } = this.node.worldTransform();
    this.values.size.set([this.height, 1 / (view.pixelRatio * Math.hypot(a, b) * width)]);
    this.shown!.position.set(-anchorX * width, anchorY * height);
    this.carry(this.place);
  }

  private paint(front: SpriteFrame, back: SpriteFrame): PaintedMesh {
    return new PaintedMesh({
      points: this.points,
      triangles: [0, 1, 2, 0, 2, 3],
      values: this.values,
      pictures: { front: front.texture, back: back.texture },
      code: pageColours,
      precise: true,
    });
  }

  /** Only as large as the paper and its shadow: each pixel costs. */
  private fit(mesh: PaintedMesh, fold: Fold): void {
    const { height } = this;
    const { width } = this.node;
    const corners = [0, 1].flatMap(x => [0, height].map(y => carried(fold, { x, y })));
    const left = Math.max(-1.02, Math.min(0, ...corners.map(({ x }) => x)) - ROOM);
    const low = Math.min(0, ...corners.map(({ y }) => y)) - EDGE;
    const top = Math.max(height, ...corners.map(({ y }) => y)) + EDGE;
    const right = 1 + EDGE;
    const box = [left, low, right, low, right, top, left, top];
    for (let point = 0; point < 4; point++) {
      const [x, y] = [box[2 * point]!, box[2 * point + 1]!];
      this.points.set([x * width, y * width, x, y, 0], 5 * point);
    }
    mesh.movePoints();
  }
}
register({ CurlingPage });
