/** Drops that spring up where water falls into water. */
import { random } from '#engine';
import { tube } from './tube.ts';

const GRAVITY = 1900;
const PER_SECOND = 34;
/** At the first touch. */
const FIRST = 6;
const WALL = tube.inner / 2 - 4;
const SOFT = 0.7;
const NUMBERS = 5;

interface Drop {
  x: number;
  y: number;
  speedX: number;
  speedY: number;
  /** 0 when it has fallen back. */
  size: number;
}

const corners = [
  [-1, -1],
  [1, -1],
  [1, 1],
  [-1, 1],
] as const;

export class Drops {
  static readonly most = 14;

  private readonly drops = Array.from(
    { length: Drops.most },
    (): Drop => ({ x: 0, y: 0, speedX: 0, speedY: 0, size: 0 }),
  );
  private next = 0;
  private due = 0;

  /** Two for each drop, whose corners follow after so many other points. */
  static triangles(first: number): number[] {
    return Array.from({ length: Drops.most }, (_, drop) =>
      [0, 1, 2, 0, 2, 3].map(point => first + 4 * drop + point),
    ).flat();
  }

  /** For as long as water has fallen since the last time; null when it has only just come. */
  splash(x: number, floor: number, seconds: number | null): void {
    this.due += seconds === null ? FIRST : PER_SECOND * seconds;
    for (; this.due > 1; this.due -= 1) this.spring(x, floor);
  }

  private spring(x: number, floor: number): void {
    const side = random() * 2 - 1;
    const drop = this.drops[this.next]!;
    this.next = (this.next + 1) % Drops.most;
    drop.x = x + 5 * side;
    drop.y = floor + 2;
    drop.speedX = 150 * side;
    drop.speedY = 170 + 260 * random();
    drop.size = 1.3 + 3.2 * random() * random();
  }

  pass(seconds: number, floor: number): void {
    for (const drop of this.drops) {
      if (!drop.size) continue;
      drop.speedY -= GRAVITY * seconds;
      drop.x += drop.speedX * seconds;
      drop.y += drop.speedY * seconds;
      if (Math.abs(drop.x) > WALL) {
        drop.x = Math.sign(drop.x) * WALL;
        drop.speedX /= -2;
      }
      if (drop.y < floor - 3) drop.size = 0;
    }
  }

  get areGone(): boolean {
    return this.drops.every(({ size }) => !size);
  }

  /** Fast ones are longer. */
  write(points: Float32Array, first: number): void {
    for (const [index, { x, y, speedY, size }] of this.drops.entries()) {
      const half = size + SOFT;
      const long = half * Math.min(1.5, 1 + Math.abs(speedY) / 900);
      for (const [corner, [right, up]] of corners.entries()) {
        const place = first + (4 * index + corner) * NUMBERS;
        points.set([x + right * half, y + up * long, right, up, size ? half / 1.1 : 0], place);
      }
    }
  }
}
