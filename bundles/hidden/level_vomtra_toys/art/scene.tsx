import { Glow, Letters, lighter, Person, Prop, Room, Shadow } from '#art';
import type { SceneArt } from '../../../Game/screens/hidden/scene/scene-art.tsx';
import { theme } from '../theme.ts';
import { boy } from './boy.tsx';
import { things } from './things.tsx';

/** The doll's house has four rooms; they stand on the furniture's list. */
const Roof = () => (
  <g>
    <path d="M1630 482L2000 226l370 256z" fill="#2a1020" opacity=".14" transform="translate(0 10)" />
    <rect x="2160" y="264" width="64" height="110" fill="#d98a72" />
    <rect x="2150" y="254" width="84" height="18" rx="5" fill="#f6e4cf" />
    <path d="M1630 474L2000 222l370 252z" fill="#c9505c" />
    {[0, 1, 2, 3].map(row => (
      <path
        d={`M${1924 - row * 82} ${292 + row * 54}H${2076 + row * 82}`}
        stroke="#a93c4b"
        stroke-width="7"
        stroke-linecap="round"
      />
    ))}
    <path d="M1630 474L2000 222l370 252" fill="none" stroke="#fff1e0" stroke-width="18" stroke-linejoin="round" />
    <circle cx="2000" cy="384" r="50" fill="#fff1e0" />
    <circle cx="2000" cy="384" r="38" fill="#ffd97a" />
    <path d="M2000 346v76M1962 384h76" stroke="#fff1e0" stroke-width="8" />
  </g>
);

const Sign = () => (
  <g transform="translate(1210 246)">
    <rect x="-216" y="-52" width="432" height="120" rx="26" fill="#2a1020" opacity=".18" />
    <rect x="-216" y="-60" width="432" height="118" rx="26" fill="#b5443f" />
    <rect x="-202" y="-47" width="404" height="92" rx="18" fill="#d9605a" />
    {Array.from({ length: 11 }, (_, index) => (
      <circle cx={-190 + index * 38} cy={-53} r="7" fill="#ffe9a0" />
    ))}
    <Letters at={[0, 0]} size={76} fill="#fff3cf" edge="#8d2f2c" edgeWidth={10}>
      玩具店
    </Letters>
  </g>
);

const ShopWindow = () => (
  <g>
    <Prop art="window-night" at={[1215, 650]} size={[640, 650]} colour="#a8693f" />
    <rect x="930" y="930" width="570" height="30" rx="8" fill={lighter('#a8693f', 0.2)} />
    {Array.from({ length: 26 }, (_, index) => (
      <circle
        cx={1000 + ((index * 83) % 430)}
        cy={380 + ((index * 137) % 480)}
        r={4 + (index % 3) * 2}
        fill="#fff"
        opacity=".85"
      />
    ))}
  </g>
);

/** On the doors, as children would have them. */
const Stickers = () => (
  <g opacity=".92">
    {[149, 530, 720].map((x, index) => (
      <Prop art={(['star', 'crescent-moon', 'rainbow'] as const)[index]!} at={[x, 1258]} size={84} />
    ))}
    {[1917, 2083, 2248].map((x, index) => (
      <Prop art={(['four-leaf-clover', 'sun', 'snowflake'] as const)[index]!} at={[x, 1258]} size={84} />
    ))}
    <Letters at={[995, 1240]} size={46} fill="#fff3cf" turn={-6}>
      摸一摸
    </Letters>
    <Letters at={[1435, 1240]} size={46} fill="#fff3cf" turn={6}>
      不要钱
    </Letters>
  </g>
);

/** Too large for every child's room, and for every purse. */
const Bear = () => (
  <g>
    <Shadow at={[1700, 1560]} radius={170} height={60} />
    <Prop art="teddy-bear" at={[1700, 1400]} size={350} />
    <g transform="translate(1790 1490) rotate(8)">
      <path d="M-46-20h74l18 20-18 20h-74z" fill="#fff6e0" />
      <Letters at={[-8, 0]} size={24} fill="#c8423c">
        不卖！
      </Letters>
    </g>
  </g>
);

export const scene: SceneArt = {
  theme,
  own: things,
  happenings: boy,
  ground: (
    <Room
      place={{
        wall: {
          colour: '#8fc7c4',
          motif: 'stars',
          motifColour: '#a9d8d2',
          dado: { kind: 'boards', colour: '#f4e3c0', height: 0.32 },
        },
        floor: { kind: 'planks', colour: '#c98d5b' },
        skirting: '#fff4e0',
      }}
      width={2400}
      height={1800}
      horizon={0.74}
    />
  ),
  behind: (
    <g>
      <ShopWindow />
      <Sign />
      <Roof />
      <Person look="oldMan" does={['happy']} height={640} shadow={false} at={[1090, 1362]} />
    </g>
  ),
  before: (
    <g>
      <Stickers />
      <Bear />
      <Glow at={[1210, 560]} radius={620} strength={0.24} />
      <Glow at={[420, 620]} radius={460} strength={0.2} />
    </g>
  ),
};
