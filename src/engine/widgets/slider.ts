/** A handle that the player moves along the node's box; `progress` runs from 0 on the left or at the bottom to 1. */
import { Component } from '../component.ts';
import { Handler } from '../handler.ts';
import { Node } from '../node.ts';
import { handlers, ref } from '../references.ts';
import { register } from '../registry.ts';
import type { TouchEvent } from '../touch.ts';
import { properties } from './properties.ts';

export class Slider extends Component {
  handle = ref(Node);
  vertical = false;
  declare progress: number;

  /** Called with the slider as the player moves it; the node emits "slide" too. */
  slides = handlers();

  override onFilled(): void {
    this.onChange();
  }

  onChange(): void {
    const box = this.node.localBox();
    if (this.vertical) this.handle.y = box.y + this.progress * box.height;
    else this.handle.x = box.x + this.progress * box.width;
  }

  override onEnable(): void {
    this.node.on('touchstart', this.slide, this);
    this.node.on('touchmove', this.slide, this);
  }

  override onDisable(): void {
    this.node.events.targetOff(this);
  }

  private slide(event: TouchEvent): void {
    event.stop();
    const box = this.node.localBox();
    const { x, y } = this.node.toLocal(event.location);
    const share = this.vertical ? (y - box.y) / box.height : (x - box.x) / box.width;
    this.progress = Math.min(1, Math.max(0, share));
    Handler.emitAll(this.slides, this);
    this.node.emit('slide', this);
  }
}
properties(Slider, { progress: 0 });
register({ Slider });
