/** The login of the start-up, with or without a panel that asks the player how. */
import { Node } from '#engine/node';
import { Prefab } from '#engine/prefab';
import { optionalRef } from '#engine/references';
import { system } from '#engine/system';
import { view } from '#engine/view';
import { Toggle } from '#engine/widgets/toggle';
import { AdManager } from '../ad/ad-manager.ts';
import { loadAsset } from '../assets/engine-util.ts';
import { windowRect } from '../component/window-rect.ts';
import { rootNode } from '../core/app-base.ts';
import { AppModel } from '../core/app-model.ts';
import { callSafely } from '../core/settle.ts';
import type { FrameRect, UserInfoButton, UserInfoTap } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';
import * as Logger from '../log/logger.ts';
import { LoginModel, LoginType, type UserLogin } from '../model/login-model.ts';
import { ErrorCode, type NetError } from '../net/game-server-client.ts';
import { type LoginParams, NO_ANSWER } from '../net/login-request.ts';
import { OrvgameHttp } from '../net/orvgame-http.ts';
import { VQHttp } from '../net/vq-http.ts';
import { PopupManager } from '../popup/popup-manager.ts';
import { Toast } from '../popup/toast.ts';
import { showWebPage } from '../popup/web-page.ts';
import { SceneManager } from '../scene/scene-manager.ts';
import * as SqlUtil from '../utils/sql-util.ts';
import { isAnyEmpty, isEmpty } from '../utils/string-util.ts';
import { initUserId, isGuestChannel, isIos, isMarketChannel } from '../utils/vq-util.ts';
import { VersionScene } from './version-scene.ts';

const unitKinds = [
  'bannerAdUnitIds',
  'interstitialAdUnitIds',
  'rewardedVideoAdUnitIds',
  'nativeAdUnitIds',
  'videoDPUnitIds',
  'viewDPUnitIds',
];
/** A kind of ad that the server names no unit for has one without a name. */
const unnamedUnits = () => ({ groupId: [], ...Object.fromEntries(unitKinds.map(kind => [kind, ['']])) });

const LOGIN_FAILED = '登录失败';

const reportEvent = (type: string): void => vq.onEvent('event', { type });

const show = (node: Node | null, shown: boolean): void => {
  if (node) node.active = shown;
};

export abstract class LoginScene extends VersionScene {
  /** On a device, the player chooses how to log in the first time. Only a scene with a panel can ask. */
  needAuth = true;
  authNode = optionalRef(Node);
  /** Over it the host lays its own button, for the player's profile. */
  channelNode = optionalRef(Node);
  wxNode = optionalRef(Node);
  guestNode = optionalRef(Node);
  /** Has to be on before any of the panel's buttons does something. */
  agreeToggle = optionalRef(Toggle);

  userInfoButton: UserInfoButton | null = null;

  /** More for the login request. */
  getLoginParams(): LoginParams | null {
    return null;
  }
  /** The player is known; the start-up waits for it. */
  abstract userLoginRes(answer: UserLogin): unknown;

  abstract updateUUID(): void;
  abstract loadRes(background?: boolean): Promise<void>;

  // ---- how to log in

  userLogin(): void {
    const { uid, loginToken } = LoginModel.instance;
    if (!isAnyEmpty(uid, loginToken)) {
      show(this.authNode, false);
      return this.login(LoginType.UID);
    }
    const asks = (this.needAuth && !system.isBrowser) || isMarketChannel(vq.getChannel());
    if (asks && this.authNode) this.showPanel();
    else this.login(LoginType.VQ);
  }

  private showPanel(): void {
    if (!this.userInfoButton && this.channelNode) this.makeUserInfoButton();
    this.showBtn();
    show(this.wxNode, !isIos() || vq.isInstall('wechat'));
    show(this.guestNode, isGuestChannel(vq.getChannel()) || (!this.userInfoButton && !this.wxNode?.active));
    this.showProgress(false);
  }

  private makeUserInfoButton(): void {
    this.userInfoButton = vq.createUserInfoButton({ style: this.getUserInfoButton() });
    this.userInfoButton?.onTap(result => this.userInfoTapped(result));
  }

  private userInfoTapped({ errCode, errMsg, openId, channel }: UserInfoTap): void {
    if (errCode !== 0) {
      this.userInfoButton?.hide();
      return this.askAgain(errMsg || LOGIN_FAILED, () => this.userLogin());
    }
    if (!openId) return;
    LoginModel.instance.guestOpenId = `${channel}_${openId}`;
    this.login(LoginType.CHANNEL);
  }

  /** In pixels of the frame. */
  getUserInfoButton(): FrameRect {
    if (!this.channelNode) return { left: 0, top: 0, width: 0, height: 0 };
    return windowRect(this.channelNode, { width: view.frameWidth, height: view.frameHeight });
  }

  showBtn(): void {
    show(this.authNode, true);
    this.checkUserInfoBtn();
  }

  private hideBtn(): void {
    show(this.authNode, false);
    this.userInfoButton?.hide();
  }

