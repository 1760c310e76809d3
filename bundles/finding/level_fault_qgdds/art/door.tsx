/** The door, what is seen through its peephole, and what lies behind it. */
import { darker, Glow, Letters, lighter, Person, Prop, picture, scene, sceneSize, spare } from '#art';
import type { Child } from '#engine/jsx-runtime';

const red = '#c9403a';
const gold = '#ffc23c';

const studs = [52, 100, 148, 290, 338].flatMap(y => [34, 66, 98, 130].map(x => [x, y] as const));

/** A wing as the left one hangs; the hinges are on its left. */
const Wing = ({ children }: { children?: Child }) => (
  <g>
    <rect width="160" height="400" fill={darker(red, 0.3)} />
    <rect x="3" y="3" width="154" height="394" fill={red} />
    <rect x="3" y="3" width="7" height="394" fill={lighter(red, 0.25)} />
    <rect x="12" y="16" width="136" height="366" rx="6" fill="none" stroke={darker(red, 0.22)} stroke-width="4" />
    {studs.map(([x, y]) => (
      <g>
        <circle cx={x} cy={y + 2} r="9.5" fill={darker(red, 0.4)} />
        <circle cx={x} cy={y} r="9" fill={gold} />
        <circle cx={x - 2.5} cy={y - 3} r="3" fill="#fff0b8" />
      </g>
    ))}
    {children}
  </g>
);

