/** Shows a share from 0 to 1: by how much of the bar's picture is filled, or, for an unfilled picture, by its length. */
import { Component } from '../component.ts';
import { ref } from '../references.ts';
import { register } from '../registry.ts';
import { properties } from './properties.ts';
import { Sprite } from './sprite.ts';

export class ProgressBar extends Component {
  bar = ref(Sprite);
  declare progress: number;
  vertical = false;

  /** Of the full bar; taken from the bar itself when left out. */
  length = 0;

  override onFilled(): void {
    const { width, height } = this.bar.node;
    this.length ||= this.vertical ? height : width;
    this.onChange();
  }

  onChange(): void {
    const share = Math.min(1, Math.max(0, this.progress));
    const { bar } = this;
    if (bar.type.startsWith('filled')) bar.fillRange = share;
    else if (this.vertical) bar.node.height = share * this.length;
    else bar.node.width = share * this.length;
  }
}
properties(ProgressBar, { progress: 0 });
register({ ProgressBar });
