/** Each thing as it should be ("-0", where there is anything), and as it is when nobody has looked for a while ("-1"). */
import { Cropped, Glow, icon, type Look, Person, type Picture, type Pose, Prop, picture, Shadow } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { ghost } from './looks.ts';

/** Somebody from the breast up, seen through a hole of that shape. */
const Seen = ({ look = ghost, does, at, height, hole }: SeenProps) => (
  <g>
    <defs>
      <clipPath id="hole">{hole}</clipPath>
    </defs>
    <g clip-path="url(#hole)">
      <Person look={look} does={{ pose: does }} height={height} at={at} shadow={false} />
    </g>
  </g>
);
interface SeenProps {
  look?: Look;
  does: Pose;
  at: [number, number];
  height: number;
  hole: Child;
}

const slime = '#a8f05a';
const Hand = ({ at: [x, y], size, turn = 0 }: { at: [number, number]; size: number; turn?: number }) => (
  <g transform={`translate(${x} ${y}) rotate(${turn}) scale(${size})`} fill={slime} stroke={slime}>
    <path d="M-18 8q18-14 36 0 8 14 2 28-18 12-36 0-8-14-2-28z" />
    <path d="M-15 2L-22-28M-5-2L-7-38M6-2l3-34M16 3l9-26M22 20l13-12" stroke-width="11" stroke-linecap="round" />
  </g>
);

// ---- the living room

/** She would like to come in. */
const pressed = picture(
  170,
  186,
  <g>
    <Glow at={[85, 100]} radius={90} colour="#cfe8ff" strength={0.8} />
    <g transform="translate(-17 0) scale(1.2 1)">
      <Seen
        does={{ arms: [112, 60, 'open'], face: 'glad' }}
        height={330}
        at={[85, 352]}
        hole={<rect x="18" width="134" height="180" />}
      />
    </g>
    <path d="M14 40l40-34M120 176l40-36" stroke="#fff" stroke-width="8" stroke-linecap="round" opacity=".6" />
  </g>,
);

const strangled = picture(
  116,
  60,
  <g>
    <Hand at={[28, 24]} size={0.72} turn={62} />
    <Hand at={[88, 24]} size={0.72} turn={-62} />
  </g>,
);

const tidyBooks = picture(
  190,
  110,
  <g>
    <Shadow at={[95, 102]} radius={70} height={22} />
    <Prop art="books" at={[95, 56]} size={100} />
  </g>,
);
const scattered = picture(
  190,
  110,
  <g>
    <Prop art="open-book" at={[52, 36]} size={78} turn={-24} />
    <Prop art="green-book" at={[132, 34]} size={58} turn={38} />
    <Prop art="closed-book" at={[36, 84]} size={50} turn={70} />
    <Prop art="open-book" at={[122, 82]} size={74} turn={14} />
  </g>,
);

const television = (inside: Child) =>
  picture(
    200,
    156,
    <g>
      <path d="M70 138h60l8 16H62z" fill="#20222e" />
      <rect width="200" height="140" rx="12" fill="#20222e" />
      <rect x="10" y="10" width="180" height="118" rx="5" fill="#9fdcf2" />
      {inside}
    </g>,
  );
const weather = television(
  <g>
    <path d="M10 96q50-30 100-8t80-10v45q0 5-5 5H15q-5 0-5-5z" fill="#7cc46a" />
    <Prop art="sun-behind-rain-cloud" at={[100, 56]} size={72} />
  </g>,
);
const well = television(
  <g>
    <rect x="10" y="10" width="180" height="118" rx="5" fill="#2f4a44" />
    <Seen
      does={{ arms: [24, 110, 'open'], face: 'calm' }}
      height={200}
      at={[100, 226]}
      hole={<rect x="10" y="10" width="180" height="84" />}
    />
    <path d="M44 88h112l-8 40H52z" fill="#8f9a94" />
    <path d="M38 80h124v14H38z" fill="#c4cdc6" />
    <path d="M60 98v26M84 94v34M108 94v34M134 98v26M50 110h100" stroke="#6a756f" stroke-width="4" />
  </g>,
);

const bottles = (count: number) =>
  picture(
    190,
    92,
    <g>
      {Array.from({ length: count }, (_, i) => {
        const x = 95 + (i - (count - 1) / 2) * 36;
        return (
          <g>
            <path d={`M${x - 13} 90V46q0-14 8-20V8h10v18q8 6 8 20v44z`} fill={i % 2 ? '#5fb86a' : '#3f9f8c'} />
            <rect x={x - 13} y="52" width="26" height="22" fill="#fff1d6" />
            <path d={`M${x - 7} 82V46`} stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".5" />
            <rect x={x - 7} y="2" width="14" height="10" rx="3" fill="#e8574f" />
          </g>
        );
      })}
    </g>,
  );

/** Up the wall. */
const footprints = picture(
  130,
  210,
  <g fill={slime}>
    {[
      [40, 180, -14],
      [88, 134, 12],
      [42, 88, -10],
      [90, 40, 14],
    ].map(([x, y, turn]) => (
      <g transform={`translate(${x} ${y}) rotate(${turn})`}>
        <ellipse cy="12" rx="12" ry="15" />
        <ellipse cy="-7" rx="16" ry="14" />
        {[-14, -6, 3, 11].map((toe, i) => (
          <circle cx={toe} cy={-25 + Math.abs(i - 1) * 3} r={5 - i * 0.5} />
        ))}
      </g>
    ))}
  </g>,
);

// ---- the bedroom

const handprint = picture(90, 110, <Hand at={[42, 56]} size={1.15} turn={-10} />);

