/** The hall of an old house, as it was let. What can move or change lies over it: see things.tsx and door.tsx. */
import { darker, Glow, Letters, lighter, Prop, Room, Shadow, scene } from '#art';

export const jade = {
  wall: {
    colour: '#8fc0a2',
    motif: 'damask',
    motifColour: '#7fb394',
    dado: { kind: 'panels', colour: '#8a5238', height: 0.2 },
  },
  floor: { kind: 'tiles', colour: '#cf8a62' },
  skirting: '#6d3c2a',
} as const;

const lacquer = '#8c2f2b';

/** The opening is 320 wide and 400 high; the wings hang in it. */
const DoorFrame = () => (
  <g>
    <rect x="184" y="146" width="382" height="434" rx="8" fill={darker(lacquer, 0.35)} />
    <rect x="184" y="146" width="382" height="428" rx="8" fill={lacquer} />
    <rect x="190" y="150" width="370" height="7" rx="3" fill={lighter(lacquer, 0.25)} />
    <rect x="211" y="168" width="328" height="406" fill="#ffc23c" />
    <rect x="215" y="172" width="320" height="400" fill="#1c1838" />
    <rect x="196" y="570" width="358" height="20" rx="4" fill={darker('#9a6a48', 0.3)} />
    <rect x="196" y="568" width="358" height="15" rx="4" fill="#b98256" />
  </g>
);

/** "A lucky house to let." */
const Plaque = () => (
  <g>
    <rect x="256" y="36" width="238" height="88" rx="10" fill={darker('#2f2a44', 0.4)} />
    <rect x="256" y="36" width="238" height="83" rx="10" fill="#ffc23c" />
    <rect x="264" y="43" width="222" height="69" rx="6" fill="#2f2a44" />
    <Letters at={[375, 78]} size={48} fill="#ffd97a">
      吉屋出租
    </Letters>
  </g>
);

const Lantern = ({ x }: { x: number }) => (
  <g>
    <Glow at={[x, 84]} radius={110} colour="#ffdf8a" strength={0.6} />
    <path d={`M${x} 0v50`} stroke="#5b3a29" stroke-width="4" />
    <Prop art="red-paper-lantern" at={[x, 86]} size={96} />
  </g>
);

/** Why anybody would live here. */
const Lease = () => (
  <g transform="translate(0 -4) rotate(-4 106 346)">
    <rect x="52" y="306" width="108" height="88" rx="4" fill="#3a2010" opacity=".18" />
    <rect x="52" y="302" width="108" height="88" rx="4" fill="#fff8e2" />
    <circle cx="106" cy="308" r="6" fill="#e8574f" />
    <Letters at={[106, 332]} size={24}>
      月租
    </Letters>
    <Letters at={[106, 364]} size={32} fill="#d8382f">
      50元
    </Letters>
  </g>
);

export const room = scene(
  <Room place={jade}>
    <rect width="750" height="22" fill="#6d3c2a" />
    <rect y="17" width="750" height="5" fill={darker('#6d3c2a', 0.4)} />
    <Lantern x={206} />
    <Lantern x={544} />
    <Plaque />
    <DoorFrame />
    <Lease />
    <Shadow at={[106, 628]} radius={92} height={40} />
    <Prop art="shoe-cabinet" at={[106, 568]} size={[160, 130]} colour="#d9a066" />
    <Prop art="doormat" at={[375, 622]} size={[210, 58]} colour="#a8483f" />
    <Shadow at={[456, 842]} radius={72} height={54} />
    <Prop art="package" at={[456, 806]} size={124} />
  </Room>,
);
