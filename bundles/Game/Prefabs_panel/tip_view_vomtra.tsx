import { Prop } from '#art/parts';
import { Node } from '#engine';
import { tip_view_vomtra as TipView } from './tip_view_vomtra.ts';

export default (
  <Node name="tip_view_vomtra" size={[750, 1334]}>
    <TipView />
    <Prop name="node_tool_dp_A" art="light-bulb" size={90} />
    <Prop name="node_tool_znz_A" art="compass" size={90} />
    <Prop name="node_tool_ct_A" art="magnet" size={90} />
  </Node>
);
