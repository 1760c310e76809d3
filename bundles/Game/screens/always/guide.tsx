import { Fill } from '#art/parts';
import { ColorBox, Mask, Node, Skeleton } from '#engine';
import { guide as Guide } from './guide.ts';

export default (
  <Node name="guide" size={[750, 1334]}>
    <Guide />
    <Fill />
    <Node name="node_mask">
      <Mask inverted />
      <Node name="node_zz" size={[2400, 3600]} color="#000000" opacity={150}>
        <ColorBox />
      </Node>
    </Node>
    <Node name="node_map" />
    <Node name="node_jt">
      <Skeleton data="fingers" />
    </Node>
  </Node>
);
