import { Cropped, Glow, Prop } from '#art';
import type { SceneArt } from '../../../Game/screens/hidden/scene/scene-art.tsx';
import { theme } from '../theme.ts';
import { Boat, Bridge, Dragon, Pearl } from './bridge.tsx';
import { Lamps, Night } from './night.tsx';
import { snowman } from './snowman.tsx';
import { stalls } from './stalls.tsx';
import { things } from './things.tsx';
import { Cook, LanternMaker, Riddles, SnowFight, TeaHouse } from './town.tsx';
import { wishes } from './wishes.tsx';

/** It has come along to see the lamps. */
const Swimmers = () => (
  <g>
    <Cropped at={[740, 1060]} size={[120, 86]}>
      <Prop art="duck" at={[800, 1120]} size={92} />
    </Cropped>
    <path d="M756 1146q22-10 44 0t44 0" fill="none" stroke="#bfe3ea" stroke-width="6" stroke-linecap="round" />
    <Prop art="otter" at={[1640, 1140]} size={120} />
  </g>
);

export const scene: SceneArt = {
  theme,
  own: things,
  happenings: { ...snowman, ...stalls, ...wishes },
  ground: <Night />,
  behind: (
    <g>
      <Dragon />
      <Pearl at={[784, 890]} />
      <Bridge />
      <Boat />
      <Lamps />
      <Swimmers />
      <TeaHouse />
      <LanternMaker />
      <Riddles />
      <Cook />
      <SnowFight />
    </g>
  ),
  before: (
    <g>
      <Glow at={[376, 450]} radius={420} colour="#ffb55a" strength={0.3} />
      <Glow at={[2030, 500]} radius={420} colour="#ffb55a" strength={0.3} />
    </g>
  ),
};
