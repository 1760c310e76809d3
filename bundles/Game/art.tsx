/** Drawings and figures of the screens. */
import { type Picture, picture, type SkeletonSource } from '#art';
import { avatars } from './art/avatars.tsx';
import { cloudBank } from './art/cloud-bank.tsx';
import { screenFigures } from './art/figures.ts';
import { gradePictures } from './art/grades.tsx';
import { hiddenScenes } from './art/hidden-scenes.tsx';
import { homeFigures, homePictures } from './art/home.tsx';
import { levelCards } from './art/level-card.tsx';
import { modePictures } from './art/modes.tsx';
import { partnerIcons } from './art/partners.tsx';
import { reward } from './art/reward.ts';
import { road } from './art/road.tsx';

/** Each is loaded when it turns up: faces among the rivals, the player's next grade, icons among other games. */
export const alone = ['avatar', 'grade', 'partner', 'Images/levelQd'];

export const skeletons = {
  ...screenFigures,
  ...homeFigures,
  reward,
} satisfies Record<string, SkeletonSource>;

export default {
  ...avatars,
  ...levelCards,
  ...modePictures,
  ...cloudBank,
  ...partnerIcons,
  /** Over a lost level. */
  night: { ...picture(8, 8, <rect width="8" height="8" fill="#171c3d" />), soft: true },
  ...hiddenScenes,
  /** Of the compass, pointing up. */
  needle: picture(
    34,
    112,
    <g stroke="#5b3a2a" stroke-width="3" stroke-linejoin="round">
      <path d="M17 4L31 56H3z" fill="#e8483f" />
      <path d="M17 108L31 56H3z" fill="#f4efe6" />
      <circle cx="17" cy="56" r="5" fill="#f3c14b" />
    </g>,
  ),
  ...homePictures,
  ...gradePictures,
  ...road,
} satisfies Record<string, Picture>;
