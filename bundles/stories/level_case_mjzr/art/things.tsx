/** What gives two people away, and what the list shows of it. */
import { darker, icon, type Look, Person, type Picture, Portrait, picture, prop } from '#art';
import { partnerBefore, wanted } from './looks.ts';

const white = '#fbf8ef';
const rope = '#c99a5b';

const gauze = picture(
  80,
  62,
  <g>
    <path d="M2 4l14 14M78 4L64 18M2 58l14-14M78 58L64 44" stroke="#e8cfa6" stroke-width="10" stroke-linecap="round" />
    <rect x="8" y="8" width="64" height="48" rx="9" fill={darker(white, 0.16)} />
    <rect x="8" y="5" width="64" height="48" rx="9" fill={white} />
    <path d="M8 17h64M8 29h64M8 41h64M24 5v48M40 5v48M56 5v48" stroke="#d6cfbd" stroke-width="2.5" />
  </g>,
);

/** Wound around a hand. */
const bandage = picture(
  58,
  54,
  <g>
    <rect x="4" y="4" width="50" height="44" rx="18" fill={white} />
    <path d="M5 16q24 10 48-4M4 28q24 12 50-2M8 40q20 8 42-2" fill="none" stroke="#cfc6b2" stroke-width="3.5" />
    <path d="M46 38l10 14-16-4z" fill={darker(white, 0.1)} />
  </g>,
);

const Coil = () => (
  <g fill="none" stroke-linecap="round">
    {[34, 26, 18].map(radius => (
      <g>
        <ellipse cx="44" cy="50" rx={radius} ry={radius * 1.15} stroke={darker(rope, 0.34)} stroke-width="11" />
        <ellipse cx="44" cy="50" rx={radius} ry={radius * 1.15} stroke={rope} stroke-width="7" />
      </g>
    ))}
    <path d="M44 10v26" stroke={darker(rope, 0.34)} stroke-width="15" />
    <path d="M44 10v26" stroke="#e2b878" stroke-width="10" />
  </g>
);
const coil = picture(88, 96, <Coil />);

const belt = picture(
  190,
  64,
  <g fill="none" stroke-linecap="round">
    <path d="M8 18q87 22 174 0" stroke={darker(rope, 0.34)} stroke-width="17" />
    <path d="M8 18q87 22 174 0" stroke={rope} stroke-width="12" stroke-dasharray="9 5" />
    <path
      d="M95 28q-34 30-42 2 30-12 42 0 34 28 42 0-30-10-42 0M95 28l-14 30M95 28l16 30"
      stroke={darker(rope, 0.34)}
      stroke-width="13"
    />
    <path
      d="M95 28q-34 30-42 2 30-12 42 0 34 28 42 0-30-10-42 0M95 28l-14 30M95 28l16 30"
      stroke="#e2b878"
      stroke-width="8"
    />
  </g>,
);

/** Whoever had it taped over did not want to be read. */
const plate = picture(
  92,
  40,
  <g>
    <rect width="92" height="38" rx="6" fill="#2c62c9" />
    <rect x="4" y="4" width="84" height="30" rx="4" fill="none" stroke="#fff" stroke-width="2.5" />
    <path d="M14 -2l66 4 4 34-70 4z" fill="#d9b98a" />
    <path d="M10 2l20 6M64 34l22 4" stroke="#f4ead2" stroke-width="9" opacity=".9" />
  </g>,
);

const scar = picture(
  30,
  62,
  <path
    d="M18 2q-10 26-6 58M6 16l16 4M4 30l16 3M4 44l15 2"
    fill="none"
    stroke="#a8705a"
    stroke-width="4.5"
    stroke-linecap="round"
  />,
);

const strand = picture(
  64,
  92,
  <path
    d="M8 4c26 12 8 38 22 54s20 16 14 32M20 2c22 20 6 36 18 50"
    fill="none"
    stroke="#6b2f1d"
    stroke-width="5"
    stroke-linecap="round"
  />,
);

const powder = picture(
  110,
  70,
  <g fill="#ffffff">
    <ellipse cx="54" cy="34" rx="40" ry="19" opacity=".85" />
    <ellipse cx="30" cy="44" rx="24" ry="14" />
    <ellipse cx="80" cy="28" rx="22" ry="13" />
    {[
      [8, 20],
      [100, 50],
      [62, 62],
      [40, 10],
      [92, 8],
    ].map(([x, y]) => (
      <circle cx={x} cy={y} r="4.5" />
    ))}
  </g>,
);

/** Between two buttons that hold on with their last strength. */
const gap = picture(
  70,
  104,
  <g>
    <path
      d="M35 6q22 20 0 44-22-24 0-44zM35 54q22 20 0 44-22-24 0-44z"
      fill="#f7efe0"
      stroke="#3c5f99"
      stroke-width="4"
    />
    {[6, 52, 98].map(y => (
      <circle cx="35" cy={y} r="6" fill="#24355f" />
    ))}
    <path d="M4 30l14 4M4 74l14-2M66 30l-14 4M66 74l-14-2" stroke="#3c5f99" stroke-width="4" stroke-linecap="round" />
  </g>,
);

export const marks = {
  'image/gauze': gauze,
  'image/bandage': bandage,
  'image/coil': coil,
  'image/belt': belt,
  'image/plate': plate,
  'image/scar': scar,
  'image/strand': strand,
  'image/powder': powder,
  'image/gap': gap,
} satisfies Record<string, Picture>;

const bust = (look: Look) => picture(80, 80, <Portrait look={look} at={[40, 40]} size={78} ground="#9db4d6" />);
const raincoat = picture(80, 80, <Person look={wanted} does={['stand']} height={120} at={[40, 104]} shadow={false} />);
const face = picture(
  80,
  80,
  <Portrait look={{ ...wanted, glasses: undefined }} at={[40, 40]} size={78} ground="#e79b8e">
    <path
      d="M14-14q-8 14-4 30M6-6l12 3M6 4l11 2"
      fill="none"
      stroke="#a8705a"
      stroke-width="4"
      stroke-linecap="round"
    />
  </Portrait>,
);

const onDark = ({ width, height, drawing }: Picture) =>
  picture(
    width,
    width,
    <g>
      <circle cx={width / 2} cy={width / 2} r={width / 2} fill="#5f8fd6" />
      <g transform={`translate(0 ${(width - height) / 2})`}>{drawing}</g>
    </g>,
  );

/** In the order of the clues. */
const pictures: Picture[] = [
  bandage,
  coil,
  raincoat,
  plate,
  bust(partnerBefore),
  face,
  prop('spray-can'),
  strand,
  raincoat,
  prop('sunglasses'),
  coil,
  onDark(powder),
  gauze,
  gap,
  belt,
  bust(wanted),
];

export const icons = Object.fromEntries(pictures.map((thing, index) => [`icon/${index + 1}`, icon(thing)]));
