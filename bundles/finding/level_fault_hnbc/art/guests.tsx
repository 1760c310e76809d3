/** Who hides, and how. */
import {
  Cropped,
  darker,
  Letters,
  type Look,
  lighter,
  looks,
  type Motion,
  Person,
  type Picture,
  Prop,
  picture,
  Shadow,
} from '#art';
import { nestedImage, nestedSize } from '../nested.ts';
import { Crowd, Head } from './heads.tsx';

// ---- one inside the other

const girl: Look = { ...looks.littleGirl, hair: 'fringe', rearHair: 'neck', hairColour: '#2d2320' };

/** From the outside to the inside, with the colour and the flower of her shell. */
const nested: [look: Look, colour: string, petals: string][] = [
  [looks.auntie, '#e8475a', '#ffd45e'],
  [looks.teacher, '#2f9c95', '#ff9fb0'],
  [looks.richLady, '#f59a2e', '#ffffff'],
  [looks.nurse, '#5a8fe0', '#ffe08a'],
  [looks.woman, '#a25bd0', '#ffd45e'],
  [looks.bride, '#ef6f9c', '#fff3c4'],
  [looks.waitress, '#4fae62', '#ffb3c1'],
  [looks.student, '#e8623a', '#ffe08a'],
  [looks.girl, '#3fa9c9', '#ffffff'],
  [looks.littleGirl, '#d6498a', '#ffd45e'],
  [girl, '#f2b62c', '#ee5f5b'],
];

/**
 * Drawn in a space 100 wide and about 214 high; whoever uses it does the scaling. The darker
 * outline lies under a slightly smaller body and is left as a rim. Each petal is the same ellipse,
 * 15 above the flower's middle at 50, 158, turned in steps of 72 degrees, and the round middle
 * comes later to cover the inner ends. The top is at about y 70, so a head drawn before the shell
 * stays visible above it.
 */
const Shell = ({ colour, petals }: { colour: string; petals: string }) => (
  <g>
    <path d="M33 76Q50 62 67 76q30 24 30 72 0 44-16 59-31 8-62 0Q3 192 3 148q0-48 30-72z" fill={darker(colour, 0.28)} />
    <path d="M34 77Q50 65 66 77q27 23 27 70 0 42-14 56-29 7-58 0Q7 189 7 147q0-47 27-70z" fill={colour} />
    <path d="M14 122q4-24 16-36" fill="none" stroke={lighter(colour, 0.5)} stroke-width="6" stroke-linecap="round" />
    <ellipse cx="50" cy="156" rx="30" ry="36" fill="#fff6e2" />
    <path d="M5 132q45 12 90 0" fill="none" stroke={darker(colour, 0.4)} stroke-width="3.5" />
    {[0, 72, 144, 216, 288].map(turn => (
      <ellipse
        cx="50"
        cy="143"
        rx="8"
        ry="11"
        fill={petals}
        stroke={darker(petals, 0.12)}
        transform={`rotate(${turn} 50 158)`}
      />
    ))}
    <circle cx="50" cy="158" r="7" fill={colour} />
    <path d="M38 78l12 7 12-7 3 11-15-4-15 4z" fill={petals} />
  </g>
);

/**
 * Makes pairs of image name and picture, which are spread into guests at the end. The place in the
 * list decides both name and size, so moving a row gives that woman another shell size as well.
 */
const women = nested.map(([look, colour, petals], index) => {
  // Levels count from 1, the list from 0. Everything below is drawn 214 high and scaled by the
  // height alone: a height of 428 would give a factor of 2 and put the middle, x 50, at 100. The
  // width therefore has to keep to about 100 for each 214 of height, or she stands off centre or
  // is cut.
  const [width, height] = nestedSize(index + 1);
  // The shell is drawn after the woman and hides her from the neck down. Her own shadow is off
  // because the shell is wider than she is and gets one of its own. Index 0 counts as false, so
  // just the outermost is shy and the others wink.
  const drawn = picture(
    width,
    height,
    <g transform={`scale(${height / 214})`}>
      <Shadow at={[50, 204]} radius={50} height={20} />
      <Person look={look} does={['behindBack', index ? 'wink' : 'shy']} height={202} at={[50, 208]} shadow={false} />
      <Shell colour={colour} petals={petals} />
    </g>,
  );
  // Without "as const" the pair would widen to a list of strings or pictures, and
  // Object.fromEntries would no longer check what goes into guests.
  return [`image/image/${nestedImage(index + 1)}`, drawn] as const;
});

// ---- three trees

