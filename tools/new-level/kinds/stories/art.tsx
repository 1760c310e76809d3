import { icon, type Picture, Prop, person, prop, Room, type SkeletonSource, scene } from '#art';

export default {
  'image/hut': scene(
    <Room place="old-house" night>
      <Prop art="window-night" at={[375, 200]} />
    </Room>,
  ),
  'icon/1': icon(prop('hiking-boot')),
  'icon/2': icon(prop('teacup-without-handle')),
} satisfies Record<string, Picture>;

export const skeletons = {
  oldMan: person({
    look: 'oldMan',
    height: 380,
    animations: { daiji: 'idle', shuohua: 'talk', xiao: 'laugh', jingxia: 'startled' },
  }),
} satisfies Record<string, SkeletonSource>;
