/** A ring that a finger turns around its middle. */
import { Component, clock, type Point, register, stopTweens, type TouchEvent, tween } from '#engine';
import { hear } from '../shared/hear.ts';
import { letFingerHold } from '../shared/let-finger-hold.ts';
import { shake } from '../shared/shake.ts';
import type { CircularRingGame } from './circular-ring-game.ts';
import { FlyDir } from './places.ts';

const FLIGHT_SECONDS = 0.15;
/**
 * A goal in the parent's coordinates, not a distance: whatever flies Right_Down ends at (500,
 * -500), wherever it started.
 */
const FAR = 500;
const ways: Record<FlyDir, [x: number, y: number]> = {
  [FlyDir.Up]: [0, 1],
  [FlyDir.Down]: [0, -1],
  [FlyDir.Left]: [-1, 0],
  [FlyDir.Right]: [1, 0],
  [FlyDir.Left_Up]: [-1, 1],
  [FlyDir.Left_Down]: [-1, -1],
  [FlyDir.Right_Up]: [1, 1],
  [FlyDir.Right_Down]: [1, -1],
};

/** A thumb rolls as it lifts. What it has turned in these last milliseconds was not meant. */
const ROLL = 120;

export class Ring extends Component {
  flyDir: FlyDir = FlyDir.Up;

  private game!: CircularRingGame;
  /**
   * The node's name as a number, which is also its index in gameCfg.
   */
  private _myId = 0;
  private lastAngle = 0;
  /**
   * True while it shakes or flies; press, drag and letGo then do nothing.
   */
  private _isPlayAnim = false;
  isFlying = false;
  /** When and where its gap was last turned away from under a paw. */
  private left = { at: Number.NEGATIVE_INFINITY, angle: 0 };

  init(game: CircularRingGame): void {
    this.game = game;
    this._myId = Number(this.node.name);
    // Rings overlap, so each asks the game which one is meant, and only that one takes the touch.
    this.node.touchArea = point => game.ringAt(this.node.toWorld(point)) === this.node;
    // A gap that lies just beside the paw is set right by a few degrees.
    this.node.followsFineMoves = true;
    letFingerHold(this);
  }

  private directionTo({ location }: TouchEvent): number {
    const { x, y } = this.node.worldPosition();
    return this.vector_to_angle({ x: location.x - x, y: location.y - y });
  }

  /** From straight up. */
  vector_to_angle({ x, y }: Point): number {
    // Grows anticlockwise: straight left is atan2(1, 0), so 90, and straight right is -90.
    return this.radian_to_angle(Math.atan2(-x, y));
  }

  radian_to_angle(radian: number): number {
    return (radian * 180) / Math.PI;
  }

  press(event: TouchEvent): void {
    if (!this._isPlayAnim) this.lastAngle = this.directionTo(event);
  }

  drag(event: TouchEvent): void {
    const { game, node, _myId: id } = this;
    if (this._isPlayAnim || !game.checkIsRotate(id)) return;
    const direction = this.directionTo(event);
    const before = node.angle;
    const wasFree = game.showFreePaws(id);
    // Past straight down the direction jumps: from 179 to -179 adds -358, which normalizeAngle
    // makes equal to 2 more.
    node.angle += direction - this.lastAngle;
    this.lastAngle = direction;
    const isFree = game.showFreePaws(id);
    if (isFree && !wasFree) hear('notch');
    // The angle before this move is the last at which a paw was free; letGo may return to it.
    if (wasFree && !isFree) this.left = { at: clock.uptime(), angle: before };
  }

  letGo(): void {
    if (this._isPlayAnim) return;
    if (!this.game.checkIsRotate(this._myId)) return this.rodShake();
    // Has to come before checkIsRemove: a ring rolled from 116 to 122 in time is judged at 116
    // again.
    if (clock.uptime() - this.left.at < ROLL) this.node.angle = this.left.angle;
    this.game.showFreePaws(this._myId);
    this.game.checkIsRemove();
  }

  rodShake(): void {
    hear('meow');
    this._isPlayAnim = true;
    const { angle } = this.node;
    const places = [4, -4, 3, -3, 2, -2].map(turn => ({ angle: angle + turn }));
    void shake(this.node, { angle }, places).then(() => {
      // The game can send it off while it still shakes; then it must stay closed to fingers.
      this._isPlayAnim = this.isFlying;
    });
  }

  async playFlyAnim(): Promise<void> {
    const { game, node } = this;
    this._isPlayAnim = true;
    this.isFlying = true;
    stopTweens(node);
    hear('whoosh');
    const [x, y] = ways[this.flyDir];
    const flight = tween(node).to(FLIGHT_SECONDS, { x: x * FAR, y: y * FAR });
    if (!(await flight.run())) return;
    // The id goes in before the check, since the rings that wait for this one and the count for
    // the win both read it.
    game.removeRing(this._myId);
    node.destroy();
    game.checkIsRemove();
  }
}
register({ Ring });
