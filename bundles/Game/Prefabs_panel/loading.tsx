import { Prop, Title } from '#art/parts';
import { BlockInput, ColorBox, Node, Skeleton, Sprite, Widget } from '#engine';
import { Drift, Sway } from '#game';
import { loading as Loading } from './loading.ts';

interface PassingProps {
  frame: 'cloud' | 'prop:deciduous-tree' | 'prop:tulip' | 'prop:mushroom' | 'prop:sunflower';
  at: [x: number, y: number];
  size: [width: number, height: number];
  speed: number;
}

/** What is farther away passes more slowly. */
const Passing = ({ frame, at, size, speed }: PassingProps) => (
  <Node name="passing" at={at} size={size}>
    <Sprite frame={frame} />
    <Drift speed={-speed} />
  </Node>
);

export default (
  <Node name="loading" size={[750, 1334]}>
    <Loading />
    <BlockInput />
    <Node name="sky" size={[750, 1334]} color="#8fd4f7">
      <ColorBox />
      <Widget left={0} right={0} top={0} bottom={0} />
      <Passing frame="cloud" at={[-260, 330]} size={[210, 100]} speed={26} />
      <Passing frame="cloud" at={[180, 440]} size={[280, 134]} speed={36} />
      <Passing frame="prop:deciduous-tree" at={[-120, 84]} size={[190, 190]} speed={90} />
      <Passing frame="prop:deciduous-tree" at={[290, 84]} size={[190, 190]} speed={90} />
    </Node>
    <Node name="meadow" size={[750, 667]} color="#8ccf62">
      <ColorBox />
      <Widget left={0} right={0} top="50%" bottom={0} />
    </Node>
    <Node name="road" size={[750, 300]}>
      <Widget left={0} right={0} />
      <Passing frame="prop:tulip" at={[-200, -8]} size={[54, 54]} speed={230} />
      <Passing frame="prop:mushroom" at={[60, -14]} size={[46, 46]} speed={230} />
      <Passing frame="prop:sunflower" at={[330, 4]} size={[70, 70]} speed={230} />
      <Node name="runner" at={[-40, -62]}>
        <Skeleton data="searcher" animation="run" />
      </Node>
      <Prop name="glass" art="magnifying-glass-tilted-left" at={[120, 92]} size={112}>
        <Sway y={16} angle={12} seconds={1.4} />
      </Prop>
    </Node>
    <Node name="track" at={[0, -170]} size={[480, 44]}>
      <Sprite frame="progress-track:brown:88x44" type="sliced" />
      <Node name="img_light_pro" size={[468, 32]}>
        <Sprite frame="progress-fill:gold:468x32" type="filledAcross" fillRange={0} />
      </Node>
    </Node>
    <Title name="words" text="加载中…" letters={38} at={[0, -236]} />
  </Node>
);
