/** Points, boxes and affine transforms; y points up and angles turn counter-clockwise everywhere. */
export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** A box whose x, y is its lower left corner. */
export class Rect {
  constructor(
    public x = 0,
    public y = 0,
    public width = 0,
    public height = 0,
  ) {}

  get right(): number {
    return this.x + this.width;
  }
  get top(): number {
    return this.y + this.height;
  }
  get centerX(): number {
    return this.x + this.width / 2;
  }
  get centerY(): number {
    return this.y + this.height / 2;
  }

  contains({ x, y }: Point): boolean {
    return x >= this.x && x <= this.right && y >= this.y && y <= this.top;
  }

  /** Boxes that only touch intersect too. */
  intersects(other: Rect): boolean {
    return this.x <= other.right && other.x <= this.right && this.y <= other.top && other.y <= this.top;
  }

  /** 0 within. */
  distanceTo({ x, y }: Point): number {
    return Math.hypot(Math.max(this.x - x, 0, x - this.right), Math.max(this.y - y, 0, y - this.top));
  }

  union(other: Rect): Rect {
    const x = Math.min(this.x, other.x);
    const y = Math.min(this.y, other.y);
    return new Rect(x, y, Math.max(this.right, other.right) - x, Math.max(this.top, other.top) - y);
  }
}

/** x' = a·x + c·y + tx, y' = b·x + d·y + ty */
export class Transform {
  constructor(
    readonly a = 1,
    readonly b = 0,
    readonly c = 0,
    readonly d = 1,
    readonly tx = 0,
    readonly ty = 0,
  ) {}

  apply({ x, y }: Point): Point {
    return { x: this.a * x + this.c * y + this.tx, y: this.b * x + this.d * y + this.ty };
  }

  applyInverse(point: Point): Point {
    return this.inverse().apply(point);
  }

  private get determinant(): number {
    return this.a * this.d - this.b * this.c;
  }

  /** Everything becomes a line or a point, as in a node scaled to 0: nothing is inside of it. */
  get isFlat(): boolean {
    return !this.determinant;
  }

  /** The way back. From what is flat there is none: everything lands on the origin. */
  inverse(): Transform {
    const { a, b, c, d, tx, ty } = this;
    if (this.isFlat) return new Transform(0, 0, 0, 0);
    const det = this.determinant;
    return new Transform(d / det, -b / det, -c / det, a / det, (c * ty - d * tx) / det, (b * tx - a * ty) / det);
  }

  /** The transform that applies `inner` first and then this one. */
  times(inner: Transform): Transform {
    return new Transform(
      this.a * inner.a + this.c * inner.b,
      this.b * inner.a + this.d * inner.b,
      this.a * inner.c + this.c * inner.d,
      this.b * inner.c + this.d * inner.d,
      this.a * inner.tx + this.c * inner.ty + this.tx,
      this.b * inner.tx + this.d * inner.ty + this.ty,
    );
  }

  /** The upright box around the transformed one. */
  applyToRect(rect: Rect): Rect {
    const corners = [
      this.apply({ x: rect.x, y: rect.y }),
      this.apply({ x: rect.right, y: rect.y }),
      this.apply({ x: rect.x, y: rect.top }),
      this.apply({ x: rect.right, y: rect.top }),
    ];
    const xs = corners.map(corner => corner.x);
    const ys = corners.map(corner => corner.y);
    const left = Math.min(...xs);
    const bottom = Math.min(...ys);
    return new Rect(left, bottom, Math.max(...xs) - left, Math.max(...ys) - bottom);
  }
}

export const degreesToRadians = (degrees: number): number => (degrees * Math.PI) / 180;
