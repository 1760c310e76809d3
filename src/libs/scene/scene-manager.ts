import { director } from '#engine/director';
import type { Node } from '#engine/node';
import { loadBundle } from '../assets/engine-util.ts';
import { callSafely } from '../core/settle.ts';
import * as Logger from '../log/logger.ts';
import { isEmpty } from '../utils/string-util.ts';

/** Knows the current page, and changes scenes behind the loading layer. */
export class SceneManager {
  static readonly instance = new SceneManager();

  /** The last scene that loaded; look whether it is still valid. */
  scene: Node | null = null;
  fragment: Node | null = null;
  /** Covers the screen while a scene loads. */
  loading: Node | null = null;

  /** Loads the scene's bundle first. When that fails the current scene stays. */
  runScene(name: string, bundleName?: string, callback?: () => void): void {
    this.cover(true);
    if (isEmpty(bundleName)) return this.goScene(name, callback);
    loadBundle({
      bundleName,
      success: () => this.goScene(name, callback),
      fail: () => this.cover(false),
    });
  }

  goScene(name: string, callback?: () => void): void {
    director.loadScene(name).then(
      () => {
        this.cover(false);
        callSafely(callback);
      },
      error => {
        this.cover(false);
        Logger.e(error);
      },
    );
  }

  private cover(shown: boolean): void {
    if (this.loading) this.loading.active = shown;
  }
}
