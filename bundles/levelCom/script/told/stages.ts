/** How far the story has come: a point for each of its stages. */
import { Component, register } from '#engine';
import { bounce } from '#game';

export class StagesReached extends Component {
  /** The first is 1. */
  reach(stage: number): void {
    for (const [index, point] of this.node.children.entries()) point.child('done')!.active = index < stage;
    const point = this.node.children[stage - 1];
    if (point) bounce(point);
  }
}
register({ StagesReached });
