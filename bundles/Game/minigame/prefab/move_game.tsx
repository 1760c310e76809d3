import type { PropName } from '#art';
import { Prop, Title } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { Node, Skeleton, Sprite } from '#engine';
import { Sway } from '#game';
import { BoxItem } from '../boxes/box-item.ts';
import { MoveBoxGame } from '../boxes/move-box-game.ts';
import { Background, Hand, PageTitle, Speech } from '../shared/parts.tsx';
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

const placeOf = (index: number): [x: number, y: number] => [((index % 3) - 1) * 218, 252 - Math.floor(index / 3) * 208];

const Box = ({ index }: { index: number }) => {
  const [direction, cat] = boxes[index]!;
  return (
    <Node name={`box${index}`} at={placeOf(index)} size={[196, 192]}>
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

const Girl = ({ animation, ...node }: PartProps & { animation: string }) => (
  <Node {...node} size={[230, 450]} anchor={[0.5, 0]}>
    <Skeleton data="parcelGirl" animation={animation} />
  </Node>
);

export default (
  <Node name="move_game" size={[722, 1050]}>
    <MoveBoxGame />
    <Background art="boxes/hall" />
    <Node name="emoji" at={[0, -508]}>
      <Node name="waits">
        <Girl name="girl" at={[-236, 0]} scale={0.55} animation="waits" />
        <Speech name="says" at={[66, 150]} text="谁把我的快递占了？" />
      </Node>
      <Node name="sees" at={[0, 180]} active={false}>
        <Girl name="sobbing" animation="sees" />
        <Title name="loss" text="猫走了，快递也走了！" letters={56} at={[0, 520]} />
      </Node>
    </Node>
    <Node name="boxs">
      {boxes.map((_, index) => (
        <Box index={index} />
      ))}
    </Node>
    <Hand way={[placeOf(3), [placeOf(3)[0] - 120, placeOf(3)[1] + 40]]} />
    <PageTitle text="顺着箭头滑，别划太直" rule="boxes/rule" closes />
  </Node>
);
