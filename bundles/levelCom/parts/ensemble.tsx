/** For an `Ensemble`: see level_fs. */
import type { PartProps } from '#art/parts/part';
import { Node } from '#engine';
import { inScene, TalkBubble } from '#game/parts';
import type { Ensemble } from '../script/index.ts';
import { Place } from './plot.tsx';

const at = inScene();

interface EverybodyProps extends PartProps {
  of: Ensemble;
  /** How high people are in their pose, where 1 is standing. */
  share?: number;
}

/** Each has a shadow "shadow/NAME", a skeleton of the same name, and a bubble; `children` are further bubbles. */
export const Everybody = ({ of, share = 1, children }: EverybodyProps) => (
  <>
    <Node name="bgNode">
      {Object.entries(of).map(([name, { sign, place, height }]) => (
        <Place
          name={name}
          shadow={`shadow/${name}`}
          sign={sign}
          data={name}
          does="daiji"
          at={at(...place)}
          size={[92, height * share]}
        />
      ))}
    </Node>
    <Node name="talkNode">
      {Object.entries(of).map(
        ([
          name,
          {
            place: [x, y],
            height,
          },
        ]) => (
          <TalkBubble name={name} at={at(x, y - height * share * 0.97)} tail={x > 375 ? 'right' : 'left'} />
        ),
      )}
      {children}
    </Node>
  </>
);

/** The cards of the tray, in this order. */
export const cards = (of: Ensemble, order: readonly string[]) =>
  order.map(name => ({ name, frame: `card/${name}`, title: of[name]!.title }));
