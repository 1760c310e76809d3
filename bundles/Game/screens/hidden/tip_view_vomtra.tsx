import { Prop } from '#art/parts';
import { Node } from '#engine';
import { tip_view_vomtra as TipView } from './tip_view_vomtra.ts';
import { toolArt, toolIds } from './tool-art.ts';

export default (
  <Node name="tip_view_vomtra" size={[750, 1334]}>
    <TipView />
    {toolIds.map(id => (
      <Prop name={`node_${id}`} art={toolArt[id]} size={90} />
    ))}
  </Node>
);
