import { Node, Skeleton } from '#engine';
import {
  BlackLayer,
  Choice,
  ClueList,
  inScene,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Spot,
  Spots,
  sceneWith,
  TalkBubble,
  VoiceOver,
} from '#kit';
import { inHut } from '../lines.ts';
import { Example } from './level_example.ts';

const at = inScene();

export default (
  <Node name="level_example" size={[750, 1334]}>
    <Example />
    <ScenePicture glass={<VoiceOver />}>
      <Scenes>
        <Scene name="hut" frame="image/hut" opens>
          <Prop art="hiking-boot" at={at(140, 720)} size={110} />
          <Prop art="teacup-without-handle" at={at(620, 560)} size={90} />
          <Node name="sk_oldMan" at={at(400, 760)} size={[130, 380]} anchor={[0.5, 0]}>
            <Skeleton data="oldMan" animation="daiji" />
          </Node>
          <Spots>
            <Spot id={1} at={at(140, 720)} size={[150, 130]} />
            <Spot id={2} at={at(620, 560)} size={[130, 130]} />
          </Spots>
          <Node name="talkNode">
            <TalkBubble name="oldMan" at={at(440, 350)} tail="right" />
          </Node>
        </Scene>
      </Scenes>
    </ScenePicture>
    <ClueList clues={[inHut]} />
    <Choice name="drinkTea" question="要喝这杯茶吗？" answers={{ yes: '喝一口', no: '赶紧走' }} />
    <BlackLayer />
  </Node>
);

export const answers = { 1: sceneWith('hut', inHut) };
