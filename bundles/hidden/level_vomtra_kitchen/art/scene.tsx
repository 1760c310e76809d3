import { Glow, Letters, Portrait, Prop, Room, Shadow, WindowLight } from '#art';
import type { SceneArt } from '../../../Game/screens/hidden/scene/scene-art.tsx';
import { theme } from '../theme.ts';
import { homecoming } from './homecoming.tsx';
import { things } from './things.tsx';

/** Asleep since breakfast. */
const Cat = ({ at: [x, y] }: { at: [number, number] }) => (
  <g transform={`translate(${x} ${y})`}>
    <Shadow at={[0, 0]} radius={120} height={30} />
    <path d="M-112-24q-8-84 84-92 104-6 130 62 10 52-40 54H-80q-28-2-32-24z" fill="#ef9b45" />
    <path d="M-20-114q10 22 4 44M20-112q12 20 8 42M58-98q12 18 8 38" fill="none" stroke="#cf7527" stroke-width="13" />
    <path d="M96-20q16 30-30 24-60-10-92-10" fill="none" stroke="#ef9b45" stroke-width="26" stroke-linecap="round" />
    <path d="M-28-6q-14-1-22 1" fill="none" stroke="#fff1dc" stroke-width="26" stroke-linecap="round" />
    <path d="M-128-84l4-34 30 18h24l30-18 4 36q4 46-46 48-48-2-46-50z" fill="#f3a654" />
    <path d="M-118-104l2 18 14-10zM-46-104l-2 18-14-10z" fill="#f7c6b2" />
    <path
      d="M-112-70q10 9 20 0M-72-70q10 9 20 0"
      fill="none"
      stroke="#5b3526"
      stroke-width="5"
      stroke-linecap="round"
    />
    <path d="M-88-56h12l-6 7z" fill="#e2727a" />
    <path d="M-82-49q-7 9-14 2M-82-49q7 9 14 2" fill="none" stroke="#5b3526" stroke-width="4" stroke-linecap="round" />
    <path d="M-90-100v14M-82-102v16M-74-100v14" stroke="#cf7527" stroke-width="6" />
    <Letters at={[-40, -150]} size={34} fill="#fff" turn={-14} opacity={0.9}>
      z
    </Letters>
    <Letters at={[-12, -186]} size={48} fill="#fff" turn={-8} opacity={0.9}>
      Z
    </Letters>
  </g>
);

/** The last leaf of the year. */
const Calendar = ({ at: [x, y] }: { at: [number, number] }) => (
  <g transform={`translate(${x} ${y})`}>
    <rect x="-58" y="6" width="124" height="164" rx="6" fill="#2a1020" opacity=".16" />
    <rect x="-62" width="124" height="164" rx="6" fill="#fffaf0" />
    <path d="M-62 6q0-6 6-6H56q6 0 6 6v34H-62z" fill="#d8423f" />
    <Letters at={[0, 21]} size={26} fill="#ffe9a8">
      腊月
    </Letters>
    <Letters at={[0, 88]} size={62} fill="#d8423f">
      三十
    </Letters>
    <Letters at={[0, 142]} size={22} fill="#8a6a58">
      宝宝回家！
    </Letters>
  </g>
);

/** How tall the child was, each New Year. */
const Growth = ({ at: [x, y] }: { at: [number, number] }) => (
  <g transform={`translate(${x} ${y})`}>
    {['三岁', '四岁', '五岁', '六岁'].map((age, index) => (
      <g>
        <path d={`M0 ${-index * 54}h20`} stroke="#6f5145" stroke-width="4" />
        <Letters at={[44, -index * 54]} size={22} fill="#6f5145">
          {age}
        </Letters>
      </g>
    ))}
  </g>
);

