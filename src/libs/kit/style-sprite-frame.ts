/** Shows the picture that belongs to the app's present style. */
import { register, Sprite, SpriteFrame } from '#engine';
import { frameRefs } from '#engine/references';
import { loadAsset } from '../assets/engine-util.ts';
import { AppModel } from '../core/app-model.ts';
import { ComponentBase } from '../core/component-base.ts';
import { AppEvent, EventManager } from '../core/event-manager.ts';

export const StyleLoadType = { LOCAL: 0, RESOURCES: 1, NET: 2 } as const;
export type StyleLoadType = (typeof StyleLoadType)[keyof typeof StyleLoadType];

export class StyleSpriteFrame extends ComponentBase {
  /** Pictures from the net are set by whoever has loaded them. */
  loadType: StyleLoadType = StyleLoadType.LOCAL;
  styleSpriteFrames = frameRefs();
  /** Below the folder of the style. */
  url = '';
  bundleName = '';
  /** Follows changes of the style. */
  refresh = false;

  private wanted = -1;

  override start(): void {
    if (this.refresh) EventManager.instance.on(AppEvent.STYLE, this.setStyle, this);
    void this.setStyle(AppModel.instance.styleType);
  }

  async setStyle(style: number): Promise<void> {
    this.wanted = style;
    if (this.loadType === StyleLoadType.LOCAL) this.show(this.styleSpriteFrames[style] ?? null);
    if (this.loadType !== StyleLoadType.RESOURCES) return;
    const paths = `style${style}/${this.url}`;
    const frame = await loadAsset({ paths, type: SpriteFrame, bundleName: this.bundleName }).catch(() => null);
    if (!frame) return;
    this.addRef(frame);
    if (this.isValid && this.wanted === style) this.show(frame);
  }

  private show(frame: SpriteFrame | null): void {
    this.node.getComponent(Sprite)!.frame = frame;
  }

  override onDestroy(): void {
    EventManager.instance.targetOff(this);
    super.onDestroy();
  }
}
register({ StyleSpriteFrame });
