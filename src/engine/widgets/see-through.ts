import { device } from '#device';
import { Component } from '../component.ts';
import { AlphaFilter } from '../pixi.ts';
import { register } from '../registry.ts';

/** One sees through all that the node shows, as through a ghost. With mere `opacity` its parts would shine through each other. */
export class SeeThrough extends Component {
  alpha = 0.6;

  private filter: AlphaFilter | null = null;

  override onEnable(): void {
    if (!device.screen) return;
    this.filter = new AlphaFilter({ alpha: this.alpha, resolution: 'inherit' });
    this.node.view.filters = [this.filter];
  }

  override onDisable(): void {
    this.node.view.filters = [];
    this.filter?.destroy();
    this.filter = null;
  }
}
register({ SeeThrough });
