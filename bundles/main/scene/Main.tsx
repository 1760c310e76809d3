/** Where the game is played: ten layers of screens over the town. */
import { Town } from '#art/parts';
import { ViewMsg } from '#core';
import { Camera, Canvas, Node } from '#engine';
import { levelCtrl as LevelCtrl } from '#game';

const layers = Array.from({ length: 10 }, (_, index) => <Node name={`group_${index + 1}`} size={[750, 1334]} />);

export default (
  <Node name="Main">
    <Node name="Canvas" size={[750, 1334]}>
      <Canvas />
      <LevelCtrl />
      <ViewMsg shade="shade" bgNode="bgNode" />
      <Node name="Main Camera">
        <Camera />
      </Node>
      <Node name="bgNode" size={[1000, 1700]}>
        <Town />
      </Node>
      {layers}
      <Node name="shade" size={[750, 1334]} opacity={0} />
    </Node>
  </Node>
);
