import type { SceneArt } from '../../../Game/screens/hidden/scene/scene-art.tsx';
import { theme } from '../theme.ts';
import { Bay } from './bay.tsx';
import { Cabin, Kiosk, Lookout, Menu, Parasol, Pier } from './buildings.tsx';
import { BuriedMan, Castle, Children, CrabKing, Penguin, SharkFin } from './guests.tsx';
import { gull } from './gull.tsx';
import { heat } from './heat.tsx';
import { things } from './things.tsx';

export const scene: SceneArt = {
  theme,
  own: things,
  happenings: { ...gull, ...heat },
  ground: <Bay />,
  behind: (
    <g>
      <SharkFin at={[1120, 520]} />
      <Pier left={840} right={1540} y={742} />
      <Kiosk />
      <Penguin at={[412, 880]} />
      <Cabin left={1680} right={2080} top={590} foot={1060} />
      <Lookout at={[2240, 900]} />
      <BuriedMan at={[1230, 980]} />
      <Parasol at={[1530, 1570]} turn={5} />
      <Castle at={[1090, 1610]} />
      <Children />
    </g>
  ),
  before: (
    <g>
      <Menu />
      <CrabKing at={[1090, 1350]} />
    </g>
  ),
};
