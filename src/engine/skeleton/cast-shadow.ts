/** The shadow that a figure throws: its own pose once more, black, laid over the floor or up a wall. */
import { Matrix } from '../pixi.ts';
import { optionalRef } from '../references.ts';
import { register } from '../registry.ts';
import { Drawing } from '../widgets/drawing.ts';
import { FigureView } from './figure-view.ts';
import { rigOf } from './rig.ts';
import { Skeleton } from './skeleton.ts';

export class CastShadow extends Drawing {
  /** Whose shadow it is; it goes along, and is gone while the figure is. */
  of = optionalRef(Skeleton);
  /** Where one unit of height lands: to the right, and towards us. Up a wall is less than 0. */
  across = 0.4;
  down = 0.5;

  private view: FigureView | null = null;

  override lateUpdate(): void {
    const { node, of: figure } = this;
    if (!figure) return;
    const { scaleX, scaleY } = figure.node;
    node.opacity = figure.isRunning ? figure.node.opacity : 0;
    node.position = node.parent!.toLocal(figure.node.worldPosition());
    node.setScale(scaleX, scaleY);
    this.redraw();
  }

  draw(): void {
    const figure = this.of;
    const pose = figure?.present();
    if (!figure?.data || !pose) return this.show(null);
    this.view ??= new FigureView(rigOf(figure.data), figure.skin, GROUND);
    this.show(this.view.container);
    this.view.update(pose);
    this.view.container.tint = 0;
    // Mirrored figures throw their shadow to the same side.
    const side = Math.sign(this.node.scaleX) || 1;
    this.view.container.setFromMatrix(new Matrix(1, 0, -this.across * side, -this.down, 0, 0));
  }
}
register({ CastShadow });

/** What lies under the feet throws no shadow of its own. */
const GROUND = 'shadow';
