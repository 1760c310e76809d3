/** Inside the submarine: the mess, and the store with its sliding door. */

import { darker, Letters, lighter, type Picture, Prop, picture, Room, scene } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { doorway, porthole } from './openings.ts';

const steel = '#8fb0bf';
const brass = '#d9a441';

const place = {
  wall: { colour: '#a9c4cf', dado: { kind: 'panels', colour: '#7896a8', height: 0.3 } },
  floor: { kind: 'checker', colour: '#93a4ae', other: '#7f919c' },
  skirting: brass,
} as const;

const Porthole = ({ x, y }: { x: number; y: number }) => (
  <g transform={`translate(${x} ${y})`}>
    <defs>
      <radialGradient id="water" cx=".5" cy=".3" r=".8">
        <stop stop-color="#2f8fc4" />
        <stop offset="1" stop-color="#0f3560" />
      </radialGradient>
      <clipPath id="pane">
        <circle r="66" />
      </clipPath>
    </defs>
    <circle r="92" cy="5" fill="#2a1020" opacity=".2" />
    <circle r="90" fill={darker(brass, 0.25)} />
    <circle r="86" cy="-3" fill={brass} />
    <circle r="66" fill="url(#water)" />
    <g clip-path="url(#pane)">
      <circle cx="-34" cy="-30" r="6" fill="#bfeaff" opacity=".5" />
      <circle cx="-22" cy="-46" r="4" fill="#bfeaff" opacity=".5" />
    </g>
    <path d="M-46-30Q-30-56 4-58" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" opacity=".4" />
    {Array.from({ length: 8 }, (_, index) => (
      <circle
        cx={78 * Math.cos((index * Math.PI) / 4 + 0.4)}
        cy={78 * Math.sin((index * Math.PI) / 4 + 0.4) - 2}
        r="5"
        fill={lighter(brass, 0.5)}
      />
    ))}
  </g>
);

const Pipes = () => (
  <g fill="none" stroke-linecap="round">
    {[
      ['M-20 26h640q44 0 44 44v460', 34, '#6d8fa0'],
      ['M-20-30h716q40 0 40 40v560', 24, '#c9744f'],
    ].map(([d, width, colour]) => (
      <g>
        <path d={`${d}`} stroke={darker(`${colour}`, 0.25)} stroke-width={width} />
        <path d={`${d}`} stroke={`${colour}`} stroke-width={Number(width) - 8} />
        <path d={`${d}`} stroke={lighter(`${colour}`, 0.4)} stroke-width="4" transform="translate(-4 -5)" />
      </g>
    ))}
  </g>
);

/** They hang over the shade: what they say matters in the dark, too. */
const sign = (text: string, width: number, colour?: string): Picture =>
  picture(
    width,
    50,
    <g>
      <rect width={width} height="50" rx="9" fill="#fff6e0" />
      <Letters at={[width / 2, 25]} size={35} fill={colour}>
        {text}
      </Letters>
    </g>,
  );
export const signs = { 'image/mess-sign': sign('上浮阀', 132, '#a8323f'), 'image/store-sign': sign('储藏室', 200) };

/** Brings them up, if it were not locked. */
const Valve = () => (
  <g transform="translate(664 330)">
    <g fill="none" stroke="#a8323f" stroke-width="14">
      <circle r="52" />
      <path d="M-50 0H50M0-50V50" stroke-width="10" />
    </g>
    <circle r="52" fill="none" stroke="#ee5f5b" stroke-width="7" />
    <circle r="13" fill="#ffc23c" />
    <Prop art="locked" at={[26, 52]} size={56} />
  </g>
);

const Rivets = () => (
  <g fill="#fff" opacity=".4">
    {Array.from({ length: 9 }, (_, index) => (
      <circle cx={30 + index * 86} cy="92" r="5" />
    ))}
  </g>
);

const Cabin = ({ children }: { children?: Child }) => (
  <Room place={place}>
    <Rivets />
    <Porthole x={porthole.x} y={porthole.y} />
    <Pipes />
    {children}
  </Room>
);

/** Nothing is left but rings in the dust. */
const Shelf = () => (
  <g>
    <rect x="40" y="150" width="196" height="42" rx="8" fill="#fff6e0" />
    <Letters at={[138, 171]} size={27}>
      罐头（三人份）
    </Letters>
    {[270, 350].map(y => (
      <g>
        <rect x="30" y={y} width="216" height="18" rx="5" fill={darker(steel, 0.4)} />
        <rect x="30" y={y - 4} width="216" height="14" rx="5" fill={lighter(steel, 0.25)} />
        {[74, 138, 202].map(x => (
          <ellipse cx={x} cy={y + 2} rx="22" ry="4" fill="none" stroke={darker(steel, 0.2)} stroke-width="3" />
        ))}
      </g>
    ))}
  </g>
);

export const mess: Picture = scene(
  <Cabin>
    <Shelf />
    <Valve />
  </Cabin>,
);

const frame = { x: doorway.x - doorway.width / 2 - 26, y: doorway.y - doorway.height / 2 - 26 };

export const store: Picture = scene(
  <Room place={place}>
    <Rivets />
    <rect {...frame} width={doorway.width + 52} height={doorway.height + 30} rx="26" fill={darker(brass, 0.3)} />
    <rect
      x={frame.x + 6}
      y={frame.y + 4}
      width={doorway.width + 40}
      height={doorway.height + 24}
      rx="22"
      fill={brass}
    />
    <rect x={frame.x + 26} y={frame.y + 26} width={doorway.width} height={doorway.height} fill="#1d2c44" />
    <Pipes />
    <Prop art="canned-food" stands={[100, 690]} size={80} />
    <Prop art="mop" stands={[60, 640]} size={[70, 300]} />
  </Room>,
);

export const door: Picture = picture(
  doorway.width,
  doorway.height,
  <g>
    <rect width={doorway.width} height={doorway.height} fill={darker(steel, 0.3)} />
    <rect x="8" y="8" width={doorway.width - 16} height={doorway.height - 16} rx="10" fill={steel} />
    <path d="M8 330h333v60H8z" fill="#ffc23c" />
    {[0, 1, 2, 3, 4].map(index => (
      <path d={`M${20 + index * 66} 390l34-60h30l-34 60z`} fill="#3a3d4c" />
    ))}
    <circle cx="174" cy="170" r="62" fill="none" stroke={darker(steel, 0.5)} stroke-width="16" />
    <path d="M118 170h112M174 114v112" stroke={darker(steel, 0.5)} stroke-width="12" />
    <circle cx="174" cy="170" r="16" fill={brass} />
  </g>,
);

/** Who can look at food and see whose it was? */
export const cans: Picture = picture(
  280,
  110,
  <g>
    <Prop art="canned-food" at={[50, 62]} size={76} turn={84} />
    <Prop art="canned-food" at={[130, 60]} size={80} />
    <Prop art="canned-food" at={[214, 66]} size={76} turn={-70} />
  </g>,
);

/** It was caught, and forgotten on the stove. */
export const burntFish: Picture = picture(
  300,
  200,
  <g>
    <ellipse cx="150" cy="150" rx="142" ry="34" fill="#2a1020" opacity=".25" />
    <ellipse cx="150" cy="138" rx="140" ry="38" fill="#d5e2ea" />
    <ellipse cx="150" cy="132" rx="112" ry="26" fill="#fff" />
    <Prop art="tropical-fish" at={[150, 94]} size={160} tint="#2c2220" tinted={0.82} />
    <path d="M150 112l5 12 13 2-10 8 3 13-11-7-11 7 3-13-10-8 13-2z" fill="#ffe27a" />
  </g>,
);
