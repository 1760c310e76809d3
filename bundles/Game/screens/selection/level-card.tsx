import { Title } from '#art/parts';
import { Node, Sprite } from '#engine';
import type { Child } from '#engine/jsx-runtime';

const WIDTH = 322;
const HEIGHT = 286;

interface LevelCardProps {
  number: number;
  at: [x: number, y: number];
  /** Over the picture, and over the frame around it. */
  over?: Child;
  children?: Child;
}

/** A level to be tapped: its picture in a frame, and its name below. */
export const LevelCard = ({ number, at, over, children }: LevelCardProps) => (
  <Node name={`btn_cell_${number}`} at={at} size={[WIDTH, HEIGHT]}>
    <Node name="blank" at={[0, 30]} size={[WIDTH - 14, 210]}>
      <Sprite frame="level-blank" />
    </Node>
    <Node name={`img_icon_${number}`} at={[0, 30]} size={[WIDTH - 14, 210]}>
      <Sprite />
    </Node>
    {over}
    <Node name="frame" size={[WIDTH, HEIGHT]}>
      <Sprite frame="level-frame" />
    </Node>
    <Title name={`lab_name_${number}`} text="" letters={34} at={[0, -98]} size={[280, 50]} />
    {children}
  </Node>
);
