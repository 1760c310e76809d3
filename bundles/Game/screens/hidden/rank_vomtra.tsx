import { Dialog, Prop, Text } from '#art/parts';
import { List, Mask, Node, Sprite } from '#engine';
import { Sway } from '#game';
import { rank_vomtra as Rank } from './rank_vomtra.ts';

const Row = () => (
  <Node name="rank_row" size={[600, 96]}>
    <Sprite frame="slot:full" type="sliced" />
    <Prop name="top1" art="1st-place-medal" size={70} at={[-250, 0]} />
    <Prop name="top2" art="2nd-place-medal" size={70} at={[-250, 0]} />
    <Prop name="top3" art="3rd-place-medal" size={70} at={[-250, 0]} />
    <Text name="rank_index" text="" letters={38} at={[-250, 0]} size={[80, 60]} />
    <Node name="head" at={[-164, 0]} size={[74, 74]}>
      <Sprite />
    </Node>
    <Text name="rank_name" text="" letters={32} at={[-114, 0]} size={[220, 50]} align="left" />
    <Text name="rank_time" text="" letters={32} at={[206, 0]} size={[170, 50]} />
  </Node>
);

export default (
  <Node name="rank_vomtra" size={[750, 1334]}>
    <Rank />
    <Dialog title="排行榜" size={[680, 900]} colour="gold">
      <Node name="node_list" at={[0, 0]} size={[620, 720]}>
        <List template="rank_row" content="rank_rows" renders="refreshRankInfo" horizontal={false} spacing={10} />
        <Mask />
        <Node name="rank_rows" size={[620, 720]} />
        <Row />
      </Node>
      <Node name="node_empty">
        <Prop name="cup" art="trophy" at={[0, 90]} size={210}>
          <Sway angle={5} y={8} seconds={2.4} />
        </Prop>
        <Text name="lab_empty" text="" letters={40} at={[0, -90]} />
      </Node>
      <Text name="note" text="只显示前100条数据，每日0时刷新" letters={26} at={[0, -404]} />
    </Dialog>
  </Node>
);
