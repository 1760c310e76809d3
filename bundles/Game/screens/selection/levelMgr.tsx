import { Fill, SignButton, Title } from '#art/parts';
import { List, Mask, Node } from '#engine';
import { Frame, Haze, UnderTitle } from './frame.tsx';
import { LevelPage } from './level-page.tsx';
import { levelMgr as LevelMgr } from './levelMgr.ts';

export default (
  <Node name="levelMgr" size={[750, 1334]}>
    <LevelMgr />
    <Fill />
    <Haze />
    <UnderTitle from={-542} to={479}>
      <Node name="node_list" at={[0, 14]} size={[710, 930]}>
        <List template="cell_page" content="cell_pages" renders="renderPage" turns="updatePageNum" paged />
        <Mask />
        <Node name="cell_pages" size={[710, 930]} />
        <LevelPage />
      </Node>
      <Node name="pages" at={[0, -500]} size={[400, 84]}>
        <SignButton name="btn_last" sign="back" size={84} at={[-140, 0]} />
        <Title name="lab_tip" text="1/1" letters={44} />
        <SignButton name="btn_next" sign="next" size={84} at={[140, 0]} />
      </Node>
    </UnderTitle>
    <Frame title="选择关卡" />
  </Node>
);
