import { Animation, Node } from '#engine';
import { ClueList, hop, inScene, Prop, ScenePicture, Spot, Spots, TalkBubble } from '#kit';
import { things } from '../lines.ts';
import { Example } from './level_example.ts';

const at = inScene();

export default (
  <Node name="level_example" size={[750, 1334]}>
    <Example />
    <ScenePicture frame="image/room">
      <Prop name="thing_2" art="duck" at={at(160, 300)} anchor={[0.5, 0]} size={100}>
        <Animation clips={{ found: hop }} />
      </Prop>
      <Node name="window" at={at(375, 200)} size={[180, 200]} />
      <Spots>
        <Spot id={1} at={at(480, 630)} size={[170, 170]} />
        <Spot id={2} at={at(160, 250)} size={[130, 130]} />
        <Spot id={3} at={at(560, 300)} size={[130, 130]} />
      </Spots>
      <Node name="talkNode">
        <TalkBubble name="girl" at={at(120, 420)} />
      </Node>
    </ScenePicture>
    <ClueList clues={[things]} />
  </Node>
);
