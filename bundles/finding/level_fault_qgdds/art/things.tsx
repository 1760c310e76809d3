/** What else is odd about the house, and what hides it. */
import { Cropped, darker, Letters, lighter, Person, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { door } from './door.tsx';

/** An oval with its hair on end. */
function bristles(x: number, y: number, width: number, height: number, count: number, long: number): string {
  const points = Array.from({ length: count * 2 }, (_, index) => {
    const angle = (index / count) * Math.PI;
    const out = index % 2 ? 0 : long;
    return `${(x + Math.cos(angle) * (width + out)).toFixed(1)} ${(y + Math.sin(angle) * (height + out)).toFixed(1)}`;
  });
  return `M${points.join('L')}z`;
}

const stroke = { fill: 'none', 'stroke-linecap': 'round' };

const fur = '#7d8aa6';

/** With its hair on end, or smooth again. */
const cat = (isAfraid: boolean): Picture => {
  const long = isAfraid ? 11 : 0;
  return picture(
    160,
    140,
    <g>
      <g stroke={darker(fur, 0.15)} stroke-width="12" stroke-linecap="round">
        <path d="M50 96l-6 36M68 100v32M100 100v32M116 94l8 38" />
      </g>
      <path d={bristles(134, 46, 8, 30, 13, long * 0.8)} fill={fur} transform="rotate(16 134 76)" />
      <path d={bristles(84, isAfraid ? 70 : 80, 44, isAfraid ? 34 : 26, 20, long)} fill={fur} />
      <path d={bristles(84, 82, 26, 12, 12, 0)} fill={lighter(fur, 0.45)} />
      <path d="M14 40L16 6l26 18zM66 40L64 6 38 24z" fill={fur} />
      <path d="M19 32l1-17 12 10zM61 32l-1-17-12 10z" fill="#f2a9a4" />
      <path d={bristles(40, 50, 29, 25, 16, long * 0.6)} fill={fur} />
      {isAfraid ? (
        <g>
          <circle cx="29" cy="44" r="10" fill="#ffe98a" />
          <circle cx="52" cy="44" r="10" fill="#ffe98a" />
          <circle cx="29" cy="44" r="3" fill="#2d2320" />
          <circle cx="52" cy="44" r="3" fill="#2d2320" />
          <path d="M30 60q10-6 20 0l-3 12q-7 5-14 0z" fill="#a52a32" />
          <path d="M32 60l3 6 3-7M42 59l3 7 3-6" fill="#fff" />
        </g>
      ) : (
        <g fill="none" stroke="#2d2320" stroke-width="3.4" stroke-linecap="round">
          <path d="M23 46q6-7 12 0M46 46q6-7 12 0M33 60q4 5 8 0 4 5 8 0" />
        </g>
      )}
      <path d="M12 54L0 50M12 60L1 62M69 54l12-4M69 60l11 2" stroke="#fff" stroke-width="2" opacity=".8" />
    </g>,
  );
};

const stone = '#a9aeb8';

/** Its back with the roof, and the ring of stones before it; between them somebody lives. */
const wellBack = picture(
  220,
  230,
  <g>
    <path d="M34 60h14v110H34zM172 60h14v110h-14z" fill="#8a5a38" />
    <path d="M34 60h5v110h-5zM172 60h5v110h-5z" fill="#b07b50" />
    <rect x="30" y="84" width="160" height="12" rx="6" fill="#9a6a48" />
    <path d="M110 88v54" stroke="#e3c99a" stroke-width="5" />
    <path d="M110 2L216 66H4z" fill="#4f6f8f" />
    <path d="M110 2L216 66h-34L110 18 38 66H4z" fill="#6f93b5" />
    <rect x="2" y="62" width="216" height="12" rx="6" fill="#3c5672" />
    <ellipse cx="110" cy="158" rx="92" ry="24" fill={lighter(stone, 0.25)} />
    <ellipse cx="110" cy="158" rx="74" ry="16" fill="#1f2a44" />
  </g>,
);
const wellFront = picture(
  220,
  90,
  <g>
    <path d="M18 18q92 46 184 0v46q-92 46-184 0z" fill={darker(stone, 0.16)} />
    <path d="M18 18q92 46 184 0v16q-92 46-184 0z" fill={lighter(stone, 0.3)} />
    <g stroke={darker(stone, 0.35)} stroke-width="3" fill="none">
      <path d="M18 50q92 46 184 0M58 44v18M110 53v18M162 44v18M36 58v16M84 68v16M136 68v16M184 58v16" />
    </g>
  </g>,
);

const petals = (x: number, y: number, r: number, colour: string) => (
  <g fill={colour}>
    {[0, 60, 120, 180, 240, 300].map(turn => (
      <ellipse cx={x} cy={y - r * 0.62} rx={r * 0.42} ry={r * 0.5} transform={`rotate(${turn} ${x} ${y})`} />
    ))}
    <circle cx={x} cy={y} r={r * 0.36} fill="#f2b84a" />
  </g>
);
const ring = (radius: number, count: number, r: number, colours: string[]) =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * Math.PI * 2;
    return petals(95 + Math.cos(angle) * radius, 92 + Math.sin(angle) * radius, r, colours[i % colours.length]!);
  });

