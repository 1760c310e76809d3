/** Hearts that break: `if (!this.lives.lose()) return this.knockedOut();` */
import { Component, register } from '#engine';
import { popIn } from '#game';

export class Lives extends Component {
  left = 0;

  override onLoad(): void {
    this.fill();
  }

  fill(): void {
    this.left = this.node.children.length;
    for (const heart of this.node.children) this.show(heart.name, true);
  }

  private show(heart: string, isWhole: boolean): void {
    this.node.child(`${heart}/whole`)!.active = isWhole;
    this.node.child(`${heart}/broken`)!.active = !isWhole;
  }

  /** Tells how many are left. */
  lose(): number {
    if (!this.left) return 0;
    this.left--;
    const heart = this.node.children[this.left]!;
    this.show(heart.name, false);
    void popIn(heart.child('broken')!);
    return this.left;
  }
}
register({ Lives });
