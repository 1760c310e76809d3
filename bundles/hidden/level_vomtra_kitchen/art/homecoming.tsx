/** On the last day of the year everybody drives home, and one of them gets here. */
import { Letters, Person, Prop } from '#art';
import type { Element } from '#engine/jsx-runtime';

/** Stuck to the cooker hood. */
const Note = ({ children }: { children: string }) => (
  <g transform="translate(706 372) rotate(-4)">
    <rect x="-58" y="-26" width="116" height="54" fill="#ffe58a" />
    <rect x="-58" y="-26" width="116" height="9" fill="#f3cf5f" />
    <Letters at={[0, 5]} size={32} fill="#b5443f">
      {children}
    </Letters>
  </g>
);

/** On the cupboard where the biscuits are. */
const Rule = ({ children: [first, second] }: { children: [string, string] }) => (
  <g transform="translate(468 1176) rotate(3)">
    <rect x="-58" y="-46" width="124" height="104" fill="#2a1020" opacity=".14" />
    <rect x="-62" y="-52" width="124" height="104" fill="#fffaf0" />
    <Letters at={[0, -22]} size={34} fill="#6f5145">
      {first}
    </Letters>
    <Letters at={[0, 22]} size={36} fill="#d8423f">
      {second}
    </Letters>
    <circle cy="-52" r="8" fill="#4fa3e3" />
  </g>
);

/** One more line beside the others. */
const Grown = () => (
  <g>
    <path d="M1562 664h20" stroke="#d8423f" stroke-width="5" />
    <Letters at={[1606, 664]} size={23} fill="#d8423f">
      七岁
    </Letters>
  </g>
);

export const homecoming: Record<string, Element> = {
  'dinner-simmers': <Note>炖着呢</Note>,
  'dinner-is-near': <Note>快好了</Note>,
  'dinner-is-ready': <Note>开饭啦</Note>,
  'rule-is-clear': <Rule>{['偷吃', '罚洗碗']}</Rule>,
  'rule-is-broken': <Rule>{['谁偷', '吃了？']}</Rule>,
  'rule-holds-for-all': <Rule>{['外婆', '去洗碗']}</Rule>,
  'child-has-grown': <Grown />,
  'bus-comes': <Prop art="bus" at={[1340, 588]} size={96} flip />,
  'child-is-home': (
    <g>
      <Person look="child" does={['cheer']} seconds={0.5} height={330} at={[1722, 1530]} />
      <Prop art="luggage" stands={[1726, 1696]} size={112} turn={-24} />
    </g>
  ),
};
