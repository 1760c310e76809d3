import { clock } from '#engine/clock';
import { director } from '#engine/director';
import { Node } from '#engine/node';
import { random } from '#engine/random';
import { optionalRef } from '#engine/references';
import { register } from '#engine/registry';
import { system } from '#engine/system';
import { type TouchEvent, type TouchWatcher, touches } from '#engine/touch';
import { view } from '#engine/view';
import { ColorBox } from '#engine/widgets/color-box';
import { AdConfig } from '../ad/ad-config.ts';
import { AdManager } from '../ad/ad-manager.ts';
import { AdEvent } from '../ad/ad-model.ts';
import type { InterstitialRequest } from '../ad/interstitials.ts';
import { ViewAdType } from '../ad/view-ad-type.ts';
import { AppModel } from '../core/app-model.ts';
import { ComponentBase } from '../core/component-base.ts';
import { AppEvent, EventManager } from '../core/event-manager.ts';
import { vq } from '../facade/vq.ts';
import { DMPModel } from '../model/dmp.ts';
import { LoginEvent, LoginModel } from '../model/login-model.ts';
import { VQHttp } from '../net/vq-http.ts';
import { PopupManager } from '../popup/popup-manager.ts';
import { Toast } from '../popup/toast.ts';
import { PageBase } from '../scene/page-base.ts';
import { SceneManager } from '../scene/scene-manager.ts';
import { getTime } from '../utils/time-util.ts';
import { isMinor, mayNotPlayNow } from './play-time.ts';
import { readPlayerTags } from './player-tags.ts';

const PLAY_TIME_CHECK = 900_000;
const DEBUG_TAPS = 10;
const DEBUG_PAUSE = 1000;
const TALL = 2;

/** Watches over the whole run, above all scenes: ads, touches, tips, and the hours at which minors may play. */
export class GameComponent extends ComponentBase implements TouchWatcher {
  /** How far the strip reaches down from the top of the screen in which ten quick taps show who is playing. */
  debugArea = 200;
  banner = optionalRef(Node);
  native = optionalRef(Node);

  /** While a rewarded video is on its way, the game hears of no touch. */
  swallows = false;

  private debugTaps = 0;
  private lastDebugTap = 0;
  private refreshInterval = 0;
  private tips = 0;
  private isTall: boolean | undefined;
  private playTimeWatch: number | undefined;

  override onLoad(): void {
    director.keep(this.node);
    // In a browser the host has no ads to lay over these.
    if (system.isBrowser) for (const node of [this.banner, this.native]) node?.addComponent(ColorBox);
    touches.watch(this);
    this.schedule(() => AdManager.instance.checkUnOperation(), 1);

    const on = (event: string, listener: (...args: never[]) => void) =>
      EventManager.instance.on(event, listener as () => void, this);
    const pageChanges = [AppEvent.POPUP_CHANGED, AppEvent.FRAGMENT_CHANGED, AppEvent.SCENE_CHANGED, AdEvent.UPDATE];
    for (const event of pageChanges) on(event, this.placeAds);
    on(AppEvent.SHOW_TIP, this.showTip);
    on(AppEvent.ENTER_GAME, this.watchPlayTime);
    on(AdEvent.RV_START, () => this.swallow(true));
    on(AdEvent.RV_END, () => this.swallow(false));
    on(AdEvent.SHOW_INTERSTITIAL_AD, this.showInterstitial);
    on(LoginEvent.AD, this.reportAd);
    on(LoginEvent.USER_TAGS, this.readTags);
  }

  override onDestroy(): void {
    EventManager.instance.targetOff(this);
    touches.unwatch(this);
    clock.clear(this.playTimeWatch);
    system.events.targetOff(this);
    super.onDestroy();
  }

  private swallow(swallows: boolean): void {
    this.swallows = swallows;
  }

  // ---- touches

  onTouch({ type, touch }: TouchEvent): void {
    const ads = AdManager.instance;
    if (type === 'touchstart' || type === 'touchmove') return ads.checkOperation();
    if (ads.isRewardedVideoAdShowing) {
      Toast.makeText(null, '视频正在加载中...', Toast.LENGTH_SHORT).show();
      return;
    }
    ads.checkOperation(true);
    if (touch.y >= view.visibleHeight - this.debugArea) this.countDebugTap();
  }