const tree = (face: 'content' | 'nervous'): Motion => ({
  pose: { arms: [158, 14, 'open'], rightLeg: [62, -124], face },
});
/**
 * The look is spread first, so the clothes given here win over its own, while face and hair
 * remain. A new object is made and the shared look stays unchanged. Green above and brown below
 * make the crown and the stem.
 */
const leafy = (look: Look, colour: string): Look => ({
  ...look,
  clothes: 'tee',
  colour,
  trim: '#fff6e2',
  trousers: '#8a5a3c',
  shoes: '#6b452f',
});

/**
 * The herbs come after the people so that they lie in front of them. There are two for each tree,
 * set by hand around its x: 30 and 66 for the one at 48, 80 and 120 for the one at 100. Whoever
 * moves or resizes a person has to move that pair too.
 */
const yoga = picture(
  196,
  212,
  <g>
    <Person look={leafy(looks.boy, '#4fae62')} does={tree('content')} height={160} at={[48, 208]} shadow={false} />
    <Person look={leafy(looks.man, '#3c9460')} does={tree('nervous')} height={176} at={[100, 208]} shadow={false} />
    <Person look={leafy(looks.student, '#77b84a')} does={tree('content')} height={156} at={[152, 208]} shadow={false} />
    {(
      [
        [30, 34, -30],
        [66, 32, 24],
        [80, 14, -20],
        [120, 14, 26],
        [134, 38, -24],
        [170, 38, 30],
      ] as const
    ).map(([x, y, turn]) => (
      <Prop art="herb" at={[x, y]} size={38} turn={turn} />
    ))}
  </g>,
);

// ---- behind and under things

const underDesk = picture(
  170,
  124,
  <g>
    <Person look={looks.courier} does={['squat', 'coverMouth']} height={148} at={[46, 114]} />
    <Person look={looks.policeman} does={['squat', 'nervous']} height={148} at={[122, 114]} />
  </g>,
);

/**
 * They stand at y 204 to 210, far below the lower edge at 128, so the crop leaves just their upper
 * halves, as behind a window sill. The size of the crop repeats the size of the picture, and both
 * fit the 126 by 128 glass in the house.
 */
const outside = picture(
  126,
  128,
  <Cropped size={[126, 128]}>
    <Person look={looks.worker} does={['wave', 'glad']} height={190} at={[24, 204]} shadow={false} />
    <Person look={looks.cook} does={['clap', 'glad']} height={186} at={[104, 204]} shadow={false} />
    <Person look={looks.child} does={['wave', 'happy']} height={170} at={[64, 210]} shadow={false} />
  </Cropped>,
);

/**
 * Later ones cover earlier ones, so the tall stand at the back and the two children come last. At
 * 124 by 176 the picture fits into the wardrobe's opening of 132 by 184 with 4 to spare on each
 * side.
 */
const inWardrobe = picture(
  124,
  176,
  <Cropped size={[124, 176]}>
    <Person look={looks.doctor} does={['doubt', 'surprised']} height={178} at={[34, 184]} shadow={false} />
    <Person look={looks.thief} does={['hips', 'sly']} height={174} at={[90, 184]} shadow={false} />
    <Person look={looks.tenant} does={['coverMouth', 'glad']} height={136} at={[62, 186]} shadow={false} />
    <Person look={looks.littleGirl} does={['behindBack', 'wink']} height={104} at={[26, 176]} shadow={false} />
    <Person look={looks.child} does={['wave', 'happy']} height={104} at={[98, 176]} shadow={false} />
  </Cropped>,
);

/**
 * The heights fall from 172 to 156 to 122 in drawing order, so each head shows above or beside the
 * next one. The width of 96 stays within the doorway, which is 100 wide.
 */
const inToilet = picture(
  96,
  182,
  <Cropped size={[96, 182]}>
    <Person look={looks.boss} does={['folded', 'shocked']} height={172} at={[66, 178]} shadow={false} />
    <Person look={looks.sleeper} does={['coverNose', 'hurt']} height={156} at={[30, 180]} shadow={false} />
    <Person look={looks.patient} does="needy" height={122} at={[58, 182]} shadow={false} />
  </Cropped>,
);

/** Thirty under the floor, with hats on. */
const underFloor = picture(
  196,
  104,
  <Crowd count={30} columns={10} at={[14, 32]} size={23} step={[18, 30]} shift={6} hat />,
);

/** Thinks that he is wallpaper. */
const inDisguise = picture(
  104,
  204,
  <Person
    look={{ ...looks.thief, clothes: 'tracksuit', colour: '#3a3d4c', trim: '#ee5f5b' }}
    does={{ pose: { arms: [72, 84, 'open'], legs: [8, 0], face: 'nervous' } }}
    height={188}
    at={[52, 194]}
  />,
);

// ---- pictures of people count too

