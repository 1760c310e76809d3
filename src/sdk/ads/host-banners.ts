/** Banners of each host: how its banner is made, where it lies, and who puts another one in its place. */
import { type BannerSize, type Fields, type HostAd, unheard } from '../host.ts';
import type { HostKey } from '../hosts/keys.ts';
import { log } from '../log.ts';
import { json } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import { Banner } from './banner.ts';
import type { BannerOptions } from './options.ts';

interface Screen {
  /** In the host's own units. */
  width: number;
  height: number;
  model?: unknown;
}

interface HostBanner {
  /** Adapter through which the host's banner is made. */
  maker?: HostKey;
  /** Seconds of a banner's life when none are given. */
  life: number;
  /** The host never hears how long a banner lives. */
  keepsLifeToItself?: boolean;
  place?(screen: Screen, options: BannerOptions): Fields;
  /** Where it goes once its size is known. */
  follow?(size: BannerSize, screen: Screen): Fields;
  /** Follows its size even when the caller has placed it. */
  alwaysFollows?: boolean;
  /** The SDK refreshes it, since the host does not. */
  isFlushed?: boolean;
}

const SHORTEST_HOST_LIFE = 30;
const ERROR_PAUSE_SECONDS = 30;
const VIVO_GAP_SECONDS = 10;
const VIVO_LIFE_AFTER_ERROR = 10;

const acrossTheBottom = ({ width, height }: Screen): Fields => ({ left: 0, top: height - 120, width, height: 120 });
const centred = (width: number, screen: Screen): number => (screen.width - width) / 2;
const onTheBottom = ({ height }: BannerSize, screen: Screen): Fields => ({ top: screen.height - height });

/** One phone has its own buttons there. */
const meizuTop = (height: number, screen: Screen): number =>
  screen.height - height - (screen.model === 'M8520' ? 90 : 0);
const MEIZU_RATIO = 6.7;

const banners: Record<HostKey, HostBanner> = {
  wx: {
    maker: 'wx',
    life: SHORTEST_HOST_LIFE,
    place: acrossTheBottom,
    follow: ({ height }, screen) => ({ top: screen.height - height + 1, width: 300, left: centred(300, screen) }),
  },
  qg: { maker: 'qg', life: 20, keepsLifeToItself: true, place: acrossTheBottom, isFlushed: true },
  vo: { maker: 'qg', life: 20, place: () => ({}), isFlushed: true },
  win: { life: 0 },
  qq: {
    maker: 'qq',
    life: 15,
    place: (screen, { percentage }) =>
      percentage === 0.5
        ? { top: screen.height - 73, width: 300, realWidth: 300, left: centred(300, screen) }
        : { left: 0, top: screen.height - screen.width / 4.12048, width: screen.width, height: 120 },
    follow: onTheBottom,
    isFlushed: true,
  },
  tt: {
    maker: 'tt',
    life: 30,
    place: screen => ({ left: centred(200, screen), width: 200, top: screen.height - 112.5 }),
    follow: (size, screen) => ({ ...onTheBottom(size, screen), left: centred(size.width, screen) }),
  },
  mz: {
    maker: 'mz',
    life: 20,
    keepsLifeToItself: true,
    place(screen) {
      const height = screen.width / MEIZU_RATIO;
      return { left: 0, top: meizuTop(height, screen), width: screen.width, height };
    },
    follow: ({ width, height }, screen) => ({ top: meizuTop(height, screen), left: 0, width, height }),
    alwaysFollows: true,
  },
  bd: {
    maker: 'bd',
    life: 30,
    place: acrossTheBottom,
    follow: (size, screen) => ({ ...onTheBottom(size, screen), width: 300, left: centred(300, screen) }),
  },
};

function screenOf(sdk: Rksdk, host: HostKey): Screen {
  const device = (host === 'qq' ? sdk.qq : sdk.pt)?.getSystemInfoSync() ?? {};
  const [width, height] = host === 'tt' ? ['windowWidth', 'windowHeight'] : ['screenWidth', 'screenHeight'];
  return { width: Number(device[width]), height: Number(device[height]), model: device.model };
}

/** How far up from the lower edge a banner reaches that lies there, as a part of the screen's height. */
function reachOf(place: Fields = {}, { height }: Screen): number | undefined {
  const reach = 1 - Number(place.top) / height;
  return reach > 0 && reach < 1 ? reach : undefined;
}

/** Of the banner as it is asked for. Unknown where the host alone decides. */
export function plannedReach(sdk: Rksdk): number | undefined {
  const host = sdk.data.pt as HostKey;
  const screen = screenOf(sdk, host);
  return reachOf(banners[host]?.place?.(screen, {}), screen);
}

function lifeOf(host: HostKey, { adIntervals }: BannerOptions): number {
  const given = Math.trunc(Number(adIntervals ?? banners[host].life));
  if (host !== 'wx' || (adIntervals && given >= SHORTEST_HOST_LIFE)) return given;
  log('广告自动刷新的间隔时间，单位为秒，参数值必须大于等于30（该参数不传入时 Banner 广告不会自动刷新）');
  return SHORTEST_HOST_LIFE;
}

function dataFor(sdk: Rksdk, host: HostKey, options: BannerOptions): Fields {
  const { adUnitId, style, appSid, percentage = 1, testDemoType } = options;
  return {
    ...(host === 'vo' ? { posId: adUnitId } : { adUnitId }),
    ...(host === 'bd' && { appSid }),
    ...(host === 'qq' && { percentage, testDemoType }),
    adIntervals: lifeOf(host, options),
    style: style ?? banners[host].place?.(screenOf(sdk, host), options),
  };
}

