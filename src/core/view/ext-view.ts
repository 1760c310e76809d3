/** Videos, shares and tracking for views. */
import { loop, type TouchEvent } from '#engine';
import { Efun } from '../fun/expand.ts';
import type { PlatformResult } from '../platform/platform-result.ts';
import { viewName } from '../port.ts';
import { ComView } from './com-view.ts';

/** Taps go on while the game is held, and a second one must not start, and pay, a second video. */
let isAway = false;

/** Holds the game while a video or a share is on, and lets it go on whatever becomes of them. */
async function whilePaused<T>(action: () => Promise<T>): Promise<T> {
  const wasPaused = loop.paused;
  isAway = true;
  loop.pause();
  try {
    return await action();
  } finally {
    isAway = false;
    if (!wasPaused) loop.resume();
  }
}

export abstract class ExtView extends ComView {
  readonly viewName = viewName;

  /** A screen that was closed meanwhile could not give what the video or the share brings. */
  override _btn_click(event: TouchEvent, data: string): void {
    if (!isAway) super._btn_click(event, data);
  }

  /**
   * A rewarded video: what stands after the wait for it runs only when it was watched to the end.
   * `onRefused` learns of every other outcome, after the player was told. A call while another video runs is refused
   * without a word.
   */
  async playVideo(
    name = this.getClassName(),
    data: Record<string, unknown> = {},
    onRefused?: () => void,
  ): Promise<void> {
    const result = isAway ? null : await whilePaused(() => Efun.playVideo(name, data));
    if (result?.errCode === 0) return;
    if (result) this.tip(result.errTip);
    onRefused?.();
    return never();
  }

  async playShare(argument?: unknown): Promise<void> {
    if (isAway) return never();
    const result: PlatformResult | null = await whilePaused(() => Efun.playShare(argument));
    if (result?.errTip) this.tip(result.errTip);
    if (result?.errCode !== 0) return never();
  }

  /** An icon on the phone's own screen, and a place among the player's favourites, where the host has them. */
  async desktop(): Promise<void> {
    const result = await Efun.desktop();
    if (result) this.tip(result.errTip || '已添加到桌面');
  }
  collect(): void {
    Efun.collect();
  }

  justTrack(name: string, data: Record<string, unknown> | null = null): void {
    Efun.justTrack(name, data);
  }
}

const never = (): Promise<never> => new Promise(() => {});
