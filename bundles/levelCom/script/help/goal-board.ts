/** Several things have to be done, in any order; each gets its tick. */
import { Component, register } from '#engine';
import { popIn } from '#game';

export class GoalBoard extends Component {
  private readonly reached = new Set<string>();

  has(goal: string): boolean {
    return this.reached.has(goal);
  }

  reach(goal: string): void {
    if (this.has(goal)) return;
    this.reached.add(goal);
    const tick = this.node.child(goal)!.child('yes')!;
    tick.active = true;
    void popIn(tick);
  }

  get isFull(): boolean {
    return this.node.children.every(({ name }) => this.has(name));
  }

  lacksOnly(goal: string): boolean {
    return this.node.children.every(({ name }) => this.has(name) !== (name === goal));
  }
}
register({ GoalBoard });
