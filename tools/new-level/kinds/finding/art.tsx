import { icon, type Picture, Prop, prop, Room, scene } from '#art';

export default {
  'image/room': scene(
    <Room place="old-house" night>
      <Prop art="window-night" at={[375, 200]} />
      <Prop art="twelve-oclock" at={[560, 300]} size={110} />
      <Prop art="shark" stands={[480, 700]} size={150} />
    </Room>,
  ),
  'icon/1': icon(prop('shark')),
  'icon/2': icon(prop('duck')),
  'icon/3': icon(prop('twelve-oclock')),
} satisfies Record<string, Picture>;
