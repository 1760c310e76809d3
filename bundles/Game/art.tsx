/** Drawings and figures of the screens. */
import { type Picture, picture, type SkeletonSource } from '#art';
import { avatars } from './art/avatars.tsx';
import { cloudBank } from './art/cloud-bank.tsx';
import { screenFigures } from './art/figures.ts';
import { frightPictures } from './art/fright.tsx';
import { gradePictures } from './art/grades.tsx';
import { hiddenScenes } from './art/hidden-scenes.tsx';
import { homeFigures, homePictures } from './art/home.tsx';
import { levelCards } from './art/level-card.tsx';
import { modePictures } from './art/modes.tsx';
import { partnerIcons } from './art/partners.tsx';
import { reward } from './art/reward.ts';
import { road } from './art/road.tsx';
import { galleryFigures, galleryPictures } from './minigame/pictures.ts';

/** Each is loaded when it turns up: faces among the rivals, the player's next grade, icons among other games. */
export const alone = ['avatar', 'grade', 'partner', 'Images/levelQd'];

export const skeletons = {
  ...screenFigures,
  ...homeFigures,
  reward,
  ...galleryFigures,
} satisfies Record<string, SkeletonSource>;

/** A width that ends within a coarse pixel: one that ends with it can be left translucent there, which shows when stretched. */
const CURTAIN = 124;

/** Lightest behind the people who stand before it. */
const curtain = (id: string, [top, middle, bottom]: [string, string, string]) => ({
  ...picture(
    CURTAIN,
    96,
    <>
      <defs>
        <linearGradient id={id} x2="0" y2="1">
          <stop offset="0" stop-color={top} />
          <stop offset="0.42" stop-color={middle} />
          <stop offset="1" stop-color={bottom} />
        </linearGradient>
      </defs>
      <rect width={CURTAIN} height="96" fill={`url(#${id})`} />
    </>,
  ),
  soft: true,
});

export default {
  ...avatars,
  ...levelCards,
  ...modePictures,
  ...cloudBank,
  ...partnerIcons,
  ...frightPictures,
  /** Behind the result of a level. */
  triumph: curtain('triumph', ['#b0431f', '#ee8a2c', '#8f3320']),
  night: curtain('night', ['#1a2150', '#3a4a8c', '#141838']),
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
  ...galleryPictures,
} satisfies Record<string, Picture>;
