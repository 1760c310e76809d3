/** What the game runs on, and what it may ask of it besides drawing and sound. */
import { device } from '#device';
import type { Platform } from './device/platform.ts';
import { Events } from './events.ts';

export type { Platform };

const native: Platform[] = ['android', 'iphone', 'ipad', 'windows'];
const browsers: Platform[] = ['desktop-browser', 'mobile-browser'];

class System {
  platform: Platform = device.platform;

  /** "hide" and "show" as the app leaves and regains the foreground, "keyup" with a numeric key code. */
  readonly events = new Events();

  private hidden = false;
  /** The app is in the background. */
  get isHidden(): boolean {
    return this.hidden;
  }

  /** Pages, shells and hosts may all tell of the same change: it counts once. */
  tellHidden(isHidden: boolean): void {
    if (isHidden === this.hidden) return;
    this.hidden = isHidden;
    this.events.emit(isHidden ? 'hide' : 'show');
  }

  get isNative(): boolean {
    return native.includes(this.platform);
  }
  get isBrowser(): boolean {
    return browsers.includes(this.platform);
  }
  /** Inside another app's mini-game runtime. */
  get isHost(): boolean {
    return !this.isNative && !this.isBrowser;
  }
  get isIos(): boolean {
    return this.platform === 'iphone' || this.platform === 'ipad';
  }
  get isAndroid(): boolean {
    return this.platform === 'android';
  }

  openUrl(url: string): void {
    device.openUrl(url);
  }

  restart(): void {
    device.restart();
  }

  /** Ends the game: a host closes its mini-game, a shell the app with its page. */
  end(): void {
    device.end();
  }
}

export const system = new System();
/** The code that the key event carries for a phone's back key. */
export const BACK_KEY = 6;
