import { Fill, Text, Title } from '#art/parts';
import { Button, Layout, Mask, Node, RichText, ScrollView, Skeleton, Sprite, Widget } from '#engine';
import { Frame, Haze, WAY_BACK } from './frame.tsx';
import { levelTypeSelect as LevelTypeSelect } from './levelTypeSelect.ts';
import { ModeCard } from './mode-card.ts';

const Card = () => (
  <Node name="node_item" size={[670, 212]}>
    <Sprite />
    <Button transition="scale" pressedScale={0.97} />
    <ModeCard
      picture="node_item"
      title="node_item/title"
      newMark="node_item/new"
      players="players"
      playerCount="players/count"
      soon="soon"
      goal="goal"
      goalText="goal/text"
      padlock="suo"
    />
    <Node name="title" at={[-150, 34]} size={[340, 96]}>
      <Sprite />
    </Node>
    <Node name="new" at={[-300, 92]} size={[92, 52]}>
      <Sprite frame="button:red:92x52" />
      <Title text="新" letters={30} at={[0, 3]} />
    </Node>
    <Node name="players" at={[-178, -48]} size={[264, 46]}>
      <Sprite frame="counter:dark:92x46" type="sliced" />
      <Node name="count">
        <RichText text="" size={26} color="#ffffff" />
      </Node>
    </Node>
    <Node name="soon" at={[-230, -48]} size={[160, 46]}>
      <Sprite frame="counter:dark:92x46" type="sliced" />
      <Text text="敬请期待" letters={26} colour="#ffffff" />
    </Node>
    <Node name="goal" at={[0, -66]} size={[600, 46]}>
      <Sprite frame="counter:dark:92x46" type="sliced" />
      <Node name="text">
        <RichText text="" size={26} color="#ffffff" />
      </Node>
    </Node>
    {/* Beside the name, which stays readable. */}
    <Node name="suo" at={[54, 24]}>
      <Skeleton data="padlock" />
    </Node>
  </Node>
);

export default (
  <Node name="levelTypeSelect" size={[750, 1334]}>
    <LevelTypeSelect />
    <Fill />
    <Haze />
    <Node name="node_view" size={[710, 1150]}>
      <ScrollView content="node_content" />
      <Mask />
      <Widget top={160} bottom={WAY_BACK} centerX={0} safeArea />
      <Node name="node_content" size={[710, 0]} anchor={[0.5, 1]}>
        <Layout type="vertical" spacingY={14} padding={{ top: 6, bottom: 14 }} resize />
      </Node>
    </Node>
    <Card />
    <Frame title="选择玩法" />
  </Node>
);
