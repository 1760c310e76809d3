/** An inn in front of which, they say, nobody has ever walked past in vain. */
import { darker, Letters, lighter, type Picture, Prop, Room, scene } from '#art';

export const inn = {
  wall: { colour: '#3d8089', motif: 'plain', dado: { kind: 'panels', colour: '#24555f', height: 0.2 } },
  floor: { kind: 'tiles', colour: '#8fb0ac' },
  skirting: '#1d4750',
} as const;

const wood = '#a8382e';
const gold = '#ffd34d';

/** The eaves keep the rain off the guests. */
const Roof = () => (
  <g>
    <path d="M0-145H750V-20Q700 6 640 6H110Q50 6 0-20z" fill="#22404c" />
    {Array.from({ length: 19 }, (_, i) => (
      <path d={`M${i * 40 + 14}-145V-6`} stroke="#315868" stroke-width="15" stroke-linecap="round" />
    ))}
    <path d="M0-22Q50 8 110 8H640Q700 8 750-22V6Q700 34 640 34H110Q50 34 0 6z" fill={wood} />
    <path d="M0 2Q50 30 110 30H640Q700 30 750 2" fill="none" stroke={gold} stroke-width="5" />
  </g>
);

const MoonWindow = () => (
  <g transform="translate(126 166)">
    <circle r="92" fill={darker(wood, 0.2)} />
    <circle r="80" fill="#1c3560" />
    <circle cx="22" cy="-24" r="32" fill="#fff3c4" />
    <path
      d="M-52 58V-52M-30 72V-30M-52-6l26-18M-52 22l-20-14M-30 20l26-16M-30 44l-18-14"
      stroke="#3f9a6a"
      stroke-width="8"
      stroke-linecap="round"
    />
    <path d="M-80 0H80M0-80V80" stroke={wood} stroke-width="7" opacity=".7" />
  </g>
);

const Plaque = () => (
  <g transform="translate(344 60)">
    <rect x="5" y="8" width="252" height="86" rx="10" fill="#0d2a32" opacity=".3" />
    <rect width="252" height="86" rx="10" fill={gold} />
    <rect x="7" y="7" width="238" height="72" rx="6" fill="#2a2030" />
    <Letters at={[126, 43]} size={52} fill={gold}>
      有缘客栈
    </Letters>
  </g>
);

const Rack = () => (
  <g>
    <path d="M30 312h12v262H30zM212 312h12v262h-12z" fill={darker(wood, 0.25)} />
    {[432, 560].map(y => (
      <g>
        <path d={`M18 ${y + 15}h218v10H18z`} fill="#0d2a32" opacity=".25" />
        <rect x="16" y={y} width="222" height="17" rx="5" fill={lighter(wood, 0.12)} />
      </g>
    ))}
    <rect x="54" y="296" width="146" height="42" rx="8" fill={gold} />
    <Letters at={[127, 317]} size={27} fill="#7a241c">
      拖给路人
    </Letters>
  </g>
);

const Pillar = ({ x }: { x: number }) => (
  <g>
    <rect x={x} y="34" width="32" height="574" fill={wood} />
    <rect x={x + 5} y="34" width="7" height="574" fill={lighter(wood, 0.3)} opacity=".6" />
    <rect x={x - 8} y="586" width="48" height="26" rx="6" fill="#cfdcd8" />
  </g>
);

export const room = scene(
  <Room place={inn} horizon={0.655}>
    <MoonWindow />
    <Roof />
    <Pillar x={286} />
    <Pillar x={622} />
    <Plaque />
    <Prop art="red-paper-lantern" at={[302, 214]} size={104} />
    <Prop art="red-paper-lantern" at={[638, 214]} size={104} />
    <Rack />
    <path d="M330 604h280l22 30H308z" fill="#dfe9e4" />
    <path d="M308 634h324v14H308z" fill="#a9bdb8" />
    <path d="M0 782h750v104H0z" fill="#c8323f" />
    <path d="M0 792h750M0 876h750" stroke={gold} stroke-width="6" />
    <Prop art="potted-plant" stands={[64, 1034]} size={104} />
    <Prop art="cat" stands={[560, 1010]} size={78} />
    <Prop art="potted-plant" stands={[692, 1040]} size={104} />
  </Room>,
);

/** The air, when two have found each other. */
export const pink: Picture = {
  ...scene(
    <g>
      <defs>
        <radialGradient id="love" cx=".6" cy=".5" r=".75">
          <stop stop-color="#ff9ac0" stop-opacity=".04" />
          <stop offset="1" stop-color="#ff5a9a" stop-opacity=".42" />
        </radialGradient>
      </defs>
      <rect y="-145" width="750" height="1210" fill="url(#love)" />
    </g>,
  ),
  soft: true,
};
