/** A house in which somebody should have answered. */
import { darker, Letters, lighter, Person, Prop, Room, Shadow, scene } from '#art';
import { thief } from './looks.ts';

const mud = { tint: '#5a3a22', tinted: 1 } as const;

/** They lead in, and not out. */
const Steps = ({ at }: { at: readonly (readonly [x: number, y: number, turn: number])[] }) => (
  <g>
    {at.map(([x, y, turn]) => (
      <Prop art="footprints" at={[x, y]} size={[66, 46]} turn={turn} opacity={0.62} {...mud} />
    ))}
  </g>
);

const Plate = ({ at: [x, y], children }: { at: [number, number]; children: string }) => (
  <g transform={`translate(${x} ${y})`}>
    <rect x="-48" y="-24" width="96" height="48" rx="10" fill="#e8c98a" />
    <rect x="-43" y="-19" width="86" height="38" rx="7" fill="#3a2620" />
    <Letters at={[0, 0]} size={30} fill="#ffffff">
      {children}
    </Letters>
  </g>
);

export const outside = scene(
  <Room place="corridor" horizon={0.76}>
    <Prop art="second-door-couplet" at={[178, 400]} size={[64, 250]} />
    <Prop art="door-couplet" at={[572, 400]} size={[64, 250]} />
    <Prop art="lucky-sign" at={[375, 70]} size={92} />
    <Prop art="potted-plant" stands={[676, 770]} size={150} />
    <Prop art="doormat" at={[375, 770]} size={340} />
    <Prop art="mans-shoe" stands={[86, 800]} size={84} />
    <Prop art="womans-flat-shoe" stands={[158, 836]} size={78} />
    <Steps
      at={[
        [420, 864, -8],
        [350, 806, 6],
        [396, 752, -4],
      ]}
    />
  </Room>,
);

export const living = scene(
  <Room place="living-room" horizon={0.68}>
    <Prop art="portrait" at={[366, 170]} size={116} />
    <Prop art="wall-clock" at={[262, 120]} size={84} />
    <Prop art="rug" at={[390, 850]} size={[620, 150]} />
    <Prop art="coffee-table" stands={[330, 880]} size={250} />
    <Steps
      at={[
        [300, 716, 80],
        [210, 690, 96],
      ]}
    />
  </Room>,
);

/** Brighter than the room, and the only one who talks. */
export const news = (
  <g>
    <rect width="234" height="132" rx="5" fill="#7fd0ef" />
    <path d="M0 96h234v36H0z" fill="#2f6fae" />
    <circle cx="66" cy="50" r="22" fill="#f3c6a4" />
    <path d="M44 46q2-26 24-26t22 26q-22-14-46 0z" fill="#3a2a26" />
    <path d="M28 132q2-54 38-54t38 54z" fill="#e7665f" />
    <rect x="120" y="18" width="96" height="62" rx="6" fill="#fff6dc" />
    <Prop art="sun-behind-cloud" at={[168, 49]} size={52} />
    <Letters at={[150, 114]} size={22} fill="#ffffff">
      天气预报
    </Letters>
  </g>
);

export const hall = scene(
  <Room place="entrance" horizon={0.68}>
    <Plate at={[135, 188]}>卧室</Plate>
    <Plate at={[375, 188]}>厕所</Plate>
    <Plate at={[615, 188]}>厨房</Plate>
    <Prop art="bedside-table" stands={[620, 846]} size={150} />
    <Steps
      at={[
        [330, 820, -60],
        [244, 748, -44],
        [176, 676, -20],
      ]}
    />
  </Room>,
);

export const lockedDoor = scene(
  <Room place="old-house" horizon={0.74}>
    <Prop art="potted-plant" stands={[94, 770]} size={150} />
    <Prop art="light-switch" at={[600, 470]} size={56} />
    <Steps
      at={[
        [330, 866, -10],
        [396, 800, 8],
        [364, 738, -4],
      ]}
    />
  </Room>,
);

/** Behind that door: two more. */
export const anteroom = (
  <g>
    <rect width="180" height="384" fill="#d9c48c" />
    <path d="M0 0h180v70H0z" fill="#8a7448" opacity=".5" />
    <path d="M90 0v40M70 60q20-36 40 0z" fill="#fff1c0" stroke="#6d432b" stroke-width="4" />
    <rect y="306" width="180" height="78" fill="#b98055" />
    <path d="M0 330h180M0 356h180M60 306l-12 78M120 306l12 78" fill="none" stroke="#8a5a3a" stroke-width="3" />
    <rect y="306" width="180" height="7" fill="#5a3522" />
  </g>
);

