/** Whoever looks long enough is asked in. */
import { Letters, Person, Prop } from '#art';
import type { Child, Element } from '#engine/jsx-runtime';

const BehindGlass = ({ children }: { children: Child }) => (
  <g>
    <defs>
      <clipPath id="pane">
        <rect x="1232" y="575" width="202" height="306" />
      </clipPath>
    </defs>
    <g clip-path="url(#pane)">
      {children}
      <ellipse cx="1330" cy="838" rx="52" ry="30" fill="#fff" opacity=".2" />
    </g>
  </g>
);

/** Over the one that says no. */
const GivenAway = () => (
  <g transform="translate(1790 1490) rotate(8)">
    <path d="M-54-26h88l22 26-22 26h-88z" fill="#ffe58a" />
    <Letters at={[-8, 0]} size={27} fill="#c8423c">
      送你啦
    </Letters>
  </g>
);

export const boy: Record<string, Element> = {
  'boy-wishes': (
    <BehindGlass>
      <Person look="child" does={['pleading']} height={440} shadow={false} at={[1330, 1130]} />
    </BehindGlass>
  ),
  'boy-hopes': (
    <BehindGlass>
      <Person look="child" does={['surprised']} height={440} shadow={false} at={[1330, 1130]} />
    </BehindGlass>
  ),
  'next-one-wishes': (
    <BehindGlass>
      <Prop art="snowman" at={[1330, 790]} size={210} />
    </BehindGlass>
  ),
  'boy-has-it': (
    <g>
      <Person look="child" does={['cheer']} seconds={0.5} height={290} at={[1580, 1590]} />
      <GivenAway />
    </g>
  ),
};
