import { type AnimationClip, Node, Skeleton } from '#engine';
import {
  inScene,
  keys,
  jw_level_lxcc as Level,
  MatchColumns,
  Moving,
  PairsFound,
  Picture,
  Prop,
  ScenePicture,
  TalkBubble,
} from '#kit';
import { customers, lines, row, words } from '../lines.ts';

const at = inScene();
const standing: [number, number] = [0.5, 0];
const FEET = 1052;

/** In the order of the pairs. */
const vegetables = [
  <Prop name="thing" art="ear-of-corn" size={76} />,
  <Prop name="thing" art="hot-pepper" size={72} />,
  <Prop name="thing" art="eggplant" size={76} />,
  <Picture name="thing" art="pumpkin" size={[82, 76]} />,
  <Prop name="thing" art="potato" size={72} />,
  <Prop name="thing" art="herb" size={76} />,
  <Picture name="thing" art="water-chestnuts" size={[80, 74]} />,
  <Prop name="thing" art="tomato" size={72} />,
  <Prop name="thing" art="roasted-sweet-potato" size={78} />,
];

/** Here I am! And sold. */
const leap: AnimationClip = {
  seconds: 0.9,
  tracks: {
    thing: {
      y: keys([0, 0], [0.25, 96, 'quadOut'], [0.5, 0, 'quadIn'], [0.9, 130, 'quadOut']),
      scale: keys([0, 1], [0.25, 1.35, 'quadOut'], [0.5, 1, 'quadIn'], [0.9, 0, 'quadIn']),
    },
  },
};

/** The last customer is so small that nobody has seen her come. */
const finale: AnimationClip = {
  seconds: 0.4,
  tracks: {
    guests: { active: [[0, false]] },
    sk_kid: { active: [[0, true]], y: keys([0, at(0, 1150)[1]], [0.4, at(0, 970)[1], 'backOut']) },
  },
};

export default (
  <Node name="level_dndg" size={[750, 1334]}>
    <Level
      row={3}
      showsAnswers
      words={words}
      reactions={{ sk_seller: lines.wenwo }}
      opening={lines.kaitou}
      closing={[lines.nage, lines.yun]}
      finaleAfter={0}
    />
    <ScenePicture frame="image/stall">
      <Moving name="finale" clips={{ finale }}>
        <Node name="guests">
          {customers.map(({ figure, skin }, index) => (
            <Node name={`guest_${index + 1}`} active={false}>
              <Node name="sk_guest" at={at(118, FEET)} size={[150, 350]} anchor={standing}>
                <Skeleton data={figure} skin={skin} animation="daiji" />
              </Node>
            </Node>
          ))}
        </Node>
        <Node name="sk_kid" at={at(118, 970)} size={[110, 250]} anchor={standing} active={false}>
          <Skeleton data="kid" animation="daiji" />
        </Node>
      </Moving>
      <Node name="sk_seller" at={at(632, FEET)} size={[150, 350]} anchor={standing}>
        <Skeleton data="seller" animation="daiji" />
      </Node>
      <Picture name="crates" art="crates" at={at(375, 951)} />
      {vegetables.map((vegetable, index) => (
        <Moving name={`thing_${index + 1}`} clips={{ found: leap }} at={at(55 + index * 80, 858)} anchor={standing}>
          {vegetable}
        </Moving>
      ))}
      <MatchColumns of={row} />
      <Node name="talkNode">
        <TalkBubble name="guest" at={at(202, 836)} size={[376, 130]} letters={29} />
        <TalkBubble name="kid" at={at(190, 850)} size={[376, 130]} letters={29} />
        <TalkBubble name="seller" at={at(560, 836)} size={[376, 130]} letters={29} tail="right" />
      </Node>
    </ScenePicture>
    <PairsFound />
  </Node>
);

/** Told in words, one after the other. */
export const answers = [];
