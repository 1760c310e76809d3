import { type AnimationClip, Layout, Node, Skeleton } from '#engine';
import {
  inScene,
  keys,
  Moving,
  NodeDragComNew,
  Picture,
  ScenePicture,
  swing,
  TalkBubble,
  Text,
  TopLayer,
  UnderScene,
} from '#kit';
import { dragItemCfg, offsetOf, type Piece, rigthCfg, titles } from '../programme.ts';
import { TitleCell } from './cell.ts';
import { level_ptdsj as Level } from './level_ptdsj.ts';

const at = inScene();
const standing: [number, number] = [0.5, 0];

const CELL = 70;
const STEP = 74;

const Cell = ({ row, col, hasTitle }: { row: number; col: number; hasTitle: boolean }) => (
  <Node name={`${row}_${col}`} size={[STEP, STEP]} opacity={hasTitle ? 255 : 0}>
    <TitleCell row={row} col={col} />
    <Picture name="normal_kuang" art="cell" size={[CELL, CELL]} />
    <Picture name="selecting_wai" art="chosen" size={[CELL, CELL]} active={false} />
    <Text name="label_word" text="" letters={46} colour="#ffffff" at={[0, 2]} />
  </Node>
);

/** Where the pieces wait under the scene, from its middle; the tall one stands beside two rows. */
const slots: [x: number, y: number][] = [
  [-220, -54],
  [-84, -54],
  [52, -54],
  [188, -54],
  [-326, -104],
  [-220, -154],
  [-84, -154],
  [52, -154],
  [165, -154],
  [242, -154],
];
const SMALL = 0.62;

const Slot = ({ piece: { letters, places }, index }: { piece: Piece; index: number }) => {
  const offsets = places.map(offsetOf);
  const [downs, rights] = [offsets.map(([down]) => down), offsets.map(([, right]) => right)];
  const middle = (list: number[]) => (Math.min(...list) + Math.max(...list)) / 2;
  const length = (list: number[]) => (Math.max(...list) - Math.min(...list) + 1) * STEP;
  return (
    <Node name="slot" at={slots[index]!} scale={SMALL}>
      <Node name={`${index}`} size={[length(rights), length(downs)]}>
        <NodeDragComNew
          dragParent="topLayer"
          dragStartEvents="dragCallFunc"
          dragMoveEvents="dragCallFunc"
          dragEndEvents="dragEndCallFunc"
          isNotThrough
        />
        <Node name="letters">
          {offsets.map(([down, right], letter) => (
            <Node
              name={places[letter]!}
              at={[(right - middle(rights)) * STEP, (middle(downs) - down) * STEP]}
              size={[CELL, CELL]}
            >
              <Picture name="tile" art="letter" size={[CELL, CELL]} />
              <Text name="label_word" text={letters[letter]!} letters={46} colour="#ffffff" at={[0, 2]} />
            </Node>
          ))}
        </Node>
      </Node>
    </Node>
  );
};

const cells = rigthCfg.flatMap((letters, row) =>
  letters.split(',').map((letter, col) => <Cell row={row} col={col} hasTitle={!!letter} />),
);

/** The shadow grows and grows, until its owner is seen. */
const finale: AnimationClip = {
  seconds: 3,
  tracks: {
    shadow: { active: [[0, true]], scale: keys([0, 0.3], [1.6, 1.6, 'quadOut'], [2.4, 1.6], [2.7, 0.7]) },
    cat: {
      active: [
        [0, false],
        [2.4, true],
      ],
      y: keys([0, 0], [2.4, 0], [2.6, 40, 'quadOut'], [2.8, 0, 'quadIn']),
    },
  },
};

export default (
  <Node name="level_ptdsj" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/theatre">
      <Node name="sk_master" at={at(82, 350)} size={[120, 300]} anchor={standing}>
        <Skeleton data="master" animation="daiji" />
      </Node>
      <Node name="sk_child" at={at(672, 284)} size={[110, 220]} anchor={standing}>
        <Skeleton data="child" animation="daiji" />
      </Node>
      <Picture name="cloth" art="cloth" at={at(375, 104)} />
      <Node name="plays" at={at(375, 104)}>
        {titles.map(({ text }) => (
          <Moving name={text} clips={{ sway: swing('angle', -2, 2, 1.6) }} plays="sway" active={false}>
            <Picture name="puppets" art={`play/${text}`} />
          </Moving>
        ))}
      </Node>
      <Moving name="finale" clips={{ finale }} at={at(375, 206)}>
        <Node name="shadow" active={false} color="#3a1d10">
          <Skeleton data="cat" animation="zhan" />
        </Node>
        <Node name="cat" at={[128, 0]} active={false}>
          <Skeleton data="cat" animation="zhan" />
        </Node>
      </Moving>
      <Picture name="board" art="board" at={at(375, 636)} />
      <Node name="node_item_root" at={at(375, 556)} size={[STEP * 9, STEP * 9]}>
        <Layout type="grid" />
        {cells}
      </Node>
      <Node name="sk_cat" at={at(600, 1022)} size={[140, 92]} anchor={standing}>
        <Skeleton data="cat" animation="shui" />
      </Node>
      <Node name="talkNode">
        <TalkBubble name="master" at={at(150, 152)} size={[376, 130]} letters={29} />
        <TalkBubble name="child" at={at(612, 162)} size={[376, 130]} letters={29} tail="right" />
      </Node>
    </ScenePicture>
    <UnderScene>
      <Node name="node_dragRoot">
        {dragItemCfg.map((piece, index) => (
          <Slot piece={piece} index={index} />
        ))}
      </Node>
    </UnderScene>
    <TopLayer />
  </Node>
);

/** Told in words, one after the other. */
export const answers = [];
