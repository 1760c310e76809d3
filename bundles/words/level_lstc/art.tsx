/** Midnight: lit windows up to the moon, and below them somebody who wants to sleep. */
import {
  type LookName,
  type MotionName,
  Person,
  type Picture,
  Portrait,
  Prop,
  person,
  picture,
  type SkeletonSource,
  scene,
} from '#art';

const CEILING = 678;

const stars = [
  [60, -90],
  [210, 40],
  [330, -60],
  [90, 190],
  [290, 250],
  [690, -40],
  [420, 130],
  [680, 330],
  [150, 380],
  [480, 400],
];

const Sky = () => (
  <g>
    <defs>
      <linearGradient id="sky" x2="0" y2="1">
        <stop stop-color="#141b45" />
        <stop offset="1" stop-color="#4a5596" />
      </linearGradient>
      <radialGradient id="halo">
        <stop offset=".5" stop-color="#fff1c0" stop-opacity=".5" />
        <stop offset="1" stop-color="#fff1c0" stop-opacity="0" />
      </radialGradient>
    </defs>
    <rect y="-145" width="750" height="830" fill="url(#sky)" />
    {stars.map(([x, y]) => (
      <circle cx={x} cy={y} r="4" fill="#fff" opacity=".8" />
    ))}
    <circle cx="610" cy="-48" r="108" fill="url(#halo)" />
    <Prop art="full-moon" at={[610, -48]} size={124} />
    <path
      d="M0 680V520h70v-50h90v90h60V440h110v100h50v-40h100v80h60V470h80v60h50v-40h80v190z"
      fill="#252c5e"
      opacity=".8"
    />
  </g>
);

/** The ground floor, with the light of a lamp. */
const Bedroom = () => (
  <g>
    <defs>
      <radialGradient id="lamp" cx=".84" cy=".3" r=".8">
        <stop stop-color="#e8b878" />
        <stop offset="1" stop-color="#75649a" />
      </radialGradient>
    </defs>
    <rect y={CEILING} width="750" height="400" fill="url(#lamp)" />
    <rect y="990" width="750" height="90" fill="#5b4a78" />
    <rect y={CEILING} width="750" height="20" fill="#8d7f9c" />
    <rect y={CEILING + 20} width="750" height="8" fill="#2a2448" opacity=".35" />
    <path d="M40 1040V790q0-40 40-40h280q40 0 40 40v250z" fill="#6d4128" />
    <path d="M56 1040V796q0-30 30-30h268q30 0 30 30v244z" fill="#8d5630" />
    <Prop art="pillow" at={[220, 826]} size={[250, 130]} />
    <Prop art="bedside-table" stands={[640, 1030]} size={[170, 170]} />
    <Prop art="twelve-oclock" at={[610, 828]} size={72} />
    <Prop art="candle" at={[686, 822]} size={84} />
  </g>
);

const Quilt = () => (
  <g>
    <path d="M14 34q190-50 372 0l14 206H0z" fill="#4d63a8" />
    <path d="M14 34q190-50 372 0l4 54q-190-46-380 0z" fill="#dfe7fb" />
    {[100, 200, 300].map(x => (
      <path d={`M${x} 74v170`} stroke="#3e528f" stroke-width="5" />
    ))}
    <path d="M6 150q194-36 388 0" fill="none" stroke="#3e528f" stroke-width="5" />
  </g>
);

const lit = (edge: string, pane: string): Picture =>
  picture(
    78,
    78,
    <g>
      <rect x="1" y="1" width="76" height="76" rx="5" fill="#6a5273" />
      <rect x="5" y="5" width="68" height="68" rx="7" fill={edge} />
      <rect x="9" y="9" width="60" height="60" rx="4" fill={pane} />
    </g>,
  );

/** Who shouts what, in the order of the sentences. */
const shouting: LookName[] = ['auntie', 'girl', 'child', 'student', 'mother', 'grandma', 'boy', 'boss'];

const face = (look: LookName, feels: MotionName, ground: string): Picture =>
  picture(84, 84, <Portrait look={look} feels={feels} at={[42, 42]} size={84} ground={ground} />);

/** Somebody at a lit window. */
const Awake = ({ look, does }: { look: LookName; does: MotionName }) => (
  <g>
    <defs>
      <clipPath id="pane">
        <rect x="14" y="14" width="172" height="182" rx="6" />
      </clipPath>
    </defs>
    <rect width="200" height="210" rx="10" fill="#6a5273" />
    <rect x="8" y="8" width="184" height="194" rx="9" fill="#fff3cf" />
    <rect x="14" y="14" width="172" height="182" rx="6" fill="#ffcf70" />
    <g clip-path="url(#pane)">
      <Person look={look} does={[does, 'furious']} height={300} at={[100, 340]} />
    </g>
  </g>
);

export default {
  'image/night': scene(
    <g>
      <Sky />
      <Bedroom />
    </g>,
  ),
  'image/quilt': picture(400, 240, <Quilt />),
  'image/cell': lit('#e9a94f', '#ffe29a'),
  'image/cell-lit': lit('#e8574f', '#ffb45e'),
  ...Object.fromEntries(
    shouting.flatMap((look, index) => [
      [`image/loud/${index + 1}`, face(look, 'talkAngry', '#ef8a62')],
      [`image/quiet/${index + 1}`, face(look, 'doze', '#5a6aa8')],
      [`image/awake/${index + 1}`, picture(200, 210, <Awake look={look} does={index % 2 ? 'hips' : 'point'} />)],
    ]),
  ),
} satisfies Record<string, Picture>;

export const skeletons = {
  sleeper: person({
    look: 'sleeper',
    height: 290,
    animations: { daiji: 'coverEars', shuohua: ['needy', 'talk'], haqian: 'yawn', shuijiao: 'doze' },
  }),
} satisfies Record<string, SkeletonSource>;
