import { Garden, type Picture, scene, sceneSize, spare } from '#art';

export default {
  'image/meadow': scene(
    <g transform={`translate(0 ${-spare})`}>
      <Garden {...sceneSize} horizon={0.66} />
    </g>,
  ),
} satisfies Record<string, Picture>;
