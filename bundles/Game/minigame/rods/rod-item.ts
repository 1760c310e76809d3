/** A stick in a pile. It comes out when no other lies on it; else it only shakes. */
import { Button, Component, degreesToRadians, type Point, register, stopTweens, tween } from '#engine';
import { giveWay } from '#game';
import { pageOf } from '../shared/game-page.ts';
import { hear } from '../shared/hear.ts';
import { shake } from '../shared/shake.ts';
import type { MoveRodGame } from './move-rod-game.ts';

const LIFT = { height: 10, seconds: 0.2 };
const FLIGHT = { way: 400, seconds: 0.8 };
const shifts = [
  [7, 9],
  [-8, 9],
  [-15, 5],
  [5, -8],
  [-7, 7],
  [4, -10],
  [-10, -12],
  [5, 12],
  [2, 2],
  [7, 9],
] as const;

export class RodItem extends Component {
  layer = 0;
  index = 0;

  /**
   * Never reset: a stick that has left does not come back.
   */
  private isLeaving = false;
  private rest: Point = { x: 0, y: 0 };

  override onLoad(): void {
    this.rest = this.node.position;
  }

  private get game(): MoveRodGame {
    return pageOf(this.node) as MoveRodGame;
  }

  /**
   * takeFrom counts the stick as gone at once, so the next can be tapped while this one still
   * flies. With layer 6 still there, a stick of layer 5 gets false and shakes.
   */
  rodOnClick(): void {
    if (this.game.takeFrom(this.layer)) void this.rodMove();
    else this.rodShake();
  }

  async rodMove(): Promise<void> {
    const { node, rest, index } = this;
    const { events } = this.game;
    this.isLeaving = true;
    // From now on taps are meant for those beneath it.
    this.getComponent(Button)!.enabled = false;
    stopTweens(node);
    // It may have been caught in the middle of a shake, and the flight is reckoned from its rest.
    node.position = rest;
    hear('whoosh');
    // Its child "click" is turned against the way that it takes.
    const way = degreesToRadians(-node.child('click')!.angle);
    // A "click" at 90 gives -90 degrees: x stays, and y ends at rest.y + 10 - 400.
    const goal = { x: rest.x + FLIGHT.way * Math.cos(way), y: rest.y + LIFT.height + FLIGHT.way * Math.sin(way) };
    const isOut = await tween(node)
      .to(LIFT.seconds, { y: rest.y + LIFT.height }, { easing: 'circOut' })
      .call(() => events.emit('rod_move_end', index))
      .to(FLIGHT.seconds, { ...goal, opacity: 0 }, { easing: 'circIn' })
      .run();
    // If the flight is broken off, the stick stays active and the game is not told.
    if (!isOut) return;
    node.active = false;
    events.emit('check_rod_game', index);
  }

  stir(): void {
    // Two sticks can share a layer: while one flies, showNext still reaches it, and stopTweens
    // would end its flight.
    if (this.isLeaving) return;
    stopTweens(this.node);
    this.node.position = this.rest;
    void giveWay(this.node);
  }

  rodShake(): void {
    // Reckoned from the rest, not from where it is now, so quick taps do not make it wander.
    const { x, y } = this.rest;
    hear('thud');
    this.game.showNext();
    void shake(
      this.node,
      this.rest,
      shifts.map(([right, up]) => ({ x: x + right, y: y + up })),
    );
  }
}
register({ RodItem });
