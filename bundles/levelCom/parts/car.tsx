import { Prop, Shadow } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { type AnimationClip, Node } from '#engine';
import { keys, Moving } from '#game/parts';

const turning: AnimationClip = {
  seconds: 0.7,
  loop: true,
  tracks: { '': { angle: keys([0, 0], [0.7, -360, 'linear']) } },
};

const Wheel = ({ name, x, drives }: { name: string; x: number; drives: boolean }) => (
  <Moving name={name} clips={{ drive: turning }} plays={drives ? 'drive' : ''} at={[x, 56]}>
    <Prop name="art" art="car-wheel" />
  </Moving>
);

interface CarProps extends PartProps {
  drives?: boolean;
  /** No ground is under it. */
  aloft?: boolean;
}

/** Seen from the side, its front on the right. `children` sit in it: people of 200, their feet at y 62. */
export const Car = ({ drives = false, aloft = false, children, ...node }: CarProps) => (
  <Node {...node} size={[636, 260]} anchor={[0.5, 0]}>
    {!aloft && <Shadow name="shadow" width={620} at={[0, 6]} />}
    <Prop name="inside" art="car-inside" at={[0, 150]} />
    {children}
    <Prop name="body" art="car-body" at={[0, 150]} />
    <Wheel name="rear" x={-178} drives={drives} />
    <Wheel name="front" x={182} drives={drives} />
  </Node>
);
