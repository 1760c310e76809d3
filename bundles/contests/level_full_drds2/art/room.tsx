/** The evening before New Year: the table is set, and the relatives are on their way. */
import { darker, lighter, type Picture, Prop, picture, Room, scene } from '#art';

const CLOTH = '#d5434a';

export const room = scene(
  <Room place="living-room">
    <Prop art="window-night" at={[140, 300]} size={[210, 250]} />
    <Prop art="lucky-sign" at={[385, 190]} size={150} />
    <Prop art="eleven-thirty" at={[600, 210]} size={100} />
    <Prop art="potted-plant" stands={[690, 640]} size={120} />
  </Room>,
);

/** Whoever has had enough sits down behind it. */
export const table = picture(
  470,
  250,
  <g>
    <ellipse cx="235" cy="234" rx="210" ry="16" fill="#3d2417" opacity=".3" />
    <path
      d="M10 78Q2 180 26 226q26 18 52 0 26 20 52 0 26 20 52 0 26 20 52 0 26 20 52 0 26 20 52 0 26 20 52 0 26 18 54 0 22-46 8-148z"
      fill={darker(CLOTH, 0.14)}
    />
    <path
      d="M80 110q-8 60 0 116M182 118v108M288 118v108M390 110q8 60 0 116"
      fill="none"
      stroke={darker(CLOTH, 0.3)}
      stroke-width="6"
    />
    <ellipse cx="235" cy="76" rx="226" ry="52" fill={CLOTH} />
    <ellipse cx="235" cy="72" rx="206" ry="42" fill={lighter(CLOTH, 0.14)} />
    <ellipse cx="235" cy="76" rx="74" ry="17" fill="#fdf8ee" stroke="#7fa9c4" stroke-width="4" />
    {[
      [196, 58],
      [234, 50],
      [272, 58],
      [214, 68],
      [254, 68],
    ].map(([x, y]) => (
      <Prop art="dumpling" at={[x!, y!]} size={44} />
    ))}
    <Prop art="pot-of-food" at={[106, 50]} size={88} />
    <Prop art="tangerine" at={[338, 44]} size={40} />
    <Prop art="tangerine" at={[372, 46]} size={40} />
    <Prop art="tangerine" at={[355, 22]} size={40} />
    <Prop art="steaming-bowl" at={[406, 72]} size={62} />
  </g>,
);

/** Red, warm, and knitted by somebody who means well. */
export const longJohns: Picture = picture(
  150,
  180,
  <g>
    <path d="M24 8h102l14 150H88L75 74 62 158H10z" fill={CLOTH} />
    <path d="M102 8h24l14 150h-22z" fill={darker(CLOTH, 0.16)} />
    <path d="M22 8h106l3 22H19zM8 152h56v20H8zM86 152h56v20H86z" fill={darker(CLOTH, 0.3)} />
    <path
      d="M30 12v14M44 12v14M58 12v14M75 12v14M92 12v14M106 12v14M120 12v14M20 156v12M36 156v12M52 156v12M98 156v12M114 156v12M130 156v12"
      stroke={lighter(CLOTH, 0.2)}
      stroke-width="4"
    />
    <rect x="54" y="40" width="40" height="40" rx="4" transform="rotate(45 74 60)" fill="#ffd36b" />
    <text x="74" y="72" font-size="32" text-anchor="middle" fill={CLOTH}>
      福
    </text>
  </g>,
);

const sparks = Array.from({ length: 12 }, (_, i) => i * 30);

export const firework: Picture = picture(
  120,
  120,
  <g transform="translate(60 60)" stroke-width="6" stroke-linecap="round">
    {sparks.map(turn => (
      <g transform={`rotate(${turn})`}>
        <path d="M0-16V-34" stroke="#fff1b0" />
        <path d="M0-40V-52" stroke={turn % 60 ? '#ff7fa0' : '#7fe0ff'} />
      </g>
    ))}
  </g>,
);
