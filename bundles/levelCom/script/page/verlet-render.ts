/**
 * A page of a book that turns over from right to left. Looked at from its foot it is a chain of points that hangs on the
 * spine: its free end is led along a curve, and the others follow. The node's box is the page as it lies on the right, its
 * left edge the spine.
 */
import { Drawing, frameRefs, type Point, register, reportError, type SpriteFrame } from '#engine';
import { PaperStrip } from './paper-strip.ts';

/** Measured from the lower left corner of the page; y is how high it is lifted. */
interface VerletPoint {
  oldPos: Point;
  newPos: Point;
}

export class VerletRender extends Drawing {
  /** Front and back: with both there is something to be seen. */
  textureList = frameRefs();
  pointsCount = 30;
  /** How often in a frame the distances between neighbours are put right. */
  constraintTimes = 100;
  /** What a point keeps of its speed. */
  damping = 0.1;
  /** Pulls upwards, or downwards below 0. */
  gravity = 0;

  private pointList: VerletPoint[] = [];
  private angle = 0;

  override onEnable(): void {
    super.onEnable();
    this.initPointList();
  }

  /** A flat page on the right, with another picture on its front; none without one. */
  print(front: SpriteFrame | null): void {
    this.textureList = [front, this.textureList.at(-1)!].filter(frame => frame !== null);
    this.show(null);
    this.angle = 0;
    this.initPointList();
  }

  /** 0 lies on the right, 180 on the left. */
  updateAngle(angle: number): void {
    this.angle = angle;
  }

  /** From the spine on. */
  getPointList(): Point[] {
    return this.pointList.map(({ newPos }) => ({ ...newPos }));
  }

  initPointList(): void {
    this.pointList = Array.from({ length: this.pointsCount }, (_, index) => {
      const x = index * this.distance;
      return { oldPos: { x, y: 0 }, newPos: { x, y: 0 } };
    });
  }

  private get distance(): number {
    return this.node.width / (this.pointsCount - 1);
  }

  override update(): void {
    this.simulate();
    this.applyConstraint();
    this.redraw();
  }

  private simulate(): void {
    let pull = this.gravity;
    for (const point of this.pointList.slice(1).reverse()) {
      const { oldPos, newPos } = point;
      // Nothing is pulled down through the page below.
      if (newPos.y <= 0) pull = Math.max(0, pull);
      point.oldPos = newPos;
      point.newPos = {
        x: newPos.x + (newPos.x - oldPos.x) * this.damping,
        y: newPos.y + (newPos.y - oldPos.y) * this.damping + pull,
      };
    }
  }

  private get endPos(): Point {
    const { width } = this.node;
    const isLeft = this.angle > 90;
    const share = (isLeft ? 180 - this.angle : this.angle) / 90;
    return { x: width * (1 - share ** 3) * (isLeft ? -1 : 1), y: (width / 4) * (1 - (1 - share) ** 4) };
  }

  /** Neighbours come back to their distance, from the free end on, and the spine holds. */
  private applyConstraint(): void {
    const { pointList, distance, endPos } = this;
    for (let pass = 0; pass < this.constraintTimes; pass++) {
      Object.assign(pointList.at(-1)!.newPos, endPos);
      for (let index = pointList.length - 1; index > 0; index--) {
        const [inner, outer] = [pointList[index - 1]!.newPos, pointList[index]!.newPos];
        const [x, y] = [outer.x - inner.x, outer.y - inner.y];
        const length = Math.hypot(x, y);
        if (!length) continue;
        const excess = (length - distance) / length;
        const share = index === 1 ? 1 : 0.5;
        outer.x -= x * excess * share;
        outer.y -= y * excess * share;
        if (index === 1) continue;
        inner.x += x * excess * share;
        inner.y += y * excess * share;
      }
    }
  }

  draw(): void {
    const [front, back] = this.textureList;
    if (!front || !back) return this.show(null);
    const waiting = [front, back].filter(({ isLoaded }) => !isLoaded);
    if (waiting.length)
      return void Promise.all(waiting.map(frame => frame.load())).then(() => this.redraw(), reportError);
    if (!this.shown) this.show(new PaperStrip(front, back, this.pointsCount));
    (this.shown as PaperStrip).lay(this.getPointList(), this.node);
  }
}
register({ VerletRender });
