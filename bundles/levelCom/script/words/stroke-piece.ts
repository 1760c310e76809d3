/** One stroke of a large sign. All of them lie over each other in one frame, so only its own ink can be touched. */
import { Component, type Point, register, Sprite } from '#engine';

const colours = { idle: '#88888B', selected: '#000000' };
/** Selected strokes lie above the others. */
const layers = { idle: 0, selected: 1 };

export class FindWordStokeItem extends Component {
  /** Counted from 1. */
  ownId = 0;

  private selected = false;

  get isSelected(): boolean {
    return this.selected;
  }
  set isSelected(selected: boolean) {
    this.selected = selected;
    this.node.color = selected ? colours.selected : colours.idle;
    this.node.zIndex = selected ? layers.selected : layers.idle;
  }

  hasInkAt(point: Point): boolean {
    return this.node.getComponent(Sprite)!.isOpaqueAt(point);
  }
}
register({ FindWordStokeItem });
