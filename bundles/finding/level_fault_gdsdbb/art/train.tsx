/** The slow green train home, and what passes its window. */
import { darker, Glow, Letters, lighter, type Picture, Prop, picture, Shadow, scene } from '#art';
import { pane } from '../pane.ts';

const green = '#3f8f6b';
const fold = { stroke: '#cf6f4d', 'stroke-width': 4, fill: 'none' };

/** Everybody brings presents home. */
const Rack = () => (
  <g>
    <path d="M0-118H750" stroke={darker('#e3d2a8', 0.12)} stroke-width="8" />
    <Prop art="luggage" at={[110, -56]} size={96} />
    <Prop art="wrapped-gift" at={[222, -50]} size={82} />
    <Prop art="package" at={[330, -48]} size={80} />
    <Prop art="basket" at={[600, -50]} size={84} />
    <path d="M0-8H750" stroke="#8ba7b3" stroke-width="10" />
  </g>
);

const carriage = scene(
  <g>
    <path
      fill-rule="evenodd"
      d={`M0-145H750V1065H0zM${pane.x + 26} ${pane.y}h${pane.width - 52}q26 0 26 26v${pane.height - 52}q0 26-26 26H${pane.x + 26}q-26 0-26-26V${pane.y + 26}q0-26 26-26z`}
      fill="#f6e9c8"
    />
    <rect y="-145" width="750" height="205" fill="#e3d2a8" />
    <Rack />
    <rect y="56" width="750" height="8" fill={darker('#e3d2a8', 0.2)} />
    <rect y="600" width="750" height="465" fill={green} />
    <rect y="600" width="750" height="8" fill={lighter(green, 0.4)} />
    <rect y="608" width="750" height="8" fill="#ffd36b" />
    <rect
      x={pane.x - 10}
      y={pane.y - 10}
      width={pane.width + 20}
      height={pane.height + 20}
      rx="34"
      fill="none"
      stroke="#8ba7b3"
      stroke-width="20"
    />
    <rect
      x={pane.x - 16}
      y={pane.y - 16}
      width={pane.width + 32}
      height={pane.height + 32}
      rx="40"
      fill="none"
      stroke="#d6e5ea"
      stroke-width="8"
    />
    <path d={`M${pane.x + 60} ${pane.y + 10}h70l-90 160v-110z`} fill="#fff" opacity=".18" />
    {[pane.x - 30, pane.x + pane.width - 46].map(x => (
      <g>
        <path d={`M${x} 108h76q-4 150-18 300-20 14-40 0-14-150-18-300z`} fill="#e98f6b" />
        <path d={`M${x + 14} 108q2 150 14 304M${x + 38} 108v306M${x + 62} 108q-2 150-14 304`} {...fold} />
        <path d={`M${x + 14} 370h48v16h-48z`} fill="#ffd36b" />
      </g>
    ))}
    <path d="M60 104H690" stroke="#8ba7b3" stroke-width="10" stroke-linecap="round" />
    <Prop art="school-backpack" at={[640, 60]} size={96} />
    <Letters at={[375, 30]} size={28} fill="#8a6a3a">
      7车厢 回家号
    </Letters>
    <rect y="860" width="750" height="205" fill={darker(green, 0.4)} />
    <path d="M0 905H750M0 960H750M0 1020H750" stroke={darker(green, 0.55)} stroke-width="5" />
  </g>,
);

const seat = '#2f6fa8';
const bench = picture(
  260,
  330,
  <g>
    <rect x="6" y="290" width="20" height="40" fill="#3d4a55" />
    <rect x="196" y="290" width="20" height="40" fill="#3d4a55" />
    <rect y="0" width="74" height="280" rx="20" fill={darker(seat, 0.25)} />
    <rect y="0" width="66" height="276" rx="20" fill={seat} />
    <rect x="8" y="10" width="46" height="60" rx="12" fill="#fff8ea" />
    <rect y="226" width="236" height="66" rx="18" fill={darker(seat, 0.25)} />
    <rect y="226" width="236" height="54" rx="18" fill={lighter(seat, 0.12)} />
  </g>,
);

