import type { Picture, SkeletonSource } from '#art';
import { audience } from '../../levelCom/art/audience.tsx';
import { flash, hitRing, verdicts } from '../../levelCom/art/rhythm.tsx';
import { dragon } from './art/dragon.tsx';
import { notes } from './art/notes.tsx';
import { people } from './art/people.ts';
import { stage } from './art/stage.tsx';
import { shouts } from './art/verdicts.tsx';

export default {
  'image/stage': stage,
  'image/ring': hitRing,
  ...notes,
} satisfies Record<string, Picture>;

export const skeletons = {
  ...people,
  audience,
  dragon,
  gd: flash(),
  z: verdicts(190, shouts),
} satisfies Record<string, SkeletonSource>;
