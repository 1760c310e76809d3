import type { PropName } from '#art';
import { Prop, Title } from '#art/parts';
import { Node, Sprite } from '#engine';
import { Sway } from '#game';
import { BoxItem } from '../boxes/box-item.ts';
import { MoveBoxGame } from '../boxes/move-box-game.ts';
import { Background, PageTitle } from '../shared/parts.tsx';
import type { Direction } from '../shared/swipe-direction.ts';

const angles = { right: 0, up: 90, left: 180, down: -90 };

/** Row by row. Two can leave at once; each of the others waits for somebody. */
const boxes: [Direction, PropName][] = [
  ['right', 'cat-with-wry-smile'],
  ['down', 'grinning-cat'],
  ['up', 'cat-face'],
  ['left', 'smiling-cat-with-heart-eyes'],
  ['left', 'pouting-cat'],
  ['left', 'kissing-cat'],
  ['right', 'weary-cat'],
  ['right', 'crying-cat'],
  ['up', 'cat-with-tears-of-joy'],
];

const Box = ({ index }: { index: number }) => {
  const [direction, cat] = boxes[index]!;
  return (
    <Node name={`box${index}`} at={[((index % 3) - 1) * 218, 266 - Math.floor(index / 3) * 216]} size={[196, 192]}>
      <BoxItem direction={direction} />
      <Node name="back" at={[0, 26]} size={[200, 70]}>
        <Sprite frame="minigame/boxes/back" />
      </Node>
      <Prop name="cat" art={cat} at={[0, 48]} size={116}>
        <Sway angle={4} seconds={2.6} phase={index / 9} />
      </Prop>
      <Node name="front" at={[0, -40]} size={[184, 112]}>
        <Sprite frame="minigame/boxes/front" />
      </Node>
      <Node name="arrow" at={[0, -42]} angle={angles[direction]} size={[84, 77]}>
        <Sprite frame="minigame/boxes/arrow" />
      </Node>
    </Node>
  );
};

export default (
  <Node name="move_game" size={[722, 1050]}>
    <MoveBoxGame />
    <Background art="boxes/hall" />
    <Node name="emoji" at={[0, -424]}>
      <Node name="waits">
        <Prop name="face" art="face-with-steam-from-nose" at={[-150, 0]} size={120} />
        <Title name="says" text="谁把我的快递占了？" letters={42} at={[74, 0]} size={[300, 60]} />
      </Node>
      <Node name="sees" at={[0, 420]} active={false}>
        <Prop name="face" art="loudly-crying-face" size={260} />
        <Title name="says" text="快递也跟着走了！" letters={50} at={[0, -190]} />
      </Node>
    </Node>
    <Node name="boxs">
      {boxes.map((_, index) => (
        <Box index={index} />
      ))}
    </Node>
    <PageTitle text="顺着箭头，把箱子滑出去" closes />
  </Node>
);
