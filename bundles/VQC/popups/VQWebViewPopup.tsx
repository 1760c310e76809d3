import { colours, cream } from '#art/palette';
import { BackButton, Fill, Title } from '#art/parts';
import { ColorBox, Layout, Mask, Node, ScrollView, WebView, Widget } from '#engine';
import { AnimType } from '#libs';
import { tells } from './pieces.tsx';
import { VQWebViewPopup } from './VQWebViewPopup.ts';

const BAR = 120;

export default (
  <Node name="VQWebViewPopup" size={[750, 1334]}>
    <Fill />
    <VQWebViewPopup title="title" webView="page" paragraphs="paragraphs" fullScreen animType={AnimType.FADE} />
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
          <ScrollView content="paragraphs" />
          <Mask />
          <Node name="paragraphs" size={[670, 0]} anchor={[0.5, 1]}>
            <Layout type="vertical" spacingY={18} padding={{ top: 30, bottom: 80 }} resize />
          </Node>
        </Node>
      </Node>
    </Node>
  </Node>
);
