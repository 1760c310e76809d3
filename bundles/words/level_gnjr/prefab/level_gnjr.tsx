import { type AnimationClip, Node, Skeleton } from '#engine';
import {
  inScene,
  keys,
  level_hzlx as Level,
  MatchColumns,
  Moving,
  PairsFound,
  Picture,
  Prop,
  ScenePicture,
  TalkBubble,
} from '#kit';
import { guests, lines, row, words } from '../lines.ts';

const at = inScene();
const standing: [number, number] = [0.5, 0];
const TABLE = 892;

/** From the guest's hand onto the table. */
const given = (way: number): AnimationClip => ({
  seconds: 0.7,
  tracks: {
    envelope: {
      active: [[0, true]],
      x: keys([0, -way], [0.6, 0, 'quadOut']),
      y: keys([0, 40], [0.3, 90, 'quadOut'], [0.6, 0, 'quadIn']),
      scale: keys([0, 0.3], [0.2, 1.3], [0.6, 1]),
    },
  },
});

/** The last one is the oldest, and bows the lowest. */
const finale: AnimationClip = {
  seconds: 0.4,
  tracks: {
    guests: { active: [[0, false]] },
    sk_elder: { active: [[0, true]], x: keys([0, -460], [0.4, -257, 'quadOut']) },
  },
};

export default (
  <Node name="level_gnjr" size={[750, 1334]}>
    <Level words={words} opening={lines.kaitou} closing={[lines.bainian, lines.liusui]} finaleAfter={0} />
    <ScenePicture frame="image/hall">
      <Moving name="finale" clips={{ finale }}>
        <Node name="guests">
          {guests.map(({ figure, skin }, index) => (
            <Node name={`guest_${index + 1}`} active={false}>
              <Node name="sk_guest" at={at(118, 1052)} size={[150, 350]} anchor={standing}>
                <Skeleton data={figure} skin={skin} animation="daiji" />
              </Node>
            </Node>
          ))}
        </Node>
        <Node name="sk_elder" at={at(118, 1052)} size={[150, 350]} anchor={standing} active={false}>
          <Skeleton data="elder" animation="daiji" />
        </Node>
      </Moving>
      <Node name="sk_child" at={at(636, 978)} size={[120, 260]} anchor={standing}>
        <Skeleton data="child" animation="daiji" />
      </Node>
      <Picture name="table" art="table" at={at(375, TABLE + 100)} />
      <Prop name="tangerine" art="tangerine" at={at(562, TABLE - 14)} size={60} />
      {row.left.txtDes.map((_, index) => {
        const x = 236 + index * 31;
        return (
          <Moving name={`thing_${index + 1}`} clips={{ found: given(x - 160) }} at={at(x, TABLE - 14)}>
            <Prop name="envelope" art="red-envelope" size={62} angle={index % 2 ? 6 : -6} active={false} />
          </Moving>
        );
      })}
      <MatchColumns of={row} />
      <Node name="talkNode">
        <TalkBubble name="guest" at={at(226, 800)} size={[376, 120]} letters={29} />
        <TalkBubble name="elder" at={at(226, 800)} size={[376, 120]} letters={29} />
        <TalkBubble name="child" at={at(540, 794)} size={[376, 120]} letters={29} tail="right" />
      </Node>
    </ScenePicture>
    <PairsFound />
  </Node>
);

/** Told in words, one after the other. */
export const answers = [];
