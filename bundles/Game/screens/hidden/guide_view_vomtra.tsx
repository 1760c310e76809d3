import { Fill, Prop, Title } from '#art/parts';
import { BlockInput, ColorBox, Mask, Node } from '#engine';
import { Sway } from '#game';
import { guide_view_vomtra as GuideView } from './guide_view_vomtra.ts';

const Dark = ({ name }: { name: string }) => (
  <Node name={name} size={[3600, 3600]} color="#000000" opacity={165}>
    <ColorBox />
  </Node>
);

export default (
  <Node name="guide_view_vomtra" size={[750, 1334]}>
    <Fill />
    <GuideView />
    <Node name="node_Mask_circle" size={[350, 350]}>
      <Mask type="ellipse" inverted />
      <Dark name="node_circle_baack" />
    </Node>
    <Node name="node_Mask_Rect" size={[700, 200]}>
      <Mask inverted />
      <Dark name="node_rect_baack" />
    </Node>
    <Node name="node_shouZhi">
      <Prop name="hand" art="backhand-index-pointing-up" size={110} at={[10, -80]}>
        <Sway y={14} seconds={0.9} />
      </Prop>
    </Node>
    <Node name="node_arrow">
      {/* On the list itself: above it are the tools. */}
      <Prop name="hand" art="backhand-index-pointing-down" size={96} at={[-40, -95]} />
    </Node>
    <Title name="lab_msg" text="" letters={36} size={[690, 60]} />
    <Node name="node_black" size={[750, 1334]}>
      <BlockInput />
      <Fill />
    </Node>
  </Node>
);
