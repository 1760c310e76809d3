/** On the way out, in the middle of it. */
import { darker, far, Letters, lighter, Person, picture, scene, spare } from '#art';
import { captain, heroine } from './looks.ts';
import { Roller } from './water.tsx';

export const storm = far(
  scene(
    <g>
      <defs>
        <linearGradient id="storm" x2="0" y2="1">
          <stop stop-color="#141d33" />
          <stop offset="1" stop-color="#4a6478" />
        </linearGradient>
      </defs>
      <rect y={-spare} width="750" height={1210} fill="url(#storm)" />
      <path
        d="M-20-150H770V60q-40 50-100 20-50 60-120 20-60 50-130 6-70 50-130 0-60 40-110-6-60 40-200-30z"
        fill="#1e2b47"
      />
      <path d="M520 90l-50 110h38l-30 100 92-130h-42l34-80z" fill="#fff3b4" />
      <Roller y={470} colour="#2a5468" height={90} />
    </g>,
  ),
);

const orange = '#f2752c';

/** Captain and heroine, both looking ahead. */
export const rescueBoat = picture(
  860,
  430,
  <g transform="translate(150 0)">
    <path d="M486 262L710 130V380z" fill="#fff6c0" opacity=".35" />
    <Person look={captain} does={['reach', 'serious']} height={300} at={[330, 372]} shadow={false} />
    <Person
      look={{ ...heroine, clothes: 'vest', trim: '#ff7a2f' }}
      does={['scared']}
      height={262}
      at={[210, 366]}
      shadow={false}
    />
    <path d="M40 290H520q-20 100-90 120H110Q50 390 40 290z" fill={orange} />
    <path d="M40 290H520l-5 26H44z" fill={lighter(orange, 0.45)} />
    <path d="M58 352H498q-24 46-68 58H110q-34-18-52-58z" fill={darker(orange, 0.3)} />
    <Letters at={[276, 340]} size={44} fill="#ffffff">
      海上救援
    </Letters>
    <circle cx="486" cy="262" r="26" fill="#4b5a68" />
    <circle cx="494" cy="260" r="18" fill="#fffbe0" />
  </g>,
);

export const rescueWaves = picture(
  870,
  560,
  <g transform="translate(60 90)">
    <Roller y={0} colour="#225066" height={84} />
    <Roller y={130} colour="#1a4055" height={90} />
    <Roller y={270} colour="#133244" height={90} />
  </g>,
);

/** What is seen of the boat in which we sit. */
export const bow = picture(
  440,
  240,
  <g>
    <path d="M8 26Q200-14 440 10V240H60Q20 130 8 26z" fill={orange} />
    <path d="M8 26Q200-14 440 10v24Q200 12 14 52z" fill={lighter(orange, 0.45)} />
    <Letters at={[240, 92]} size={52} fill="#ffffff">
      海上救援
    </Letters>
  </g>,
);
