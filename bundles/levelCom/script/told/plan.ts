/** The steps of something that is put together: ticked as they are done, crossed where somebody has left the plan. */
import { Component, register } from '#engine';
import { bounce } from '#game';

export class Plan extends Component {
  /** In order, by their names among the deeds. */
  steps: readonly string[] = [];
  /** Of a plan on several sheets, the first step on this one. */
  first = 0;

  /** How many steps have been followed from the start. */
  followed(deeds: readonly string[]): number {
    const wrong = deeds.findIndex((deed, index) => deed !== this.steps[index]);
    return wrong < 0 ? deeds.length : wrong;
  }

  /** Shows how far these deeds follow it, and whether they still do. */
  compare(deeds: readonly string[]): boolean {
    const right = this.followed(deeds) - this.first;
    const isFollowed = right === deeds.length - this.first;
    for (const [index, step] of this.node.children.entries()) {
      step.child('tick')!.active = index < right;
      step.child('cross')!.active = index === right && !isFollowed;
    }
    const latest = this.node.children[isFollowed ? right - 1 : right];
    if (latest) bounce(latest);
    return isFollowed;
  }
}
register({ Plan });
