/** A door that nobody was to open. */
import { darker, Letters, type Picture, Prop, picture, Room, scene } from '#art';

const style = {
  wall: {
    colour: '#cfc8ac',
    motif: 'tiles',
    motifColour: '#ddd7be',
    dado: { kind: 'tiles', colour: '#7f9c8c', height: 0.5 },
  },
  floor: { kind: 'concrete', colour: '#9f9888' },
  skirting: '#5f7468',
} as const;

export const entrance = scene(
  <Room place={style} horizon={0.74}>
    <ellipse cx="120" cy="240" rx="120" ry="80" fill="#6f7a52" opacity=".2" />
    <ellipse cx="650" cy="520" rx="110" ry="130" fill="#6f7a52" opacity=".2" />
    <path
      d="M640 60l-14 40 22 30-18 44 20 30M626 100l-34 10"
      fill="none"
      stroke="#77705a"
      stroke-width="6"
      stroke-linejoin="round"
    />
    <Prop art="spider-web" at={[60, 0]} size={190} />
    <ellipse cx="375" cy="700" rx="210" ry="24" fill="#2a1020" opacity=".2" />
  </Room>,
);

const sign = picture(
  150,
  176,
  <g>
    <Prop art="mens-room" at={[75, 62]} size={124} />
    <rect x="14" y="126" width="122" height="46" rx="6" fill="#f4efdc" />
    <Letters at={[75, 149]} size={34} fill="#2f5fae">
      男厕所
    </Letters>
  </g>,
);

const strip = (turn: number) => (
  <g transform={`rotate(${turn})`}>
    <rect x="-180" y="-25" width="360" height="54" fill="#1a0e16" opacity=".2" />
    <rect x="-180" y="-29" width="360" height="54" fill="#f6f0dc" />
    <rect x="-180" y="-29" width="360" height="54" fill="none" stroke="#d9cfae" stroke-width="3" />
    <Letters at={[-100, -2]} size={40} fill="#c23a32">
      封
    </Letters>
    <Letters at={[100, -2]} size={40} fill="#c23a32">
      封
    </Letters>
  </g>
);

const seal = picture(
  360,
  250,
  <g transform="translate(180 125)">
    {strip(-24)}
    {strip(24)}
    <circle r="27" fill="none" stroke="#c23a32" stroke-width="5" />
  </g>,
);

const steel = '#8f9aa8';

const lock = (isOpen: boolean) =>
  picture(
    150,
    130,
    <g>
      <path
        d="M2 40h50M98 40h50"
        stroke={darker(steel, 0.2)}
        stroke-width="15"
        stroke-dasharray="19 7"
        stroke-linecap="round"
      />
      <path
        d={isOpen ? 'M52 62V30q0-24 24-24t24 24v4' : 'M52 62V38q0-24 24-24t24 24v24'}
        fill="none"
        stroke={steel}
        stroke-width="13"
      />
      <rect x="36" y="58" width="80" height="66" rx="11" fill={darker('#d9a43a', 0.16)} />
      <rect x="36" y="58" width="72" height="62" rx="11" fill="#e9b94c" />
      <path d="M72 76a11 11 0 0 1 6 20l4 16H62l4-16a11 11 0 0 1 6-20z" fill="#5b431a" />
    </g>,
  );

export const atTheDoor = {
  'image/entrance': entrance,
  'image/sign': sign,
  'image/seal': seal,
  'image/lock': lock(false),
  'image/lock-open': lock(true),
} satisfies Record<string, Picture>;