/** Where father keeps the other key. */
export const note = (
  <g>
    <path d="M0 6L150 0l6 142L8 150z" fill="#ffe27a" />
    <path d="M0 6L150 0l1 26L2 32z" fill="#f2c94e" />
    <Letters at={[78, 58]} size={26} fill="#5b3a29">
      备用钥匙在
    </Letters>
    <Letters at={[78, 90]} size={26} fill="#5b3a29">
      没人敢碰的
    </Letters>
    <Letters at={[78, 122]} size={26} fill="#5b3a29">
      地方 ——爸
    </Letters>
  </g>
);

export const kitchen = scene(
  <Room place="kitchen" horizon={0.68}>
    <Prop art="window-night" at={[600, 210]} size={210} />
    <Prop art="kitchen-counter" stands={[236, 690]} size={[430, 240]} />
    <Prop art="rice-cooker" stands={[110, 466]} size={104} />
    <Prop art="fridge" stands={[640, 706]} size={370} />
    <Prop art="dining-table" stands={[400, 900]} size={[420, 190]} />
  </Room>,
);

const Bowls = ({ at: [x, y], count }: { at: [number, number]; count: number }) => (
  <g transform={`translate(${x} ${y})`}>
    {Array.from({ length: count }, (_, i) => (
      <g transform={`translate(${((i * 7) % 5) * 3 - 6} ${-i * 15})`}>
        <path d="M-38-26h76q-4 30-26 30h-24q-22 0-26-30z" fill={i % 2 ? '#f4f7fb' : '#bcd9ee'} />
        <ellipse cy="-26" rx="38" ry="7" fill={darker('#bcd9ee', 0.14)} />
        <path d="M-33-14h66" stroke="#4f8fd0" stroke-width="4" />
      </g>
    ))}
  </g>
);

/** Too full to be shut. */
export const cupboard = (
  <g>
    <rect width="330" height="210" rx="8" fill={darker('#d99a4e', 0.2)} />
    <rect x="12" y="12" width="306" height="186" rx="4" fill="#5a3a26" />
    <Bowls at={[70, 194]} count={9} />
    <Bowls at={[160, 194]} count={11} />
    <Bowls at={[254, 194]} count={7} />
    <path d="M12 4l-74 22v180l74-2z" fill="#f2b765" />
    <path d="M0 26l-50 14v146l50-2z" fill={lighter('#f2b765', 0.24)} />
    <path d="M318 4l74 22v180l-74-2z" fill="#f2b765" />
    <path d="M330 26l50 14v146l-50-2z" fill={lighter('#f2b765', 0.24)} />
  </g>
);

export const bowl = (
  <g transform="translate(42 36)">
    <Bowls at={[0, 0]} count={1} />
  </g>
);

export const bathroom = scene(
  <Room place="bathroom" horizon={0.68}>
    <Prop art="bathroom-mirror" at={[372, 250]} size={190} />
    <Prop art="towel-rail" at={[610, 250]} size={150} />
    <Prop art="washbasin" stands={[372, 670]} size={230} />
  </Room>,
);

/** Nobody likes to look into it. */
export const toilet = scene(
  <Room place="bathroom" horizon={0.1}>
    <Shadow at={[375, 850]} radius={330} height={70} />
    <path d="M90 430q0-330 285-330t285 330q0 430-285 430T90 430z" fill="#dfe7ec" />
    <path d="M106 420q0-306 269-306t269 306q0 404-269 404T106 420z" fill="#fdfefe" />
    <path d="M190 430q0-220 185-220t185 220q0 290-185 290T190 430z" fill="#c3d3dc" />
    <path d="M204 446q0-206 171-206t171 206q0 260-171 260T204 446z" fill="#8cc9e0" />
    <path d="M250 380q24-84 96-102" fill="none" stroke="#e8f8ff" stroke-width="14" stroke-linecap="round" />
  </Room>,
);

const strands = [
  'M40 90q60-90 130-40t60 90-110 40-70-60 90-50',
  'M20 130q40-110 140-90t90 80-60 80-150-20',
  'M60 60q110-50 160 40t-50 110-130-40 30-100',
  'M30 170q90 40 160-20t10-110-120 20',
  'M80 190q100 10 130-70T120 50 50 140',
  'M10 110q-6-60 50-80M250 150q30 30 10 60M150 10q60-14 90 20',
];

