import { Prop, Text, TextButton, Title } from '#art/parts';
import { Layout, Node, Sprite } from '#engine';
import { ResultSheet } from '../results/result-sheet.tsx';
import { win_view_vomtra as WinView } from './win_view_vomtra.ts';

const Banner = ({ name, text }: { name: string; text: string }) => (
  <Node name={name} size={[500, 62]}>
    <Prop name="medal" art="sports-medal" size={62} at={[-152, 0]} />
    <Title name="words" text={text} letters={44} colour="#ffe27a" at={[24, 0]} size={[380, 60]} />
  </Node>
);

export default (
  <Node name="win_view_vomtra" size={[750, 1334]}>
    <WinView />
    <ResultSheet won title="挑战成功" height={720}>
      <Node name="rows" at={[0, -122]}>
        <Layout type="vertical" spacingY={14} resize />
        <Banner name="node_very_good" text="你太厉害了！" />
        <Banner name="node_break_record" text="打破纪录！" />
        <Node name="img_win" size={[450, 300]}>
          <Sprite />
        </Node>
        <Text name="lab_time" text="" letters={48} size={[540, 60]} />
        <Text name="lab_rank" text="" letters={34} size={[540, 46]} />
        <Node name="node_shares" size={[0, 104]}>
          <Layout spacingX={30} resize />
          <TextButton name="btn_share" text="分享" colour="gold" size={[230, 104]} />
          <TextButton name="btn_share_video" text="分享录屏" colour="blue" size={[230, 104]} />
        </Node>
      </Node>
      <TextButton name="btn_again" text="继续挑战" size={[368, 116]} at={[0, -530]} />
    </ResultSheet>
  </Node>
);