const withoutGaps = (record: Fields): Fields =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined && value !== null));

/** The banner of a host; some have a class of their own below. */
export class HostBannerUnit extends Banner {
  data?: BannerOptions;
  host: HostKey = 'win';

  build(host: HostKey, options?: BannerOptions): void {
    if (!options) return log('创建banner参数不要为空!');
    this.host = host;
    this.data = options;
    this.bannerData = dataFor(this.sdk, host, options);
    if (banners[host].isFlushed) this.initAutoFlush();
    this.createPtBanner();
  }

  override createPtBanner(): void {
    const { maker, follow, alwaysFollows } = banners[this.host];
    super.ctor(maker && (this.sdk[maker].callFunc('createBannerAd', this.hostRecord()) as HostAd | undefined));
    if (!this.ptBanner) return;
    this.onError(error => this.failedToLoad(error));
    this.onLoad(() => log('banner load succed'));
    if (follow && (alwaysFollows || !this.data?.style)) this.onResize(size => this.move(size, follow));
  }

  private hostRecord(): Fields {
    const { adIntervals, ...record } = this.bannerData;
    return withoutGaps(banners[this.host].keepsLifeToItself ? record : { adIntervals, ...record });
  }

  protected failedToLoad(error: unknown): void {
    log(`banner load error${json(error)}`);
  }

  private move(size: BannerSize, follow: NonNullable<HostBanner['follow']>): void {
    log(`Banner 尺寸改变${json(size)}`);
    const screen = screenOf(this.sdk, this.host);
    const place = follow(size, screen);
    if (this.ptBanner?.style) Object.assign(this.ptBanner.style, place);
    this.sdk.ad.setBannerReach(reachOf(place, screen));
  }

  // Some hosts also tell when their banner comes and goes.
  onShow(listener: () => void): void {
    this.ptBanner?.onShow?.(listener);
  }
  offShow(listener?: () => void): void {
    this.ptBanner?.offShow?.(listener);
  }
  onHide(listener: () => void): void {
    this.ptBanner?.onHide?.(listener);
  }
  offHide(listener?: () => void): void {
    this.ptBanner?.offHide?.(listener);
  }
}

/** Shown without waiting for its load. */
class OppoBanner extends HostBannerUnit {
  override createPtBanner(): void {
    super.createPtBanner();
    this.show();
  }
}

/** When any of these banners was last shown: the host wants a pause between two. */
export const createBannerVoLogic = (sdk: Rksdk) => ({
  preDate: null as number | null,
  remberCDate(): void {
    this.preDate = sdk.around.clock.now();
    log(`remberCDate: ${this.preDate}`);
  },
  isHavePreDate(): boolean {
    return this.preDate !== null;
  },
  getDSec(): number {
    return sdk.tools.getTimeSec(this.preDate ?? 0, sdk.around.clock.now());
  },
});

class VivoBanner extends HostBannerUnit {
  isVisible = false;

  override build(host: HostKey, options?: BannerOptions): void {
    this.onOpenFail(() => this.liveFor(VIVO_LIFE_AFTER_ERROR));
    this.onOpenSuccess(() => this.liveFor(Number(options?.adIntervals ?? banners.vo.life)));
    super.build(host, options);
  }

  /** The host answers late: by then the game may have hidden or closed it, and no other one may follow. */
  private get isWanted(): boolean {
    return this.isShowFlag && this.ptBanner !== undefined;
  }

  private liveFor(seconds: number): void {
    if (!this.isWanted) return;
    this.bannerData.adIntervals = seconds;
    this.initAutoFlush();
  }

  override createPtBanner(): void {
    super.createPtBanner();
    this.judgeShow();
  }

  /** Shows it now, or once the pause is over. */
  judgeShow(): void {
    const { BannerVoLogic, timer } = this.sdk;
    const show = () => {
      BannerVoLogic.remberCDate();
      this.show();
    };
    if (!BannerVoLogic.isHavePreDate()) return show();
    const passed = BannerVoLogic.getDSec();
    log(`getDSec : ${passed}`);
    if (passed >= VIVO_GAP_SECONDS) return show();
    this.timerTask?.pause();
    const wait = VIVO_GAP_SECONDS + 1 - passed;
    log(`vivo banner 等待 ${wait}秒后，再调用显示`);
    timer.restart('vivoLateShow', Math.trunc(wait), () => {
      log('vivo banner 等待结束 ');
      if (!this.isWanted) return;
      this.timerTask?.resume();
      show();
    });
  }

  /** This host shows no banner twice: another one takes its place. */
  override showDr(): void {
    if (this.isVisible) return log('vivo banner 已在展示中~');
    this.sdk.timer.removeTaskByTarget('vivoLateShow');
    this.sdk.ad.openBanner(this.data);
    this.isVisible = true;
  }
}

class MeizuBanner extends HostBannerUnit {
  override showDr(): void {
    if (!this.ptBanner) return;
    unheard(this.ptBanner.show?.());
    this.timerTask?.resume();
  }
}

class BaiduBanner extends HostBannerUnit {
  protected override failedToLoad(error: unknown): void {
    super.failedToLoad(error);
    const reopen = () => this.sdk.ad.openBanner(this.data);
    this.timerTask = this.sdk.timer.restart('bannerErrorReLoad', ERROR_PAUSE_SECONDS, reopen);
  }
}

export const bannerClasses: Partial<Record<HostKey, typeof HostBannerUnit>> = {
  qg: OppoBanner,
  vo: VivoBanner,
  mz: MeizuBanner,
  bd: BaiduBanner,
};
