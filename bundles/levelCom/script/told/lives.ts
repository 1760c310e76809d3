/** Hearts that break: `if (!this.lives.lose()) return this.knockedOut();` */
import { Component, type Node, register } from '#engine';
import { popIn } from '#game';

export class LivesLeft extends Component {
  private lost = 0;

  get left(): number {
    return this.node.children.length - this.lost;
  }

  /** All are whole again. */
  refill(): void {
    this.lost = 0;
    for (const heart of this.node.children) this.show(heart, true);
  }

  /** Tells how many are left. */
  lose(): number {
    if (!this.left) return 0;
    this.lost++;
    const heart = this.node.children[this.left]!;
    this.show(heart, false);
    void popIn(heart.child('broken')!);
    return this.left;
  }

  private show(heart: Node, isWhole: boolean): void {
    heart.child('whole')!.active = isWhole;
    heart.child('broken')!.active = !isWhole;
  }
}
register({ LivesLeft });
