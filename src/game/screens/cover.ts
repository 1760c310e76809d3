/** Enlarges a backdrop until no edge of the window shows beside it. */
import { Component, register, view } from '#engine';

export class Cover extends Component {
  override onEnable(): void {
    view.events.on('resize', this.fit, this);
    this.fit();
  }

  override onDisable(): void {
    view.events.targetOff(this);
  }

  private fit(): void {
    const { width, height } = this.node;
    this.node.scale = Math.max(1, view.visibleWidth / width, view.visibleHeight / height);
  }
}
register({ Cover });
