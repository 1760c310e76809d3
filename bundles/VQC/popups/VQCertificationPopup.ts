import { director, EditBox, ref, register } from '#engine';
import { LoginModel, PopupBase, Toast, VQHttp } from '#libs';

const NAME = /^[\u4e00-\u9fa5]{2,8}$/;
const CARD_NUMBER = /^(\d{15}|\d{17}[\dXx])$/;

/** Asks for the player's real name. There is no way past it but a right one. */
export class VQCertificationPopup extends PopupBase {
  editName = ref(EditBox);
  editID = ref(EditBox);

  private success: (() => void) | null = null;
  /** The server is looking at what the player wrote. */
  private isReq = false;

  override init(params?: { success?: () => void }): void {
    this.success = params?.success ?? null;
    this.isReq = false;
  }

  onBtnNext(): void {
    if (this.isReq) return;
    const name = this.editName.text;
    const cardNo = this.editID.text;
    if (!NAME.test(name) || !CARD_NUMBER.test(cardNo)) return this.say('您输入的姓名或身份证不合法。');
    this.isReq = true;
    this.check(name, cardNo.toUpperCase());
  }

  private check(name: string, cardNo: string): void {
    VQHttp.instance.idCardCheck(
      name,
      cardNo,
      () => {
        LoginModel.instance.cardNo = cardNo;
        this.say('实名认证成功。');
        this.removeUI();
        this.success?.();
      },
      error => Toast.showError(error),
      // Also when the server answers in a way that ends in neither.
      () => {
        this.isReq = false;
      },
    );
  }

  private say(text: string): void {
    Toast.makeText(null, text, Toast.LENGTH_SHORT).show();
  }

  /** The popup stays: where a game can't end itself, it must not be got rid of in this way. */
  onBtnExit(): void {
    director.end();
  }
}
register({ VQCertificationPopup });
