/**
 * Darkens and colours all that was drawn before it by what its node shows: white leaves a place as it is, black blackens
 * it. Light has no edges, so it is drawn small and stretched.
 */
import { device } from '#device';
import { Component } from '../component.ts';
import { register } from '../registry.ts';

/** With less, the edges of shadows are steps. */
const PIXELS_PER_UNIT = 0.5;

export class LightMap extends Component {
  override onEnable(): void {
    if (!device.screen) return;
    const { view } = this.node;
    view.cacheAsTexture({ resolution: PIXELS_PER_UNIT, antialias: false });
    view.blendMode = 'multiply';
  }

  override lateUpdate(): void {
    if (this.node.view.isCachedAsTexture) this.node.view.updateCacheTexture();
  }

  override onDisable(): void {
    this.node.view.cacheAsTexture(false);
    this.node.view.blendMode = 'inherit';
  }
}
register({ LightMap });
