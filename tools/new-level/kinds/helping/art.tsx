import { type Picture, Prop, person, Room, type SkeletonSource, scene } from '#art';

export default {
  'image/room': scene(
    <Room place="old-house" night>
      <Prop art="window-night" at={[375, 200]} />
    </Room>,
  ),
} satisfies Record<string, Picture>;

export const skeletons = {
  oldMan: person({
    look: 'oldMan',
    height: 380,
    animations: { daiji: 'idle', shuohua: 'talk', xiao: 'laugh', jingxia: 'startled' },
  }),
} satisfies Record<string, SkeletonSource>;
