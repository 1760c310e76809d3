/** A line that is drawn with a finger. */
import { log } from '#core';
import type { Graphics, Point, Touch, TouchEvent } from '#engine';

const WIDTH = 25;
/** Nearer points than that, sideways and up and down, are left out. */
const GAP = 5;

export class FingerStroke {
  points: Point[] = [];
  private finger: Touch | null = null;

  constructor(
    private readonly pen: Graphics,
    colour = '#ffffff',
  ) {
    pen.lineWidth = WIDTH;
    pen.strokeColor = colour;
  }

  begin(point: Point, finger: Touch): void {
    this.finger = finger;
    this.points = [point];
    this.pen.moveTo(point.x, point.y);
  }

  /** Other fingers may lie on the page. */
  isFrom({ touch }: TouchEvent): boolean {
    return touch === this.finger;
  }

  follow(point: Point): void {
    const last = this.points.at(-1)!;
    if (isNear(point.x, last.x) && isNear(point.y, last.y)) return log('skip point');
    this.points.push(point);
    this.pen.lineTo(point.x, point.y).stroke();
  }

  wipe(): void {
    this.finger = null;
    this.points = [];
    this.pen.clear();
  }
}

const isNear = (one: number, other: number) => Math.abs(Math.trunc(one) - Math.trunc(other)) < GAP;