/** All that he had put by for the journey. */
const table = picture(
  300,
  260,
  <g>
    <rect x="141" y="110" width="18" height="150" fill="#8ba7b3" />
    <rect x="0" y="96" width="300" height="24" rx="10" fill="#c9b78a" />
    <rect x="0" y="94" width="300" height="17" rx="8" fill="#fffaf0" />
    <Shadow at={[72, 98]} radius={50} height={12} />
    <Prop art="steaming-bowl" at={[72, 62]} size={78} />
    <Shadow at={[158, 98]} radius={40} height={12} />
    <g transform="translate(122 28)">
      <rect width="74" height="68" rx="8" fill="#2d3442" />
      <rect x="6" y="6" width="62" height="52" rx="4" fill="#8fd6f2" />
      <Letters at={[37, 32]} size={26} fill="#fff" edge="#3f77a8">
        学习
      </Letters>
    </g>
    <Prop art="red-apple" at={[226, 74]} size={46} />
    <Prop art="red-apple" at={[262, 74]} size={46} />
  </g>,
);

/** Repeats without a seam. */
const fields = picture(
  532,
  430,
  <g>
    <defs>
      <linearGradient id="evening" x2="0" y2="1">
        <stop stop-color="#7fb6d9" />
        <stop offset=".55" stop-color="#ffd9a0" />
        <stop offset=".8" stop-color="#ffb37a" />
      </linearGradient>
    </defs>
    <rect width="532" height="430" fill="url(#evening)" />
    <path d="M60 96q8-28 40-20 14-24 42-8 34-4 34 28z" fill="#fff" opacity=".75" />
    <path d="M330 150q6-18 28-14 14-18 34-4 26-2 26 18z" fill="#fff" opacity=".6" />
    <path d="M0 270Q133 170 266 250T532 270V430H0z" fill="#a89bc4" />
    <path d="M0 312Q120 250 266 306T532 312V430H0z" fill="#7fae78" />
    <path d="M0 350Q133 322 266 350T532 350V430H0z" fill="#a6cb76" />
    <Prop art="deciduous-tree" at={[120, 300]} size={84} />
    <Prop art="house" at={[352, 312]} size={72} />
    <Prop art="deciduous-tree" at={[424, 322]} size={66} />
    <path d="M0 386H532M0 404H532" stroke="#8cb35c" stroke-width="5" />
  </g>,
);

const platformGround = (width: number) => (
  <g>
    <rect y="330" width={width} height="100" fill="#cfc6bb" />
    <rect y="330" width={width} height="9" fill="#e9e2d8" />
    <rect y="392" width={width} height="12" fill="#ffc23c" />
    <rect y="414" width={width} height="16" fill="#8d857c" />
  </g>
);
/** Half a roof, a pillar, and half a roof. */
const platform = picture(
  532,
  430,
  <g>
    {platformGround(532)}
    <rect x="254" y="60" width="24" height="272" fill="#5d8ea6" />
    <rect x="254" y="60" width="9" height="272" fill="#8fb9cc" />
    <path d="M170 62h192l-84 44h-24z" fill="#4b768b" />
    <rect y="20" width="532" height="44" fill="#39688f" />
    <rect y="20" width="532" height="9" fill="#6f9fc4" />
    <rect y="58" width="532" height="8" fill="#ffc23c" />
  </g>,
);
const platformEnd = picture(
  266,
  430,
  <g>
    {platformGround(240)}
    <path d="M240 330l26 100h-30V330z" fill="#8d857c" />
    <rect y="20" width="200" height="44" fill="#39688f" />
    <rect y="20" width="200" height="9" fill="#6f9fc4" />
    <rect y="58" width="200" height="8" fill="#ffc23c" />
  </g>,
);
const sign = picture(
  190,
  96,
  <g>
    <path d="M40 0v24M150 0v24" stroke="#3d4a55" stroke-width="6" />
    <rect y="20" width="190" height="76" rx="9" fill="#1f4d70" />
    <rect y="20" width="190" height="70" rx="9" fill="#fffaf0" />
    <rect y="61" width="190" height="31" rx="8" fill="#39688f" />
    <Letters at={[95, 41]} size={34}>
      新城站
    </Letters>
    <Letters at={[95, 76]} size={24} fill="#fff">
      家乡还很远
    </Letters>
  </g>,
);

const light = {
  ...picture(560, 430, <Glow at={[280, 215]} radius={380} colour="#ffd9a0" strength={0.3} />),
  soft: true,
};

export const train = {
  'image/carriage': carriage,
  'image/bench': bench,
  'image/table': table,
  'image/fields': fields,
  'image/platform': platform,
  'image/platform-end': platformEnd,
  'image/sign': sign,
  'image/sunset': light,
} satisfies Record<string, Picture>;
