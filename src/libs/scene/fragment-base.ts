import { AdManager } from '../ad/ad-manager.ts';
import { AppEvent, EventManager } from '../core/event-manager.ts';
import { PageBase } from './page-base.ts';
import { SceneManager } from './scene-manager.ts';

/** A page within a scene, which shows while its node is active. */
export abstract class FragmentBase extends PageBase {
  override onEnable(): void {
    const { name } = this.node;
    this.pageShown(name);
    SceneManager.instance.fragment = this.node;
    AdManager.instance.checkInterstitial(name);
    EventManager.instance.emit(AppEvent.FRAGMENT_CHANGED);
  }

  override onDisable(): void {
    this.pageHidden(this.node.name);
    if (SceneManager.instance.fragment === this.node) SceneManager.instance.fragment = null;
  }
}
