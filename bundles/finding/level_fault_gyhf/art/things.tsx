/**
 * What is not right in the room, each thing twice: as the eye has it, which has to look closely, and as the glass shows it.
 */
import { Cropped, darker, Letters, Person, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { bride, groom } from './looks.ts';

// ---- double happiness

const red = '#d92f42';
const black = '#2b3040';

/** Left and right half of the sign, each with the colour that its foot has. */
const letter = (paper: string, rim: string, colour: string, feet: [string, string], more: Child = null) =>
  picture(
    170,
    170,
    <g>
      <defs>
        {feet.map((foot, i) => (
          <linearGradient id={`ink${i}`} x2="0" y2="1">
            <stop offset=".7" stop-color={colour} />
            <stop offset=".78" stop-color={foot} />
          </linearGradient>
        ))}
      </defs>
      <circle cx="85" cy="89" r="80" fill="#3a1420" opacity=".2" />
      <circle cx="85" cy="85" r="80" fill={rim} />
      <circle cx="85" cy="85" r="70" fill={paper} />
      <g transform="translate(85 87)">
        {[-27, 27].map((x, i) => (
          <g transform={`translate(${x} 0) scale(.58 1)`}>
            <Letters at={[0, 0]} size={96} fill={`url(#ink${i})`}>
              喜
            </Letters>
          </g>
        ))}
      </g>
      {more}
    </g>,
  );
/** Red for a wedding, and black for a funeral: that has begun to rise in one corner. */
const happiness = letter('#fff3cf', '#f2bd4e', red, [red, '#74142a']);
const sorrow = letter(
  '#eef2f6',
  '#aeb9c6',
  black,
  [black, black],
  <path
    d="M46 92q-8 14 0 16 8-2 0-16zM70 92q-8 14 0 16 8-2 0-16zM100 92q-8 14 0 16 8-2 0-16zM124 92q-8 14 0 16 8-2 0-16z"
    fill="#4aa9e8"
  />,
);

// ---- the wedding photo

const photoFrame = (colour: string, inside: Child) =>
  picture(
    150,
    156,
    <g>
      <rect x="3" y="30" width="146" height="124" rx="6" fill="#3a1420" opacity=".24" />
      <path d="M30 30L75 4l45 26" fill="none" stroke="#5a3020" stroke-width="4" />
      <circle cx="75" cy="6" r="6" fill="#f2d27a" />
      <rect x="1" y="26" width="146" height="124" rx="6" fill={darker(colour, 0.25)} />
      <rect x="1" y="26" width="146" height="119" rx="6" fill={colour} />
      {inside}
    </g>,
  );

/** Somebody has hung it the wrong way round. The back tells who ought to be on it. */
const photoBack = photoFrame(
  '#b98450',
  <g>
    <rect x="14" y="38" width="120" height="96" fill="#dcb483" />
    <path d="M14 38l120 96M134 38L14 134" stroke="#c79a66" stroke-width="4" />
    <rect x="31" y="43" width="86" height="86" rx="4" fill="#fff3d6" />
    <Cropped at={[36, 48]} size={[76, 52]}>
      <rect x="36" y="48" width="76" height="52" fill="#ffd0d2" />
      <Person look={groom} does={{ pose: { face: 'glad' } }} height={118} at={[57, 170]} shadow={false} />
      <Person look={bride} does={{ pose: { face: 'happy' } }} height={118} at={[92, 172]} shadow={false} />
    </Cropped>
    <Letters at={[74, 114]} size={23} fill="#c9303f">
      结婚照
    </Letters>
    {[
      [20, 44],
      [128, 44],
      [20, 128],
      [128, 128],
    ].map(([x, y]) => (
      <circle cx={x} cy={y} r="4" fill="#7a5030" />
    ))}
  </g>,
);

/** He has his arm around nobody. */
const photo = photoFrame(
  '#f2bd4e',
  <Cropped at={[12, 37]} size={[124, 97]}>
    <rect x="12" y="37" width="124" height="97" fill="#ffd0d2" />
    <path d="M12 134V96q62-30 124 0v38z" fill="#f7a6ae" />
    <Person
      look={groom}
      does={{ pose: { right: [70, 40, 'open'], face: 'glad' } }}
      height={190}
      at={[46, 226]}
      shadow={false}
    />
    <path
      d="M98 60a15 17 0 1 1-.1 0M82 98q16-8 32 0l10 40H72zM85 60l-3-15 9 6 7-9 7 9 9-6-3 15z"
      fill="#fff"
      fill-opacity=".75"
      stroke="#c9303f"
      stroke-width="3"
      stroke-dasharray="6 5"
    />
    <Letters at={[98, 77]} size={24} fill="#c9303f">
      ?
    </Letters>
  </Cropped>,
);

// ---- flowers

const Vase = () => (
  <g>
    <path d="M40 92h34q-4 16 8 28 12 18-4 36H36q-16-18-4-36 12-12 8-28z" fill="#2f6fa8" />
    <path d="M40 92h16q-8 30-14 42-4 12 2 22h-8q-16-18-4-36 12-12 8-28z" fill="#5fa3d8" />
    <path d="M36 90h42v8H36z" fill="#f2bd4e" />
  </g>
);
const stems = 'M57 96V40M52 96Q44 60 26 48M62 96Q72 62 90 50';

/** The flower that grows on the road to the other world. */
const SpiderLily = ({ at: [x, y], size }: { at: [number, number]; size: number }) => (
  <g transform={`translate(${x} ${y}) scale(${size})`} fill="none" stroke-linecap="round">
    {[-100, -68, -36, 0, 36, 68, 100].map(turn => (
      <g transform={`rotate(${turn})`}>
        <path d="M0 0q-3-22 7-30 9-4 9 5" stroke="#ff3b4a" stroke-width="7" />
        <path d="M0 0q-10-26-3-46" stroke="#ff8b7a" stroke-width="2.6" />
        <circle cx="-3" cy="-47" r="2.6" fill="#ffe08a" stroke="none" />
      </g>
    ))}
    <circle r="5" fill="#a3122c" stroke="none" />
  </g>
);
/** One of them is no rose. */
const roses = picture(
  116,
  160,
  <g>
    <path d={stems} fill="none" stroke="#3f9c57" stroke-width="5" />
    <SpiderLily at={[90, 56]} size={0.72} />
    <Prop art="rose" at={[26, 54]} size={64} turn={-24} />
    <Prop art="rose" at={[54, 42]} size={68} />
    <Vase />
  </g>,
);
const lilies = picture(
  116,
  160,
  <g>
    <path d={stems} fill="none" stroke="#4f7a4a" stroke-width="5" />
    <SpiderLily at={[26, 56]} size={0.72} />
    <SpiderLily at={[90, 58]} size={0.72} />
    <SpiderLily at={[57, 46]} size={0.9} />
    <Vase />
  </g>,
);

// ---- the mirror

const glass = (inside: Child) =>
  picture(
    134,
    218,
    <g>
      <defs>
        <clipPath id="glass">
          <ellipse cx="67" cy="109" rx="66" ry="108" />
        </clipPath>
      </defs>
      <g clip-path="url(#glass)">
        <rect width="134" height="218" fill="#bfe6ee" />
        {inside}
        <path d="M-10 90L96-30h26L-10 124zM-10 140L134-26v14L-10 158z" fill="#fff" opacity=".4" />
      </g>
    </g>,
  );
const Bed = () => (
  <g>
    <rect width="134" height="218" fill="#f0d49c" />
    <rect x="10" y="66" width="114" height="110" rx="12" fill="#8c4632" />
    <rect x="18" y="76" width="98" height="90" rx="8" fill="#b5694c" />
    <Prop art="pillow" at={[67, 140]} size={[112, 74]} colour="#ff9fb0" />
  </g>
);
const Blanket = () => (
  <g>
    <path d="M0 160q67-22 134 0v60H0z" fill="#36a99b" />
    <path d="M0 160q67-22 134 0v14q-67-22-134 0z" fill="#ffd9de" />
  </g>
);

/** It faces the head of the bed, where nobody lies; but the pillow has eyes. */
const dimMirror = glass(
  <g>
    <Bed />
    <path d="M44 168q0-42 23-42t23 42z" fill="#ffc0ca" />
    <circle cx="59" cy="141" r="3.6" fill="#2b2a3a" />
    <circle cx="75" cy="141" r="3.6" fill="#2b2a3a" />
    <Blanket />
    <rect width="134" height="218" fill="#bfe6ee" opacity=".62" />
  </g>,
);
const bedInMirror = glass(
  <g>
    <Bed />
    <Prop art="ghost" at={[67, 118]} size={70} />
    <Blanket />
  </g>,
);

// ---- marks

const handprint = picture(
  84,
  100,
  <g fill="#f4f7ff">
    <path d="M24 58q18-14 36 0 8 14 2 28-18 12-36 0-8-14-2-28z" />
    <g stroke="#f4f7ff" stroke-width="11" stroke-linecap="round">
      <path d="M27 52L20 22M37 48L35 12M48 48l3-34M58 53l9-26M64 70l13-12" />
    </g>
    <path d="M30 88v9M44 90v6" stroke="#f4f7ff" stroke-width="5" stroke-linecap="round" />
  </g>,
);

const fur = '#a65f3e';
const bruise = '#7d2f9a';

/** The library's bear, without its bow, and with more neck than is good for it. */
const strangled = (face: Child) =>
  picture(
    110,
    116,
    <g>
      <defs>
        <clipPath id="head">
          <path d="M0 0h110v38q-26 13-52 13T0 36z" />
        </clipPath>
      </defs>
      <Cropped at={[0, 66]} size={[110, 50]}>
        <Prop art="teddy-bear" at={[55, 58]} size={110} />
      </Cropped>
      <path d="M21 68q4-17 26-18 3-6 1-14h18q-2 8 1 14 20 1 22 18l-25 8H42z" fill={fur} />
      <path d="M48 43q9 4 18 0M47 50q10 4 20 0" fill="none" stroke={bruise} stroke-width="4.6" />
      <g transform="translate(0 -9)">
        <g clip-path="url(#head)">
          <Prop art="teddy-bear" at={[55, 58]} size={110} />
        </g>
        {face}
      </g>
    </g>,
  );
const bear = strangled(null);
const deadBear = strangled(
  <g>
    <path d="M41 25l9 9M50 25l-9 9M65 28l9 9M74 28l-9 9" stroke="#3a1420" stroke-width="4" stroke-linecap="round" />
    <path d="M52 49h10v7q-5 6-10 0z" fill="#ff7f8c" />
  </g>,
);

/** She is still far off. */
const coming = picture(
  40,
  70,
  <Person look={bride} does="wave" seconds={0.26} height={64} at={[18, 68]} shadow={false} />,
);
const waving = picture(
  130,
  210,
  <Person look={bride} does="wave" seconds={0.26} height={300} at={[56, 318]} shadow={false} />,
);

export const things = {
  'image/letter': happiness,
  'image/letter-odd': sorrow,
  'image/photo-back': photoBack,
  'image/photo': photo,
  'image/roses': roses,
  'image/lilies': lilies,
  'image/mirror': dimMirror,
  'image/mirror-odd': bedInMirror,
  'image/handprint': handprint,
  'image/bear': bear,
  'image/bear-odd': deadBear,
  'image/coming': coming,
  'image/waving': waving,
} satisfies Record<string, Picture>;
