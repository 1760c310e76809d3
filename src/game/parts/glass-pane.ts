/** In front of the picture, as large as that is before anybody zooms it: in a low frame both are smaller. */
import { field } from '#art/rooms/scene';
import { Component, register } from '#engine';

export class GlassPane extends Component {
  override onEnable(): void {
    this.node.parent!.on('size', this.fit, this);
    this.fit();
  }

  override onDisable(): void {
    this.node.parent?.events.targetOff(this);
  }

  private fit(): void {
    const { width, height } = this.node.parent!;
    const scale = Math.min(1, width / field.width);
    this.node.scale = scale;
    this.node.setSize(width / scale, height / scale);
  }
}
register({ GlassPane });
