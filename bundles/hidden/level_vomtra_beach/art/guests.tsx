/** Who spends the day here. */
import { Cropped, Person, Prop, Shadow } from '#art';
import type { Element } from '#engine/jsx-runtime';

interface Guest {
  at: [x: number, y: number];
}

const skin = '#e3a67c';

export const Penguin = ({ at: [x, y] }: Guest): Element => (
  <g transform={`translate(${x} ${y})`}>
    <Prop art="penguin" at={[0, -140]} size={270} />
    <path d="M-52-262q4-52 52-52t52 52q-52 16-104 0z" fill="#fffaf0" />
    <path d="M-54-268q54 18 108 0v18q-54 18-108 0z" fill="#4fb8b4" />
    <path d="M74-226q-9 15 0 20 9-5 0-20zM96-190q-8 13 0 18 8-5 0-18z" fill="#7cc7e6" />
  </g>
);

const Foot = ({ at: [x, y], turn }: Guest & { turn: number }) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`}>
    <path d="M-24 20Q-30-50-22-66-4-86 20-68q10 20 4 88z" fill={skin} />
    {[-18, -6, 6, 17].map((toe, index) => (
      <circle cx={toe} cy={-74 + index * 2} r={10 - index} fill={skin} />
    ))}
    <path d="M-10-40q10 8 22 0" fill="none" stroke="#bd7d55" stroke-width="4" />
  </g>
);

/** His children are very proud of their work. */
export const BuriedMan = ({ at: [x, y] }: Guest): Element => (
  <g transform={`translate(${x} ${y})`}>
    <Shadow at={[0, 42]} radius={270} height={60} opacity={0.3} />
    <Cropped at={[-340, -260]} size={[300, 270]}>
      <Person look="man" does={['content']} height={520} shadow={false} at={[-176, 348]} />
    </Cropped>
    <Foot at={[196, -14]} turn={-8} />
    <Foot at={[244, -10]} turn={12} />
    <path d="M-262 40Q-210-26-120-30-40-120 80-84q90 14 130 60 50 16 64 64-160 30-536 0z" fill="#eac78c" />
    <path d="M-230 18Q-180-14-112-18-40-104 76-72q60 10 94 36-90-30-180-6-110 40-220 60z" fill="#f7dda8" />
    <path d="M36-92v-92" stroke="#a8693f" stroke-width="9" />
    <rect x="-40" y="-226" width="152" height="60" rx="8" fill="#fffaf0" />
    <Prop art="crab" at={[292, -70]} size={84} turn={-14} />
  </g>
);

/** The two who dug. */
export const Children = () => (
  <g>
    <Person look="child" does={['cheer']} seconds={0.5} height={270} at={[716, 1650]} />
    <Person look="littleGirl" does={['squat', 'happy']} height={270} at={[1466, 1620]} />
  </g>
);

const Tower = ({ x, wide, high }: { x: number; wide: number; high: number }) => (
  <g>
    <path d={`M${x - wide / 2} 0L${x - wide * 0.42} ${-high}h${wide * 0.84}L${x + wide / 2} 0z`} fill="#e8bf80" />
    <path d={`M${x - wide / 2} 0L${x - wide * 0.42} ${-high}h${wide * 0.24}L${x - wide * 0.24} 0z`} fill="#f9dda6" />
    {[-0.42, -0.12, 0.18].map(share => (
      <rect x={x + wide * share} y={-high - 22} width={wide * 0.24} height="26" fill="#efcb8f" />
    ))}
    <path d={`M${x - 12} ${-high * 0.45}v-22q12-18 24 0v22z`} fill="#a97c46" />
  </g>
);

export const Castle = ({ at: [x, y] }: Guest): Element => (
  <g transform={`translate(${x} ${y})`}>
    <Shadow at={[0, 8]} radius={300} height={70} opacity={0.34} />
    <path d="M-290 14Q-240-40-160-30H160q80-10 130 44-290 34-580 0z" fill="#eac78c" />
    <Tower x={0} wide={170} high={190} />
    <Tower x={-150} wide={110} high={140} />
    <Tower x={150} wide={110} high={140} />
    <path d="M-120 0v-86H120V0z" fill="#dfb373" />
    <path d="M-120-86h240v12h-240z" fill="#f9dda6" />
    <path d="M-30 0v-46q30-40 60 0V0z" fill="#8f6536" />
    <g fill="#fff1dc">
      {[-96, -62, 62, 96].map(place => (
        <circle cx={place} cy={-44} r="9" />
      ))}
    </g>
    <path d="M-150-162v-64l44 18-44 18M150-162v-64l44 18-44 18" fill="#ee5f5b" stroke="#a8693f" stroke-width="6" />
  </g>
);

/** It has a castle now, and a hat for it. */
export const CrabKing = ({ at: [x, y] }: Guest): Element => (
  <g transform={`translate(${x} ${y})`}>
    <Prop art="crab" at={[0, 0]} size={150} />
    <Prop art="crown" at={[0, -76]} size={84} turn={-6} />
  </g>
);

/** Terrible, were it not for the ring. */
export const SharkFin = ({ at: [x, y] }: Guest): Element => (
  <g transform={`translate(${x} ${y})`}>
    <path d="M-46 84Q-20-6 44-20 24 30 50 84z" fill="#6f8296" />
    <path d="M-46 84Q-20-6 44-20-4 24-10 84z" fill="#93a5b5" />
    <path d="M-84 84q28-20 56 0t56 0 56 0v14H-84z" fill="#eafafd" />
  </g>
);

/** With cucumber on its eyes: it has read about that. */
export const sunbather = (
  <g>
    <path d="M6 118Q2 84 40 80q40-18 66-50 2 62-12 80 14 2 24 12-60 8-112-4z" fill="#9fb3c2" />
    <path d="M16 116Q30 96 64 98t30 12q-40 14-78 6z" fill="#dbe6ec" />
    <circle cx="98" cy="44" r="27" fill="#b4c6d2" />
    <ellipse cx="104" cy="58" rx="15" ry="11" fill="#e6eef2" />
    <path d="M99 51h11l-5 6z" fill="#3c4a57" />
    <path d="M98 62q6 6 13 0" fill="none" stroke="#3c4a57" stroke-width="3" stroke-linecap="round" />
    {[86, 112].map(x => (
      <g>
        <circle cx={x} cy="39" r="10" fill="#5f9f45" />
        <circle cx={x} cy="39" r="8" fill="#cfe8a0" />
        <circle cx={x} cy="39" r="3" fill="#a9cf78" />
      </g>
    ))}
    <path d="M50 98q4 24-18 26 2-18 18-26z" fill="#879dae" />
  </g>
);
