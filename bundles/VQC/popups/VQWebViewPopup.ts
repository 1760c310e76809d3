import { Label, ref, register, WebView } from '#engine';
import { PopupBase } from '#libs';

/** Shows a page over the whole screen. */
export class VQWebViewPopup extends PopupBase {
  title = ref(Label);
  webView = ref(WebView);

  override init({ title, url }: { title: string; url: string }): void {
    this.title.text = title;
    this.webView.url = url;
  }

  onBtnClose(): void {
    this.removeUI();
  }
}
register({ VQWebViewPopup });
