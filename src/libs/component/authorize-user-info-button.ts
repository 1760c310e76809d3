import { Handler } from '#engine/handler';
import { handlers } from '#engine/references';
import { register } from '#engine/registry';
import { view } from '#engine/view';
import { Button } from '#engine/widgets/button';
import { AppEvent, EventManager } from '../core/event-manager.ts';
import type { HostError, HostProfile, UserInfoButton, UserInfoTap } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';
import { LoginModel } from '../model/login-model.ts';
import { VQHttp } from '../net/vq-http.ts';
import { PopupManager } from '../popup/popup-manager.ts';
import { Toast } from '../popup/toast.ts';
import { CustomButton } from './custom-button.ts';
import { windowRect } from './window-rect.ts';

/** The host answers so when it has no such question to ask. */
const NOT_SUPPORTED = -200;
/** Seconds until the button stands where the host is to lay its own. */
const SETTLING = 0.2;

const report = ({ avatarUrl, nickName, gender }: HostProfile): void =>
  VQHttp.instance.reportInfo(avatarUrl, nickName, gender);

const refuse = (): void => void Toast.makeText(null, '授权失败，请重试', Toast.LENGTH_LONG).show();

/** Asks for the player's profile before it does what it is for, on hosts that have players asked by their own button. */
export class AuthorizeUserInfoButton extends CustomButton {
  /** What the button does once the question is settled. */
  clickEvents = handlers();
  /** Who refuses gets no further. */
  force = false;
  /** Asks again though the profile is known. */
  refresh = false;
  /** The popup on which the button lives. */
  popupName = '';
  /** Asks nothing. */
  nativeIgnore = true;

  private _userInfoButton: UserInfoButton | null = null;
  private skips = false;

  private set interactable(value: boolean) {
    const button = this.getComponent(Button);
    if (button) button.interactable = value;
  }

  private get knowsPlayer(): boolean {
    return !this.refresh && !!LoginModel.instance.avatar;
  }

  /** From now on it is a plain button. */
  set skipAuthorize(skips: boolean) {
    this.skips = skips;
    if (!skips) return;
    this.interactable = true;
    this.dropOverlay();
  }

  override onLoad(): void {
    super.onLoad();
    EventManager.instance.on(AppEvent.POPUP_CHANGED, this.popupChanged, this);
  }

  override start(): void {
    if (this.knowsPlayer) return;
    this.interactable = false;
    this.scheduleOnce(this.createUserInfoButton, SETTLING);
  }

  override onEnable(): void {
    this._userInfoButton?.show();
  }
  override onDisable(): void {
    this._userInfoButton?.hide();
  }
  override onDestroy(): void {
    EventManager.instance.targetOff(this);
    this.dropOverlay();
    super.onDestroy();
  }

  // ---- the host's button above this one

  createUserInfoButton(): void {
    if (!this.nativeIgnore && !this.skips) {
      const style = windowRect(this.node, { width: view.frameWidth, height: view.frameHeight });
      this._userInfoButton = vq.createUserInfoButton({ type: 'text', text: '', style });
    }
    if (!this._userInfoButton) {
      this.interactable = true;
      return;
    }
    this._userInfoButton.onTap(result => this.overlayTapped(result));
    this._userInfoButton.show();
  }

  private overlayTapped({ userInfo }: UserInfoTap): void {
    if (userInfo) {
      this.dropOverlay();
      report(userInfo);
    } else if (this.force) return refuse();
    this.interactable = true;
    this.onClick();
  }

  private dropOverlay(): void {
    this._userInfoButton?.destroy();
    this._userInfoButton = null;
  }

  /** It lies above everything, so it shows only while nothing covers the button. */
  popupChanged(): void {
    const current = PopupManager.instance.getCurrentName() ?? '';
    if (this.node.isActive && this.popupName === current) this._userInfoButton?.show();
    else this._userInfoButton?.hide();
  }

  // ---- the click

  override onClick(): void {
    super.onClick();
    if (this.nativeIgnore || this.skips || this._userInfoButton || this.knowsPlayer) return this.doClickEvent();
    vq.authorize({ scope: 'scope.userInfo', success: () => this.readProfile(), fail: error => this.refused(error) });
  }

  private readProfile(): void {
    vq.getUserInfo({
      success: ({ userInfo }) => {
        report(userInfo);
        this.doClickEvent();
        Toast.makeText(null, '更新信息成功', Toast.LENGTH_SHORT).show();
      },
      fail: () => (this.force ? refuse() : this.doClickEvent()),
    });
  }

  private refused({ errCode }: HostError): void {
    if (errCode === NOT_SUPPORTED || !this.force) return this.doClickEvent();
    vq.openSetting();
    refuse();
  }

  doClickEvent(): void {
    Handler.emitAll(this.clickEvents);
  }
}
register({ AuthorizeUserInfoButton });