const ChildsDrawing = ({ at: [x, y] }: { at: [number, number] }) => (
  <g transform={`translate(${x} ${y}) rotate(-4)`}>
    <rect x="-62" y="-50" width="124" height="106" fill="#fffdf4" />
    <g fill="none" stroke-width="5" stroke-linecap="round">
      <path d="M-52 42H52" stroke="#62b15a" />
      <path d="M-24 4v22l-12 14M-24 26l12 14M-40 12h32" stroke="#d8423f" />
      <circle cx="-24" cy="-8" r="12" stroke="#d8423f" />
      <path d="M22 14v16l-8 10M22 30l8 10M10 20h24" stroke="#4a86c8" />
      <circle cx="22" cy="4" r="9" stroke="#4a86c8" />
      <circle cx="42" cy="-32" r="9" stroke="#f0a92e" />
    </g>
    <Letters at={[-14, -36]} size={19} fill="#8d6be0">
      我和外婆
    </Letters>
    <circle cy="-50" r="8" fill="#4fa3e3" />
  </g>
);

const Towel = ({ at: [x, y], colour }: { at: [number, number]; colour: string }) => (
  <g transform={`translate(${x} ${y})`}>
    <rect x="-58" y="-5" width="116" height="10" rx="5" fill="#c9963c" />
    <path d="M-42-6h84l4 150q-46 14-92 0z" fill="#fffaf0" />
    <path d="M-43 40h86l1 18h-88zM-45 92h90l1 18h-92z" fill={colour} />
    <path d="M16-6h26l4 150-26 6z" fill="#2a1020" opacity=".08" />
  </g>
);

/** He knows when something will fall from the table. */
const Dog = () => (
  <g>
    <Prop art="dog" stands={[1130, 1782]} size={170} />
    <Prop art="bone" at={[1270, 1768]} size={62} turn={20} />
  </g>
);

const Sill = () => (
  <g>
    <rect x="880" y="690" width="650" height="28" rx="6" fill="#fdf7ec" />
    <rect x="890" y="718" width="630" height="14" fill="#2a1020" opacity=".16" />
  </g>
);

export const scene: SceneArt = {
  theme,
  own: things,
  happenings: homecoming,
  ground: (
    <Room
      place={{
        wall: {
          colour: '#f9dfa6',
          motif: 'flowers',
          motifColour: '#eebf7d',
          dado: { kind: 'tiles', colour: '#a9d6c4', height: 0.5 },
        },
        floor: { kind: 'checker', colour: '#f0dcc0', other: '#d3976a' },
        skirting: '#f9f3e2',
      }}
      width={2400}
      height={1800}
      horizon={0.74}
    />
  ),
  behind: (
    <g>
      <Prop art="window-day" at={[1205, 430]} size={[560, 620]} />
      <Prop art="open-curtains" at={[1205, 400]} size={[760, 640]} colour="#e8836b" />
      <Prop art="lucky-sign" at={[1205, 236]} size={120} />
      {[912, 1498].map(x => (
        <Prop art="red-paper-lantern" at={[x, 190]} size={150} />
      ))}
      <Sill />
      <Prop art="cooker-hood" at={[710, 330]} size={[330, 330]} />
      <Prop art="stove" stands={[710, 1352]} size={[300, 390]} />
      <Glow at={[710, 1195]} radius={130} colour="#ff9a3d" />
      <Prop art="pie" at={[710, 1205]} size={120} />
      <Prop art="fridge" stands={[2245, 1370]} size={[300, 610]} />
      <ChildsDrawing at={[2200, 870]} />
      <Calendar at={[2190, 170]} />
      <Portrait look="child" feels="happy" at={[2316, 270]} size={130} ground="#8fd3f4" edge="#a8693f" />
      <Prop art="wall-clock" at={[2250, 460]} size={130} />
      <Growth at={[1562, 880]} />
      <Letters at={[2262, 1090]} size={44} fill="#d8423f" edge="#fff" edgeWidth={7} turn={-5}>
        新年好
      </Letters>
      <Prop art="framed-picture" at={[2190, 1215]} size={92} turn={4} />
      <WindowLight at={[1150, 1360]} width={520} height={200} />
      <Dog />
    </g>
  ),
  before: (
    <g>
      <Cat at={[1080, 694]} />
      <Towel at={[300, 1080]} colour="#e8836b" />
      <Prop art="lucky-sign" at={[1870, 1190]} size={130} />
      <Glow at={[1205, 430]} radius={620} strength={0.28} />
    </g>
  ),
};
