/** Lies in the window of a glass and covers another picture spot for spot, wherever either of them is moved. */
import { Component, Node, ref, register } from '#engine';

export class HiddenPicture extends Component {
  over = ref(Node);

  override lateUpdate(): void {
    this.align();
  }

  align(): void {
    const { node, over } = this;
    const place = node.parent!.toLocal(over.toWorld({ x: 0, y: 0 }));
    const beside = node.parent!.toLocal(over.toWorld({ x: 1, y: 0 }));
    node.scale = beside.x - place.x;
    node.position = place;
  }
}
register({ HiddenPicture });
