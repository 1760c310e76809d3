/** A flat after a dog has been alone in it, its front door, and the park. */
import { Country, Cropped, darker, Letters, Person, Prop, picture, Room, scene } from '#art';
import { dressed, ex, owner } from './looks.ts';

const Feathers = ({ at }: { at: readonly (readonly [x: number, y: number, turn: number])[] }) => (
  <g>
    {at.map(([x, y, turn]) => (
      <Prop art="feather" at={[x, y]} size={44} turn={turn} tint="#ffffff" tinted={0.8} />
    ))}
  </g>
);

export const flat = scene(
  <Room place="living-room" horizon={0.62}>
    <Prop art="open-curtains" at={[392, 190]} size={[350, 330]} />
    <Prop art="window-evening" at={[392, 196]} size={[210, 254]} />
    <Prop art="open-curtains" at={[392, 190]} size={[350, 312]} opacity={0.94} />
    <Prop art="sofa" stands={[210, 634]} size={380} />
    <path d="M96 500q30-20 58 4-10 26-34 22-22-2-24-26z" fill="#fff6dc" />
    <path d="M96 500q30-20 58 4" fill="none" stroke={darker('#fff6dc', 0.3)} stroke-width="5" stroke-dasharray="9 6" />
    <Prop art="rug" at={[380, 800]} size={[640, 180]} />
    <Feathers
      at={[
        [300, 700, 20],
        [560, 770, -50],
        [190, 870, 80],
        [430, 886, 10],
        [90, 700, -20],
      ]}
    />
  </Room>,
);

/** Three who were happy, under a pink umbrella. */
export const photo = picture(
  170,
  150,
  <g>
    <rect width="170" height="150" rx="6" fill="#c98b55" />
    <rect x="10" y="10" width="150" height="130" fill="#bfe6f5" />
    <Cropped at={[10, 10]} size={[150, 130]}>
      <Person look={{ ...owner, ...dressed }} does={['stand', 'happy']} height={230} at={[52, 262]} />
      <Person look={ex} does={['stand', 'happy']} height={216} at={[112, 262]} />
      <path d="M52 42q32-42 98 0-16-8-24 2-10-10-22 0-12-10-26 0-10-10-26-2z" fill="#f47fa6" />
      <Prop art="dog-face" at={[82, 118]} size={46} />
    </Cropped>
  </g>,
);

export const advert = picture(
  150,
  180,
  <g>
    <path d="M4 4l142-4 4 172-146 8z" fill="#fff6dc" />
    <Letters at={[76, 36]} size={33} fill="#c8343c">
      招人遛狗
    </Letters>
    <Prop art="dog-face" at={[76, 88]} size={62} />
    <Letters at={[76, 146]} size={23} fill="#5b3a29">
      大学生优先
    </Letters>
  </g>,
);

const Bag = ({ at: [x, y], colour }: { at: [number, number]; colour: string }) => (
  <g transform={`translate(${x} ${y})`}>
    <path d="M6 0h78l6 20-4 96q-40 10-82 0L0 20z" fill={colour} />
    <path d="M6 0h78l6 20H0z" fill={darker(colour, 0.2)} />
    <rect x="12" y="36" width="66" height="50" rx="8" fill="#fff6dc" />
    <Letters at={[45, 61]} size={27} fill="#5b3a29">
      狗粮
    </Letters>
  </g>
);

export const food = picture(
  200,
  240,
  <g>
    <Bag at={[4, 122]} colour="#e8803c" />
    <Bag at={[102, 122]} colour="#4f9fd8" />
    <Bag at={[52, 8]} colour="#6bb35a" />
  </g>,
);

/** Bitten open: what it was stuffed with comes out. */
export const cushion = picture(
  170,
  130,
  <g>
    <path d="M8 14q77 22 154 0-18 51 0 102-77-22-154 0 18-51 0-102z" fill="#f79ab4" />
    <path d="M8 14q77 22 154 0l-5 17q-72 18-144 0z" fill="#ffc3d3" />
    <path
      d="M26 58l20 6 10-14 18 12 16-14 14 14 18-10 24 8-14 16 8 18-22-2-10 16-20-10-18 10-12-16-22 2 8-18z"
      fill="#b9526f"
    />
    <g fill="#fffdf6">
      <circle cx="66" cy="76" r="13" />
      <circle cx="86" cy="70" r="16" />
      <circle cx="104" cy="78" r="12" />
      <circle cx="84" cy="88" r="14" />
      <circle cx="112" cy="98" r="8" />
    </g>
    <path d="M76 70q8-8 18-2M72 86q10 8 22 0" fill="none" stroke="#dcd6c8" stroke-width="4" stroke-linecap="round" />
  </g>,
);

const Frisbee = ({ colour }: { colour: string }) => (
  <g>
    <ellipse cx="65" cy="42" rx="62" ry="34" fill={darker(colour, 0.26)} />
    <ellipse cx="65" cy="34" rx="62" ry="32" fill={colour} />
    <ellipse cx="65" cy="34" rx="40" ry="19" fill={darker(colour, 0.12)} />
    <ellipse cx="65" cy="33" rx="36" ry="16" fill={colour} />
  </g>
);

export const frisbee = picture(130, 80, <Frisbee colour="#ff6b57" />);
/** A paw has tried it, and left a print in the dust. */
export const dusty = picture(
  130,
  80,
  <g>
    <Frisbee colour="#ff6b57" />
    <ellipse cx="65" cy="34" rx="61" ry="31" fill="#a59b8d" opacity=".82" />
    <g fill="#ff6b57">
      <ellipse cx="66" cy="41" rx="14" ry="9" />
      <ellipse cx="45" cy="33" rx="6" ry="5" />
      <ellipse cx="58" cy="24" rx="6" ry="5" />
      <ellipse cx="74" cy="24" rx="6" ry="5" />
      <ellipse cx="87" cy="33" rx="6" ry="5" />
    </g>
    <path d="M14 32q4-12 20-17M74 57q24-2 38-16" fill="none" stroke="#cfc7b8" stroke-width="6" stroke-linecap="round" />
  </g>,
);

export const door = scene(
  <Room place="entrance" horizon={0.8}>
    <Prop art="key-board" at={[104, 350]} size={120} />
    <Prop art="shoe-cabinet" stands={[96, 770]} size={180} />
    <Prop art="doormat" at={[375, 806]} size={380} />
  </Room>,
);

export const park = scene(
  <Country horizon={0.5}>
    <path d="M200 1065q170-330 176-572 8 0 12 2 30 270 232 570z" fill="#ecd9ac" />
    <Prop art="park-bench" stands={[120, 800]} size={220} />
    <Prop art="flower-bed" stands={[650, 760]} size={190} />
  </Country>,
);

/** What comes out of the air conditioner. */
const wind = (colour: string) =>
  picture(
    190,
    120,
    <path
      d="M26 6q-18 26 0 52t0 52M72 6q-18 26 0 52t0 52M118 6q-18 26 0 52t0 52M164 6q-18 26 0 52t0 52"
      fill="none"
      stroke={colour}
      stroke-width="9"
      stroke-linecap="round"
      opacity=".8"
    />,
  );
export const cold = wind('#9fdcf7');
export const hot = wind('#ff9a5c');

/** Covers the 12 on the air conditioner. */
export const degrees = picture(
  44,
  18,
  <g>
    <rect width="44" height="18" rx="4" fill="#3a4d5c" />
    <path d="M10 4h9v10h-9M11 9h8M25 4h9v10h-9z" stroke="#ffb070" stroke-width="3" fill="none" />
  </g>,
);
