/** An old tree that carries a whole family. */
import { darker, lighter, type Picture, picture, sceneSize, spare } from '#art';

const bark = '#9a6840';
const leaves = '#6fb04f';

const crown: [x: number, y: number, radius: number][] = [
  [30, -170, 170],
  [720, -170, 170],
  [60, 40, 170],
  [230, -30, 180],
  [420, -60, 190],
  [610, -20, 180],
  [720, 90, 160],
  [20, 250, 150],
  [200, 230, 190],
  [400, 190, 200],
  [590, 240, 190],
  [735, 300, 140],
  [50, 450, 150],
  [230, 440, 170],
  [530, 440, 170],
  [705, 470, 150],
];

/** Light above, and shade within, where the people are seen well. */
export const Crown = () => (
  <g>
    {crown.map(([x, y, radius]) => (
      <circle cx={x} cy={y + 16} r={radius} fill={darker(leaves, 0.3)} />
    ))}
    {crown.map(([x, y, radius]) => (
      <circle cx={x} cy={y - 8} r={radius - 14} fill={darker(leaves, 0.08)} />
    ))}
    {crown.map(([x, y, radius]) => (
      <circle cx={x - 12} cy={y - radius * 0.2} r={radius * 0.66} fill={leaves} />
    ))}
    <ellipse cx="375" cy="330" rx="330" ry="300" fill={darker(leaves, 0.42)} opacity=".34" />
    <g fill={lighter(leaves, 0.3)} opacity=".8">
      {Array.from({ length: 90 }, (_, i) => (
        <path
          d="M-13 0Q0-11 13 0Q0 11-13 0z"
          transform={`translate(${(i * 0.618034 * 750) % 750} ${-190 + ((i * 0.414214) % 1) * 740}) rotate(${i * 47})`}
        />
      ))}
    </g>
  </g>
);

/** From the trunk outwards; each passes under the people who sit on it. */
const boughs = [
  'M380 250C330 150 240 128 20 134',
  'M380 250C430 150 500 128 690 128',
  'M380 470C330 350 240 326 40 334',
  'M380 470C430 350 520 322 716 328',
  'M380 660C320 560 240 530 12 544',
  'M380 660C440 560 520 532 740 546',
];

const Boughs = () => (
  <g fill="none" stroke-linecap="round">
    {boughs.map(way => (
      <path d={way} stroke={darker(bark, 0.28)} stroke-width="30" />
    ))}
    {boughs.map(way => (
      <g transform="translate(0 -4)">
        <path d={way} stroke={bark} stroke-width="20" />
        <path d={way} stroke={lighter(bark, 0.22)} stroke-width="6" transform="translate(0 -5)" />
      </g>
    ))}
  </g>
);

const Trunk = () => (
  <g>
    <path
      d="M286 914C330 870 342 700 336 520C332 380 352 250 366 196Q380 176 394 196C408 250 428 380 424 520C418 700 430 870 474 914Q430 900 380 910Q330 900 286 914z"
      fill={darker(bark, 0.14)}
    />
    <path
      d="M318 904C352 850 358 700 352 520C350 380 362 260 374 206C384 260 388 380 384 520C380 700 376 850 366 904z"
      fill={lighter(bark, 0.1)}
    />
    <path d="M394 560q14 22 0 46q-14-24 0-46z" fill={darker(bark, 0.45)} />
  </g>
);

/** Two boards at the trunk, for those who like to sit well. */
const Bench = () => (
  <g>
    <path d="M270 752l44 60M480 752l-44 60" stroke={darker(bark, 0.35)} stroke-width="14" stroke-linecap="round" />
    <rect x="240" y="740" width="270" height="26" rx="9" fill="#8a4f30" />
    <rect x="240" y="734" width="270" height="22" rx="9" fill="#d79a5c" />
    <path d="M256 744h238" stroke="#b97a42" stroke-width="3" />
  </g>
);

export const tree: Picture = picture(
  sceneSize.width,
  sceneSize.height,
  <g transform={`translate(0 ${spare + 22})`}>
    <Boughs />
    <Trunk />
    <Bench />
  </g>,
);
