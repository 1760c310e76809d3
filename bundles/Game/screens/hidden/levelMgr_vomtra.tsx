import { Fill, IconButton, Panel, Prop, SignButton, Text, TextButton, Title } from '#art/parts';
import { Mask, Node, PageView, Sprite, Widget } from '#engine';
import { Sway } from '#game';
import { Frame, Haze, UnderTitle, WAY_BACK } from '../selection/frame.tsx';
import { levelMgr_vomtra as LevelMgr } from './levelMgr_vomtra.ts';

/** Is copied for each scene. */
const ScenePage = () => (
  <Node name="node_panel" size={[710, 680]} active={false}>
    <Panel name="sheet" size={[620, 660]} />
    {/* Smaller than the picture, whose corners are round. */}
    <Node name="blank" at={[0, 70]} size={[530, 390]}>
      <Sprite frame="level-blank" />
    </Node>
    <Node name="img_level" at={[0, 70]} size={[570, 430]}>
      <Sprite />
    </Node>
    <Title name="lab_level_name" text="" letters={50} at={[0, 246]} size={[540, 70]} />
    <Text name="lab_passNum" text="" letters={30} at={[0, -178]} size={[540, 42]} />
    <TextButton name="fight_btn" text="开始挑战" size={[330, 98]} at={[0, -254]} />
    <Node name="node_lock" at={[0, 66]} size={[430, 200]}>
      <Prop name="lock" art="locked" size={130} at={[0, 36]} />
      <Title name="how" text="通过上一关自动解锁" letters={38} at={[0, -66]} size={[430, 54]} />
    </Node>
  </Node>
);

const Medal = ({ place }: { place: 1 | 2 | 3 }) => (
  <Prop
    name={`node_rank_top${place}`}
    art={`${(['1st', '2nd', '3rd'] as const)[place - 1]!}-place-medal`}
    size={74}
    at={[250, -20]}
  />
);

const OwnPlace = () => (
  <Node name="own" size={[660, 164]}>
    <Widget bottom={WAY_BACK + 10} centerX={0} safeArea />
    <Panel name="sheet" size={[660, 164]} />
    <Text name="caption" text="我的排名" letters={28} at={[0, 46]} />
    <Node name="img_head" at={[-270, -20]} size={[80, 80]}>
      <Sprite />
    </Node>
    <Text name="lab_rank_name" text="" letters={32} at={[-210, -20]} size={[200, 46]} align="left" />
    <Text name="lab_rank_time" text="" letters={32} at={[90, -20]} size={[190, 46]} />
    <Text name="lab_rank_index" text="" letters={32} at={[250, -20]} size={[130, 46]} />
    <Medal place={1} />
    <Medal place={2} />
    <Medal place={3} />
    <Text name="lab_not_pass" text="暂未通关，排在九霄云外" letters={34} at={[0, -20]} />
  </Node>
);

export default (
  <Node name="levelMgr_vomtra" size={[750, 1334]}>
    <LevelMgr />
    <Fill />
    <Haze />
    <Frame title="每日挑战" />
    <IconButton name="btn_rank" art="trophy" size={92} text="排行榜">
      <Widget right={20} top={40} safeArea />
    </IconButton>
    <UnderTitle from={-352} to={475}>
      <Title name="lab_level_num" text="" letters={44} at={[0, 450]} />
      <Node name="node_Page" at={[0, 80]} size={[710, 680]}>
        <PageView content="pages" turns="pageMoveEnd" />
        <Mask />
        <Node name="pages" size={[710, 680]} />
      </Node>
      <SignButton name="btn_prev" sign="back" size={84} at={[-326, 80]} />
      <SignButton name="btn_next" sign="next" size={84} at={[326, 80]} />
      <ScenePage />
      <Node name="node_content" at={[0, -314]} />
      <Node name="node_point_item" size={[76, 76]} active={false}>
        <Node name="item_img" size={[76, 76]}>
          <Sprite />
        </Node>
        <Node name="next" at={[32, 34]} size={[44, 44]}>
          <Sprite frame="badge:red:44" />
          <Title name="new" text="新" letters={26} size={[40, 40]} />
          <Sway scale={0.12} seconds={0.9} />
        </Node>
      </Node>
    </UnderTitle>
    <OwnPlace />
  </Node>
);