export const hair = (
  <g fill="none" stroke-linecap="round">
    <path d="M50 130q10-90 100-84t90 84-90 74-100-74z" fill="#2a1d1b" opacity=".72" />
    {strands.map((way, i) => (
      <path d={way} stroke={i % 2 ? '#4a3129' : '#1f1514'} stroke-width="11" />
    ))}
  </g>
);

export const firstRoom = scene(
  <Room place="bedroom" horizon={0.66}>
    <Prop art="window-night" at={[530, 200]} size={230} />
    <Prop art="portrait" at={[196, 190]} size={110} />
    <Prop art="slippers" stands={[640, 830]} size={96} />
    <Shadow at={[375, 770]} radius={300} height={50} />
    <rect x="132" y="640" width="490" height="124" fill="#1c1226" />
    <Prop art="double-bed" at={[375, 540]} size={560} />
    <path d="M108 660h34v112h-34zM610 660h34v112h-34z" fill="#a9683f" />
  </Room>,
);

export const secondRoom = scene(
  <Room place="girl-room" horizon={0.64}>
    <Prop art="window-night" at={[390, 190]} size={230} />
    <Prop art="dresser" stands={[650, 640]} size={230} />
    <Prop art="rug" at={[400, 790]} size={[640, 170]} />
  </Room>,
);

/** Somebody lies under it. */
export const sheet = (
  <g>
    <path
      d="M8 118q-6-60 54-88 46-22 92 4 60-10 130 2 80-6 150 22 46 10 56 66-110 30-240 26-150 8-242-32z"
      fill="#c7cfe0"
    />
    <path
      d="M12 106q0-52 54-76 44-18 88 6 60-10 130 2 80-6 148 22 38 8 48 54-110 22-230 18-150 4-238-26z"
      fill="#f3f5fb"
    />
    <path
      d="M154 36q-16 30-8 76M284 38q10 30-2 82M400 52q-14 30-6 66M90 28q-30 30-26 74"
      fill="none"
      stroke="#ccd4e4"
      stroke-width="7"
      stroke-linecap="round"
    />
  </g>
);

/** Of the one who wore it a moment ago. */
export const cap = (
  <g>
    <path d="M10 60Q8 6 55 6t45 54z" fill="#7a3f52" />
    <path d="M30 14q-10 20-8 46M55 8v52M80 14q10 20 8 46" fill="none" stroke="#63303f" stroke-width="5" />
    <rect x="4" y="54" width="102" height="26" rx="12" fill="#965268" />
  </g>
);

const toes = [
  [12, 30, 9],
  [30, 20, 10],
  [50, 14, 11],
  [74, 16, 14],
] as const;

export const foot = (
  <g>
    <path d="M4 108q-8-50 2-76 30-22 74-16 16 30 6 92z" fill="#f1c3a5" />
    {toes.map(([x, y, r]) => (
      <g>
        <circle cx={x} cy={y} r={r} fill="#f1c3a5" />
        <circle cx={x} cy={y - r * 0.3} r={r * 0.5} fill="#fbdcc6" />
      </g>
    ))}
  </g>
);

export const underSheet = scene(
  <Room place="girl-room" horizon={0.12}>
    <Prop art="rug" at={[375, 520]} size={[1000, 700]} />
  </Room>,
);

export const paper = (
  <g>
    <rect x="8" y="10" width="600" height="760" rx="8" fill="#b8ac94" />
    <rect width="600" height="760" rx="8" fill="#f6efdc" />
    <Letters at={[300, 66]} size={64} fill="#3a2f28">
      平安晚报
    </Letters>
    <path d="M30 112h540M30 120h540" stroke="#3a2f28" stroke-width="3" />
    <Letters at={[300, 170]} size={46} fill="#c8343c">
      入室大盗又出现！
    </Letters>
    <rect x="40" y="210" width="520" height="210" fill="#dccfb2" />
    <Person look={thief} does={['sneak']} height={190} at={[300, 416]} />
    {[
      '他耳朵极灵，专往有声音的地方去。',
      '专家提醒：别打电话，别翻橱柜。',
      '先引开他，躲到帘子后面；',
      '等他走过去，马上离开，别回头！',
    ].map((line, i) => (
      <Letters at={[300, 474 + i * 66]} size={33} fill="#3a2f28">
        {line}
      </Letters>
    ))}
  </g>
);
