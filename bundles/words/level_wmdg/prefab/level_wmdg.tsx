import { type AnimationClip, Node, Skeleton } from '#engine';
import {
  comesOut,
  inScene,
  jw_level_lxcc as Level,
  MatchColumns,
  Moving,
  PairsFound,
  Picture,
  ScenePicture,
  Smoke,
  shake,
  TalkBubble,
} from '#kit';
import { lampAt } from '../lamps.ts';
import { lines, row, words } from '../lines.ts';

const at = inScene();
const standing: [number, number] = [0.5, 0];
const WALL = 896;

const found: AnimationClip = { seconds: 0.4, tracks: { lamp: { active: [[0, true]], ...comesOut(0) } } };

/** One meaning too many. */
const finale: AnimationClip = { ...shake, tracks: { ...shake.tracks, smoke: { active: [[0, true]] } } };

export default (
  <Node name="level_wmdg" size={[750, 1334]}>
    <Level row={6} words={words} opening={lines.kaitou} closing={[lines.zhen, lines.yan]} />
    <ScenePicture frame="image/yard">
      <Node name="sk_alien" at={at(112, 976)} size={[120, 270]} anchor={standing}>
        <Skeleton data="alien" animation="daiji" />
      </Node>
      <Node name="sk_aunt" at={at(632, 1052)} size={[150, 350]} anchor={standing}>
        <Skeleton data="aunt" animation="daiji" />
      </Node>
      <Picture name="wall" art="wall" at={at(375, 990)} />
      <Moving name="finale" clips={{ finale }} at={at(375, WALL)}>
        <Smoke name="smoke" at={[96, 60]} amount={26} opacity={230} active={false} />
        <Picture name="machine" art="machine" at={[0, 38]} />
        {row.left.txtDes.map((_, index) => (
          <Moving name={`thing_${index + 1}`} clips={{ found }} at={[lampAt(index), 34]}>
            <Picture name="lamp" art="lamp" active={false} />
          </Moving>
        ))}
      </Moving>
      <MatchColumns of={row} />
      <Node name="talkNode">
        <TalkBubble name="alien" at={at(220, 794)} size={[376, 120]} letters={29} />
        <TalkBubble name="aunt" at={at(530, 800)} size={[376, 120]} letters={29} tail="right" />
      </Node>
    </ScenePicture>
    <PairsFound />
  </Node>
);

/** Told in words, one after the other. */
export const answers = [];
