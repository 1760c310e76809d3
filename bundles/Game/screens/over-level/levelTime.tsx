import { Dialog, Prop, Text, TextButton, Title } from '#art/parts';
import { Layout, Node, Sprite } from '#engine';
import { Sway } from '#game';
import { levelTime as LevelTime } from './levelTime.ts';

export default (
  <Node name="levelTime" size={[750, 1334]}>
    <LevelTime />
    <Dialog title="时间到" size={[620, 720]} closes={false}>
      <Node name="glow" at={[0, 146]} size={[400, 400]}>
        <Sprite frame="glow:gold" />
      </Node>
      <Prop name="clock" art="alarm-clock" at={[0, 158]} size={196}>
        <Sway angle={9} seconds={0.5} />
      </Prop>
      <Title name="lab_time" text="60秒" letters={60} colour="#ffe680" at={[86, 88]} />
      <Text text="看视频立即获得加时" letters={38} at={[0, -22]} />
      <Node name="ways" at={[0, -128]} size={[0, 116]}>
        <Layout spacingX={20} resize />
        <TextButton name="btn_video" text="观看视频" colour="green" size={[308, 116]} icon="clapper-board" />
        <Node name="btn_fx" size={[222, 116]}>
          <Sprite frame="button:gold:116x116" type="sliced" />
          <Title name="lab_fx" text="分享获得" letters={32} edge="#8a5a12" at={[0, 6]} size={[190, 86]} />
        </Node>
      </Node>
      <TextButton name="btn_close" text="取消" colour="cream" size={[236, 90]} at={[0, -258]} />
    </Dialog>
  </Node>
);