/** "Welcome to your new home", says the ribbon. */
const wreath = picture(
  190,
  250,
  <g>
    <path d="M66 130L34 248M124 130l32 118M95 120v124" stroke="#8a5a38" stroke-width="9" stroke-linecap="round" />
    <circle cx="95" cy="92" r="88" fill="#4f8a55" />
    <circle cx="95" cy="92" r="80" fill="#67a86a" />
    {ring(68, 14, 21, ['#ffffff', '#fbe58a'])}
    {ring(38, 9, 19, ['#dcc8f2', '#ffffff', '#dcc8f2'])}
    <circle cx="95" cy="92" r="20" fill="#fffaf0" />
    <path d="M36 96h34v128l-17-12-17 12zM120 96h34v128l-17-12-17 12z" fill="#fffaf0" />
    <path d="M36 96h34v8H36zM120 96h34v8h-34z" fill="#d9d0c0" />
    {[...'搬家'].map((letter, i) => (
      <Letters at={[53, 128 + i * 34]} size={29}>
        {letter}
      </Letters>
    ))}
    {[...'走好'].map((letter, i) => (
      <Letters at={[137, 128 + i * 34]} size={29}>
        {letter}
      </Letters>
    ))}
  </g>,
);

const cloth = '#8d5fa8';
/** Sewn together from what was left. */
const dollBody = picture(
  90,
  84,
  <g>
    <path d="M30 60v16M60 60v16" stroke="#efe0c8" stroke-width="13" stroke-linecap="round" />
    <path d="M28 18L8 42M62 18l20 24" stroke="#efe0c8" stroke-width="11" stroke-linecap="round" />
    <path d="M30 4h30l16 58q-31 12-62 0z" fill={cloth} />
    <path d="M18 50q27 10 54 0l4 12q-31 12-62 0z" fill={lighter(cloth, 0.4)} />
    <path d="M36 24h18v16H36z" fill="#e8b84a" />
    <path d="M33 28h6M33 36h6M51 28h6M51 36h6" stroke="#3a2010" stroke-width="2" />
  </g>,
);
const dollHead = picture(
  84,
  84,
  <g>
    <path d="M6 40Q2 6 42 4t36 36l4 30-14-8-8 12-8-10H32l-8 10-8-12-14 8z" fill="#c9473f" />
    <circle cx="42" cy="44" r="30" fill="#f6ead6" />
    <path d="M12 38Q16 12 42 12t30 26q-12-12-18-14-4 8-10 10-4-8-8-10-14 4-24 14z" fill="#c9473f" />
    <circle cx="30" cy="45" r="9" fill="#2d2320" />
    <path d="M26 41l8 8M34 41l-8 8" stroke="#f6ead6" stroke-width="2.4" />
    <circle cx="55" cy="45" r="7" fill="#d8382f" />
    <circle cx="55" cy="45" r="3" fill="#fff0b8" />
    <path d="M26 60q16 12 32 0M30 58v8M38 61v8M46 61v8M54 58v8" fill="none" stroke="#2d2320" stroke-width="2.6" />
  </g>,
);

/** Paintings of the two that do all the work: as they would like it, and as it is. */
const framed = (colour: string, scene: Child): Picture =>
  picture(
    150,
    160,
    <g>
      <rect x="2" y="6" width="146" height="154" rx="8" fill="#3a2010" opacity=".22" />
      <rect width="150" height="156" rx="8" fill="#a8722e" />
      <rect width="150" height="151" rx="8" fill="#e3a63e" />
      <rect x="10" y="10" width="130" height="136" rx="4" fill="#8a5a24" />
      <rect x="15" y="15" width="120" height="126" fill={colour} />
      <Cropped at={[15, 15]} size={[120, 126]}>
        {scene}
      </Cropped>
    </g>,
  );