  /** The host's button lies above everything, so it has to give way to popups. */
  checkUserInfoBtn(): void {
    if (PopupManager.instance.getCurrentPopup() || !this.authNode?.active) this.userInfoButton?.hide();
    else this.userInfoButton?.show();
  }

  // ---- the panel's buttons

  private agreed(seconds = Toast.LENGTH_LONG): boolean {
    if (!this.agreeToggle || this.agreeToggle.isChecked) return true;
    Toast.makeText(null, '请先同意用户协议和隐私政策。', seconds).show();
    return false;
  }

  onBtnWx(): void {
    if (!this.agreed(Toast.LENGTH_SHORT)) return reportEvent('微信未同意协议');
    reportEvent('点击微信登陆');
    this.login(LoginType.WX);
  }
  onVQLogin(): void {
    if (this.agreed()) this.login(LoginType.VQ);
  }
  onVisitor(): void {
    if (this.agreed()) this.login(LoginType.GUEST);
  }
  onBtnAccount(): void {
    if (this.agreed()) this.showAccountLogin();
  }
  onBtnPrivacy(): void {
    this.showAgreePopup('隐私政策', AppModel.instance.privacyUrl);
  }
  onBtnAgreement(): void {
    this.showAgreePopup('用户协议', AppModel.instance.agreementUrl);
  }

  showAgreePopup(title: string, url: string): void {
    showWebPage(title, url);
  }

  showAccountLogin(): void {
    const callback = (username: string, password: string) => this.login(LoginType.ACCOUNT, { username, password });
    PopupManager.instance.show({ bundleName: 'VQC', path: 'popups/VQLoginPopup', params: { callback } });
  }

  // ---- the login itself

  private attempts = 0;

  login(type: LoginType, params: LoginParams = {}): void {
    this.hideBtn();
    // A host that the player sends away without an answer leaves the panel empty.
    if (type === LoginType.WX) this.scheduleOnce(this.showBtn, 1);
    this._maxProgress = 0.5;
    this.setProgress('登录中...', 0);
    this._isNet = true;
    const succeeded = this.ahead((answer: UserLogin) => {
      this.unschedule(this.showBtn);
      void this.run(() => this.loginDeal(type, answer));
    });
    const failed = this.ahead((error: NetError) => this.loginFailed(type, error));
    // While the player tries another way, the failure of this one is of no interest, but its success is.
    const attempt = ++this.attempts;
    VQHttp.instance.login(
      type,
      { ...params, clientCode: AppModel.instance.clientCode, ...this.getLoginParams() },
      succeeded,
      error => attempt === this.attempts && failed(error),
    );
  }

  private loginFailed(type: LoginType, error: NetError): void {
    const retry = () => this.userLogin();
    // The server has forgotten the stored login: that was no failure of a first one.
    if (type === LoginType.UID && isEmpty(LoginModel.instance.uid)) return retry();
    const beforeTip = () => {
      if (type === LoginType.WX) reportEvent(`微信登陆失败_${error?.errCode ?? -1}`);
      this.unschedule(this.showBtn);
      this.hideBtn();
    };
    // A wrong password stays wrong, however often it is sent, and opens no game without a server either.
    if (type === LoginType.ACCOUNT && error.errCode !== ErrorCode.NET) {
      beforeTip();
      return this.askAgain(error.errMsg || LOGIN_FAILED, retry);
    }
    // The player has waited long enough for a host that says nothing.
    if (error.errMsg === NO_ANSWER) this._repeatTimes = this.MAX_REPEAT_TIMES;
    this.recover(error, { retry, text: LOGIN_FAILED, offline: true, beforeTip });
  }

  async loginDeal(type: LoginType, answer: UserLogin): Promise<void> {
    OrvgameHttp.instance.login().catch(error => Logger.w('第二服务器登录失败', error));
    this.hideBtn();
    this.showProgress(true);
    this.setProgress(undefined, 0);

    SqlUtil.initUserId(answer.uid);
    answer.adId = { ...unnamedUnits(), ...answer.adId };
    answer.vType = `${Number.parseInt(String(answer.vType), 10) || 0}.${this.resVersion}`;
    const model = LoginModel.instance;
    model.initData(answer);
    callSafely(() => AdManager.instance.init(answer.uid));
    initUserId(model.uid);
    this.reportLogin(type);
    if (!model.deviceTags) VQHttp.instance.authDeviceToken();

    await this.userLoginRes(answer);
    void this.loadRes(true);
    void this.loadLoadingLayer();
    this.updateUUID();
  }

  private reportLogin(type: LoginType): void {
    const { uid, regDay } = LoginModel.instance;
    vq.loginEvent({ userId: String(uid) });
    if (regDay === 1) vq.nextDayStayEvent();
    if (type === LoginType.WX) reportEvent('微信登陆成功');
  }

  /** Scenes also change without it. */
  private async loadLoadingLayer(): Promise<void> {
    const prefab = await loadAsset({ bundleName: 'VQC', paths: 'uis/VQLoading', type: Prefab }).catch(() => null);
    if (!prefab) return;
    const layer = prefab.instantiate();
    layer.active = false;
    rootNode.addChild(layer, 199);
    SceneManager.instance.loading = layer;
  }
}
