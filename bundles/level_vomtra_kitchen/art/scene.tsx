import { Prop, Room } from '#art';
import type { SceneArt } from '../../Game/hidden/scene/scene-art.tsx';
import { theme } from '../theme.ts';

export const scene: SceneArt = {
  theme,
  ground: <Room place="kitchen" width={2400} height={1800} horizon={0.76} />,
  behind: (
    <g>
      <Prop art="open-curtains" at={[1200, 480]} size={[480, 560]} />
      <Prop art="fridge" stands={[1258, 1400]} size={[250, 560]} />
    </g>
  ),
};
