import { Animation, Node } from '#engine';
import { ClueList, hop, inScene, Prop, ScenePicture, Spot, Spots, VoiceOver } from '#kit';
import { things } from '../lines.ts';
import { Example } from './level_example.ts';

const at = inScene();

export default (
  <Node name="level_example" size={[750, 1334]}>
    <Example />
    <ScenePicture frame="image/room" glass={<VoiceOver />}>
      <Prop name="thing_2" art="duck" at={at(320, 322)} anchor={[0.5, 0]} size={100}>
        <Animation clips={{ found: hop }} />
      </Prop>
      <Node name="window" at={at(375, 200)} size={[180, 200]} />
      <Spots>
        <Spot id={1} at={at(480, 630)} size={[170, 170]} />
        <Spot id={2} at={at(320, 272)} size={[130, 130]} />
        <Spot id={3} at={at(560, 300)} size={[130, 130]} />
      </Spots>
    </ScenePicture>
    <ClueList clues={[things]} />
  </Node>
);
