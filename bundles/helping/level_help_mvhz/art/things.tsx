/** What the hut has: none of it is clean. */
import { darker, lighter, type Picture, Prop, picture, Shadow } from '#art';

const mud = '#8a6238';
const wood = '#b07c4c';
const iron = '#5d6370';

const Splat = () => (
  <g>
    <path
      d="M4 34q-2-16 18-16 4-16 26-14 14-8 28 4 24-2 22 16 14 10-4 18-12 12-30 6-18 10-34 0Q8 50 4 34z"
      fill={mud}
    />
    <path d="M22 26q14-12 30-8" stroke={lighter(mud, 0.3)} stroke-width="6" stroke-linecap="round" fill="none" />
  </g>
);

/** Up to whoever sits on it. */
const jet = picture(
  150,
  190,
  <g>
    <path
      d="M54 190Q58 90 44 62 26 40 14 76 2 100 4 60 8 14 46 16 60-4 78 8q20-16 36 6 34-4 34 44 2 46-10 18-12-38-30-12-14 30-10 128z"
      fill={mud}
    />
    <path
      d="M68 186Q70 90 62 56M84 186q-2-90 12-136M20 40q14-16 30-8M104 30q20-8 30 12"
      stroke={lighter(mud, 0.34)}
      stroke-width="8"
      stroke-linecap="round"
      fill="none"
    />
  </g>,
);

const puddle = picture(
  280,
  80,
  <g>
    <path
      d="M6 44Q0 18 60 18 92-2 140 12q60-14 86 8 54 0 48 26-8 26-76 22-44 14-90 2Q16 74 6 44z"
      fill={darker(mud, 0.2)}
    />
    <path d="M18 40q0-16 52-16 28-16 70-4 54-12 78 8 42 0 40 14-10 16-68 14-40 10-80 0-84 4-92-16z" fill={mud} />
    <path
      d="M60 36q30-12 60-4M170 34q20-6 38 2"
      stroke={lighter(mud, 0.3)}
      stroke-width="6"
      stroke-linecap="round"
      fill="none"
    />
  </g>,
);

const broken = picture(
  190,
  210,
  <g>
    <rect width="190" height="200" rx="8" fill={darker(wood, 0.4)} />
    <rect x="16" y="16" width="158" height="168" fill="#f7a365" />
    <path d="M16 150q40-34 80-12 40-24 78 4v42H16z" fill="#7d5a8c" />
    <circle cx="126" cy="122" r="18" fill="#fff2c4" />
    <path d="M95 16v168M16 92h158" stroke={darker(wood, 0.1)} stroke-width="10" />
    <path
      d="M16 16h70L60 58l-14-10-12 44-18 8zM174 16v84l-34-18-8-40-26-26zM16 184v-60l24 22 10 38zM174 184h-60l26-24 8-26 26-14z"
      fill="#d8f0ff"
      fill-opacity=".8"
      stroke="#fff"
      stroke-width="3"
    />
    <path d="M28 26l30 2M160 30l-4 34" stroke="#fff" stroke-width="5" stroke-linecap="round" />
    <rect x="8" y="8" width="174" height="184" rx="6" fill="none" stroke={wood} stroke-width="15" />
    <path d="M8 5h174" stroke={lighter(wood, 0.3)} stroke-width="5" />
    <rect x="-6" y="186" width="202" height="22" rx="6" fill={darker(wood, 0.2)} />
    <rect x="-6" y="186" width="202" height="14" rx="6" fill={lighter(wood, 0.16)} />
  </g>,
);

/** Whoever wrote on it likes pigs. */
const plaster = picture(
  62,
  92,
  <g>
    <path d="M8 4q23-8 46 0l4 66q4 20-12 20H18Q2 92 4 70z" fill="#d3d0cc" />
    <path d="M8 4q23-8 46 0l2 62q2 18-12 18H18Q4 86 6 66z" fill="#fffdf6" />
    <path d="M8 20q22 8 46-2M8 44q22 8 46-2M8 66q22 8 46-2" stroke="#dcd8d0" stroke-width="4" fill="none" />
    <path d="M31 56q-18-12-12-22 8-7 12 3 4-10 12-3 6 10-12 22z" fill="#ee6f7d" />
  </g>,
);

/** Wood, and a bar to roast something on. */
const pit = picture(
  250,
  190,
  <g>
    <Shadow at={[125, 176]} radius={118} height={26} />
    <path
      d="M34 176V40M34 62L16 26M34 58l20-34M216 176V40M216 62l18-36M216 58l-20-34"
      stroke={darker(wood, 0.4)}
      stroke-width="13"
      stroke-linecap="round"
    />
    <path d="M8 36h234" stroke={darker(iron, 0.2)} stroke-width="10" stroke-linecap="round" />
    <path d="M8 33h234" stroke={lighter(iron, 0.2)} stroke-width="4" stroke-linecap="round" />
    <path d="M70 168l108-34M72 136l106 34" stroke={darker(wood, 0.44)} stroke-width="26" stroke-linecap="round" />
    <path d="M72 164l104-33M74 134l102 32" stroke={darker(wood, 0.14)} stroke-width="15" stroke-linecap="round" />
    <g fill="#9b9691">
      <ellipse cx="52" cy="174" rx="22" ry="13" />
      <ellipse cx="94" cy="180" rx="22" ry="11" />
      <ellipse cx="140" cy="180" rx="24" ry="11" />
      <ellipse cx="190" cy="174" rx="24" ry="13" />
    </g>
    <path
      d="M40 168q10-6 20 0M84 174q10-5 20 0M130 174q10-5 20 0M178 168q10-6 22 0"
      stroke="#c9c4bd"
      stroke-width="5"
      stroke-linecap="round"
      fill="none"
    />
  </g>,
);

