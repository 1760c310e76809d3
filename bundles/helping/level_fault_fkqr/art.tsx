import { type Picture, Prop, Room, Shadow, scene } from '#art';
import { Lanterns, things } from './art/things.tsx';

export { skeletons } from './art/people.ts';

export default {
  'image/room': scene(
    <Room place="manor">
      <Lanterns />
      <Shadow at={[600, 806]} radius={190} height={40} />
      <Prop art="double-bed" stands={[590, 800]} size={350} />
      <Prop art="bedside-table" stands={[392, 668]} size={130} />
    </Room>,
  ),
  ...things,
} satisfies Record<string, Picture>;
