import { Label, Node, RichText, ref, register, WebView } from '#engine';
import { PopupBase, vq } from '#libs';

/** Shows a page over the whole screen. */
export class VQWebViewPopup extends PopupBase {
  title = ref(Label);
  webView = ref(WebView);
  /** Takes the page's text where there are no web pages. */
  paragraphs = ref(Node);

  override init({ title, url }: { title: string; url: string }): void {
    this.title.text = title;
    if (vq.readPage) void vq.readPage(url).then(this.write, () => this.write(['现在打不开这一页，请稍后再试。']));
    else this.webView.url = url;
  }

  private readonly write = (paragraphs: string[]): void => {
    if (!this.isValid) return;
    for (const text of paragraphs) {
      const node = this.paragraphs.addChild(new Node('paragraph'));
      node.setSize(this.paragraphs.width, 0);
      Object.assign(node.addComponent(RichText), {
        size: 28,
        color: TEXT,
        align: 'left',
        overflow: 'resizeHeight',
        text,
      });
    }
  };

  onBtnClose(): void {
    this.removeUI();
  }
}
register({ VQWebViewPopup });

const TEXT = 0x3b4a63;
