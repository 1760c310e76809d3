import { BACK_KEY, clock, loop, storage, system } from '#engine';
import { log } from '#engine/log';
import { view as screen } from '#engine/view';
import { askSafely, callSafely } from '#libs/core/settle';
import { DAY_MS } from '#libs/utils/time-util';
import { wasRefused } from './ad/manager.ts';
import { adRoomEvents, feedAdHeight } from './ad-room.ts';
import { type Ads, browserAds } from './browser-ads.ts';
import type { PlacedNode } from './core/safe-area.ts';
import { Define } from './define.ts';
import { type OwnPages, ownPages } from './own-pages.ts';
import { publish } from './pattern/answers.ts';
import { settings } from './settings.ts';

/** Watched to the end, closed early, or no video there. Mind that the last is truthy. */
export type VideoResult = boolean | 'noVideo';
type VideoListener = (result: VideoResult) => void;

const VIDEO = 'home_mfzs';
const BANNER = 'banner';
const FEED = 'load_msg';

/** What the core service gives as an address where the platform has none. */
const EMAIL_KEY = 'Email';

/** Longer than most interstitials last; a shell that never tells of their end stops the clocks no longer. */
const MOST_INTERSTITIAL_MS = 30_000;

const LOGIN_TIME_KEY = 'loginTime';

/**
 * The game's one door to the services: ads, tracking, switches, legal pages, more games and the exit dialog. Whatever
 * lies behind it may be missing or fail: that ends the one call, never what the game was about to do.
 */
export class GameLogic {
  /** Seconds between timed interstitials in the hidden-object mode and the sub-games, and in all other levels. */
  static tzcp = 60;
  static ndcp = 60;
  /** Time of the first start on this device. */
  static loginTime = 0;
  /** Where players may write to. */
  static email = '';
  /** Leaves out every ad and every tracked event. */
  static isDebug = false;
  /** By `loop.frames`, which no pause or absence moves: when the last interstitial that was shown had gone. */
  static uncoveredAt = 0;

  /** Positions of the numbered interstitials. */
  static readonly insertPosList: Readonly<Record<number, string>> = {
    1: 'pause',
    2: 'load_msg',
    3: 'active_plaqueA',
    4: 'active_plaqueB',
    5: 'back',
    6: 'level_win',
    7: 'level_fail',
    8: 'game_out',
    9: 'game_win',
    10: 'extra_win',
    11: 'game_fail',
    12: 'level_up',
    13: 'extra_fail',
  };

  private static instance?: GameLogic;
  private static interval?: number;
  private static interruptedUntil = 0;
  /** Who waits for a video, the newest last. */
  private static readonly viewers: VideoListener[] = [];

  private static get ads(): Ads {
    return system.isBrowser ? browserAds() : Define.Ad;
  }

  static getInatance(): GameLogic {
    log('getinstance----');
    GameLogic.instance ??= new GameLogic();
    return GameLogic.instance;
  }

  static init(): void {
    system.events.on('keyup', GameLogic.onKeyDown, GameLogic);
    if (system.isBrowser) {
      log('vq_printSDK初始化');
      return;
    }
    // On the hosts nothing below is answered, and no ad shown, before the publisher SDK runs.
    if (system.isHost) {
      const { projectId, appKey, offerId, cloudEnvironment } = settings;
      callSafely(() => Define.Core.miniGameInit(projectId, appKey, offerId, cloudEnvironment));
      callSafely(() => {
        rksdk.ad.onBannerReach = () => adRoomEvents.emit('change');
      });
    }
    // Asked before it is there, the SDK refuses at once: somebody has to listen by then.
    Define.Core.SetOnNewConfigFectched(success => {
      if (success) GameLogic.setInfo();
      else log('获取失败');
    });
    callSafely(() => Define.Core.initGameConfig(1));
    const email = askSafely(() => Define.Core.getConfigLumoraValue(EMAIL_KEY), '');
    GameLogic.email = email === EMAIL_KEY ? '' : email;
    log(`vq_print邮箱地址${GameLogic.email}`);
  }

  static setInfo(): void {
    const tzcp = GameLogic.getConfigValue('tzcp');
    const ndcp = GameLogic.getConfigValue('ndcp');
    if (tzcp) GameLogic.tzcp = Number(tzcp);
    if (ndcp) GameLogic.ndcp = Number(ndcp);
    log(`SDK初始化获取开关-${tzcp}-${ndcp}`);
    log(`SDK初始化获取开关-${GameLogic.tzcp}-${GameLogic.ndcp}`);

    const firstStart = storage.getItem(LOGIN_TIME_KEY);
    GameLogic.loginTime = firstStart ? Number(firstStart) : clock.now();
    if (!firstStart) storage.setItem(LOGIN_TIME_KEY, String(GameLogic.loginTime));
    system.events.on('show', GameLogic.onShow);
  }

  private static onShow(): void {
    log('vq_print返回前台');
  }

  static getConfigValue(key: string): string {
    log('vq_print获取开关数据');
    return system.isBrowser ? '60' : askSafely(() => Define.Core.getConfigValue(key), '');
  }

  static showVideo(callback: VideoListener = () => {}): void {
    if (GameLogic.isDebug) return;
    log('vq_printvideo广告');
    const { ads } = GameLogic;
    if (!askSafely(() => ads.isAdReady(VIDEO), false)) return callback('noVideo');
    // There is one video at a time: while an older one is still without an answer, the next answer is for the newest.
    GameLogic.viewers.push(callback);
    ads.openAd(VIDEO, (watched, details) => GameLogic.viewers.pop()?.(wasRefused(details) ? 'noVideo' : watched));
  }

