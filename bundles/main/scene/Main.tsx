/** Where the game is played: ten layers of screens over the town. */
import { Town } from '#art/parts';
import { ViewMsg } from '#core';
import { Camera, Canvas, Node, Skeleton, Sprite } from '#engine';
import { Cover, Drift, levelCtrl as LevelCtrl } from '#game';

const layers = Array.from({ length: 10 }, (_, index) => <Node name={`group_${index + 1}`} size={[750, 1334]} />);

interface CloudProps {
  at: [x: number, y: number];
  scale: number;
  speed: number;
}

const DriftingCloud = ({ at, scale, speed }: CloudProps) => (
  <Node name="cloud" at={at} size={[240 * scale, 120 * scale]}>
    <Sprite frame="cloud" />
    <Drift speed={speed} />
  </Node>
);

export default (
  <Node name="Main">
    <Node name="Canvas" size={[750, 1334]}>
      <Canvas />
      <LevelCtrl />
      <ViewMsg shade="shade" bgNode="bgNode" ani="touch" />
      <Node name="Main Camera">
        <Camera />
      </Node>
      <Node name="bgNode" size={[1000, 1700]}>
        <Cover />
        <Town>
          <DriftingCloud at={[-330, 300]} scale={0.9} speed={9} />
          <DriftingCloud at={[210, 130]} scale={0.65} speed={6} />
          <DriftingCloud at={[60, 590]} scale={1.15} speed={13} />
        </Town>
      </Node>
      {layers}
      <Node name="shade" size={[750, 1334]} opacity={0} />
      {/* Out of sight until the first touch. */}
      <Node name="touch" at={[0, 3000]}>
        <Skeleton data="touch" />
      </Node>
    </Node>
  </Node>
);
