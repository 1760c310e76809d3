/** The small things, worth a lot or nothing. */
import { Card, Cropped, Letters, Person, type Picture, Prop, picture } from '#art';
import { headline } from '../lines.ts';
import { mother, son } from './people.ts';

const gold = { light: '#fff0a8', plain: '#f6c445', dark: '#b9781f' };

const console_ = picture(
  126,
  76,
  <g>
    <path d="M4 62Q60 74 122 62v8q-60 10-118 0z" fill="#2a1020" opacity=".25" />
    <path d="M14 18h98v40H14z" fill="#1c1c2b" />
    <path d="M2 14Q60-4 124 14v12Q60 12 2 26z" fill="#ffffff" />
    <path d="M2 50q60 14 122 0v13Q60 76 2 63z" fill="#e6ebf5" />
    <path d="M18 30h90" stroke="#4fb4ff" stroke-width="5" />
    <path d="M40 43h14M47 36v14" stroke="#8f97b3" stroke-width="5" stroke-linecap="round" />
    <circle cx="80" cy="42" r="5" fill="#ee5f5b" />
    <circle cx="94" cy="42" r="5" fill="#5cc46a" />
  </g>,
);

const lighter_ = picture(
  54,
  118,
  <g>
    <path d="M24 0q18 16 14 28-3 8-12 8t-12-9q-1-9 6-14 5-5 4-13z" fill="#ff9f2e" />
    <path d="M26 14q8 8 6 15-2 5-6 5t-7-5q0-5 4-8 3-3 3-7z" fill="#ffe27a" />
    <rect x="10" y="36" width="26" height="20" rx="4" fill="#c9ced9" />
    <circle cx="41" cy="44" r="9" fill="#5d6478" />
    <circle cx="41" cy="44" r="4" fill="#9aa1b3" />
    <rect x="8" y="54" width="38" height="60" rx="7" fill="#3fbf6a" />
    <path d="M12 78h30v32q0 2-4 2H16q-4 0-4-3z" fill="#7fe09b" />
    <rect x="13" y="58" width="6" height="16" rx="3" fill="#fff" opacity=".5" />
    <Letters at={[27, 95]} size={17} fill="#1f7a41">
      15元
    </Letters>
  </g>,
);

const card = picture(
  104,
  78,
  <g>
    <g transform="rotate(-8 52 40)">
      <rect x="4" y="12" width="94" height="58" rx="8" fill="#2f62ad" />
      <rect x="4" y="10" width="94" height="57" rx="8" fill="#4f8fe0" />
      <rect x="4" y="20" width="94" height="11" fill="#27406f" />
      <rect x="12" y="42" width="20" height="15" rx="3" fill={gold.plain} />
    </g>
    <g transform="rotate(6 70 52)">
      <rect x="40" y="36" width="62" height="36" fill="#fff3a0" />
      <Letters at={[71, 54]} size={21} fill="#d8382f">
        剩10元
      </Letters>
    </g>
  </g>,
);

const deed = picture(
  80,
  104,
  <g>
    <rect x="3" y="4" width="77" height="100" rx="5" fill="#7d1623" />
    <rect width="76" height="99" rx="5" fill="#c62f3b" />
    <rect x="7" y="7" width="62" height="85" rx="3" fill="none" stroke={gold.plain} stroke-width="3" />
    <circle cx="38" cy="32" r="13" fill={gold.plain} />
    <Letters at={[38, 64]} size={22} fill={gold.light}>
      房产证
    </Letters>
  </g>,
);

const necklace = picture(
  118,
  84,
  <g fill="none" stroke-linecap="round">
    <path d="M10 6Q18 58 59 60 100 58 108 6" stroke={gold.dark} stroke-width="16" />
    <path d="M10 5Q18 55 59 57 100 55 108 5" stroke={gold.plain} stroke-width="12" stroke-dasharray="1 13" />
    <path d="M10 5Q18 55 59 57 100 55 108 5" stroke={gold.light} stroke-width="5" stroke-dasharray="1 13" />
    <circle cx="59" cy="64" r="17" fill={gold.plain} stroke={gold.dark} stroke-width="4" />
    <Letters at={[59, 64]} size={22} fill="#9a4f10">
      福
    </Letters>
  </g>,
);

