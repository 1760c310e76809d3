import { Prop, Text } from '#art/parts';
import { Animation, type AnimationClip, Graphics, Layout, Node, Sprite } from '#engine';
import { inScene, keys, UnderScene } from '#game/parts';
import { jw_lxcc_item as Card, type PairRow, type Side } from '../script/index.ts';

/** Of the field: below it stand the people who talk. */
const space = { top: 20, height: 664, side: 22 };
const WIDTH = 290;
const GAP = 8;
const ICON = 44;

/** The waves come out of the mouth. */
const icon: Record<'talk' | 'rest', AnimationClip> = {
  talk: {
    seconds: 0.5,
    loop: true,
    tracks: { waves: { opacity: keys([0, 255], [0.25, 60], [0.5, 255]), scale: keys([0, 1], [0.25, 0.8], [0.5, 1]) } },
  },
  rest: { seconds: 0.1, tracks: { waves: { opacity: keys([0, 255]), scale: keys([0, 1]) } } },
};

const VoiceIcon = () => (
  <Node name="soundIcon" at={[ICON * 0.75 - WIDTH / 2, 3]} size={[ICON, ICON]}>
    <Animation clips={icon} />
    <Node name="mouth" size={[ICON, ICON]}>
      <Sprite frame="image/lxccele_yuying_01" />
    </Node>
    <Node name="waves" size={[ICON, ICON]}>
      <Sprite frame="image/lxccele_yuying_02" />
    </Node>
  </Node>
);

interface ColumnProps {
  name: string;
  side: Side;
  /** 1 is the left one. */
  isLeft: 1 | -1;
}

const at = inScene();

const Column = ({ name, side, isLeft }: ColumnProps) => {
  const height = Math.min(78, space.height / side.txtDes.length - GAP);
  const beside = side.hasSoundIcon ? ICON : 0;
  return (
    <Node
      name={name}
      at={at(375 - isLeft * (375 - space.side - WIDTH / 2), space.top)}
      anchor={[0.5, 1]}
      size={[WIDTH, 0]}
    >
      <Layout type="vertical" spacingY={GAP} />
      {side.txtDes.map((text, index) => (
        <Node name={`${index}`} size={[WIDTH, height]}>
          <Card index={index} isLeft={isLeft} />
          <Node name="idle" size={[WIDTH, height]}>
            <Sprite frame="image/lxccbtn_anniu_03" type="sliced" />
          </Node>
          <Node name="chosen" size={[WIDTH, height]} active={false}>
            <Sprite frame="image/lxccbtn_anniu_01" type="sliced" />
          </Node>
          {side.hasSoundIcon > 0 && <VoiceIcon />}
          <Text
            name="des"
            text={text}
            letters={side.fnotSize}
            at={[beside / 2, 3]}
            size={[WIDTH - 28 - beside, height - 8]}
          />
          <Node name="line" at={[isLeft * (WIDTH / 2), 0]}>
            <Graphics />
            <Prop name="error" art="cross-mark" size={54} active={false} />
          </Node>
        </Node>
      ))}
    </Node>
  );
};

/** The cards of a matching level. Its bundle draws them, see `matchCards`. */
export const MatchColumns = ({ of: { left, right } }: { of: PairRow }) => (
  <>
    <Column name="leftNode" side={left} isLeft={1} />
    <Column name="rigthNode" side={right} isLeft={-1} />
  </>
);

/** Under the scene. */
export const PairsFound = () => (
  <UnderScene>
    <Text name="foundCount" text="" letters={34} at={[0, -92]} />
  </UnderScene>
);
