/** Shows pictures one after another on the node's sprite. They come from the prefab, a bundle or the net. */
import { register, Sprite, SpriteFrame } from '#engine';
import { frameRefs } from '#engine/references';
import { loadAsset, loadRemote } from '../assets/engine-util.ts';
import { ComponentBase } from '../core/component-base.ts';
import * as Logger from '../log/logger.ts';

/**
 * With EDITOR the pictures are those already in `spriteFrames`, and setting `paths` loads nothing.
 */
export const FrameResType = { EDITOR: 0, REMOTE: 1, BUNDLE: 2 } as const;
export type FrameResType = (typeof FrameResType)[keyof typeof FrameResType];

export class FrameAnim extends ComponentBase {
  resType: FrameResType = FrameResType.BUNDLE;
  bundle = '';
  spriteFrames: (SpriteFrame | null)[] = frameRefs();
  /** 0 for ever. */
  loopCount = 1;
  /**
   * Read once, in `start`: a later change has no effect. At 0 the time for a picture is infinite,
   * so the first one stays.
   */
  fps = 0;

  private _paths: string[] = [];
  private _isPlay = false;
  private _frameTime = 0;
  private _dt = 0;
  private _idx = 0;
  private _curCount = 0;
  private _callback: (() => void) | null = null;

  override start(): void {
    this._frameTime = 1 / this.fps;
  }

  // ---- pictures

  get paths(): string[] {
    return this._paths;
  }
  /** Addresses of pictures, or their names in the bundle. */
  set paths(paths: string[]) {
    this._paths = paths;
    if (this.isFilled && this.resType !== FrameResType.EDITOR) void this.loadFrames(paths);
  }

  private async loadFrames(paths: string[]): Promise<void> {
    // All places are there from the start: an animation that plays already does not end before its pictures come.
    const frames: (SpriteFrame | null)[] = paths.map(() => null);
    // This array also marks the load: when newer paths put another in its place, the older loop
    // stops at its next picture.
    this.spriteFrames = frames;
    for (const [index, path] of paths.entries()) {
      // A picture that fails leaves its place empty, and the rest still load.
      const frame = await this.loadFrame(path).catch(() => null);
      // Other paths have been set meanwhile.
      if (!this.isValid || this.spriteFrames !== frames) return;
      frames[index] = frame;
      if (!frame) Logger.e(`图集不存在=${path}`);
      else if (this._isPlay && index === this._idx) this.showFrame();
    }
  }

  private async loadFrame(path: string): Promise<SpriteFrame | null> {
    if (this.resType === FrameResType.REMOTE) {
      const file = await loadRemote({ url: path });
      return file instanceof SpriteFrame ? file : null;
    }
    const frame = await loadAsset({ paths: path, type: SpriteFrame, bundleName: this.bundle });
    this.addRef(frame);
    return frame;
  }

  // ---- playing

  play(callback: (() => void) | null = null): void {
    // A call during play is ignored, and its callback is never kept.
    if (this._isPlay) return;
    this._callback = callback;
    this._idx = 0;
    this._curCount = 0;
    this._dt = 0;
    this._isPlay = true;
    this.showFrame();
  }

  /**
   * The callback is not called. `play` begins at the first picture again, even without `reset`.
   */
  stop(reset = false): void {
    this._isPlay = false;
    if (!reset) return;
    this._idx = 0;
    this.showFrame();
  }

  private showFrame(): void {
    this.node.getComponent(Sprite)!.frame = this.spriteFrames[this._idx] ?? null;
  }

  override update(seconds: number): void {
    if (!this._isPlay) return;
    this._dt += seconds;
    if (this._dt < this._frameTime) return;
    // Time left over is dropped, and an update moves on by one picture at most: at 10 fps with
    // updates of 0.04 s, a picture lasts 0.12 s.
    this._dt = 0;
    this._idx++;
    if (this._idx >= this.spriteFrames.length && this.isLastRound()) return this.finish();
    this.showFrame();
  }

  /**
   * Changes the state, so it may be asked only once the index has passed the end. With `loopCount`
   * 2 the first pass counts 1 and play goes on from index 0; the second counts 2 and ends it. The
   * count is at least 1 here, so a `loopCount` of 0 never matches.
   */
  private isLastRound(): boolean {
    this._idx = 0;
    this._curCount++;
    return this._curCount === this.loopCount;
  }

  /** The last picture stays. */
  private finish(): void {
    // Cleared before the callback, which can therefore call `play` again.
    this._isPlay = false;
    this._callback?.();
  }
}
register({ FrameAnim });