/** A ring in a brass plate. */
const Knocker = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 226)`}>
    <circle cy="2" r="21" fill={darker(gold, 0.4)} />
    <circle r="20" fill={gold} />
    <circle r="12" fill={lighter(gold, 0.35)} />
    <circle cy="18" r="19" fill="none" stroke={darker(gold, 0.35)} stroke-width="7" />
    <circle cy="16" r="19" fill="none" stroke="#ffe08a" stroke-width="6" />
  </g>
);

const leftWing = picture(
  160,
  400,
  <Wing>
    <Knocker x={124} />
  </Wing>,
);

const rightWing = picture(
  160,
  400,
  <g>
    <g transform="translate(160 0) scale(-1 1)">
      <Wing />
    </g>
    <Knocker x={36} />
    <circle cx="100" cy="222" r="25" fill={darker(red, 0.45)} />
    <circle cx="100" cy="220" r="24" fill="#f2e3c0" />
    <circle cx="100" cy="220" r="17" fill="#3b4f7a" />
    <circle cx="100" cy="220" r="11" fill="#1b2340" />
    <circle cx="94" cy="213" r="5" fill="#fff" />
  </g>,
);

/** Three knocks in one. */
const knock = picture(
  190,
  130,
  <g>
    <path
      d="M95 4l16 20 26-16 2 26 36-6-16 26 29 12-27 14 14 26-34-4-4 24-26-14-16 16-16-16-26 14-4-24-34 4 14-26L2 66l27-12L13 28l36 6 2-26 26 16z"
      fill="#fff6dc"
      stroke="#d8382f"
      stroke-width="6"
      stroke-linejoin="round"
    />
    <Letters at={[95, 65]} size={44} fill="#d8382f">
      咚咚！
    </Letters>
  </g>,
);

// ---- behind the door

const wisps = [
  [36, 96, 20],
  [286, 84, 22],
  [120, 46, 14],
  [214, 58, 16],
] as const;

/** A wing that stands open, seen from its edge. */
const OpenWing = ({ x, lean }: { x: number; lean: number }) => (
  <g>
    <path d={`M${x} 0l${lean} 16v370l${-lean} 14z`} fill={darker(red, 0.2)} />
    <path d={`M${x} 30l${lean} 16v8l${-lean}-8zM${x} 350l${lean}-14v8l${-lean} 14z`} fill={gold} />
  </g>
);

const beyond = picture(
  320,
  400,
  <g>
    <defs>
      <linearGradient id="dusk" x2="0" y2="1">
        <stop stop-color="#2a2058" />
        <stop offset=".6" stop-color="#5a4a9c" />
        <stop offset="1" stop-color="#7fc6cf" />
      </linearGradient>
    </defs>
    <rect width="320" height="400" fill="url(#dusk)" />
    <circle cx="160" cy="96" r="66" fill="#d9f4ee" opacity=".22" />
    <circle cx="160" cy="96" r="50" fill="#e8fbf3" opacity=".75" />
    <path d="M0 232l50-64 40 40 44-74 46 78 40-50 42 44 58-58v252H0z" fill="#3f3578" />
    <path d="M0 322q160-120 320 0v78H0z" fill="#6f6a9c" />
    <path d="M0 322q160-120 320 0v14q-160-116-320 0z" fill="#a7a3cc" />
    {wisps.map(([x, y, r]) => (
      <g>
        <Glow at={[x, y]} radius={r * 2.2} colour="#8ff2e6" strength={0.8} />
        <path d={`M${x} ${y - r}q${r} ${r} 0 ${r * 1.7}q${-r}-${r * 0.7} 0-${r * 1.7}z`} fill="#d6fff6" />
      </g>
    ))}
    <OpenWing x={0} lean={26} />
    <OpenWing x={320} lean={-26} />
  </g>,
);

/** A box for a long sleep. It stands on its end; behind the lid somebody sleeps. */
const boxShape = 'M26 0h52l26 58-18 158H18L0 58z';
const wood = '#7a4a2f';
const box = picture(
  104,
  216,
  <g>
    <path d={boxShape} fill={darker(wood, 0.35)} />
    <path d="M31 9h42l21 50-16 148H26L10 59z" fill="#f4c9d6" />
    <path d="M31 9h42l21 50-3 24H13l-3-24z" fill="#ffe3ea" />
    <Person look="zombie" does={{ pose: { face: 'asleep' } }} height={176} at={[52, 204]} shadow={false} />
    <path d="M16 96h72l-10 111H26z" fill="#6a8fd0" />
    <path d="M16 96h72l-2 16H18z" fill="#dfe9ff" />
  </g>,
);
const lid = picture(
  104,
  216,
  <g>
    <path d={boxShape} fill={darker(wood, 0.25)} />
    <path d="M29 5h46l24 54-17 151H22L5 59z" fill={wood} />
    <path d="M34 14h36l18 46-13 140H29L16 60z" fill="none" stroke={lighter(wood, 0.25)} stroke-width="4" />
    <rect x="22" y="74" width="60" height="40" rx="5" fill="#fff3dc" />
    <Letters at={[52, 94]} size={25} fill="#c9435a">
      勿扰
    </Letters>
  </g>,
);

/** Out of the door falls a cold light; over the whole scene. */
const light = {
  ...scene(
    <g>
      <defs>
        <radialGradient id="dim" gradientUnits="userSpaceOnUse" cx="375" cy="420" r="560">
          <stop offset=".36" stop-color="#1d1c52" stop-opacity="0" />
          <stop offset="1" stop-color="#1d1c52" stop-opacity=".62" />
        </radialGradient>
        <linearGradient id="fall" x2="0" y2="1">
          <stop stop-color="#a6fff0" stop-opacity=".5" />
          <stop offset="1" stop-color="#a6fff0" stop-opacity="0" />
        </linearGradient>
      </defs>
      <rect y={-spare} {...sceneSize} fill="url(#dim)" />
      <path d="M215 584h320l214 481H1z" fill="url(#fall)" />
    </g>,
  ),
  soft: true,
};

// ---- through the peephole

const outside = picture(
  560,
  560,
  <g>
    <defs>
      <radialGradient id="lens">
        <stop offset=".3" stop-color="#0d1230" stop-opacity="0" />
        <stop offset=".96" stop-color="#0d1230" stop-opacity=".85" />
      </radialGradient>
    </defs>
    <rect width="560" height="560" fill="#2b3a72" />
    <circle cx="396" cy="132" r="44" fill="#fff3bf" />
    <circle cx="380" cy="120" r="9" fill="#ecd98f" />
    <path d="M0 330q90-120 190-60 60-90 150-20 110-70 220 70v240H0z" fill="#1f2a58" />
    <path d="M190 560q20-170 60-250h60q40 80 60 250z" fill="#a58a72" />
    <path d="M222 420h116M206 480h148" stroke="#7d6653" stroke-width="8" />
    <path d="M0 560V370q110-40 238-44-38 110-48 234zM560 560V370q-110-40-238-44 38 110 48 234z" fill="#35533f" />
    <Prop art="red-paper-lantern" at={[116, 210]} size={120} />
    <path d="M116 60v92" stroke="#1b1a30" stroke-width="6" />
    <circle cx="280" cy="280" r="280" fill="url(#lens)" />
  </g>,
);

const rim = picture(
  640,
  640,
  <g fill="none">
    <circle cx="320" cy="324" r="292" stroke="#6e4a1c" stroke-width="48" />
    <circle cx="320" cy="318" r="292" stroke="#e0a93e" stroke-width="46" />
    <circle cx="320" cy="318" r="306" stroke="#ffdf8f" stroke-width="9" />
    <circle cx="320" cy="318" r="273" stroke="#8f6422" stroke-width="8" />
  </g>,
);

const skin = '#f8d3b4';
/** He holds a torch under his chin, as everybody does who wants to frighten somebody. */
const baby = picture(
  360,
  440,
  <g>
    <path d="M76 440q-10-130 104-130t104 130z" fill="#8fd0f0" />
    <path d="M132 326q48 40 96 0v26q-48 34-96 0z" fill="#fff" />
    <circle cx="40" cy="200" r="28" fill={darker(skin, 0.1)} />
    <circle cx="320" cy="200" r="28" fill={darker(skin, 0.1)} />
    <path d="M180 30q146 0 146 156 0 144-146 144T34 186Q34 30 180 30z" fill={skin} />
    <path d="M84 214q96 180 192 0-20 116-96 116t-96-116z" fill="#fff6b8" opacity=".75" />
    <path
      d="M176 34q-44-40 8-32 40 10 14 36-16 12-26-2"
      fill="none"
      stroke="#5a3424"
      stroke-width="12"
      stroke-linecap="round"
    />
    <circle cx="120" cy="178" r="38" fill="#fff" />
    <circle cx="240" cy="178" r="38" fill="#fff" />
    <circle cx="126" cy="184" r="17" fill="#2d2320" />
    <circle cx="234" cy="184" r="17" fill="#2d2320" />
    <circle cx="132" cy="177" r="6" fill="#fff" />
    <circle cx="240" cy="177" r="6" fill="#fff" />
    <path
      d="M78 116q36-26 70-4M212 112q34-22 70 4"
      fill="none"
      stroke="#5a3424"
      stroke-width="10"
      stroke-linecap="round"
    />
    <circle cx="72" cy="242" r="22" fill="#f7a6a0" opacity=".8" />
    <circle cx="288" cy="242" r="22" fill="#f7a6a0" opacity=".8" />
    <ellipse cx="180" cy="266" rx="52" ry="34" fill="#5fc48a" />
    <ellipse cx="180" cy="262" rx="52" ry="32" fill="#7fe0a8" />
    <circle cx="180" cy="262" r="17" fill="#ffe08a" />
    <circle cx="180" cy="262" r="9" fill="#f2a33a" />
    <path d="M156 352h48l10 88h-68z" fill="#5b6478" />
    <path d="M144 330h72l-12 26h-48z" fill="#ffe9a0" />
    <ellipse cx="148" cy="404" rx="24" ry="20" fill={skin} />
    <ellipse cx="212" cy="404" rx="24" ry="20" fill={skin} />
  </g>,
);

export const door = {
  'image/door-left': leftWing,
  'image/door-right': rightWing,
  'image/knock': knock,
  'image/beyond': beyond,
  'image/box': box,
  'image/lid': lid,
  'image/light': light,
  'image/outside': outside,
  'image/rim': rim,
  'image/baby': baby,
};
