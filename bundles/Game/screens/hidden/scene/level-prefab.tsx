/** The prefab of one level: the picture in four pieces, and on it the things, each with what the level's logic reads. */
import { Animation, Node, Sprite } from '#engine';
import { AnimType, EditBg, EditFindItem, EditFindLayout, ShowType } from '../scene-items.ts';
import { arrange, type Placed } from './arrange.ts';
import { happeningsIn } from './happenings.ts';
import { prefabName } from './names.ts';
import { type Happening, type LevelName, sceneSize, type Theme } from './theme.ts';

const { width, height } = sceneSize;

/** It is pushed along, tilts a little, and stands again. */
const pushed = (way: number): Animation['clips'] => ({
  aside: {
    seconds: 0.45,
    tracks: {
      cover: {
        x: [
          [0, 0],
          [0.35, way, 'quadOut'],
        ],
        angle: [
          [0, 0],
          [0.15, -Math.sign(way) * 9, 'quadOut'],
          [0.45, 0, 'backOut'],
        ],
      },
    },
  },
});

const middleOf = ({ x, y, size, hangs }: Placed): [number, number] => [
  x - width / 2,
  height / 2 - y + (hangs ? -size / 2 : size / 2),
];

/** One of each kind comes first, so that nobody looks for anything in vain. */
const weightOf = ({ art }: Placed, before: Placed[]): number =>
  before.filter(item => item.art === art && !item.behind).length;

function Item({ placed, index, all }: { placed: Placed; index: number; all: Placed[] }) {
  const { cuid, kind, art, size, turn, behind, way = 0 } = placed;
  const weight = kind === 'ob' ? `%${weightOf(placed, all.slice(0, index))}%` : '';
  const name = `${kind}_${art}_${weight}${index}`;
  const at = middleOf(placed);
  if (kind === 'tool') {
    return (
      <Node name={name} at={at} size={[size, size]}>
        <EditFindItem cuid={cuid} itemType="tool" />
      </Node>
    );
  }
  if (kind === 'cover') {
    const hidden = all.filter(item => item.behind === cuid).map(item => item.cuid);
    return (
      <Node name={name} at={at} size={[size, size]}>
        <EditFindItem
          cuid={cuid}
          itemType="other"
          clickNextShow={hidden}
          clickAnim={[{ animType: AnimType.CLIP, animName: 'aside' }]}
        />
        <Animation clips={pushed(way)} />
        <Node name="cover" size={[size, size]}>
          <Sprite frame={`images/${art}`} />
        </Node>
      </Node>
    );
  }
  return (
    <Node name={name} at={at} size={[size, size]} angle={turn}>
      <EditFindItem
        cuid={cuid}
        typeId={art}
        itemType="ob"
        showCondition={behind ? ShowType.CLICK : ShowType.ONCE}
        lastItem={behind ?? ''}
      />
      <Sprite frame={`images/ob/${art}`} />
    </Node>
  );
}

const Piece = ({ column, row }: { column: 0 | 1; row: 0 | 1 }) => (
  <Node
    name={`piece_${row}_${column}`}
    at={[(column - 0.5) * (width / 2), (0.5 - row) * (height / 2)]}
    size={[width / 2, height / 2]}
  >
    <Sprite frame={`bgs/${row}_${column}`} />
  </Node>
);

const Happens = ({ art, box: [left, top, wide, high] }: Happening) => (
  <Node name={art} at={[left + wide / 2 - width / 2, height / 2 - top - high / 2]} size={[wide, high]}>
    <Sprite frame={`images/${art}`} />
  </Node>
);

export function levelPrefab(theme: Theme, level: LevelName) {
  const all = arrange(theme, level);
  return (
    <Node name={prefabName(theme, level)} size={[width, height]}>
      <Node name="背景" size={[width, height]}>
        <EditBg />
        <Piece column={0} row={0} />
        <Piece column={1} row={0} />
        <Piece column={0} row={1} />
        <Piece column={1} row={1} />
        {happeningsIn(theme, [level]).map(Happens)}
      </Node>
      <Node name="物品区" size={[width, height]}>
        <EditFindLayout />
        {all.map((placed, index) => (
          <Item placed={placed} index={index} all={all} />
        ))}
      </Node>
    </Node>
  );
}
