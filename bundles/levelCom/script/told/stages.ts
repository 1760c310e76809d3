/** How far the story has come: a point for each of its stages, or a bar. */
import { Component, type ProgressBar, register, tween } from '#engine';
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

/** From 0 to 1. */
export function fillTo(share: number, bar: ProgressBar): void {
  tween(bar).to(0.6, { progress: share }, { easing: 'sineInOut' }).start();
}
