/** Parcels from above and in front, each with the way on it that it wants to go. */
import { darker, far, lighter, type Picture, Prop, person, picture, Room } from '#art';
import { pageSize } from '../shared/parts.tsx';
import { rulePicture, Way } from '../shared/rule-art.tsx';

/**
 * The other shades of cardboard are reckoned from this one with darker and lighter, so a change
 * here recolours the whole parcel.
 */
const board = '#d9a463';
/**
 * The room and the picture made of it both take this size; they have to agree, or the hall would
 * not fill its picture.
 */
const [width, height] = pageSize;

/** A cat looks out from behind the front. */
const back = (
  <g>
    <path d="M10 62L34 8h132l24 54z" fill={darker(board, 0.42)} />
    <path d="M10 62L34 8 6 22-8 62zM190 62L166 8l28 14 14 40z" transform="translate(0 4)" fill={lighter(board, 0.1)} />
  </g>
);

/**
 * The dark shape ends at 4 + 108 = 112 and the bright one at 106, so a strip of 6 shows below as
 * the lower edge. Both have the full width of 184, and 184 by 112 is also the size of the finished
 * picture.
 */
const front = (
  <g>
    <rect y="4" width="184" height="108" rx="8" fill={darker(board, 0.3)} />
    <rect width="184" height="106" rx="8" fill={board} />
    <rect width="184" height="14" rx="7" fill={lighter(board, 0.28)} />
    <rect x="8" y="84" width="40" height="14" rx="3" fill="#fff8ea" opacity=".8" />
  </g>
);

/** To the right. */
const arrow = (
  <g stroke-linejoin="round">
    <path d="M8 32h38V12l38 32-38 32V56H8z" fill="#fff" stroke="#fff" stroke-width="14" />
    <path d="M8 32h38V12l38 32-38 32V56H8z" fill="#ee5f5b" stroke="#ee5f5b" stroke-width="4" />
  </g>
);

const hall = (
  <Room place="entrance" width={width} height={height} horizon={0.16}>
    <Prop art="doormat" at={[360, 960]} size={300} />
  </Room>
);

/** A line as if drawn with a ruler moves nothing. */
const rule = rulePicture(row => (
  <g>
    <Prop art="package" at={[90, row]} size={50} />
    <Way from={[126, row + 12]} to={[226, row - 12]} />
    <Prop art="package" at={[350, row]} size={50} />
    <Way from={[386, row]} to={[486, row]} wrong />
  </g>
));

/**
 * The sizes leave room for the outlines: the arrow's tip lies at 84, half of its white stroke adds
 * 7, and 91 still fits into 96. With satisfies the values are checked as pictures while the exact
 * keys stay known to the type.
 */
export const boxPictures = {
  'minigame/boxes/rule': rule,
  'minigame/boxes/hall': far(picture(width, height, hall)),
  'minigame/boxes/back': picture(200, 70, back),
  'minigame/boxes/front': picture(184, 112, front),
  'minigame/boxes/arrow': picture(96, 88, arrow),
} satisfies Record<string, Picture>;

export const boxFigures = {
  parcelGirl: person({
    look: 'girl',
    height: 450,
    animations: { waits: ['hips', 'furious'], tells: ['point', 'talkAngry'], sees: 'cry' },
  }),
};
