/** What the passengers show, and what they have on them. */
import { darker, Letters, type Look, type Picture, Portrait, Prop, picture, prop } from '#art';
import { lady, rider, traveller, wanted } from './looks.ts';

interface CardProps {
  name: string;
  look: Look;
  sex: string;
  ground?: string;
}

const card = ({ name, look, sex, ground = '#bcd4ea' }: CardProps) =>
  picture(
    220,
    136,
    <g>
      <rect x="4" y="6" width="216" height="130" rx="12" fill="#1a0e16" opacity=".25" />
      <rect width="214" height="130" rx="12" fill="#e9f4f2" />
      <path d="M0 92q60-24 110 0t104-8v34q0 12-12 12H12q-12 0-12-12z" fill="#b9dcd6" />
      <Letters at={[14, 30]} size={21} fill="#5f7f8c" anchor="start">
        姓名
      </Letters>
      <Letters at={[62, 30]} size={25} anchor="start">
        {name}
      </Letters>
      <Letters at={[14, 66]} size={21} fill="#5f7f8c" anchor="start">
        性别
      </Letters>
      <Letters at={[62, 66]} size={25} anchor="start">
        {sex}
      </Letters>
      <path d="M14 106h112" stroke="#5f7f8c" stroke-width="6" stroke-dasharray="9 5" />
      <Portrait look={look} at={[172, 66]} size={76} ground={ground} />
    </g>,
  );

const bandAid = picture(54, 26, <Prop art="adhesive-bandage" at={[27, 13]} size={[54, 54]} turn={45} />);

const chain = (colour: string, opacity = 1) =>
  picture(
    130,
    84,
    <g fill="none" stroke-linecap="round" opacity={opacity}>
      <path d="M12 6q6 66 53 66t53-66" stroke={darker(colour, 0.25)} stroke-width="11" />
      <path d="M12 6q6 66 53 66t53-66" stroke={colour} stroke-width="7" stroke-dasharray="9 5" />
    </g>,
  );

/** Where the sun has not been for years: skin, with more skin around it, and no collar. */
const paleMark = picture(
  104,
  40,
  <path d="M19 13q10 12 33 12t33-12" fill="none" stroke="#fff0e2" stroke-width="9" stroke-linecap="round" />,
);

const scar = picture(
  34,
  70,
  <path
    d="M20 3q-11 30-6 64M7 20l17 4M5 36l17 3M6 52l16 2"
    fill="none"
    stroke="#a8604a"
    stroke-width="5.5"
    stroke-linecap="round"
  />,
);

/** Several, thin and grey: a single thick one looks like a ribbon. */
const strands = 'M14 6c26 22 4 46 20 66s14 18 10 32M22 4c26 26 8 44 22 64s12 20 8 30M8 14c20 20 2 42 16 62s16 16 14 30';

const hairs = picture(
  70,
  110,
  <g fill="none" stroke-linecap="round">
    <path d={strands} stroke="#6f6a72" stroke-width="5" />
    <path d={strands} stroke="#f4f4f8" stroke-width="2.8" />
  </g>,
);

const gauze = picture(
  76,
  64,
  <g>
    <rect x="4" y="6" width="68" height="52" rx="16" fill="#d9d2c4" />
    <rect x="4" y="4" width="68" height="50" rx="16" fill="#fffaf0" />
    <path d="M6 20h64M8 36h62" stroke="#d9d2c4" stroke-width="5" />
  </g>,
);

const ashtray = picture(
  120,
  80,
  <g>
    <ellipse cx="60" cy="46" rx="56" ry="30" fill="#6f93a6" />
    <ellipse cx="60" cy="36" rx="56" ry="28" fill="#b9dbe8" />
    <ellipse cx="60" cy="36" rx="38" ry="17" fill="#5f7f90" />
    <path d="M14 28l14 8M106 28l-14 8" stroke="#e9f6fb" stroke-width="9" stroke-linecap="round" />
  </g>,
);

/** A warm dish, he says. */
const boxBack = picture(
  190,
  150,
  <g>
    <path d="M10 40h170v106q0 4-6 4H16q-6 0-6-4z" fill="#c98a1c" />
    <path d="M20 44h150v40H20z" fill="#5b3a10" />
  </g>,
);
const boxFront = picture(
  190,
  110,
  <g>
    <path d="M6 0h178v96q0 12-12 12H18Q6 108 6 96z" fill="#ffc531" />
    <path d="M6 0h178v12H6z" fill="#ffdf85" />
    <Letters at={[95, 62]} size={42} fill="#33405a">
      外卖
    </Letters>
  </g>,
);
const boxLid = picture(
  200,
  46,
  <g>
    <rect y="4" width="200" height="42" rx="12" fill="#d99a1c" />
    <rect width="200" height="36" rx="12" fill="#ffd35c" />
    <rect x="76" y="10" width="48" height="12" rx="6" fill="#d99a1c" />
  </g>,
);

const cards = {
  'image/card-rider': card({ name: '徐小飞', look: { ...rider, hat: undefined }, sex: '男' }),
  'image/card-traveller': card({ name: '王大宝', look: { ...wanted, colour: traveller.colour }, sex: '男' }),
  'image/card-lady': card({ name: '林美丽', look: lady, sex: '女', ground: '#f6c9d8' }),
} satisfies Record<string, Picture>;

export const things = {
  ...cards,
  'image/band-aid': bandAid,
  'image/gold-chain': chain('#ffc93c'),
  'image/pale-mark': paleMark,
  'image/scar': scar,
  'image/white-hairs': hairs,
  'image/gauze': gauze,
  'image/ashtray': ashtray,
  'image/box-back': boxBack,
  'image/box-front': boxFront,
  'image/box-lid': boxLid,
} satisfies Record<string, Picture>;

const bust = (look: Look, ground: string) =>
  picture(80, 80, <Portrait look={look} at={[40, 40]} size={78} ground={ground} />);

const onDark = ({ width, height, drawing }: Picture) => {
  const side = Math.max(width, height);
  return picture(
    side,
    side,
    <g>
      <circle cx={side / 2} cy={side / 2} r={side / 2} fill="#8a5f7a" />
      <g transform={`translate(${(side - width) / 2} ${(side - height) / 2})`}>{drawing}</g>
    </g>,
  );
};

/** In the order of the clues. */
export const clueIcons: Picture[] = [
  bust(rider, '#9db4d6'),
  bandAid,
  things['image/gold-chain'],
  cards['image/card-rider'],
  ashtray,
  prop('spray-paint'),
  cards['image/card-traveller'],
  bust({ ...wanted, beard: undefined }, '#c9d8b4'),
  scar,
  bust(traveller, '#f2d3a0'),
  prop('razor'),
  prop('sunglasses'),
  onDark(hairs),
  gauze,
  onDark(paleMark),
];
