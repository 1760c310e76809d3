/** Almost five in the afternoon; the town outside looks more inviting every minute. */
import { Letters, Prop, Room, scene } from '#art';

export const office = {
  wall: {
    colour: '#f6c9a6',
    motif: 'plain',
    dado: { kind: 'panels', colour: '#a06a9a', height: 0.24 },
  },
  floor: { kind: 'carpet', colour: '#8d78c0', other: '#9a86cc' },
  skirting: '#fff0dc',
} as const;

const skyline = [
  [0, 96, 46],
  [44, 140, 52],
  [92, 74, 44],
  [250, 120, 50],
  [296, 80, 44],
  [336, 150, 60],
] as const;

/** `tall` of its towers is for sale. */
const Outside = () => (
  <g transform="translate(28 6)">
    <defs>
      <linearGradient id="dusk" x2="0" y2="1">
        <stop stop-color="#7d62c4" />
        <stop offset=".55" stop-color="#ff8f6b" />
        <stop offset="1" stop-color="#ffd37a" />
      </linearGradient>
      <clipPath id="pane">
        <rect width="396" height="238" />
      </clipPath>
    </defs>
    <rect x="-12" y="-8" width="420" height="262" rx="10" fill="#fff0dc" />
    <g clip-path="url(#pane)">
      <rect width="396" height="238" fill="url(#dusk)" />
      <circle cx="214" cy="150" r="46" fill="#fff0b0" opacity=".9" />
      {skyline.map(([x, height, width]) => (
        <g transform={`translate(${x} ${238 - height})`}>
          <rect width={width} height={height} fill="#54407e" />
          {Array.from({ length: Math.floor(height / 22) }, (_, row) => (
            <path
              d={`M8 ${14 + row * 22}h${width - 16}`}
              stroke="#ffd37a"
              stroke-width="8"
              stroke-dasharray={row % 2 ? '8 7' : '8 22'}
              opacity=".85"
            />
          ))}
        </g>
      ))}
      <g transform="translate(146 32)">
        <rect width="92" height="210" rx="4" fill="#3f3168" />
        {Array.from({ length: 7 }, (_, row) => (
          <path d={`M11 ${70 + row * 22}h72`} stroke="#ffd37a" stroke-width="10" stroke-dasharray="10 10" />
        ))}
      </g>
      <path d="M0 238L120 0h60L60 238z" fill="#fff" opacity=".12" />
    </g>
    <path d="M132 0v238M264 0v238" stroke="#fff0dc" stroke-width="9" />
    <rect x="-20" y="240" width="436" height="18" rx="6" fill="#e8cdb4" />
  </g>
);

const Slogan = () => (
  <g transform="translate(78 -78)">
    <path d="M0 6h600v52H0z" fill="#3a1a40" opacity=".16" />
    <rect width="600" height="52" rx="6" fill="#a8447a" />
    <Letters at={[300, 26]} size={34} fill="#ffe9b0">
      今天不加班，明天加两班
    </Letters>
  </g>
);

export const room = scene(
  <Room place={office} horizon={0.44}>
    <Outside />
    <Slogan />
    <ellipse cx="400" cy="752" rx="210" ry="46" fill="#b09ede" />
    <ellipse
      cx="400"
      cy="752"
      rx="194"
      ry="38"
      fill="none"
      stroke="#ffd37a"
      stroke-width="4"
      stroke-dasharray="14 12"
    />
    <Prop art="potted-plant" stands={[502, 420]} size={70} />
  </Room>,
);
