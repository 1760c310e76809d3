/** First the bedroom, with the door to the stairs; then the bathroom, which has more ways in than one would like. */
import { Prop, Room, Shadow, scene } from '#art';

export const bedroom = scene(
  <Room place="old-house">
    <Prop art="window-night" at={[400, 130]} size={[190, 210]} />
    <Prop art="framed-picture" at={[262, 250]} size={92} turn={-9} />
    <Shadow at={[132, 790]} radius={140} height={34} opacity={0.3} />
    <Prop art="wardrobe" stands={[132, 790]} size={[250, 396]} />
    <Prop art="rug" stands={[450, 880]} size={[460, 120]} />
  </Room>,
);

export const bathroom = scene(
  <Room place="bathroom">
    <rect x="480" y="130" width="230" height="246" fill="#2b3470" />
    <circle cx="660" cy="180" r="20" fill="#fff1c4" />
    <Prop art="washbasin" stands={[640, 640]} size={150} />
  </Room>,
);
