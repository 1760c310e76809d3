/** Buttons for what a mini-game host offers. Where it offers it not they are hidden. */
import { register, system } from '#engine';
import { CustomButton } from '../component/custom-button.ts';
import { ComponentBase } from '../core/component-base.ts';
import { EventManager } from '../core/event-manager.ts';
import { vq } from '../facade/vq.ts';
import { LoginEvent, LoginModel } from '../model/login-model.ts';
import { VQHttp } from '../net/vq-http.ts';
import { Toast } from '../popup/toast.ts';
import { getTime } from '../utils/time-util.ts';
import { douyinHost, isInDouyin } from './douyin.ts';

const ASK_YOURSELF = '请点击「右上角三个点」-「反馈与帮助」-「意见建议」进行反馈';

export class CustomerServiceConversationButton extends CustomButton {
  override start(): void {
    this.node.active = isInDouyin();
  }

  override onClick(): void {
    super.onClick();
    const fail = () => void Toast.makeText(null, ASK_YOURSELF, Toast.LENGTH_LONG).setFontSize(26).show();
    vq.openCustomerServiceConversation({ type: 1, fail });
  }
}

export class JoinGroupButton extends CustomButton {
  /** Which of the game's groups. */
  adId = 0;

  private _groupId = '';

  override start(): void {
    const group = douyinHost() && LoginModel.instance.adId.groupId?.[this.adId];
    this._groupId = group ? String(group) : '';
    this.node.active = !!this._groupId;
  }

  override onClick(): void {
    super.onClick();
    const say = (text: string) => void Toast.makeText(null, text, Toast.LENGTH_SHORT).show();
    vq.joinGroup({
      groupid: this._groupId,
      success: () => say('正在加入或已加入'),
      fail: error => say(error.errMsg ?? ''),
    });
  }
}

export class ShortcutButton extends CustomButton {
  /** A click only counts: the popup that it opens adds the shortcut. */
  popup = false;

  private _visible = true;
  private _support = false;

  override start(): void {
    this.node.active = false;
    vq.checkShortcut({
      success: ({ status }) => !status.exist && this.offer(true),
      fail: () => this.offer(system.isIos && isInDouyin()),
    });
  }

  private offer(isPossible: boolean): void {
    this._support = isPossible;
    this.visible = this._visible;
  }

  get visible(): boolean {
    return this._visible;
  }
  set visible(visible: boolean) {
    this._visible = visible;
    if (this._support && this.isValid) this.node.active = visible;
  }

  override onClick(): void {
    super.onClick();
    if (this.popup) return;
    ShortcutButton.addShortcut(() => {
      this._support = false;
      if (this.isValid) this.node.active = false;
    });
  }

  static addShortcut(callback?: () => void): void {
    vq.addShortcut({
      success() {
        callback?.();
        if (LoginModel.instance.shortcutTime > 0) return;
        LoginModel.instance.shortcutTime = getTime();
        VQHttp.instance.reportMiniGame();
      },
    });
  }
}

/** The page of the game's account; with `report` the first visit is kept. */
export function addFollow(report = false): void {
  douyinHost()?.openAwemeUserProfile?.();
  if (!report) return;
  if (LoginModel.instance.followTime > 0) return EventManager.instance.emit(LoginEvent.TEMP_MINI_GAME, -1);
  LoginModel.instance.followTime = getTime();
  VQHttp.instance.reportMiniGame();
}

export class VQFollowButton extends ComponentBase {
  override start(): void {
    this.node.active = !!douyinHost();
    this.node.on('click', () => addFollow(true), this);
  }
}
register({ CustomerServiceConversationButton, JoinGroupButton, ShortcutButton, VQFollowButton });
