import { Prop } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import type { AnimationClip } from '#engine';
import { keys, Moving } from '#game/parts';

const nailing: Record<string, AnimationClip> = {
  nail: {
    seconds: 0.6,
    tracks: { '': { scale: keys([0, 1.3], [0.16, 1, 'quadIn'], [0.26, 1.06], [0.36, 1], [0.46, 1.04], [0.6, 1]) } },
  },
};

/** Two boards over a hole or a window, not there yet: show them, and play "nail". */
export const Boards = ({ width, children, ...node }: PartProps & { name: string; width: number }) => (
  <Moving {...node} clips={nailing} active={false}>
    <Prop name="lower" art="nailed-board" size={[width, width / 3]} at={[0, -width * 0.12]} angle={7} />
    <Prop name="upper" art="nailed-board" size={[width, width / 3]} at={[0, width * 0.13]} angle={-5} />
    {children}
  </Moving>
);
