/** Whoever looks long enough is asked in. */
import { Cropped, Letters, Person, Prop } from '#art';
import { clutterOn } from '#bundles/Game/screens/hidden/scene/order';
import type { Child, Element } from '#engine/jsx-runtime';
import { theme } from '../theme.ts';

const BehindGlass = ({ children }: { children: Child }) => (
  <Cropped at={[1232, 575]} size={[202, 306]}>
    {children}
    <ellipse cx="1330" cy="838" rx="52" ry="30" fill="#fff" opacity=".2" />
  </Cropped>
);

/** The rules of the house, for those who get nothing. */
const Rule = ({ children }: { children: string }) => (
  <g transform="translate(340 1254) rotate(-3)">
    <rect x="-66" y="-44" width="136" height="96" rx="8" fill="#2a1020" opacity=".16" />
    <rect x="-70" y="-50" width="136" height="96" rx="8" fill="#fff6e0" />
    <Letters at={[-2, -23]} size={32} fill="#8d5a48">
      每人
    </Letters>
    <Letters at={[-2, 18]} size={32} fill="#c8423c">
      {children}
    </Letters>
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

/** The tent on the mat is nearer than his feet. */
const TentBefore = () => {
  const { x, y, size } = theme.surfaces
    .flatMap(surface => clutterOn(theme, surface))
    .find(({ art }) => art === 'circus-tent')!;
  return (
    <Cropped at={[1480, 1500]} size={[140, 110]}>
      <Prop art="circus-tent" stands={[x, y]} size={size} />
    </Cropped>
  );
};

export const boy: Record<string, Element> = {
  'tears-once': <Rule>限哭一次</Rule>,
  'tears-twice': <Rule>限哭两次</Rule>,
  'tears-for-free': <Rule>纸巾一张</Rule>,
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
      <TentBefore />
      <GivenAway />
    </g>
  ),
};
