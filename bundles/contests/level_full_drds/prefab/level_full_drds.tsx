import { Node, Skeleton } from '#engine';
import { AtTop, inScene, LifeBar, Prop, Replies, ScenePicture, ShakeCompoent, TalkBubble, Title } from '#kit';
import { level_full_drds as Level } from './level_full_drds.ts';

const at = inScene();

interface FighterProps {
  /** "role", or "role_1" to "role_3". */
  who: string;
  data: string;
  at: [x: number, y: number];
  /** What is left of him when he is beaten. */
  leaves: 'folding-hand-fan' | 'cooking' | 'scroll' | 'white-flag';
}

const Fighter = ({ who, data, at, leaves }: FighterProps) => (
  <Node name={`node_${who}`} at={at}>
    <Node name={`sk_${who}`} size={[130, 370]} anchor={[0.5, 0]} active={false}>
      <Skeleton data={data} animation="daiji" />
    </Node>
    <Prop name="mark" art={leaves} size={70} at={[0, 24]} active={false} />
  </Node>
);

export default (
  <Node name="level_full_drds" size={[750, 1334]}>
    <Level node_hp2="node_hp2" />
    <ScenePicture
      frame="image/stage"
      glass={
        <AtTop>
          <LifeBar name="node_hp" colour="green" at={[-220, 0]} />
          <LifeBar name="node_hp2" colour="red" at={[220, 0]} />
        </AtTop>
      }
    >
      <Node name="stage">
        <ShakeCompoent />
        <Fighter who="role_1" data="storyteller" at={at(640, 690)} leaves="folding-hand-fan" />
        <Fighter who="role_2" data="cook" at={at(560, 715)} leaves="cooking" />
        <Fighter who="role_3" data="candidate" at={at(480, 740)} leaves="scroll" />
        <Fighter who="role" data="pepper" at={at(150, 735)} leaves="white-flag" />
        <Node name="sk_ruchang" size={[300, 300]} active={false}>
          <Skeleton data="puff" animation="animation" loop={false} />
        </Node>
        <Prop name="burst" art="collision" size={190} opacity={0} />
        <Title name="blow" text="" letters={68} size={[300, 96]} colour="#ffe14d" edge="#a3242c" opacity={0} />
      </Node>
      <Node name="audience" at={at(375, 1115)}>
        <Skeleton data="audience" animation="daiji" />
      </Node>
      <Node name="talkNode">
        <TalkBubble name="role" size={[400, 150]} letters={34} at={at(170, 400)} />
        {[1, 2, 3].map(id => (
          <TalkBubble name={`role_${id}`} size={[400, 150]} letters={34} at={at(560, 380)} tail="right" />
        ))}
      </Node>
    </ScenePicture>
    <Replies />
  </Node>
);
