/** Shakes its node, or another one, and puts it back where it was. */
import { Component, type Node, type Point, register, stopTweens, tween } from '#engine';

/** A node comes to rest after its entrance. */
const SETTLE_SECONDS = 0.5;

const STEP_SECONDS = 0.02;
const steps = [
  [5, 3],
  [-3, 3],
  [-5, 2],
  [2, -6],
  [-4, 2],
  [1, -4],
  [-3, -5],
  [3, 5],
] as const;

export class ShakeCompoent extends Component {
  /** The own node's for good, that of others while they shake. */
  private readonly places = new Map<Node, Point>();

  override onLoad(): void {
    this.scheduleOnce(() => this.placeOf(this.node), SETTLE_SECONDS);
  }

  private placeOf(node: Node): Point {
    const place = this.places.get(node) ?? node.position;
    this.places.set(node, place);
    return place;
  }

  shaker(strength: number): void {
    this.shakeEffect(this.node, 0.2, strength);
  }

  shakeEffect(node: Node, duration: number, strength = 1): void {
    const place = this.placeOf(node);
    stopTweens(node);
    const shake = tween(node);
    for (const [x, y] of steps) shake.by(STEP_SECONDS, { x: x * strength, y: y * strength });
    shake
      .to(STEP_SECONDS, { ...place })
      .forever()
      .start();
    this.scheduleOnce(() => this.calm(node), duration);
  }

  private calm(node: Node): void {
    stopTweens(node);
    node.position = this.placeOf(node);
    if (node !== this.node) this.places.delete(node);
  }
}
register({ ShakeCompoent });
