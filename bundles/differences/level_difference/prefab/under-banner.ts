/** The banner with the task covers nothing of its node: where the window leaves too little height, the node is smaller. */
import { Component, register, view } from '#engine';
import { BESIDE_SCENE } from '#game/parts';

export class UnderBanner extends Component {
  override onEnable(): void {
    view.events.on('resize', this.fit, this);
    this.fit();
  }

  override onDisable(): void {
    view.events.targetOff(this);
  }

  /** Its lower edge stays where it is, over what hangs there. */
  private fit(): void {
    const { node } = this;
    const toEdge = node.height / 2;
    const room = toEdge + view.visibleHeight / 2 - view.safeArea.top - BESIDE_SCENE;
    node.scale = Math.min(1, room / node.height);
    node.y = (node.scale - 1) * toEdge;
  }
}
register({ UnderBanner });