  static showBanner(): void {
    if (GameLogic.isDebug) return;
    log('vq_printbanner广告');
    callSafely(() => GameLogic.ads.openAd(BANNER));
  }

  static hideBanner(): void {
    if (GameLogic.isDebug) return;
    log('vq_print隐藏banner广告');
    callSafely(() => GameLogic.ads.closeAd(BANNER));
  }

  static showInsert(index: number): void {
    const position = GameLogic.insertPosList[index];
    log(`vq_print插屏广告${position}`);
    if (!position || GameLogic.isDebug) return;
    const askedAt = clock.uptime();
    GameLogic.interruptedUntil = askedAt + MOST_INTERSTITIAL_MS;
    const end = (wasShown: boolean) => {
      GameLogic.interruptedUntil = 0;
      // In a browser there is nothing to see, and the answer comes at once.
      if (wasShown && clock.uptime() > askedAt) GameLogic.uncoveredAt = loop.frames;
    };
    callSafely(() => GameLogic.ads.openAd(position, end));
  }

  /** An interstitial lies over the game, or is on its way: no time to take from the player. */
  static get isInterrupted(): boolean {
    return clock.uptime() < GameLogic.interruptedUntil;
  }

  /**
   * Shows the interstitial again and again, first after a full period, but none over other apps. A timer that still runs
   * gives way.
   */
  static startInsert(seconds: number, index: number): void {
    if (!(seconds > 0)) {
      log(`时间：${seconds},num:${index}`);
      return;
    }
    log(`开始插屏计时,时间：${seconds},num:${index}`);
    clock.clear(GameLogic.interval);
    const show = () => system.isHidden || GameLogic.showInsert(index);
    GameLogic.interval = clock.setInterval(show, seconds * 1000);
  }

  static stopInsert(): void {
    log('停止插屏计时');
    clock.clear(GameLogic.interval);
    GameLogic.interval = undefined;
  }

  /** A native feed ad below the view's node, its frame in pixels of the device. */
  static showCustom(view: { node: PlacedNode }): void {
    const [screenWidth, screenHeight] = [screen.frameWidth, screen.frameHeight].map(n => n * screen.devicePixels);
    const scale = screenWidth / screen.designWidth;
    log(`vq_print信息流广告参数1 i = ${screenWidth} r = ${screenHeight} s = ${scale}`);
    const width = screenWidth / scale;
    const height = screenHeight / scale;
    log(`vq_print信息流广告参数2 i = ${width} r = ${height} s = ${scale}`);
    const x = view.node.worldPosition().x * screen.deviceRatio - width / 2;
    const y = screenHeight - feedAdHeight();
    log(`vq_print信息流广告参数${width}-${height}-${x}-${y}-`);
    if (GameLogic.isDebug) return;
    log('vq_print信息流广告');
    callSafely(() => GameLogic.ads.openYsAd(FEED, width, height, x, y));
  }

  static closeCustom(): void {
    if (GameLogic.isDebug) return;
    log('vq_print关闭信息流广告');
    callSafely(() => GameLogic.ads.closeAd(FEED));
  }

  static track(name: string, data?: unknown): void {
    if (GameLogic.isDebug) return;
    const map = JSON.stringify(data);
    log(`vq_print上报${name}---Data:${map}`);
    if (system.isBrowser) return;
    callSafely(() => {
      if (data === undefined || data === null) Define.Tj.tJCustomEvent(name);
      else Define.Tj.tJCustomEventHashMap(name, map);
    });
  }

  static isMoreGameBtn(): boolean {
    if (system.isBrowser) return true;
    if (system.isHost) return ownPages.openMoreGame !== undefined;
    return askSafely(() => Define.Pay.isMoreGameBtn(), false);
  }

  static openMoreGame(): void {
    if (system.isBrowser) log('clickMoreGamg');
    GameLogic.openPage('openMoreGame', Define.Pay);
  }

  static openPrivate(): void {
    log('vq_print隐私政策');
    GameLogic.openPage('openPrivacyPolicy', Define.Core);
  }

  static openUser(): void {
    log('用户协议');
    GameLogic.openPage('openUserAgreement', Define.Core);
  }

  static onKeyDown(keyCode: number): void {
    log(`vq_print${keyCode}`);
    if (keyCode !== BACK_KEY) return;
    log('监听到退出键');
    GameLogic.openPage('openExitGame', Define.Pay);
  }

  /** Called by the shell. */
  exitApp(): void {
    log('exitApp----');
    GameLogic.openPage('openExitGame', Define.Pay);
  }

  /** The shell's page, or the game's own where there is no shell. */
  private static openPage<P extends keyof OwnPages>(page: P, shell: Record<P, () => void>): void {
    callSafely(() => (system.isNative ? shell[page]() : ownPages[page]?.()));
  }

  /** Whether the time, in milliseconds or with the flag in seconds, is of this day. */
  static isToday(time: number, inSeconds = false): boolean {
    const then = inSeconds ? time * 1000 : time;
    const now = clock.now();
    if (now - then > DAY_MS) return false;
    return new Date(now).getDate() === new Date(then).getDate();
  }
}

publish('HomeMain', GameLogic.getInatance());
