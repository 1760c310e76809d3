import type { BannerSize, Fields, HostAd } from '../host.ts';

type Listener = (value?: unknown) => void;
export type Ending = 'watched' | 'closed' | 'failed';

/** What an ad of a host is like. */
export interface AdHabits {
  /** Nothing is heard of a silent load. */
  load: 'loads' | 'fails' | 'silent';
  /** Whether the host loads it without being told. */
  loadsAlone: boolean;
  /** Whether `load` and `show` give promises. */
  promises: boolean;
  /** "rejects" also reports the error as an event, as hosts do. */
  show: 'opens' | 'rejects';
  /** Milliseconds of a load. */
  loadTime: number;
  /** How it ends for the player. */
  play(kind: string, unit: unknown): Promise<Ending>;
  /** Lays a banner over the game; the answer takes it away. */
  lay?(style: Fields | undefined): () => void;
}

/** Whatever the game asks for. */
const bannerSize = { width: 300, height: 75 };

export const hostError = { errCode: 1004, errMsg: '没有合适的广告' };

/** An ad of the pretended host. It reports a load once, as long as it is not shown. */
export class FakeAd implements HostAd {
  style?: Fields;
  isLoaded = false;
  isDestroyed = false;
  shows = 0;
  private remove?: () => void;
  private readonly listeners: Record<string, Listener[]> = {};

  constructor(
    readonly kind: string,
    readonly options: Fields,
    readonly habits: AdHabits,
  ) {
    this.style = options.style as Fields | undefined;
    if (habits.loadsAlone || kind === 'banner') void this.tryLoad().catch(() => {});
  }

  private on(event: string, listener: Listener): void {
    this.listeners[event] = [...(this.listeners[event] ?? []), listener];
  }
  /** What the host reports, and tests let it report. */
  emit(event: 'load' | 'error' | 'close' | 'resize', value?: unknown): void {
    for (const listener of this.listeners[event] ?? []) listener(value);
  }
  onLoad(listener: Listener): void {
    this.on('load', listener);
  }
  onError(listener: Listener): void {
    this.on('error', listener);
  }
  onClose(listener: (result?: { isEnded?: boolean }) => void): void {
    this.on('close', listener as Listener);
  }
  onResize(listener: (size: BannerSize) => void): void {
    this.on('resize', listener as Listener);
  }

  load(): unknown {
    const loading = this.tryLoad();
    if (this.habits.promises) return loading;
    loading.catch(() => {});
    return undefined;
  }

  private async tryLoad(): Promise<void> {
    const { load, loadTime } = this.habits;
    if (this.isLoaded) return;
    if (load === 'silent') return new Promise(() => {});
    await new Promise(resolve => setTimeout(resolve, loadTime));
    if (this.isDestroyed) return;
    if (load === 'fails') {
      this.emit('error', hostError);
      throw hostError;
    }
    if (this.isLoaded) return;
    this.isLoaded = true;
    if (this.kind === 'banner') {
      this.style = Object.assign(this.style ?? {}, bannerSize);
      this.emit('resize', bannerSize);
    }
    this.emit('load');
  }

  show(): unknown {
    this.shows++;
    const showing = this.open();
    if (this.habits.promises) return showing;
    showing.catch(() => {});
    return undefined;
  }

  private async open(): Promise<void> {
    if (this.habits.show === 'rejects') {
      this.emit('error', hostError);
      throw hostError;
    }
    if (this.kind !== 'banner') return void this.play();
    this.hide();
    this.remove = this.habits.lay?.(this.style);
  }

  private async play(): Promise<void> {
    const ending = await this.habits.play(this.kind, this.options.adUnitId ?? this.options.posId);
    this.isLoaded = false;
    if (ending === 'failed') this.emit('error', hostError);
    else this.emit('close', { isEnded: ending === 'watched' });
    if (this.habits.loadsAlone && !this.isDestroyed) void this.tryLoad().catch(() => {});
  }

  hide(): void {
    this.remove?.();
  }
  destroy(): void {
    this.hide();
    this.isDestroyed = true;
  }
}
