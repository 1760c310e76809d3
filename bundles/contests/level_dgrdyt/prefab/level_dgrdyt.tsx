import { Layout, Mask, Node, Skeleton, Sprite, Widget } from '#engine';
import { inScene, inTwoLines, Panel, Picture, Prop, Replies, ScenePicture, Text } from '#kit';
import { dh_level } from '../dialog.ts';
import { jw_level_dgrdyt as Level } from './level_dgrdyt.ts';

const at = inScene();

const standing: [number, number] = [0.5, 0];
/** In front of his half of the picture, or theirs. */
const FEET = 540;

const Partner = ({ index }: { index: number }) => (
  <Node name={`partner_${index}`} active={index === 1}>
    <Picture name="place" art={`place_${index}`} at={at(187, 177)} />
    <Node name="sk_partner" at={at(187, FEET)} size={[150, 470]} anchor={standing}>
      <Skeleton data={`dx_${index}`} animation="daiji" />
    </Node>
  </Node>
);

const HERO = dh_level.length + 1;
const LETTERS = 32;
const LINE = 42;
const FACE = 76;
/** From the middle of the chat to where its bubbles begin. */
const SIDE = 330;

interface BubbleProps {
  text: string;
  /** Whose face is beside it. */
  face: number;
}

/** Its name is its text. The hero's are green, and on the right. */
const Bubble = ({ text, face }: BubbleProps) => {
  const side = face === HERO ? 1 : -1;
  const words = inTwoLines(text);
  const lines = words.split('\n');
  const width = Math.max(...lines.map(line => line.length)) * LETTERS + 48;
  const height = lines.length * LINE + 36;
  const box = [width + FACE, height] as const;
  return (
    <Node name={text} at={[side * SIDE, 0]} size={[...box]} anchor={[(1 + side) / 2, 0.5]}>
      <Picture name="face" art={`face_${face}`} at={[-side * 32, height / 2 - 36]} />
      <Panel
        name="paper"
        size={[width, height]}
        at={[-side * (FACE + width / 2), 0]}
        colour={side > 0 ? 'green' : 'white'}
      >
        <Text name="words" text={words} letters={LETTERS} at={[0, 3]} />
      </Panel>
    </Node>
  );
};

const bubbles = dh_level.flatMap(({ dh, thanks, farewell }, index) => [
  ...[...dh.map(({ dx }) => dx), thanks, farewell].map(text => <Bubble text={text} face={index + 1} />),
  ...dh.flatMap(({ zj }) => zj).map(text => <Bubble text={text} face={HERO} />),
]);

/** Its lower end is behind the replies. */
const Chat = () => (
  <Node name="phone" size={[722, 620]}>
    <Widget bottom={-20} />
    <Picture name="screen" art="phone" />
    <Text name="ltdx_name" text="" letters={38} at={[0, 254]} />
    <Node name="seen" at={[0, 214]} anchor={[0.5, 1]} size={[690, 420]}>
      <Mask />
      <Node name="dh_layout" anchor={[0.5, 1]} size={[690, 0]}>
        <Layout type="vertical" spacingY={14} padding={{ top: 18 }} resize />
      </Node>
    </Node>
    <Prop name="zan" art="thumbs-up" size={150} active={false} />
    <Prop name="nozan" art="thumbs-down" size={150} active={false} />
  </Node>
);

export default (
  <Node name="level_dgrdyt" size={[750, 1334]}>
    <Level />
    <ScenePicture glass={<Chat />}>
      <Picture name="home" art="home" at={at(562, 177)} />
      <Node name="sk_zj" at={at(562, FEET)} size={[150, 470]} anchor={standing}>
        <Skeleton data="zj" animation="daiji" />
      </Node>
      <Node name="partners">
        {dh_level.map((_, index) => (
          <Partner index={index + 1} />
        ))}
      </Node>
      <Node name="between" at={at(375, 177)} size={[10, 645]}>
        <Sprite frame="plain:white" type="sliced" />
      </Node>
    </ScenePicture>
    <Node name="dh_nodes" active={false}>
      {bubbles}
    </Node>
    <Replies />
  </Node>
);
