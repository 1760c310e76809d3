import { type Picture, Prop, Room, Shadow, scene } from '#art';
import { things } from './art/things.tsx';

export { skeletons } from './art/people.ts';

export default {
  'image/room': scene(
    <Room place="concert-hall">
      <path d="M385-145V40" stroke="#2a2140" stroke-width="6" />
      <Prop art="window-night" at={[128, 300]} size={[210, 230]} />
      <Prop art="loudspeaker-box" stands={[540, 640]} size={150} />
      <Shadow at={[300, 740]} radius={200} height={36} />
      <Prop art="sofa" stands={[300, 740]} size={390} />
    </Room>,
  ),
  /** Where a wife sits and rings. */
  'image/home': scene(
    <g>
      <Room place="living-room" />
      <rect y="-145" width="750" height="1210" fill="#2b2440" opacity=".5" />
    </g>,
  ),
  ...things,
} satisfies Record<string, Picture>;
