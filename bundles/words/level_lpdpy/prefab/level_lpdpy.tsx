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
import { lines, row, words } from '../lines.ts';

const at = inScene();
const standing: [number, number] = [0.5, 0];
const TABLE = 892;
const CAGE = 112;

/** A peanut for each lesson: it leaps into the cage. */
const eaten = (way: number): AnimationClip => ({
  seconds: 0.6,
  tracks: {
    nut: {
      x: keys([0, 0], [0.45, way]),
      y: keys([0, 0], [0.22, 110, 'quadOut'], [0.45, 60, 'quadIn']),
      scale: keys([0, 1], [0.45, 1], [0.6, 0]),
    },
  },
});

/** She has heard enough. */
const finale: AnimationClip = {
  seconds: 0.5,
  tracks: { sk_grandma: { active: [[0, true]], x: keys([0, 520], [0.5, at(410, 0)[0], 'quadOut']) } },
};

export default (
  <Node name="level_lpdpy" size={[750, 1334]}>
    <Level row={4} words={words} opening={lines.kaitou} closing={[lines.sifang, lines.xiedian, lines.wan]} />
    <ScenePicture frame="image/park">
      <Moving name="finale" clips={{ finale }}>
        <Node name="sk_grandma" at={at(410, 1040)} size={[150, 330]} anchor={standing} active={false}>
          <Skeleton data="grandma" animation="shengqi" />
        </Node>
      </Moving>
      <Node name="sk_oldMan" at={at(628, 1052)} size={[150, 350]} anchor={standing}>
        <Skeleton data="oldMan" animation="daiji" />
      </Node>
      <Picture name="table" art="table" at={at(375, 982)} />
      <Node name="sk_bird" at={at(CAGE, TABLE + 8)} size={[180, 216]} anchor={standing}>
        <Skeleton data="bird" animation="daiji" />
      </Node>
      {row.left.txtDes.map((_, index) => {
        const x = 240 + index * 42;
        return (
          <Moving
            name={`thing_${index + 1}`}
            clips={{ found: eaten(CAGE - x) }}
            at={at(x, TABLE - 4 - (index % 2) * 8)}
          >
            <Prop name="nut" art="peanuts" size={42} />
          </Moving>
        );
      })}
      <MatchColumns of={row} />
      <Node name="talkNode">
        <TalkBubble name="bird" at={at(206, 812)} size={[376, 130]} letters={29} />
        <TalkBubble name="grandma" at={at(350, 800)} size={[376, 130]} letters={29} tail="right" />
        <TalkBubble name="oldMan" at={at(556, 836)} size={[376, 130]} letters={29} tail="right" />
      </Node>
    </ScenePicture>
    <PairsFound />
  </Node>
);

/** Told in words, one after the other. */
export const answers = [];