/** A smile worth two hundred thousand. */
const teeth = picture(
  62,
  36,
  <g>
    <path d="M2 6Q31-2 60 6 56 34 31 34 6 34 2 6z" fill="#7a1f2c" />
    <path d="M5 7Q31 0 57 7 55 20 31 20 7 20 5 7z" fill={gold.plain} />
    <path d="M9 22q22 4 44 0-6 10-22 10T9 22z" fill={gold.plain} />
    <path d="M18 3v16M31 2v18M44 3v16M24 23v9M38 23v9" stroke={gold.dark} stroke-width="3" />
    <path d="M10 8q8-3 14-3" stroke={gold.light} stroke-width="4" stroke-linecap="round" fill="none" />
  </g>,
);
const gap = picture(
  62,
  36,
  <g>
    <path d="M4 10Q31 2 58 10 54 32 31 32 8 32 4 10z" fill="#6b1524" />
    <path d="M16 26q15-10 30 0-6 6-15 6t-15-6z" fill="#f08a93" />
    <path d="M36 6h11v11q-6 4-11 0z" fill="#fff8e2" />
  </g>,
);
const sparkle = picture(40, 40, <path d="M20 0q2 18 20 20-18 2-20 20Q18 22 0 20 18 18 20 0z" fill="#fffbe0" />);

/** Pointed above, with the seam between its halves and wrinkles that run towards it. */
const Shell = ({ colour, line }: { colour: string; line: string }) => (
  <g stroke-linecap="round" stroke-linejoin="round">
    <path
      d="M48 1q7 8 18 11 20 7 23 28 3 16-2 28-8 22-39 24-31-2-39-24-5-12-2-28 3-21 23-28 11-3 18-11z"
      fill={colour}
      stroke={line}
      stroke-width="5"
    />
    <g fill="none" stroke={line} stroke-width="4.5">
      <path d="M34 20q-4 12-14 13M36 34q-6 10-22 12M18 60q10-10 18-6M36 66q-4 10-14 10M27 48q6 2 9-4M24 26q4 6 10 2" />
      <path d="M62 20q4 12 14 13M60 34q6 10 22 12M78 60q-10-10-18-6M60 66q4 10 14 10M69 48q-6 2-9-4M72 26q-4 6-10 2" />
    </g>
    <path d="M48 4q-7 12-2 24t-1 24 1 20 2 18q7-8 4-20t0-20 1-24-5-22z" fill={colour} stroke={line} stroke-width="4" />
  </g>
);
/** Nobody has cleaned it for two hundred years. */
const walnut = picture(
  96,
  96,
  <g>
    <Shell colour="#8a6a4c" line="#5c4330" />
    <path d="M14 60q14-12 26 2t24-2 22 4q-8 22-38 22T14 60z" fill="#4b3b30" opacity=".75" />
    <path
      d="M22 26q12-10 20 0M60 24q8-6 14 4"
      stroke="#4b3b30"
      stroke-width="9"
      stroke-linecap="round"
      fill="none"
      opacity=".6"
    />
    <path d="M66 40q1 9 10 10-9 1-10 10-1-9-10-10 9-1 10-10z" fill={gold.plain} />
  </g>,
);
const antique = picture(
  96,
  96,
  <g>
    <Shell colour="#e08a35" line="#8f4512" />
    <path d="M22 30Q30 16 46 14" stroke="#fff3c0" stroke-width="8" stroke-linecap="round" fill="none" />
    <circle cx="48" cy="48" r="19" fill={gold.plain} stroke="#8f4512" stroke-width="4" />
    <Letters at={[48, 48]} size={26} fill="#8f2a12">
      御
    </Letters>
  </g>,
);

const curl = (turn: number) => (
  <ellipse cx="48" cy="44" rx="38" ry="20" transform={`rotate(${turn} 48 44)`} fill="none" />
);
const wireBall = picture(
  96,
  88,
  <g>
    <ellipse cx="48" cy="45" rx="42" ry="37" fill="#8b93a5" />
    <g stroke="#dfe5ef" stroke-width="5">
      {curl(0)}
      {curl(36)}
      {curl(72)}
      {curl(108)}
      {curl(144)}
    </g>
    <g stroke="#626b80" stroke-width="3">
      {curl(18)}
      {curl(90)}
      {curl(126)}
    </g>
  </g>,
);

