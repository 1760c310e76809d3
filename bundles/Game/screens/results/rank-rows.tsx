import { Text, Title } from '#art/parts';
import { Node, Sprite } from '#engine';
import { RankList } from './rank-list.ts';
import { RankRow } from './rank-row.ts';

/** The place for the rows, and what each of them is copied from. */
export const RankRows = ({ y }: { y: number }) => (
  <Node name="node_layout" at={[0, y]} size={[550, 312]}>
    <RankList template="node_cell" />
    <Text name="caption" text="排名" letters={28} at={[-206, 186]} />
    <Node name="node_cell" size={[550, 94]} active={false}>
      <Sprite frame="row:white" type="sliced" />
      <RankRow ownSigns={['own', 'me']} rank="rank" picture="picture" player="player" passed="passed" />
      <Node name="own" size={[550, 94]}>
        <Sprite frame="row:gold" type="sliced" />
      </Node>
      <Text name="rank" text="" letters={36} at={[-206, 0]} size={[118, 50]} />
      <Node name="picture" at={[-104, 2]} size={[76, 76]}>
        <Sprite />
      </Node>
      <Node name="me" at={[-74, -24]} size={[36, 36]}>
        <Sprite frame="badge:red:36" />
        <Title text="我" letters={24} at={[0, 2]} />
      </Node>
      <Text name="player" text="" letters={32} at={[-54, 2]} size={[170, 46]} align="left" />
      <Text name="passed" text="" letters={30} colour="#e0524e" at={[254, 2]} size={[144, 44]} align="right" />
    </Node>
  </Node>
);
