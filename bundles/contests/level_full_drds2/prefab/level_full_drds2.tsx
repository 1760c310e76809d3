import { Node, Skeleton } from '#engine';
import { AtTop, inScene, Lit, Lives, Panel, Picture, Prop, Replies, ScenePicture, Shade, TalkBubble, Text } from '#kit';
import { level_full_drds2 as Level } from './level_full_drds2.ts';

const at = inScene();

const relatives = [
  { data: 'nephew', height: 310, seat: at(262, 690), note: '小侄子\n专出怪题' },
  { data: 'uncle', height: 430, seat: at(375, 740), note: '舅舅\n走遍全国' },
  { data: 'aunt', height: 420, seat: at(492, 735), note: '大姨\n爱理辈分' },
];

/** Of the window, where fireworks are seen. */
const panes = [
  [94, 226],
  [186, 312],
  [94, 330],
] as const;

export default (
  <Node name="level_full_drds2" size={[750, 1334]}>
    <Level node_hp2="node_hp2" />
    <ScenePicture
      frame="image/room"
      glass={
        <AtTop>
          <Lives name="node_hp" at={[-240, 0]} />
          <Lives name="node_hp2" at={[240, 0]} />
          <Node name="notes">
            {relatives.map(({ note }, index) => (
              <Panel name={`node_note_${index + 1}`} size={[220, 96]} active={false}>
                <Text name="words" text={note} letters={30} at={[0, 2]} />
              </Panel>
            ))}
          </Node>
        </AtTop>
      }
    >
      <Shade light="party" shadows={['sk_role', 'sk_role_1', 'sk_role_2', 'sk_role_3']} />
      {[288, 482].map(x => (
        <Prop name="lantern" art="red-paper-lantern" size={90} at={at(x, 200)} />
      ))}
      <Node name="fireworks">
        {panes.map(([x, y]) => (
          <Node name="firework" at={at(x, y)} active={false}>
            <Picture name="sparks" art="firework" scale={0.66} />
          </Node>
        ))}
      </Node>
      {relatives.map(({ seat }, index) => (
        <Node name={`seat_role_${index + 1}`} at={seat} />
      ))}
      <Lit>
        <Picture name="table" art="table" at={at(375, 660)} />
        <Node name="plate" at={at(375, 590)} size={[60, 30]} />
        <Node name="guest" at={at(594, 795)} />
        {relatives.map(({ data, height }, index) => (
          <Node
            name={`sk_role_${index + 1}`}
            at={at(860, 795)}
            size={[130, height]}
            anchor={[0.5, 0]}
            scale={[-1, 1]}
            active={false}
          >
            <Skeleton data={data} animation="daiji" />
          </Node>
        ))}
        <Node name="sk_role" at={at(164, 795)} size={[130, 420]} anchor={[0.5, 0]}>
          <Skeleton data="son" animation="daiji" />
        </Node>
      </Lit>
      <Prop name="dumpling" art="dumpling" size={70} active={false} />
      <Picture name="longJohns" art="long-johns" active={false} />
      <Node name="talkNode">
        <TalkBubble name="role" size={[400, 150]} letters={34} at={at(166, 400)} />
        {relatives.map(({ height }, index) => (
          <TalkBubble
            name={`role_${index + 1}`}
            size={[400, 150]}
            letters={34}
            at={at(582, Math.min(400, 785 - height))}
            tail="right"
          />
        ))}
        <TalkBubble name="aunt" at={at(500, 300)} />
      </Node>
    </ScenePicture>
    <Replies />
  </Node>
);