  private countDebugTap(): void {
    const now = getTime();
    if (now - this.lastDebugTap > DEBUG_PAUSE) this.debugTaps = 0;
    this.lastDebugTap = now;
    this.debugTaps += 1;
    if (this.debugTaps < DEBUG_TAPS) return;
    this.debugTaps = 0;
    const { name, debug } = vq.gameConfig;
    const { uid, vType } = LoginModel.instance;
    const facts = `${name}_${debug ? 'debug_' : ''}uid:${uid}_vType:${vType}_ver:${AppModel.instance.clientCode}`;
    Toast.makeText(null, facts, Toast.LENGTH_SHORT).show();
  }

  // ---- ads beside the current page

  private get page(): PageBase | null {
    const { fragment, scene } = SceneManager.instance;
    const node = PopupManager.instance.getCurrentPopup() ?? fragment ?? (scene?.isValid ? scene : null);
    return node?.getComponent(PageBase) ?? null;
  }

  private placeAds(): void {
    const { page } = this;
    const type = page ? this.wantedAd(page) : ViewAdType.NONE;
    const place = (node: Node | null, wanted: boolean, position = node?.position) => {
      if (!node) return;
      if (wanted && position) node.position = position;
      node.active = wanted;
    };
    place(this.banner, type === ViewAdType.BANNER, page?.bannerPosition ?? undefined);
    place(this.native, type === ViewAdType.NATIVE, page?.nativePosition ?? undefined);
  }

  private wantedAd({ node: { name }, viewAdType }: PageBase): ViewAdType {
    const type = this.fitToScreen((AdConfig.viewAd[name] ?? viewAdType) as ViewAdType);
    // What the screen decided holds for the rest of the run.
    if (type !== (AdConfig.viewAd[name] ?? viewAdType)) AdConfig.viewAd[name] = type;
    if (type !== ViewAdType.RANDOM) return type;
    return random() < 0.5 ? ViewAdType.BANNER : ViewAdType.NATIVE;
  }

  private fitToScreen(type: ViewAdType): ViewAdType {
    switch (type) {
      case ViewAdType.FULL_RANDOM_OR_BANNER:
        return this.onTallScreen() ? ViewAdType.RANDOM : ViewAdType.BANNER;
      case ViewAdType.FULL_NATIVE_OR_BANNER:
        return this.onTallScreen() ? ViewAdType.NATIVE : ViewAdType.BANNER;
      case ViewAdType.FULL_BANNER_OR_NONE:
        return this.onTallScreen() ? ViewAdType.BANNER : ViewAdType.NONE;
      default:
        return type;
    }
  }

  private onTallScreen(): boolean {
    const { windowHeight, windowWidth } = vq.getSystemInfoSync();
    this.isTall ??= windowHeight / windowWidth > TALL;
    return this.isTall;
  }

  private showInterstitial(request: InterstitialRequest): void {
    AdManager.instance.showInterstitialAd(request).catch(() => {});
  }

  // ---- what advertisers hear of the player

  private reportAd({ ecpm }: { ecpm: number }): void {
    const { uid, videoNum, ecpmSum, ecpmMax, ecpmMin } = LoginModel.instance;
    const ecpmAvg = Math.floor(ecpmSum / videoNum);
    DMPModel.instance.reportEvent({ adTimes: videoNum, ecpmSum, ecpmMax, ecpmMin, ecpmAvg, ecpm }, true);
    vq.payEvent({ userId: String(uid), virtual: true });
    if (this.refreshInterval > 0 && videoNum % this.refreshInterval === 0) VQHttp.instance.authDeviceToken();
  }

  private readTags(tags: Record<number, unknown>): void {
    const { customData, refreshInterval } = readPlayerTags(tags);
    this.refreshInterval = refreshInterval;
    AdManager.instance.setCustomData(customData);
  }

  // ---- tips and play time

  private showTip(message: string, submit?: () => void, cancel?: () => void, needClose = false): void {
    // Each by a name of its own, so that tips wait for one another.
    this.tips += 1;
    PopupManager.instance.show({
      name: `Tip${getTime()}_${this.tips}`,
      bundleName: 'VQC',
      path: 'popups/VQTipPopup',
      priority: 998,
      params: { message, needClose, submit, cancel },
    });
  }

  private watchPlayTime(): void {
    if (!isMinor()) return;
    if (mayNotPlayNow()) return this.stopPlay();
    const check = () => {
      if (mayNotPlayNow()) this.stopPlay();
    };
    // By the clock, not by frames: a phone that was put away in time may come back at midnight.
    this.playTimeWatch = clock.setInterval(check, PLAY_TIME_CHECK);
    system.events.on('show', check, this);
  }

  private stopPlay(): void {
    PopupManager.instance.show({ bundleName: 'VQC', path: 'popups/VQAntiAddictionPopup', priority: 999 });
  }
}
register({ GameComponent });
