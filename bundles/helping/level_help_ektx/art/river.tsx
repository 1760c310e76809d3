/** A river in the jungle, seen from its bank. */
import { darker, lighter, mix, Prop, Sky, scene, Tufts } from '#art';

export const leaf = '#5fae52';
export const bark = '#9a6a42';
const water = '#4fb3b8';
const grass = '#86c95c';
const SHORE = 372;

/** Rounds of leaves, each with its light on top. */
export const Crown = ({ rounds }: { rounds: readonly (readonly [x: number, y: number, radius: number])[] }) => (
  <g>
    {rounds.map(([x, y, r]) => (
      <circle cx={x} cy={y + 8} r={r} fill={darker(leaf, 0.24)} />
    ))}
    {rounds.map(([x, y, r]) => (
      <circle cx={x} cy={y} r={r - 3} fill={leaf} />
    ))}
    {rounds.map(([x, y, r]) => (
      <path
        d={`M${x - r * 0.6} ${y - r * 0.3}q${r * 0.3} ${-r * 0.5} ${r * 0.8} ${-r * 0.36}`}
        fill="none"
        stroke={lighter(leaf, 0.36)}
        stroke-width="9"
        stroke-linecap="round"
      />
    ))}
  </g>
);

const LeftTree = () => (
  <g>
    <path d="M22 500Q54 300 30 60h70q-16 240 28 440z" fill={darker(bark, 0.24)} />
    <path d="M22 500Q54 300 30 60h48q-16 240 22 440z" fill={bark} />
    <path d="M78 176q80-24 160-8v18q-86-12-158 16z" fill={darker(bark, 0.12)} />
    <path
      d="M52 200q10 60 4 120M70 300q4 70 16 130"
      stroke={darker(bark, 0.3)}
      stroke-width="6"
      stroke-linecap="round"
      fill="none"
    />
    <Crown
      rounds={[
        [-6, 70, 84],
        [112, 96, 66],
        [70, -8, 96],
        [190, 40, 72],
        [-10, -90, 90],
        [130, -90, 80],
      ]}
    />
  </g>
);

const Jungle = () => (
  <g>
    {Array.from({ length: 13 }, (_, i) => (
      <circle
        cx={i * 64 - 10}
        cy={SHORE - 36 - ((i * 47) % 60)}
        r={54 + ((i * 31) % 26)}
        fill={mix(leaf, '#cfeee0', 0.5)}
      />
    ))}
    {Array.from({ length: 15 }, (_, i) => (
      <circle
        cx={i * 56 - 16}
        cy={SHORE + 6 - ((i * 29) % 30)}
        r={36 + ((i * 17) % 18)}
        fill={mix(leaf, '#cfeee0', 0.24)}
      />
    ))}
  </g>
);

const Waves = () => (
  <g fill="none" stroke={lighter(water, 0.42)} stroke-width="5" stroke-linecap="round">
    {Array.from({ length: 22 }, (_, i) => (
      <path d={`M${(i * 0.618034 * 800) % 760} ${SHORE + 50 + ((i * 83) % 400)}q14-8 28 0t28 0`} />
    ))}
  </g>
);

export const river = scene(
  <g>
    <g transform="translate(0 -145)">
      <Sky width={750} height={560} />
    </g>
    <Jungle />
    <rect y={SHORE} width="750" height="700" fill={water} />
    <rect y={SHORE} width="750" height="60" fill={lighter(water, 0.2)} />
    <rect y={SHORE} width="750" height="9" fill={lighter(water, 0.6)} />
    <Waves />
    <path d="M-10 470q90-20 150 16 40 30-10 54-60 26-140 16z" fill={darker(grass, 0.3)} />
    <path d="M-10 464q90-20 150 16 36 26-12 44-60 22-138 14z" fill={grass} />
    <path d="M760 460q-80-18-130 18-30 30 20 50 50 18 110 10z" fill={darker(grass, 0.3)} />
    <path d="M760 454q-80-18-130 18-26 26 20 40 50 16 110 10z" fill={grass} />
    <LeftTree />
    <path d="M-10 810q130-44 300-16 160 26 290-6 110-26 180-4v300H-10z" fill={darker(grass, 0.34)} />
    <path d="M-10 822q130-44 300-16 160 26 290-6 110-26 180-4v290H-10z" fill={grass} />
    <Tufts width={750} from={850} to={1060} colour={darker(grass, 0.16)} />
    <Prop art="bush" at={[690, 838]} size={130} />
  </g>,
);
