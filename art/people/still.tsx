/** Figures that stand still in a drawing: on a backdrop, a cover, a poster. */
import type { Child, Element } from '#engine/jsx-runtime';
import type { SkeletonData } from '#engine/skeleton/data';
import { Pose } from '#engine/skeleton/pose';
import { rigOf } from '#engine/skeleton/rig';
import type { MotionList } from './animate.ts';
import { type PersonProps, person, type SkeletonSource } from './person.ts';

interface StillProps {
  figure: SkeletonSource;
  /** The first one when left out. */
  animation?: string;
  skin?: string;
  seconds?: number;
  /** Where it stands. */
  at?: readonly [x: number, y: number];
}

export const Still = ({ figure: { data, pictures }, at: [x, y] = [0, 0], ...posed }: StillProps): Element => (
  <g transform={`translate(${x} ${y})`}>
    <Posed {...posed} data={data} drawingOf={frame => pictures[frame]!.drawing} />
  </g>
);

interface PosedProps {
  data: SkeletonData;
  animation?: string;
  skin?: string;
  seconds?: number;
  drawingOf: (frame: string) => Child;
}

/** A figure at one moment, its pictures found by their names. */
export function Posed({ data, animation, skin = '', seconds = 0, drawingOf }: PosedProps): Element {
  const rig = rigOf(data);
  // With no name given, the animation listed first in the data is played.
  const played = rig.animation(animation ?? Object.keys(data.animations)[0]!);
  if (!played) throw new Error(`The figure has no animation "${animation}"`);
  // The pose must be set before the slots are drawn, because both the picture names and the bone
  // transforms are read from it.
  const pose = new Pose(rig);
  pose.set(played, seconds);
  return (
    <g>
      {data.slots.map((slot, index) => {
        const name = pose.pictures[index]!;
        // A picture of the chosen skin goes before the slot's own of the same name. If neither has
        // it, the slot draws nothing.
        const shown = data.skins[skin]?.[slot.name]?.[name] ?? slot.pictures[name];
        if (!shown) return null;
        const bone = rig.bone(slot.bone);
        // The skeleton counts y upwards and SVG downwards, so b, c and ty change their sign in the
        // matrix below.
        const { a, b, c, d, tx, ty } = pose.transform(bone);
        // A negative determinant means that the bone is mirrored. For a readable bone the x axis
        // is turned back: with a = -1, d = 1 and b = c = 0, side is -1 and a becomes 1 again.
        const side = data.bones[bone]?.isReadable && a * d < b * c ? -1 : 1;
        const { x, y, angle = 0, width, height } = shown;
        // SVG applies the rightmost step first: the picture is centred on its own middle, then
        // turned, then moved to its place on the bone.
        const place = `translate(${x} ${-y}) rotate(${-angle}) translate(${-width / 2} ${-height / 2})`;
        return (
          <g transform={`matrix(${a * side} ${-b * side} ${-c} ${d} ${tx} ${-ty}) ${place}`}>
            {drawingOf(shown.frame)}
          </g>
        );
      })}
    </g>
  );
}

interface StillPersonProps extends Omit<PersonProps, 'animations'> {
  does: MotionList;
  /** Moment of the motion. */
  seconds?: number;
  /** Where the feet are. */
  at?: readonly [x: number, y: number];
}

/** `<Person look="girl" does={['wave', 'happy']} height={380} at={[240, 1075]} />` */
export const Person = ({ does, seconds, at, ...props }: StillPersonProps): Element => (
  <Still figure={person({ ...props, animations: { does } })} seconds={seconds} at={at} />
);
