/** Night in the boathouse. Somebody is at work, and somebody looks on. */
import { Cropped, Darkness, darker, Glow, Letters, LightCone, lighter, Person, Prop, Room, Shadow, scene } from '#art';
import { Boat } from './boat.tsx';
import { swimmer } from './people.ts';
import { Cork, Thread } from './thread.tsx';

const room = {
  wall: { colour: '#5f7f92', dado: { kind: 'boards', colour: '#6d8ea0', height: 0.98 } },
  floor: { kind: 'planks', colour: '#7b6a62' },
  skirting: '#46606f',
} as const;

/** She stands in the moonlight; one knows the bow. */
const Window = () => (
  <g>
    <rect x="-100" y="-120" width="200" height="240" rx="8" fill="#e9e1d2" />
    <Cropped at={[-84, -104]} size={[168, 208]}>
      <rect x="-84" y="-104" width="168" height="208" fill="#2b3f86" />
      <circle cx="46" cy="-64" r="22" fill="#fff3c4" />
      <path d="M-84 46q40-30 84-10t84-8v80H-84z" fill="#1d2c62" />
      <Person
        look={swimmer}
        does={{ pose: { right: ['ear', 'open'], face: 'suspicious', tilt: -8 } }}
        height={420}
        shadow={false}
        at={[-14, 350]}
      />
      <rect x="-84" y="-104" width="168" height="208" fill="#1b2a6b" opacity=".34" />
    </Cropped>
    <path d="M-84 66H84" stroke="#e9e1d2" stroke-width="9" />
    <rect x="-110" y="116" width="220" height="16" rx="5" fill="#fbf4e6" />
  </g>
);

const Trestle = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`} stroke="#8f6540" stroke-width="13" stroke-linecap="round">
    <path d="M-26 70L0-8 26 70" fill="none" />
    <path d="M-36-10h72" />
  </g>
);

/** With a hole, and a cork in it that hangs on a thread. */
const BoatAtWork = () => (
  <g>
    <Shadow at={[0, 72]} radius={170} height={36} />
    <Trestle x={-100} />
    <Trestle x={100} />
    <Boat />
    <circle cx="-34" cy="-38" r="27" fill="#3d1d1a" />
    <g transform="translate(-34 -36) rotate(-100)">
      <Cork />
    </g>
    <Thread way="M-58-32q-46 4-40 60t58 40q44-8 22 18t-70 2" />
  </g>
);

/** He has got to page one. */
const Book = () => (
  <g transform="rotate(-5)">
    <rect x="-62" y="-80" width="130" height="160" rx="6" fill={darker('#2f9fc4', 0.35)} />
    <rect x="-54" y="-76" width="118" height="152" rx="3" fill="#fff8e6" />
    <rect x="-66" y="-80" width="124" height="158" rx="6" fill="#2f9fc4" />
    <rect x="-66" y="-80" width="14" height="158" rx="6" fill={darker('#2f9fc4', 0.2)} />
    <Letters at={[4, -50]} size={34} fill="#fff">
      三天
    </Letters>
    <Letters at={[4, -14]} size={34} fill="#fff">
      学会
    </Letters>
    <Letters at={[4, 24]} size={40} fill="#ffe27a">
      游泳
    </Letters>
    <path d="M-40 58q12-12 22 0t22 0 22 0 22 0" fill="none" stroke="#c9eefa" stroke-width="6" stroke-linecap="round" />
  </g>
);

export const boathouse = scene(
  <g>
    <Room place={room} horizon={0.6}>
      <g transform="translate(604 280)">
        <Window />
      </g>
      <Prop art="ring-buoy" at={[92, 250]} size={110} />
      <Prop art="rope-coil" at={[210, 262]} size={[92, 70]} />
      <Prop art="bare-bulb" at={[372, 40]} size={[60, 170]} />
    </Room>
    <Darkness
      strength={0.5}
      spots={[
        { at: [372, 560], radius: 430 },
        { at: [604, 280], radius: 170 },
      ]}
    />
    <LightCone at={[372, 110]} width={640} height={610} strength={0.42} />
    <Glow at={[372, 104]} radius={120} />
    <g transform="translate(196 772)">
      <BoatAtWork />
    </g>
    <Shadow at={[624, 852]} radius={112} height={30} />
    <rect x="524" y="762" width="200" height="90" rx="6" fill={darker('#b98352', 0.25)} />
    <rect x="524" y="762" width="200" height="80" rx="6" fill="#b98352" />
    <path d="M524 802h200" stroke={darker('#b98352', 0.2)} stroke-width="5" />
    <rect x="514" y="750" width="220" height="18" rx="6" fill={lighter('#b98352', 0.3)} />
    <g transform="translate(592 674)">
      <Book />
    </g>
    <Prop art="duck" at={[690, 718]} size={70} />
  </g>,
);
