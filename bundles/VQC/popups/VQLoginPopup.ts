import { EditBox, Label, Layout, Node, ref, register, Toggle } from '#engine';
import { AppModel, PopupBase, showWebPage, Toast, VQHttp, vq } from '#libs';

const LOGIN = 1;
const REGISTER = 2;
const RESET = 3;
type Mode = typeof LOGIN | typeof REGISTER | typeof RESET;

const titles: Record<Mode, string> = { [LOGIN]: '登录', [REGISTER]: '注册', [RESET]: '重设密码' };
const SHORTEST_NAME = 5;
const SHORTEST_PASSWORD = 8;

/** Logs in with an account and its password, makes accounts, and changes passwords. */
export class VQLoginPopup extends PopupBase {
  titleLabel = ref(Label);
  usrEt = ref(EditBox);
  oldEt = ref(EditBox);
  pwdEt = ref(EditBox);
  confirmPwdEt = ref(EditBox);
  btnLabel = ref(Label);
  regNode = ref(Node);
  backNode = ref(Node);
  resetNode = ref(Node);
  agreeTg = ref(Toggle);
  layout = ref(Layout);

  private _type: Mode = LOGIN;
  private _callback: ((username: string, password: string) => void) | null = null;
  /** Off while the server is asked. */
  private _canClick = false;

  override init(params?: { callback?: (username: string, password: string) => void }): void {
    this._callback = params?.callback ?? null;
  }

  override onEnable(): void {
    this.changeType(LOGIN);
  }

  /** What was typed stays. */
  changeType(type: Mode): void {
    this._type = type;
    this.layout.spacingY = 20 + 10 * (RESET - type);
    this.titleLabel.text = titles[type];
    this.btnLabel.text = titles[type];
    const show = (box: EditBox, shown: boolean) => {
      box.node.parent!.active = shown;
    };
    show(this.oldEt, type === RESET);
    show(this.confirmPwdEt, type !== LOGIN);
    this.pwdEt.placeholder = type === RESET ? '请输入新密码' : '请输入密码';
    this.regNode.active = type === LOGIN;
    this.resetNode.active = type === LOGIN;
    this.backNode.active = type !== LOGIN;
    this._canClick = true;
  }

  onBtnReg(): void {
    if (this._canClick) this.changeType(REGISTER);
  }
  onBtnReset(): void {
    if (this._canClick) this.changeType(RESET);
  }
  onBtnBack(): void {
    if (this._canClick) this.changeType(LOGIN);
  }

  onBtnConfirm(): void {
    if (!this._canClick) return;
    const fault = this.findFault();
    if (fault) return void Toast.makeText(null, fault, Toast.LENGTH_SHORT).show();
    this._canClick = false;
    if (this._type !== LOGIN) return this.ask();
    this._callback?.(this.usrEt.text, this.pwdEt.text);
    this.removeUI();
  }

  /** What keeps the player from going on. */
  private findFault(): string | null {
    const [username, password] = [this.usrEt.text, this.pwdEt.text];
    if (!this.agreeTg.isChecked) return '请先同意用户协议';
    if (username.length < SHORTEST_NAME) return '用户名不能少于5位';
    if (!/^[a-z\d]+$/i.test(username)) return '用户名仅能数字和字母';
    if (password.length < SHORTEST_PASSWORD) return '密码不能小于8位';
    if (this._type === LOGIN) return null;
    if (this.confirmPwdEt.text !== password) return '两次输入的密码不一致';
    return this._type === RESET && !this.oldEt.text ? '请输入原密码' : null;
  }

  private ask(): void {
    const [username, password] = [this.usrEt.text, this.pwdEt.text];
    const isNew = this._type === REGISTER;
    const account = { username, password, clientCode: AppModel.instance.clientCode, channel: vq.getChannel() };
    VQHttp.instance.req({
      router: isNew ? 'audit/register' : 'audit/changePassword',
      data: isNew ? account : { username, password: this.oldEt.text, passwordnew: password },
      success: () => this.changeType(LOGIN),
      fail: error => Toast.showError(error),
      // Also when the server answers in a way that ends in neither.
      ended: () => {
        this._canClick = true;
      },
    });
  }

  onBtnPrivacy(): void {
    this.showAgreePopup('隐私政策', AppModel.instance.privacyUrl);
  }
  onBtnAgreement(): void {
    this.showAgreePopup('用户协议', AppModel.instance.agreementUrl);
  }

  showAgreePopup(title: string, url: string): void {
    showWebPage(title, url, true);
  }
}
register({ VQLoginPopup });