const painting = (inside: Child, ground: string) =>
  picture(
    136,
    160,
    <g>
      <rect x="3" y="5" width="133" height="155" rx="6" fill="#2a1030" opacity=".4" />
      <rect width="132" height="154" rx="6" fill="#c98a2f" />
      <rect x="5" y="5" width="122" height="144" rx="4" fill="#f2c35a" />
      <rect x="15" y="15" width="102" height="124" fill={ground} />
      {inside}
    </g>,
  );
const canvas = <rect x="15" y="15" width="102" height="124" />;
const portrait = painting(
  <Seen
    look={{ ...ghost, skin: '#f4c9a8', colour: '#e0785a' }}
    does={{ face: 'calm' }}
    height={250}
    at={[66, 278]}
    hole={canvas}
  />,
  '#8fc4b0',
);
const grimace = painting(
  <g>
    <Seen does={{ arms: ['cheek', 'open'], face: 'worn' }} height={250} at={[66, 278]} hole={canvas} />
  </g>,
  '#3a2a5c',
);

const lamp = picture(110, 136, <Prop art="table-lamp" at={[55, 68]} size={[106, 134]} />);
/** What is left of it. */
const lampless = (stroke: string) =>
  picture(
    110,
    136,
    <g>
      <ellipse cx="55" cy="126" rx="26" ry="7" fill="#e9d8c9" opacity=".8" />
      <path
        d="M28 70L40 12h30l12 58zM48 74v40M62 74v40"
        fill="none"
        stroke={stroke}
        stroke-width="4"
        stroke-dasharray="8 8"
        stroke-linecap="round"
        opacity=".7"
      />
    </g>,
  );

const inMirror = picture(
  108,
  200,
  <g>
    <defs>
      <clipPath id="glass">
        <ellipse cx="54" cy="100" rx="54" ry="100" />
      </clipPath>
    </defs>
    <g clip-path="url(#glass)">
      <rect width="108" height="200" fill="#6f8fc4" />
      <Person
        look={ghost}
        does={{ pose: { right: ['head', 'open'], face: 'shy' } }}
        height={290}
        at={[54, 330]}
        shadow={false}
      />
    </g>
  </g>,
);

/** The rent is low there. */
const underBed = picture(
  250,
  76,
  <Cropped size={[250, 66]}>
    <g transform="translate(250 34) rotate(-90)">
      <Person look={ghost} does={{ pose: { face: 'glad', arms: [4, 0] } }} height={250} at={[0, 0]} shadow={false} />
    </g>
  </Cropped>,
);

// ---- the nursery

const baby = picture(130, 130, <Prop art="baby" at={[65, 65]} size={124} />);
const floating = picture(
  170,
  170,
  <g>
    <Glow at={[85, 85]} radius={84} colour="#fff3b0" strength={0.9} />
    <Prop art="baby" at={[85, 85]} size={126} turn={160} />
    <Prop art="baby-bottle" at={[146, 140]} size={48} turn={40} />
  </g>,
);

const doll = picture(120, 170, <Prop art="doll" at={[60, 85]} size={[118, 168]} />);
const horrid = picture(
  120,
  170,
  <g>
    <Glow at={[60, 70]} radius={76} colour={slime} strength={0.7} />
    <Prop art="doll" at={[60, 85]} size={[118, 168]} tint="#3f7a4a" tinted={0.42} />
    <circle cx="46" cy="56" r="12" fill="#fff" />
    <circle cx="74" cy="56" r="12" fill="#fff" />
    <circle cx="46" cy="57" r="5" fill="#e0342f" />
    <circle cx="74" cy="57" r="5" fill="#e0342f" />
    <path d="M38 76q22 16 44 0l-6 10-8-4-8 6-8-6-8 4z" fill="#fff" stroke="#2a1030" stroke-width="3" />
  </g>,
);

/** What shows in each room, by the id of the find. */
export const things = {
  'image/6-1': pressed,
  'image/7-1': strangled,
  'image/8-0': tidyBooks,
  'image/8-1': scattered,
  'image/9-0': weather,
  'image/9-1': well,
  'image/10-0': bottles(1),
  'image/10-1': bottles(5),
  'image/14-1': footprints,
  'image/1-1': handprint,
  'image/2-0': portrait,
  'image/2-1': grimace,
  'image/3-0': lamp,
  'image/3-1': lampless('#fff'),
  'image/4-1': inMirror,
  'image/5-1': underBed,
  'image/11-0': baby,
  'image/11-1': floating,
  'image/12-0': doll,
  'image/12-1': horrid,
} satisfies Record<string, Picture>;

const atCrib = picture(
  90,
  90,
  <Seen does={{ face: 'content' }} height={190} at={[45, 196]} hole={<rect width="90" height="90" />} />,
);

/** White lines are lost on a white card. */
const onCard: Record<number, Picture> = { 3: lampless('#8a5a44') };

/** For the list. */
export const icons = Array.from({ length: 14 }, (_, index) => {
  const drawn = onCard[index + 1] ?? (things as Record<string, Picture>)[`image/${index + 1}-1`] ?? atCrib;
  return [`icon/${index + 1}`, icon(drawn)] as const;
});

/** They close from above and below. */
const lid = (lashes: string) =>
  picture(
    800,
    660,
    <g>
      <path d={lashes} fill="none" stroke="#120a1c" stroke-width="12" stroke-linecap="round" />
      <path d="M0 0h800v600q-400 70-800 0z" fill="#3a2238" />
      <path d="M0 578q400 70 800 0v24q-400 70-800 0z" fill="#1c0f24" />
    </g>,
  );
const lashes = [60, 160, 260, 360, 440, 540, 640, 740].map(x => `M${x} 606l${(x - 400) / 14} 46`).join('');

export const eyelid: Picture = { ...lid(lashes), far: true };
