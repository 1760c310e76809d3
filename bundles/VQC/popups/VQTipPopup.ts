import { Label, Node, ref, register } from '#engine';
import { PopupBase } from '#libs';

interface Tip {
  title?: string;
  message: string;
  needClose?: boolean;
  submit?(): void;
  cancel?(): void;
}

/** Tells or asks the player something. Only a question has a cross beside its button. */
export class VQTipPopup extends PopupBase {
  titleLabel = ref(Label);
  closeNode = ref(Node);
  txtLabel = ref(Label);

  private tip: Tip | null = null;

  override init(tip: Tip): void {
    this.tip = tip;
    this.titleLabel.text = tip.title || '提示';
    this.closeNode.active = !!tip.needClose;
    this.txtLabel.text = tip.message;
  }

  onBtnSubmit(): void {
    this.removeUI();
    this.tip?.submit?.();
  }

  onBtnClose(): void {
    this.removeUI();
    this.tip?.cancel?.();
  }
}
register({ VQTipPopup });