const cup = picture(
  72,
  96,
  <g>
    <path d="M4 6h64l-7 82q-1 6-8 6H19q-7 0-8-6z" fill="#e8f7ff" opacity=".85" />
    <path d="M8 26h56l-5 60q-1 4-6 4H19q-5 0-6-4z" fill="#5fbdf0" />
    <ellipse cx="36" cy="27" rx="28" ry="6" fill="#a5dcf8" />
    <path d="M16 16l4 62" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".8" />
    <path d="M4 6h64" stroke="#fff" stroke-width="6" stroke-linecap="round" />
  </g>,
);
const drop = (x: number, y: number, turn: number, size: number) => (
  <path d="M0-30q18 26 0 36-18-10 0-36z" transform={`translate(${x} ${y}) rotate(${turn}) scale(${size})`} />
);
const splash = picture(
  220,
  200,
  <g>
    <g fill="#4fb1ea">
      <path d="M28 112q-8-40 22-42 6-38 42-26 26-34 52-2 40-8 36 30 30 14 6 46-10 36-48 26-22 32-50 8-46 12-60-40z" />
      {drop(24, 48, -40, 1)}
      {drop(110, 26, 4, 1.1)}
      {drop(196, 52, 44, 1)}
      {drop(204, 134, 110, 0.8)}
      {drop(16, 150, -110, 0.8)}
    </g>
    <path d="M54 108q2-26 26-22 8-26 34-12 20-18 32 6 26 0 18 24 6 26-28 24-20 18-40 2-34 8-42-22z" fill="#bfe8fc" />
  </g>,
);

const switchOff = picture(80, 96, <Switch />);
const switchOn = picture(80, 96, <Switch on />);
function Switch({ on }: { on?: boolean }) {
  return (
    <g>
      <Card size={[76, 90]} radius={12} fill="#fffaf0" />
      <rect x="15" y="13" width="46" height="64" rx="8" fill="#cfc6bb" />
      <rect x="17" y={on ? 15 : 43} width="42" height="32" rx="6" fill="#fff" />
      <circle cx="38" cy={on ? 62 : 28} r="7" fill={on ? '#5cc46a' : '#ee5f5b'} />
    </g>
  );
}

const suitcase = picture(
  92,
  124,
  <g>
    <path d="M30 42V10q0-6 6-6h20q6 0 6 6v32" fill="none" stroke="#5d6478" stroke-width="8" />
    <path d="M12 112h14v10H12zM66 112h14v10H66z" fill="#34314a" />
    <rect y="34" width="92" height="82" rx="14" fill="#b8501f" />
    <rect width="92" y="34" height="76" rx="14" fill="#f28a3c" />
    <path d="M22 36v72M46 36v72M70 36v72" stroke="#d96c24" stroke-width="6" />
    <path d="M46 62q-11-14-19-3 0 12 19 22 19-10 19-22-8-11-19 3z" fill="#fff1d6" />
    <path d="M47 60l-8 10 12 2-6 12" fill="none" stroke="#d8453f" stroke-width="4" />
  </g>,
);

/** They have made their faces unknown, nearly. */
const news = picture(
  620,
  400,
  <g>
    <rect y="8" width="620" height="392" rx="22" fill="#15131f" />
    <rect width="620" height="390" rx="22" fill="#34314a" />
    <Cropped at={[16, 16]} size={[588, 350]} radius={10}>
      <rect width="620" height="380" fill="#f7c6a0" />
      <path d="M0 0h620v60H0zM0 120h620v60H0z" fill="#fbd9bd" />
      <Person look={mother} does={['give', 'loving']} height={420} shadow={false} at={[190, 460]} />
      <Person look={son} does={['happy']} height={380} shadow={false} at={[400, 430]} />
      <Prop art="baby-bottle" at={[304, 190]} size={100} turn={50} />
      <rect x="342" y="104" width="116" height="34" fill="#15131f" />
      <path d="M0 262h620v130H0z" fill="#27406f" />
      <path d="M0 262h620v8H0z" fill="#f6c445" />
    </Cropped>
    <rect x="34" y="34" width="112" height="46" rx="8" fill="#d8382f" />
    <Letters at={[90, 57]} size={32} fill="#fff">
      新闻
    </Letters>
    <Letters at={[310, 316]} size={42} fill="#fff">
      {headline}
    </Letters>
  </g>,
);

export const valuables = {
  'image/suitcase': suitcase,
  'image/console': console_,
  'image/lighter': lighter_,
  'image/card': card,
  'image/deed': deed,
  'image/necklace': necklace,
  'image/teeth': teeth,
  'image/gap': gap,
  'image/sparkle': sparkle,
  'image/walnut': walnut,
  'image/antique': antique,
  'image/wire-ball': wireBall,
  'image/cup': cup,
  'image/splash': splash,
  'image/switch-off': switchOff,
  'image/switch-on': switchOn,
  'image/news': news,
} satisfies Record<string, Picture>;
