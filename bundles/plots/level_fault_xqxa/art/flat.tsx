/** At the younger ones', with the door shut. */
import { Card, darker, Letters, type Picture, Prop, picture, Room, Shadow, scene } from '#art';

const room = {
  wall: { colour: '#d9e6f4', motif: 'dots', motifColour: '#c8d9ee' },
  floor: { kind: 'planks', colour: '#c9a27c' },
  skirting: '#ffffff',
} as const;

const skin = '#f4c9a8';

/** Its day is over. */
export const belly: Picture = picture(
  180,
  270,
  <g transform="translate(90 146)">
    <circle cy="-128" r="9" fill="#7d6a5a" />
    <path
      d="M0-128q16 4 8 18-8 8-8 18L-66-62M0-92L66-62"
      fill="none"
      stroke="#7d6a5a"
      stroke-width="9"
      stroke-linecap="round"
    />
    <path d="M-52-70L-44 0M52-70L44 0" stroke="#8d6be0" stroke-width="15" stroke-linecap="round" />
    <path d="M-78-16l22 8 0 28zM74-24l-22 12 6 26z" fill="#d8434f" />
    <circle cy="40" r="72" fill={darker(skin, 0.2)} />
    <circle cx="-2" cy="35" r="67" fill={skin} />
    <ellipse cx="-26" cy="6" rx="20" ry="12" transform="rotate(-30 -26 6)" fill="#fff" opacity=".5" />
    <path d="M-6 52q6 8 12 0" fill="none" stroke={darker(skin, 0.35)} stroke-width="6" stroke-linecap="round" />
  </g>,
);

const months = [
  { month: '三月', size: 10 },
  { month: '六月', size: 19 },
  { month: '九月', size: 29 },
];

const Plan = () => (
  <g transform="rotate(-2)">
    <Card at={[-140, -102]} size={[276, 200]} radius={5} fill="#fffdf0" />
    <path d="M-34-114h64v24h-64z" fill="#f7a9c2" opacity=".9" />
    <Letters at={[0, -66]} size={40} fill="#d8434f">
      大肚计划
    </Letters>
    {months.map(({ month, size }, i) => (
      <g transform={`translate(${(i - 1) * 86} 0)`}>
        <circle cy="-26" r="13" fill="none" stroke="#4a86c8" stroke-width="6" />
        <path d={`M0-12V44M0 44l-12 26M0 44l12 26`} stroke="#4a86c8" stroke-width="6" stroke-linecap="round" />
        <circle cx={size * 0.7} cy="16" r={size} fill="#ffd9c0" stroke="#4a86c8" stroke-width="6" />
        <Letters at={[0, 84]} size={24}>
          {month}
        </Letters>
      </g>
    ))}
  </g>
);

export const flat: Picture = scene(
  <Room place={room} horizon={0.6}>
    <Prop art="window-night" at={[630, 250]} size={[170, 190]} />
    <Prop art="wardrobe" stands={[660, 590]} size={[190, 300]} colour="#e0b48a" />
    <g transform="translate(384 280)">
      <Plan />
    </g>
    <Prop art="floor-lamp" stands={[226, 600]} size={[90, 250]} />
    <Prop art="rug" at={[300, 800]} size={[560, 150]} colour="#9fb8e0" />
  </Room>,
);

/** Meant for her. */
export const soup: Picture = picture(
  300,
  230,
  <g>
    <Shadow at={[150, 214]} radius={140} />
    <path d="M52 120l-10 92M248 120l10 92" stroke="#8a5c3a" stroke-width="16" stroke-linecap="round" />
    <rect x="14" y="104" width="272" height="28" rx="9" fill={darker('#c98a55', 0.2)} />
    <rect x="14" y="102" width="272" height="20" rx="9" fill="#dcab7c" />
    <Prop art="pot-of-food" at={[120, 58]} size={124} />
    <rect x="72" y="64" width="96" height="34" rx="5" fill="#fff8e6" />
    <Letters at={[120, 81]} size={26} fill="#a8323f">
      孕妇汤
    </Letters>
    {[0, 1, 2].map(i => (
      <g transform={`translate(${234 + (i % 2) * 4} ${90 - i * 17})`}>
        <path d="M-34-12h68q-6 24-24 27h-20q-18-3-24-27z" fill={i % 2 ? '#dfe9f2' : '#f9fcff'} />
        <ellipse cy="-12" rx="34" ry="6" fill="#c6d6e4" />
      </g>
    ))}
  </g>,
);
