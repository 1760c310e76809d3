/** Hearts that break: `if (!this.lives.lose()) return this.knockedOut();` */
import { Component, register } from '#engine';
import { popIn } from '#game';

export class Lives extends Component {
  private lost = 0;

  get left(): number {
    return this.node.children.length - this.lost;
  }

  /** Tells how many are left. */
  lose(): number {
    if (!this.left) return 0;
    this.lost++;
    const heart = this.node.children[this.left]!;
    heart.child('whole')!.active = false;
    heart.child('broken')!.active = true;
    void popIn(heart.child('broken')!);
    return this.left;
  }
}
register({ Lives });
