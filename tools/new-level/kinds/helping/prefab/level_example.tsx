import { Node, Skeleton } from '#engine';
import { HelpTray, inScene, MoodGain, Prop, ScenePicture, ShowingHand, TalkBubble, Tool, TopLayer } from '#kit';
import { Example } from './level_example.ts';

const at = inScene();

const props = [
  { name: 'swatter', frame: 'prop:fly-swatter', title: '苍蝇拍' },
  { name: 'coat', frame: 'prop:coat', title: '大衣' },
  { name: 'drum', frame: 'prop:drum', title: '鼓' },
];

export default (
  <Node name="level_example" size={[750, 1334]}>
    <Example />
    <ScenePicture frame="image/room">
      <Node name="sk_oldMan" at={at(380, 760)} size={[150, 380]} anchor={[0.5, 0]}>
        <Skeleton data="oldMan" animation="daiji" />
      </Node>
      <Prop name="fly" art="fly" at={at(560, 300)} size={90} />
      <Tool name="swatterAnim" art="fly-swatter" does="swat" />
      <MoodGain at={at(300, 400)} />
      <Node name="talkNode">
        <TalkBubble name="oldMan" at={at(420, 360)} />
      </Node>
    </ScenePicture>
    <HelpTray props={props} target={10} />
    <TopLayer>
      <ShowingHand />
    </TopLayer>
  </Node>
);
