/** Grandmother's parlour: lanterns, a pot of tea, and the board with her sayings. */
import { type Picture, Prop, person, Room, type SkeletonSource, scene } from '#art';

export default {
  'image/room': scene(
    <Room place="old-house">
      <Prop art="red-paper-lantern" at={[76, -60]} size={110} />
      <Prop art="red-paper-lantern" at={[674, -60]} size={110} />
      <Prop art="armchair" stands={[180, 1050]} size={[300, 300]} />
      <Prop art="bedside-table" stands={[592, 1050]} size={[190, 190]} />
      <Prop art="teapot" at={[592, 812]} size={112} />
    </Room>,
  ),
} satisfies Record<string, Picture>;

export const skeletons = {
  grandma: person({
    look: 'grandma',
    height: 300,
    animations: { daiji: 'idle', shuohua: 'talkHappy', gaoxing: 'clap', huanhu: 'cheer' },
  }),
} satisfies Record<string, SkeletonSource>;
