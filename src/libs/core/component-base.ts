import type { Asset } from '#engine/assets/asset';
import { Component } from '#engine/component';
import { AppModel } from './app-model.ts';

/** A component that gives back the assets it loaded when it goes. Subclasses call `super.onDestroy()`. */
export abstract class ComponentBase extends Component {
  private readonly assets: Asset[] = [];

  /** Keeps the asset for as long as this component lives, or until `decRef`. */
  addRef(asset: Asset | null): void {
    if (AppModel.instance.nativeRefIgnore || !asset) return;
    if (this.node.isValid) {
      this.assets.push(asset.addRef());
    } else if (asset.refCount === 0) {
      // It came too late for this component, and nobody else wants it.
      asset.release();
    }
  }

  decRef(asset: Asset): void {
    const index = this.assets.indexOf(asset);
    if (index < 0) return;
    this.assets.splice(index, 1);
    asset.decRef();
  }

  override onDestroy(): void {
    for (const asset of this.assets.splice(0)) asset.decRef();
    this.unscheduleAll();
  }
}
