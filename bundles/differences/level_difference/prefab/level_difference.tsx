import { pictureSize } from '#art/differences/size';
import { Mask, Node, Sprite } from '#engine';
import { Sway, UnderHead } from '#game';
import { BESIDE_SCENE } from '#game/parts';
import { level_difference as LevelDifference } from './level_difference.ts';

const { width, height } = pictureSize;
/** Of the line around each picture. */
const LINE = 9;
const GAP = 4;

interface PictureProps {
  plane: string;
  picture: string;
  y: number;
}

const Picture = ({ plane, picture, y }: PictureProps) => (
  <Node name="picture" at={[0, y]} size={[width, height]}>
    <Node name="frame" size={[width, height]}>
      <Mask />
      <Node name={plane} size={[width, height]}>
        <Node name={picture} size={[width, height]} />
      </Node>
    </Node>
    <Node name="line" size={[width + 2 * LINE, height + 2 * LINE]}>
      <Sprite frame="scene-frame:cream:120" type="sliced" />
    </Node>
  </Node>
);

const offset = height / 2 + LINE + GAP / 2;

export default (
  <Node name="level_difference" size={[750, 1334]}>
    <LevelDifference />
    <Node name="map" size={[750, 4 * offset]}>
      <UnderHead head={BESIDE_SCENE} />
      <Picture plane="drawPlaneUp" picture="upNode" y={offset} />
      <Picture plane="drawPlaneDown" picture="downNode" y={-offset} />
    </Node>
    <Node name="node_shou" size={[0, 0]}>
      <Node name="hand" at={[26, -42]} size={[66, 72]}>
        <Sprite frame="pointer:hand" />
        <Sway x={-10} y={12} seconds={0.9} />
      </Node>
    </Node>
  </Node>
);
