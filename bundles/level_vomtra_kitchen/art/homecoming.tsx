/** On the last day of the year everybody drives home, and one of them gets here. */
import { Person, Prop } from '#art';
import type { Element } from '#engine/jsx-runtime';

export const homecoming: Record<string, Element> = {
  'bus-comes': <Prop art="bus" at={[1340, 588]} size={96} flip />,
  'child-is-home': (
    <g>
      <Person look="child" does={['cheer']} seconds={0.5} height={330} at={[1722, 1580]} />
      <Prop art="luggage" stands={[1722, 1690]} size={116} />
    </g>
  ),
};
