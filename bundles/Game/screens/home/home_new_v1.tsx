import { Fill, SignButton, Title } from '#art/parts';
import { Button, Label, List, Mask, Node, Sprite, Widget } from '#engine';
import { LevelPage } from '../selection/level-page.tsx';
import { Company, Gifts, Row, SettingsButton } from './features.tsx';
import { home_new_v1 as HomeNewV1 } from './home_new_v1.ts';

const Tab = ({ number, text }: { number: number; text: string }) => (
  <Node name={`btn_levelType${number}`} at={[number * 172 - 430, 0]} size={[166, 76]}>
    <Sprite frame="tab:off" type="sliced" />
    <Button />
    <Node name="selected" size={[166, 76]}>
      <Sprite frame="tab:on" type="sliced" />
    </Node>
    <Node name="words" size={[140, 56]}>
      <Label text={text} size={34} color="#5b3a29" />
    </Node>
  </Node>
);

export default (
  <Node name="home_new_v1" size={[750, 1334]}>
    <HomeNewV1 />
    <Fill />
    <Node name="page_view" size={[710, 930]}>
      <Widget centerY={-8} safeArea />
      <List template="cell_page" content="cell_pages" renders="renderPage" turns="pageChangEvent" paged />
      <Mask />
      <Node name="cell_pages" size={[710, 930]} />
      <LevelPage />
    </Node>
    <Node name="tabs" size={[700, 76]}>
      <Widget top={150} centerX={0} safeArea />
      <Tab number={1} text="找古怪" />
      <Tab number={2} text="帮帮忙" />
      <Tab number={3} text="破谜案" />
      <Tab number={4} text="找东西" />
    </Node>
    <Title name="lab_tip" text="1/1" letters={40}>
      <Widget bottom={164} centerX={0} safeArea />
    </Title>
    <Row>
      <Gifts />
      <Company />
      <SignButton name="btn_minigame" sign="play" size={96} />
    </Row>
    <SettingsButton />
  </Node>
);
