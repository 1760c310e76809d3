/** What the game runs on, and what it may ask of it besides drawing and sound. */
import { Events } from './events.ts';

export type Platform =
  | 'android'
  | 'iphone'
  | 'ipad'
  | 'windows'
  | 'desktop-browser'
  | 'mobile-browser'
  | 'wechat'
  | 'douyin'
  | 'qq'
  | 'oppo'
  | 'vivo'
  | 'meizu'
  | 'baidu';

const hostGlobals: [string, Platform][] = [
  ['tt', 'douyin'],
  ['qq', 'qq'],
  ['swan', 'baidu'],
  ['wx', 'wechat'],
];

function detectPlatform(): Platform {
  const scope = globalThis as Record<string, unknown>;
  // Native shells and hosts whose global says too little name themselves.
  if (typeof scope.gamePlatform === 'string') return scope.gamePlatform as Platform;
  for (const [name, platform] of hostGlobals) if (scope[name]) return platform;
  const agent = globalThis.navigator?.userAgent ?? '';
  return /Mobile|Android|iPhone|iPad/i.test(agent) ? 'mobile-browser' : 'desktop-browser';
}

const native: Platform[] = ['android', 'iphone', 'ipad', 'windows'];
const browsers: Platform[] = ['desktop-browser', 'mobile-browser'];

class System {
  platform = detectPlatform();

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
    globalThis.open?.(url, '_blank', 'noopener');
  }

  restart(): void {
    globalThis.location?.reload();
  }

  /** Ends the game: a host closes its mini-game, a shell the app with its page. */
  end(): void {
    const scope = globalThis as Record<string, unknown>;
    const host = hostGlobals.map(([name]) => scope[name]).find(Boolean) as { exitMiniProgram?(): void } | undefined;
    if (host?.exitMiniProgram) host.exitMiniProgram();
    else globalThis.close?.();
  }
}

export const system = new System();
/** The code that the key event carries for a phone's back key. */
export const BACK_KEY = 6;
