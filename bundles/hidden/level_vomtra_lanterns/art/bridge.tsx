/** The bridge, and the dragon that crosses it tonight. */
import { Letters, type LookName, Person, Prop } from '#art';
import type { Element } from '#engine/jsx-runtime';

const CENTRE = 1200;
const HALF = 560;

/** The way over the bridge. */
const deck = (x: number) => 1010 - 330 * (1 - ((x - CENTRE) / HALF) ** 2);

/** Its back goes up and down as the children run. */
const spine = (x: number) => deck(x) - 226 + Math.sin((x - 760) / 44) * 34;

const along = (from: number, to: number, step: number, y: (x: number) => number): string =>
  Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, index) => {
    const x = from + index * step;
    return `${index ? 'L' : 'M'}${x} ${y(x).toFixed(1)}`;
  }).join('');

const dancers: [x: number, look: LookName][] = [
  [980, 'child'],
  [1070, 'littleGirl'],
  [1180, 'grandma'],
  [1320, 'child'],
  [1460, 'boy'],
  [1590, 'littleGirl'],
];

export const Dragon = () => (
  <g>
    {dancers.map(([x, look]) => (
      <g>
        <path d={`M${x + 26} ${deck(x) - 60}V${spine(x + 26)}`} stroke="#c99a62" stroke-width="10" />
        <Person look={look} does={['cheer']} seconds={0.5} height={170} shadow={false} at={[x, deck(x) + 6]} />
      </g>
    ))}
    <g fill="none" stroke-linejoin="round">
      <path d={along(930, 1680, 10, x => spine(x) - 10)} stroke="#e0443a" stroke-width="92" stroke-dasharray="16 12" />
      <path d={along(930, 1690, 10, spine)} stroke="#2f9a5a" stroke-width="72" stroke-linecap="round" />
      <path d={along(930, 1690, 10, x => spine(x) + 18)} stroke="#ffd86a" stroke-width="26" stroke-linecap="round" />
      <path
        d={along(930, 1690, 10, x => spine(x) - 10)}
        stroke="#8fd88a"
        stroke-width="22"
        stroke-dasharray="10 16"
        opacity=".8"
      />
    </g>
    <path d={`M1680 ${spine(1690)}q50-60 90-40-20 20-10 44 30 6 40 30-70 20-120-10z`} fill="#e0443a" />
    <Prop art="dragon-face" at={[896, 640]} size={206} />
  </g>
);

/** What a dragon runs after. */
export const Pearl = ({ at: [x, y] }: { at: [number, number] }): Element => (
  <g transform={`translate(${x} ${y})`}>
    <Person look="boy" does={['cheer']} seconds={0.5} height={170} shadow={false} />
    <path d="M24-180V-90" stroke="#c99a62" stroke-width="9" />
    <circle cx="24" cy="-214" r="42" fill="#d9cfe0" />
    <circle cx="17" cy="-221" r="31" fill="#fff" />
    <Letters at={[24, -213]} size={40} fill="#e0443a">
      馅
    </Letters>
  </g>
);

const stones = (y: (x: number) => number) =>
  Array.from({ length: 13 }, (_, index) => {
    const x = 700 + index * 84;
    return `M${x} ${y(x) + 14}L${CENTRE + (x - CENTRE) * 0.8} ${y(x) + 92}`;
  }).join('');

export const Bridge = () => (
  <g>
    <path
      d={`${along(640, 1760, 20, x => deck(x) - 4)}V1110H1500Q1480 800 1200 800T900 1110H640z`}
      fill="#8a86a8"
      fill-rule="evenodd"
    />
    <path d="M900 1110Q920 800 1200 800T1500 1110h34Q1510 764 1200 764T866 1110z" fill="#b5b1cc" />
    <path d={stones(deck)} stroke="#6f6b90" stroke-width="5" />
    <path d={along(640, 1760, 20, x => deck(x) - 2)} fill="none" stroke="#a8a4c4" stroke-width="20" />
    {Array.from({ length: 15 }, (_, index) => {
      const x = 650 + index * 78;
      return (
        <g>
          <rect x={x - 9} y={deck(x) - 62} width="18" height="66" rx="4" fill="#c4c0d8" />
          <circle cx={x} cy={deck(x) - 66} r="12" fill="#fff" />
        </g>
      );
    })}
    <path d={along(640, 1760, 20, x => deck(x) - 44)} fill="none" stroke="#c4c0d8" stroke-width="13" />
    <path d={along(640, 1760, 20, x => deck(x) - 52)} fill="none" stroke="#fff" stroke-width="8" />
    <Letters at={[1200, 738]} size={40} fill="#fff1c2" edge="#5a567c" edgeWidth={8}>
      团圆桥
    </Letters>
  </g>
);

/** The ferryman needs no oar: he waits until the town has moved. */
export const Boat = () => (
  <g>
    <ellipse cx="1200" cy="1136" rx="300" ry="20" fill="#16224f" opacity=".35" />
    <Person look="oldMan" does={['doze']} seconds={1} height={196} shadow={false} at={[1390, 1074]} />
    <path d="M920 1040q30 26 60 30H1420q40-4 70-40-6 96-80 108H1000q-70-10-80-98z" fill="#7a4f38" />
    <path d="M920 1040q30 26 60 30H1420q40-4 70-40l-2 22q-30 36-68 38H980q-36-2-58-34z" fill="#a8734e" />
    <path d="M966 1112H1440" stroke="#5f3a2a" stroke-width="6" />
    <path d="M1470 1040V930" stroke="#5f3a2a" stroke-width="8" />
    <Prop art="red-paper-lantern" at={[1470, 930]} size={72} />
  </g>
);
