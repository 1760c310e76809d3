import { Letters, type Picture, Prop, Room, scene } from '#art';

/** The day after. */
export const classroom = {
  'image/classroom': scene(
    <Room place="classroom" horizon={0.6}>
      <Prop art="blackboard" at={[330, 190]} size={[560, 290]} />
      <Letters at={[330, 116]} size={62} fill="#ffe9a8">
        毕业快乐
      </Letters>
      <Letters at={[330, 186]} size={40} fill="#f4f7f2">
        全班32人，一个都不少
      </Letters>
      <Prop art="window-day" at={[686, 200]} size={[120, 210]} />
      <Prop art="school-desk" stands={[640, 640]} size={190} />
    </Room>,
  ),
} satisfies Record<string, Picture>;
