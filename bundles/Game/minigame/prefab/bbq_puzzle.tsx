/*
 * Lays out three skewers side by side, an area for clicks at each, and one hidden piece with a
 * picture for every kind. The hand moves from the left skewer to the right one.
 */
import { Node, Sprite } from '#engine';
import { Background, Hand, PageTitle } from '../shared/parts.tsx';
import { bbq_puzzle as Skewers } from '../skewers/bbq-puzzle.ts';
import { bbq_puzzle_item as Piece } from '../skewers/bbq-puzzle-item.ts';

/**
 * Both the distance between skewers and the width of an area, so the areas border on each other
 * without gap or overlap.
 */
const APART = 180;

/**
 * A side of -1, 0 or 1 gives an x of -180, 0 or 180.
 */
const Skewer = ({ name, side }: { name: string; side: number }) => (
  <Node name={name} at={[side * APART, 0]}>
    <Node name="stick" at={[0, 0]} size={[24, 640]}>
      <Sprite frame="minigame/skewers/stick" />
    </Node>
  </Node>
);

const Area = ({ name, side }: { name: string; side: number }) => (
  <Node name={name} at={[side * APART, 0]} size={[APART, 800]} />
);

/**
 * Hidden at first, so a piece shows nothing until one of its kinds is switched on.
 */
const Kind = ({ kind, art }: { kind: number; art: string }) => (
  <Node name={`kind${kind}`} size={[130, 80]} active={false}>
    <Sprite frame={`minigame/skewers/${art}`} />
  </Node>
);

export default (
  <Node name="bbq_puzzle" size={[722, 1050]}>
    <Skewers />
    <Background art="skewers/grill" />
    <Skewer name="leftParent" side={-1} />
    <Skewer name="centerParent" side={0} />
    <Skewer name="rightParent" side={1} />
    <Area name="leftClick" side={-1} />
    <Area name="centerClick" side={0} />
    <Area name="rightClick" side={1} />
    <Node name="clickPrent" />
    <Node name="itemPrefab" size={[140, 80]} active={false}>
      <Piece />
      <Kind kind={1} art="meat" />
      <Kind kind={2} art="pepper" />
    </Node>
    {/* From the uppermost piece to the empty skewer. */}
    <Hand
      way={[
        [-APART, 95],
        [APART, 95],
      ]}
    />
    <PageTitle text="四块一样的，串在一根签子上" />
  </Node>
);
