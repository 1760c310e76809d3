/** The sea as it was ordered, and what it hangs in front of. */
import { darker, far, Letters, lighter, type Picture, Prop, picture, scene } from '#art';

const FLOOR = 494;

const lamp = (x: number) => (
  <g>
    <path d={`M${x} -145v245`} stroke="#3b3f4c" stroke-width="5" />
    <path d={`M${x - 44} 132q6-36 44-36t44 36z`} fill="#d8382f" />
    <path d={`M${x - 44} 126h88v8h-88z`} fill="#a3261f" />
    <path d={`M${x - 34} 134h68l40 240h-148z`} fill="#ffe9a8" opacity=".24" />
  </g>
);

const sign = (x: number, text: string, colour: string) => (
  <g>
    <path d={`M${x - 70} 150v30M${x + 70} 150v30`} stroke="#3b3f4c" stroke-width="5" />
    <rect x={x - 96} y="176" width="192" height="62" rx="8" fill={darker(colour, 0.3)} />
    <rect x={x - 96} y="176" width="192" height="56" rx="8" fill={colour} />
    <Letters at={[x, 204]} size={40} fill="#fff">
      {text}
    </Letters>
  </g>
);

const FloorBoards = () => (
  <g>
    <rect y={FLOOR} width="750" height={1066 - FLOOR} fill="#e9d8c4" />
    {Array.from({ length: 11 }, (_, i) => (
      <path d={`M${i * 75} ${FLOOR}L${375 + (i * 75 - 375) * 2.1} 1066`} stroke="#cdb498" stroke-width="4" />
    ))}
    <path d={`M310 ${FLOOR}h130l150 ${1066 - FLOOR}H160z`} fill="#e2566b" />
    <path d={`M322 ${FLOOR}h106l142 ${1066 - FLOOR}H180z`} fill="#ee6f80" />
    <path d={`M0 ${FLOOR}h750v8H0z`} fill="#b89a7a" />
    {Array.from({ length: 34 }, (_, i) => (
      <ellipse
        cx={(i * 131 + 40) % 750}
        cy={FLOOR + 30 + ((i * 83) % 500)}
        rx="9"
        ry="5"
        fill={i % 2 ? '#ffd1da' : '#fff'}
        transform={`rotate(${(i * 37) % 40} ${(i * 131 + 40) % 750} ${FLOOR + 30 + ((i * 83) % 500)})`}
      />
    ))}
  </g>
);

export const market = scene(
  <g>
    <rect y="-145" width="750" height={FLOOR + 145} fill="#cfe0e2" />
    {[-90, -20, 50, 120, 190, 260, 330, 400].map(y => (
      <path d={`M0 ${y}h750`} stroke="#b3cbd0" stroke-width="4" />
    ))}
    {Array.from({ length: 11 }, (_, i) => (
      <path d={`M${i * 75 + 20} -145v${FLOOR + 145}`} stroke="#b3cbd0" stroke-width="4" />
    ))}
    {[90, 375, 660].map(lamp)}
    {sign(310, '海鲜区', '#2f7fc4')}
    {sign(540, '蔬菜区', '#4f9f4a')}
    <FloorBoards />
  </g>,
);

const heap = (x: number, arts: Parameters<typeof Prop>[0]['art'][]) =>
  arts.map((art, i) => <Prop art={art} at={[x + i * 42, 22 - (i % 2) * 8]} size={56} />);

/** Fresh from this morning. */
export const counter: Picture = picture(
  750,
  130,
  <g>
    <path d="M0 30h750v100H0z" fill="#5f8fa8" />
    <path d="M0 30h390v24H0z" fill="#eef9ff" />
    <path d="M390 30h360v24H390z" fill="#8a6a44" />
    {heap(24, ['fish', 'crab', 'tropical-fish', 'lobster', 'fish', 'shrimp', 'fish', 'crab', 'blowfish'])}
    {heap(420, ['tomato', 'carrot', 'leafy-green', 'eggplant', 'ear-of-corn', 'tomato', 'leafy-green', 'carrot'])}
    <path d="M0 50h750v10H0z" fill="#b9d4e0" />
    {Array.from({ length: 8 }, (_, i) => (
      <path d={`M${i * 100 + 40} 60v70`} stroke="#4a748a" stroke-width="5" />
    ))}
  </g>,
);

const folds = Array.from({ length: 10 }, (_, i) => i * 78);

/** Painted on cloth, with pegs. */
export const sea = far(
  picture(
    750,
    640,
    <g>
      <defs>
        <linearGradient id="sky" x2="0" y2="1">
          <stop stop-color="#57b8ee" />
          <stop offset="1" stop-color="#dff4fb" />
        </linearGradient>
        <linearGradient id="water" x2="0" y2="1">
          <stop stop-color="#2f9fd0" />
          <stop offset="1" stop-color="#8fe3e0" />
        </linearGradient>
      </defs>
      <rect width="750" height="628" fill="url(#sky)" />
      <circle cx="560" cy="250" r="46" fill="#fff3b0" />
      <circle cx="560" cy="250" r="74" fill="#fff3b0" opacity=".3" />
      <path d="M60 250q20-40 60-26 30-36 70-4 40-6 40 30zM430 180q16-30 48-20 24-26 54-2 30-4 30 22z" fill="#fff" />
      <rect y="400" width="750" height="190" fill="url(#water)" />
      <path
        d="M0 410q60-10 120 0t120 0 120 0 120 0 120 0 150 0"
        fill="none"
        stroke="#fff"
        stroke-width="4"
        opacity=".6"
      />
      <path
        d="M100 446h70M300 470h90M520 440h70M640 480h60M200 510h60"
        stroke="#fff"
        stroke-width="5"
        stroke-linecap="round"
        opacity=".7"
      />
      <path d="M600 392l44-96 6 96zM654 392v-84l36 84zM590 398h112l-14 18h-84z" fill="#fff" />
      <path d="M590 398h112l-14 18h-84z" fill="#d8434f" />
      <path d="M0 560q190-34 380-4t370-10v82H0z" fill="#f6e2b0" />
      {folds.map((x, i) => (
        <path d={`M${x} 0h34v628h-${40 + (i % 3) * 4}z`} fill={i % 2 ? '#fff' : '#134a70'} opacity=".07" />
      ))}
      <path d={`M0 622${'q39 14 78 0'.repeat(10)}v-8H0z`} fill={lighter('#e2c98e', 0.1)} />
      <path d={`M0 624${'q39 14 78 0'.repeat(10)}`} fill="none" stroke="#b99a5c" stroke-width="5" />
    </g>,
  ),
);
