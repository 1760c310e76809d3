/** What stands in the cabin, and what the cold makes of it. */
import { darker, lighter, type Picture, Prop, picture, Shadow } from '#art';

const clay = '#b5693f';
const iron = '#4c5068';

const Potato = ({ colour }: { colour: string }) => (
  <g>
    <path d="M6 52Q14 14 60 10t62 34q-8 44-62 46T6 52z" fill={darker(colour, 0.28)} />
    <path d="M6 48Q14 10 60 8t62 34q-10 40-62 42T6 48z" fill={colour} />
    <path d="M28 34q18-16 44-14" fill="none" stroke={lighter(colour, 0.4)} stroke-width="7" stroke-linecap="round" />
    <path
      d="M44 58l12 4M76 48l12-3M66 70l10-1M24 52l7 2"
      stroke={darker(colour, 0.35)}
      stroke-width="5"
      stroke-linecap="round"
    />
  </g>
);
const raw = '#b8466f';

/** Somebody has painted on it what is inside. */
const jar = picture(
  150,
  180,
  <g>
    <path d="M40 30Q4 60 10 110t40 66h50q34-16 40-66t-30-80z" fill={darker(clay, 0.26)} />
    <path d="M40 28Q4 58 10 106t40 64h50q34-16 40-64t-30-78z" fill={clay} />
    <path d="M32 62q-12 26-4 62" fill="none" stroke={lighter(clay, 0.4)} stroke-width="9" stroke-linecap="round" />
    <path d="M36 34q39 14 78 0l8-18q-47-18-94 0z" fill="#c8434b" />
    <path d="M34 34q41 14 82 0" fill="none" stroke="#f0c072" stroke-width="7" />
    <rect x="46" y="68" width="64" height="64" rx="6" fill="#fff0d2" transform="rotate(3 78 100)" />
    <g transform="translate(52 80) scale(.42)">
      <Potato colour={raw} />
    </g>
  </g>,
);

const brokenJar = picture(
  190,
  96,
  <g>
    <Shadow at={[95, 84]} radius={92} />
    <path d="M22 86l6-44 24 12 14-26 22 30 18-18 22 30 26-10 14 26z" fill="#f0c49a" />
    <path d="M16 86l2-36 22 18 12-8 10 26zM116 86l12-28 22 4 24-14 6 38z" fill={clay} />
    <path d="M18 50l22 18 12-8M128 58l22 4 24-14" fill="none" stroke={lighter(clay, 0.5)} stroke-width="5" />
    <path d="M58 86l10-16 24 16zM96 86l14-12 8 12z" fill={lighter(clay, 0.2)} />
    <path d="M128 22l24-12 10 20-22 8z" fill="#c8434b" />
  </g>,
);

const toilet = picture(
  150,
  216,
  <g>
    <Prop art="toilet-lid" at={[75, 58]} />
    <g transform="translate(10 26)">
      <Prop art="toilet" at={[65, 95]} />
    </g>
  </g>,
);

/** Hangs over the logs. */
const pot = picture(
  124,
  120,
  <g>
    <path d="M62 0v22M26 58Q30 20 62 20t36 38" fill="none" stroke={darker(iron, 0.2)} stroke-width="7" />
    <path d="M8 62h108l-10 42q-44 26-88 0z" fill={darker(iron, 0.3)} />
    <path d="M10 58h104l-10 40q-42 24-84 0z" fill={iron} />
    <path d="M22 72q2 18 10 26" fill="none" stroke={lighter(iron, 0.35)} stroke-width="7" stroke-linecap="round" />
    <rect x="2" y="52" width="120" height="14" rx="7" fill={lighter(iron, 0.16)} />
  </g>,
);

const puddle = (colour: string) =>
  picture(
    260,
    64,
    <g>
      <path d="M8 36Q20 8 78 12 130-4 180 10q70-2 74 26-8 26-84 22-54 12-96 0Q12 60 8 36z" fill={colour} />
      <path
        d="M44 28q26-10 60-8M170 24q26-2 42 8"
        stroke={lighter(colour, 0.7)}
        stroke-width="6"
        stroke-linecap="round"
        fill="none"
      />
    </g>,
  );

/** Fallen through the roof, on the rug. */
const drift = picture(
  300,
  86,
  <g>
    <path d="M4 70Q20 30 70 36 104-2 152 10q44-14 78 22 54-2 66 38-62 26-146 14-92 12-146-14z" fill="#bcd6f2" />
    <path d="M10 62Q26 28 72 34 106-2 152 8q42-12 76 22 48 0 62 32-66 18-140 10-86 10-140-10z" fill="#f7fbff" />
  </g>,
);

const snowCap = picture(
  130,
  56,
  <g>
    <path
      d="M4 46Q-2 22 24 20 40-4 68 4q28-8 40 16 24 4 18 26-10 12-20 0-12 12-24 0-12 12-24 0-12 12-24 0-14 12-30 0z"
      fill="#b9d5f3"
    />
    <path d="M6 40Q2 20 26 18 42-2 68 4q26-6 38 15 20 4 18 21-58-14-118 0z" fill="#fff" />
  </g>,
);

const ice = picture(
  260,
  460,
  <g>
    <path d="M14 40L60 8l150 4 36 40 6 360-44 40-168-2-34-44z" fill="#9ed3f7" opacity=".62" />
    <path
      d="M14 40l48 16 148-8 36 4M62 56L44 450M210 48l-2 404"
      fill="none"
      stroke="#fff"
      stroke-width="6"
      opacity=".7"
    />
    <path d="M84 90l-16 120M104 84l-8 64M182 300l-14 110" stroke="#fff" stroke-width="11" stroke-linecap="round" />
  </g>,
);

/** Torn off, and pasted on with good will. */
const sheet = picture(
  220,
  124,
  <g>
    <path d="M6 14l204-8 4 104-30-8-26 14-30-12-30 14-28-10-30 12-28-8z" fill="#d5cdbf" />
    <path d="M6 8l204-6 4 102-30-8-26 14-30-12-30 14-28-10-30 12-28-8z" fill="#fffaf0" />
    <path d="M8 38l204-4M10 70l202-4" stroke="#e4dccb" stroke-width="4" stroke-dasharray="12 10" />
  </g>,
);

const boards = picture(
  120,
  116,
  <g>
    <Prop art="nailed-board" at={[60, 34]} size={120} turn={-8} />
    <Prop art="nailed-board" at={[60, 62]} size={120} turn={6} />
    <Prop art="nailed-board" at={[60, 90]} size={120} turn={-3} />
  </g>,
);

export const things: Record<string, Picture> = {
  'image/boards': boards,
  'image/jar': jar,
  'image/broken-jar': brokenJar,
  'image/raw-potato': picture(128, 96, <Potato colour={raw} />),
  'image/toilet': toilet,
  'image/pot': pot,
  'image/puddle': puddle('#6fbfe8'),
  'image/accident': puddle('#f5d95c'),
  'image/drift': drift,
  'image/snow-cap': snowCap,
  'image/ice': ice,
  'image/sheet': sheet,
};
