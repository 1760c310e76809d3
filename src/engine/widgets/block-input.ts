/** Keeps touches within the node's box from all that is drawn beneath it. */
import { Component } from '../component.ts';
import { register } from '../registry.ts';

export class BlockInput extends Component {
  override onEnable(): void {
    this.node.blocksTouches = true;
  }
  override onDisable(): void {
    this.node.blocksTouches = false;
  }
}
register({ BlockInput });