/** Twenty-one on one photo. */
const photo = picture(
  96,
  96,
  <g>
    <rect y="3" width="96" height="93" rx="6" fill="#b98a52" />
    <rect width="96" height="92" rx="6" fill="#fffdf6" />
    <rect x="6" y="6" width="84" height="62" rx="3" fill="#9fdcf2" />
    <path d="M6 50h84v15q0 3-3 3H9q-3 0-3-3z" fill="#8fca72" />
    <Crowd count={21} columns={7} at={[14, 22]} size={11.5} step={[11, 16]} shift={2} first={40} />
    <Letters at={[48, 79]} size={24} fill="#c93c56">
      21人
    </Letters>
  </g>,
);

/**
 * Each name shares its index with a whispered word further down, so both lists need the same
 * length; a name without a word would get an empty place. Rows are 60 apart from y 134, which puts
 * the seventh at 494 and leaves room for the total at 574. That total is plain text and does not
 * follow the list.
 */
const names = ['大姨', '二叔', '三姑', '四舅', '表姐', '堂妹', '老邻居'];
/** The address book. */
const contacts = picture(
  380,
  640,
  <g>
    <rect y="8" width="380" height="632" rx="44" fill="#1f2338" />
    <rect width="380" height="632" rx="44" fill="#39405f" />
    <rect x="16" y="18" width="348" height="596" rx="28" fill="#fffaf0" />
    <path d="M16 96V46q0-28 28-28h292q28 0 28 28v50z" fill="#4fae8f" />
    <Letters at={[190, 60]} size={38} fill="#fff">
      通讯录
    </Letters>
    {names.map((name, index) => (
      <g transform={`translate(0 ${134 + index * 60})`}>
        <circle cx="66" r="25" fill={['#ffe1a8', '#cfe8f7', '#f9cfd8'][index % 3]} />
        <Head at={[66, 0]} size={34} who={index} />
        <Letters at={[108, 0]} size={29} anchor="start">
          {name}
        </Letters>
        <Letters at={[342, 0]} size={25} anchor="end" fill="#a58a72">
          {['嘘！', '别出声', '我不在', '躲好了', '憋住笑', '快开灯', '蛋糕呢'][index]!}
        </Letters>
        <path d="M36 30h308" stroke="#efe2cc" stroke-width="3" />
      </g>
    ))}
    <Letters at={[190, 574]} size={31} fill="#c93c56">
      共有400位亲友
    </Letters>
  </g>,
);

/** A folder of the computer. */
const folder = picture(
  620,
  500,
  <g>
    <rect y="8" width="620" height="492" rx="22" fill={darker('#f2b62c', 0.35)} />
    <rect width="620" height="490" rx="22" fill="#f2b62c" />
    <circle cx="34" cy="30" r="10" fill="#ee5f5b" />
    <circle cx="64" cy="30" r="10" fill="#fff3c4" />
    <circle cx="94" cy="30" r="10" fill="#4fae62" />
    <Letters at={[310, 31]} size={32} fill="#5b3a29">
      文件夹：想来吃蛋糕的人
    </Letters>
    <rect x="14" y="60" width="592" height="416" rx="12" fill="#fffdf6" />
    {Array.from({ length: 40 }, (_, index) => {
      // Eight in a row, five rows: index 13 is column 5 of row 1, so x is 50 + 5 * 74 = 420 and y
      // is 100 + 70 = 170. The last row is at 380, above the line of text at 448. The number in
      // that text is written out and has to be changed together with the length.
      const [x, y] = [50 + (index % 8) * 74, 100 + Math.floor(index / 8) * 70];
      return (
        <g>
          <rect
            x={x - 30}
            y={y - 29}
            width="60"
            height="60"
            rx="10"
            fill={['#ffd9c4', '#cfe8f7', '#d8efc6', '#e6d6f7', '#ffeab0'][(index * 3) % 5]}
          />
          <Head at={[x, y + 3]} size={43} who={index + 70} />
        </g>
      );
    })}
    <Letters at={[310, 448]} size={28} fill="#c93c56">
      共40个人
    </Letters>
  </g>,
);

/** By the names under which they fly into the list. */
export const guests: Record<string, Picture> = {
  'image/image/role_03': yoga,
  'image/image/role_02': underDesk,
  'image/image/role-chuanghu': outside,
  'image/image/diban-role': underFloor,
  'image/image/role-guizi': inWardrobe,
  'image/image/role-cesuo': inToilet,
  'image/image/txl': contacts,
  'image/image/wj': folder,
  'image/image/ico/ico_9': photo,
  'image/image/role_05': inDisguise,
  ...Object.fromEntries(women),
};
