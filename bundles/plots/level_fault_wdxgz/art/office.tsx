/** Where the new company is said to be. */
import { Card, darker, Letters, type Picture, Prop, picture, Room, scene } from '#art';

const room = {
  wall: {
    colour: '#d5e3ea',
    motif: 'tiles',
    motifColour: '#e8f2f6',
    dado: { kind: 'paint', colour: '#8fb3c4', height: 0.34 },
  },
  floor: { kind: 'concrete', colour: '#b9c2c6' },
  skirting: '#6f8f9e',
} as const;

const Plate = ({ text, colour, ink }: { text: string; colour: string; ink: string }) => (
  <g>
    <rect x="-104" y="-24" width="208" height="54" rx="7" fill="#2a1020" opacity=".22" />
    <rect x="-104" y="-29" width="208" height="54" rx="7" fill={colour} />
    <Letters at={[0, -2]} size={32} fill={ink}>
      {text}
    </Letters>
  </g>
);

const LetterBox = () => (
  <g transform="translate(392 300)">
    <rect x="-66" y="-74" width="132" height="112" rx="12" fill={darker('#3f9f70', 0.25)} />
    <rect x="-66" y="-80" width="132" height="112" rx="12" fill="#4fb583" />
    <Letters at={[0, -46]} size={30} fill="#ffffff">
      求职信
    </Letters>
    <rect x="-48" y="-8" width="96" height="20" rx="6" fill="#1f3f30" />
  </g>
);

export const office: Picture = scene(
  <Room place={room} horizon={0.6}>
    <Prop art="security-door" stands={[624, 566]} size={[190, 330]} colour="#5f8fa8" />
    <g transform="translate(624 152)">
      <Plate text="冷冻海鲜" colour="#3f8fc0" ink="#ffffff" />
    </g>
    <g transform="translate(624 214)">
      <Plate text="极地办公室" colour="#fff6d8" ink="#b8323f" />
    </g>
    <LetterBox />
    <Prop art="tv-stand" stands={[140, 600]} size={[250, 240]} />
    <Prop art="fish" at={[470, 520]} size={70} turn={-80} />
    <Prop art="fish" at={[512, 524]} size={70} turn={-96} />
    <path d="M446 480h92" stroke="#6f8f9e" stroke-width="8" stroke-linecap="round" />
  </Room>,
);

/** The news that everybody has waited for, in small. */
export const screen: Picture = picture(
  176,
  100,
  <g>
    <rect width="176" height="100" rx="4" fill="#2f6fa8" />
    <path d="M0 66q44-16 88 0t88 0v34H0z" fill="#f4fbff" />
    <Prop art="penguin" at={[56, 54]} size={58} />
    <rect y="76" width="176" height="24" fill="#d8434f" />
    <Letters at={[88, 88]} size={20} fill="#ffffff">
      招聘快讯
    </Letters>
    <Letters at={[126, 40]} size={44} fill="#ffffff">
      ？
    </Letters>
  </g>,
);

export const letter: Picture = picture(
  110,
  90,
  <g>
    <Card at={[6, 4]} size={[96, 74]} radius={4} fill="#fffaf0" />
    <path d="M6 6l48 36L102 6" fill="none" stroke="#d9c8a8" stroke-width="5" />
    <Prop art="dumpling" at={[54, 46]} size={46} />
  </g>,
);

export const desk: Picture = picture(
  210,
  180,
  <g>
    <path d="M36 96l-10 76M174 96l10 76" stroke="#7d8799" stroke-width="13" stroke-linecap="round" />
    <rect x="8" y="76" width="194" height="26" rx="8" fill={darker('#a9b9c4', 0.2)} />
    <rect x="8" y="74" width="194" height="18" rx="8" fill="#c9d6de" />
    <Prop art="steaming-bowl" at={[52, 46]} size={68} />
    <g transform="rotate(8 138 46)">
      <rect x="98" y="10" width="84" height="68" rx="11" fill="#2b2a3a" />
      <rect x="106" y="17" width="68" height="54" rx="5" fill="#ff8f7a" />
      <Letters at={[140, 43]} size={34} fill="#ffffff">
        23
      </Letters>
    </g>
  </g>,
);