const meadow = (animal: 'cow' | 'horse') =>
  framed(
    '#a9ddf2',
    <g>
      <circle cx="112" cy="38" r="13" fill="#fff0a8" />
      <path d="M0 96q70-30 150 0v60H0z" fill="#8fca72" />
      <Prop art={animal} at={[74, 92]} size={88} />
    </g>,
  );

const onDuty = (animal: 'cow-face' | 'horse-face', colour: string) =>
  framed(
    '#453a7c',
    <g>
      <Person
        look={{
          build: 'stout',
          skin: '#c9a07c',
          hair: 'none',
          hairColour: '#000',
          clothes: 'uniform',
          colour,
          trim: '#2b2440',
        }}
        does="handsUp"
        height={230}
        at={[75, 254]}
        shadow={false}
      />
      <Prop art={animal} at={[75, 62]} size={78} />
    </g>,
  );

/** Its lower corner has come off. */
const luckySign = picture(
  110,
  110,
  <g>
    <defs>
      <clipPath id="stuck">
        <path d="M55 0l55 55-32 32-37 9L0 55z" />
      </clipPath>
    </defs>
    <g clip-path="url(#stuck)">
      <Prop art="lucky-sign" at={[55, 55]} size={110} />
    </g>
    <path d="M38 99l43-11-27-17z" fill="#3a1a18" opacity=".28" />
    <path d="M41 96l37-9-26-13z" fill="#fbe3d2" stroke="#c96a58" stroke-width="1.5" stroke-linejoin="round" />
  </g>,
);

/** The wall behind the lucky sign. In the right light there is something written on it. */
const paper = picture(
  116,
  116,
  <g>
    <path d="M58 2l56 56-56 56L2 58z" fill="#d9d2bd" />
    <path d="M58 8l50 50-50 50L8 58z" fill="#f6f0de" />
  </g>,
);
const writing = picture(
  76,
  76,
  <g>
    <Letters at={[38, 38]} size={64} fill="#22203c" edge="#bdfff2" edgeWidth={9}>
      奠
    </Letters>
  </g>,
);

const night = '#2b3147';
/** The black cat that walks by outside, from very near. */
const catFace = picture(
  360,
  320,
  <g>
    <path d="M40 150L52 6l104 70zM320 150L308 6 204 76z" fill={night} />
    <path d="M64 112l8-72 56 42zM296 112l-8-72-56 42z" fill="#8a6a86" />
    <path d="M180 52q156 0 156 138 0 124-156 124T24 190Q24 52 180 52z" fill={night} />
    <path d="M180 196q86 6 92 70-34 46-92 46t-92-46q6-64 92-70z" fill={lighter(night, 0.16)} />
    <circle cx="112" cy="168" r="46" fill="#ffe36b" />
    <circle cx="248" cy="168" r="46" fill="#ffe36b" />
    <circle cx="118" cy="172" r="25" fill="#1b1a2a" />
    <circle cx="242" cy="172" r="25" fill="#1b1a2a" />
    <circle cx="128" cy="160" r="9" fill="#fff" />
    <circle cx="252" cy="160" r="9" fill="#fff" />
    <path d="M164 218h32l-16 18z" fill="#f2a0a8" />
    <path d="M180 236v10q-14 20-34 8M180 246q14 20 34 8" {...stroke} stroke="#12141f" stroke-width="7" />
    <path d="M84 234L20 220M84 250l-62 10M276 234l64-14M276 250l62 10" {...stroke} stroke="#cfd6ea" stroke-width="4" />
  </g>,
);

export const things = {
  'image/cat-face': catFace,
  'image/cat-afraid': cat(true),
  'image/cat-calm': cat(false),
  'image/well-back': wellBack,
  'image/well-front': wellFront,
  'image/wreath': wreath,
  'image/doll-body': dollBody,
  'image/doll-head': dollHead,
  'image/cow': meadow('cow'),
  'image/cow-on-duty': onDuty('cow-face', '#5a6b8f'),
  'image/horse': meadow('horse'),
  'image/horse-on-duty': onDuty('horse-face', '#8f5a6b'),
  'image/lucky-sign': luckySign,
  'image/paper': paper,
  'image/writing': writing,
  ...door,
} satisfies Record<string, Picture>;