const tub = picture(
  190,
  120,
  <g>
    <path d="M6 34h178l-16 82q-72 12-146 0z" fill={darker(wood, 0.3)} />
    <path d="M6 34h178l-15 74q-72 12-148 0z" fill={wood} />
    <path d="M48 40l8 70M94 42v72M142 40l-8 70" stroke={darker(wood, 0.2)} stroke-width="5" />
    <path d="M12 58q82 12 166 0M20 92q74 12 150 0" stroke="#7d8592" stroke-width="9" fill="none" />
    <g fill="#fff">
      <circle cx="20" cy="30" r="18" />
      <circle cx="50" cy="22" r="21" />
      <circle cx="84" cy="28" r="20" />
      <circle cx="116" cy="21" r="21" />
      <circle cx="146" cy="28" r="19" />
      <circle cx="172" cy="32" r="16" />
    </g>
    <g fill="#cdeafa">
      <circle cx="46" cy="28" r="8" />
      <circle cx="120" cy="28" r="9" />
      <circle cx="86" cy="36" r="6" />
    </g>
  </g>,
);

const Plate = () => (
  <g>
    <ellipse cx="62" cy="54" rx="60" ry="32" fill={darker(iron, 0.3)} />
    <ellipse cx="62" cy="48" rx="60" ry="32" fill={iron} />
    <ellipse cx="62" cy="48" rx="46" ry="22" fill={lighter(iron, 0.3)} />
    <path d="M26 40q14-12 32-13" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".7" />
  </g>
);

const Catch = ({ at: [x, y], size = 40 }: { at: [number, number]; size?: number }) => (
  <Prop art="mosquito" at={[x, y]} size={size} turn={x * 3} />
);

const plate = picture(124, 90, <Plate />);
const fullPlate = picture(
  124,
  90,
  <g>
    <Plate />
    <Catch at={[44, 42]} />
    <Catch at={[78, 40]} />
    <Catch at={[62, 54]} />
  </g>,
);

/** On a stick, and crisp. */
const roast = picture(
  130,
  70,
  <g>
    <path d="M4 58L126 12" stroke="#d9a45c" stroke-width="7" stroke-linecap="round" />
    {[30, 62, 94].map(x => (
      <g transform={`translate(${x} ${68 - x * 0.38 - 10}) rotate(-20)`}>
        <ellipse cx="-8" cy="-12" rx="15" ry="7" fill="#f3d9a8" transform="rotate(28 -8 -12)" />
        <ellipse cx="9" cy="-12" rx="15" ry="7" fill="#f3d9a8" transform="rotate(-28 9 -12)" />
        <ellipse rx="15" ry="13" fill="#8a4a22" />
        <ellipse cx="-3" cy="-4" rx="7" ry="5" fill="#d98a45" />
      </g>
    ))}
  </g>,
);

const bun = picture(
  110,
  92,
  <g>
    <path d="M4 62Q4 20 55 16q51 4 51 46 0 26-51 26T4 62z" fill="#c9a679" />
    <path d="M4 56Q4 20 55 16q51 4 51 40 0 26-51 26T4 56z" fill="#f6dfba" />
    <path
      d="M55 16q-10 14-30 24M55 16q-2 16-10 30M55 16q4 16 10 30M55 16q12 14 30 24"
      stroke="#c99a62"
      stroke-width="5"
      stroke-linecap="round"
      fill="none"
    />
    <circle cx="55" cy="17" r="7" fill="#d98a45" />
  </g>,
);

const Quilt = ({ height }: { height: number }) => (
  <g>
    <path d={`M4 ${124 - height}q60-18 110-4 60-14 98 6l4 92q-106 16-212 0z`} fill="#c9605f" />
    <path d={`M4 ${118 - height}q60-18 110-4 60-14 98 6l2 86q-106 16-210 0z`} fill="#ef8f86" />
    <path d={`M6 ${140 - height}q60-16 108-4 54-12 98 4`} fill="none" stroke="#fff1d6" stroke-width="10" />
    <path d="M52 206V150M108 210v-60M164 208v-58" stroke="#d87570" stroke-width="5" />
    <path d="M120 150h44v36h-44z" fill="#f6c36b" />
    <path d="M120 150h44v36h-44z" fill="none" stroke="#fff1d6" stroke-width="4" stroke-dasharray="8 6" />
  </g>
);

const thinQuilt = picture(220, 220, <Quilt height={10} />);
const thickQuilt = picture(
  220,
  220,
  <g>
    <path
      d="M20 66L4 34M60 52L52 18M108 46l4-34M150 50l18-30M196 66l22-26M6 150l-4-8M214 160l6-12"
      stroke="#e6c06a"
      stroke-width="7"
      stroke-linecap="round"
    />
    <Quilt height={66} />
  </g>,
);

const rope = picture(
  110,
  80,
  <g fill="none" stroke-linecap="round">
    {[14, 38, 62].map(y => (
      <g>
        <path d={`M6 ${y}q50 16 98 0`} stroke="#8a6238" stroke-width="15" />
        <path d={`M6 ${y}q50 16 98 0`} stroke="#dcb477" stroke-width="9" stroke-dasharray="9 6" />
      </g>
    ))}
  </g>,
);

export const things: Record<string, Picture> = {
  'image/jet': jet,
  'image/puddle': puddle,
  'image/splat': picture(100, 60, <Splat />),
  'image/broken-window': broken,
  'image/plaster': plaster,
  'image/pit': pit,
  'image/tub': tub,
  'image/plate': plate,
  'image/full-plate': fullPlate,
  'image/roast': roast,
  'image/bun': bun,
  'image/thin-quilt': thinQuilt,
  'image/thick-quilt': thickQuilt,
  'image/rope': rope,
};
