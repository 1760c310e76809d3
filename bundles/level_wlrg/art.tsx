/** Grandmother's parlour: lanterns, a pot of tea, and the board with her sayings. */
import { type Picture, Prop, person, Room, type SkeletonSource, scene } from '#art';

export default {
  'image/room': scene(
    <Room place="old-house">
      <Prop art="red-paper-lantern" at={[76, -60]} size={110} />
      <Prop art="red-paper-lantern" at={[674, -60]} size={110} />
      <Prop art="armchair" stands={[150, 930]} size={[190, 190]} />
      <Prop art="bedside-table" stands={[600, 930]} size={[120, 120]} />
      <Prop art="teapot" at={[600, 780]} size={80} />
    </Room>,
  ),
} satisfies Record<string, Picture>;

export const skeletons = {
  grandma: person({ look: 'grandma', height: 210, animations: { daiji: 'idle', shuohua: 'talkHappy' } }),
} satisfies Record<string, SkeletonSource>;
