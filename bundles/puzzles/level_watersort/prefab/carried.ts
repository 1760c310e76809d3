/** A glass in somebody's hand: it follows the place where it is to be, and so makes a way of every jump. */
import type { Node } from '#engine';
import { tube } from '../water/tube.ts';

const PULL = 620;
const DRAG = 36;
const STILL = 0.05;
/** Near enough to pour. */
const NEAR = 14;

export class Carried {
  /** Where the middle of its upper edge, or the corner about which it turns, is to be. */
  x = 0;
  y = 0;
  /** It is held so much higher, to keep clear of another glass. */
  raise = 0;

  private speedX = 0;
  private speedY = 0;
  private turnSpeed = 0;
  private lastAngle = 0;
  /** -1 turns it about its left corner, 1 about its right one. */
  private corner = 0;

  constructor(
    private readonly look: Node,
    private readonly glass: Node,
  ) {}

  get angle(): number {
    return this.look.angle;
  }
  set angle(angle: number) {
    this.look.angle = angle;
  }

  /** Nothing moves by it, as long as the glass is upright. */
  turnAbout(corner: -1 | 0 | 1): void {
    const way = ((corner - this.corner) * tube.width) / 2;
    this.corner = corner;
    this.x += way;
    this.look.x += way;
    this.glass.x -= way;
  }

  push(up: number): void {
    this.speedY += up;
  }

  /** By how much it has become faster, in units and degrees per second. */
  pass(seconds: number): { across: number; up: number; turn: number } {
    const { look, speedX, speedY, turnSpeed } = this;
    this.turnSpeed = (look.angle - this.lastAngle) / seconds;
    this.lastAngle = look.angle;
    this.speedX += (PULL * (this.x - look.x) - DRAG * speedX) * seconds;
    this.speedY += (PULL * (this.y + this.raise - look.y) - DRAG * speedY) * seconds;
    look.setPosition(look.x + this.speedX * seconds, look.y + this.speedY * seconds);
    return { across: this.speedX - speedX, up: this.speedY - speedY, turn: this.turnSpeed - turnSpeed };
  }

  get isNear(): boolean {
    return Math.abs(this.x - this.look.x) < NEAR;
  }

  get isStill(): boolean {
    const { x, y, raise, speedX, speedY, look } = this;
    return [x - look.x, y + raise - look.y, speedX / 60, speedY / 60].every(way => Math.abs(way) < STILL);
  }
}
