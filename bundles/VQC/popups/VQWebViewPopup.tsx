import { colours, cream } from '#art/palette';
import { BackButton, Fill, Title } from '#art/parts';
import { ColorBox, Node, WebView, Widget } from '#engine';
import { AnimType } from '#libs';
import { tells } from './pieces.tsx';
import { VQWebViewPopup } from './VQWebViewPopup.ts';

const BAR = 120;

export default (
  <Node name="VQWebViewPopup" size={[750, 1334]}>
    <Fill />
    <VQWebViewPopup title="title" webView="page" fullScreen animType={AnimType.FADE} />
    <Node name="sheet" size={[750, 1334]} color={cream}>
      <Fill />
      <ColorBox />
      <Node name="content" size={[750, 1334]}>
        <Widget left={0} right={0} top={0} bottom={0} safeArea />
        <Node name="bar" size={[750, BAR]} color={colours.blue}>
          <Widget left={0} right={0} top={0} />
          <ColorBox />
          <BackButton at={[-310, 0]} click="onBtnClose">
            {tells}
          </BackButton>
          <Title name="title" text="用户协议" letters={46} />
        </Node>
        <Node name="page" size={[750, 1334 - BAR]}>
          <Widget left={0} right={0} top={BAR} bottom={0} />
          <WebView />
        </Node>
      </Node>
    </Node>
  </Node>
);
