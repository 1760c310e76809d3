import { Component } from '../component.ts';
import { register } from '../registry.ts';

/** How the node mixes with what was drawn before it: light is added, a haze of light screens. */
export class Blend extends Component {
  mode: 'add' | 'screen' | 'multiply' = 'add';

  override onEnable(): void {
    this.node.view.blendMode = this.mode;
  }

  override onDisable(): void {
    this.node.view.blendMode = 'inherit';
  }
}
register({ Blend });
