/** The noodle shop: at noon, and in the middle of the night. */
import {
  Darkness,
  darker,
  Glow,
  Letters,
  lighter,
  Person,
  type Picture,
  Prop,
  picture,
  Room,
  Shadow,
  scene,
} from '#art';
import type { Child } from '#engine/jsx-runtime';
import { friend } from './people.ts';

const wood = '#a8502f';
const room = {
  wall: {
    colour: '#f7cf86',
    motif: 'stripes',
    motifColour: '#f2c172',
    dado: { kind: 'panels', colour: wood, height: 0.3 },
  },
  floor: { kind: 'checker', colour: '#f3e3c4', other: '#d98d5f' },
  skirting: '#7d3a24',
} as const;

const Sign = () => (
  <g>
    <rect x="-150" y="-42" width="300" height="92" rx="12" fill={darker(wood, 0.45)} />
    <rect x="-150" y="-48" width="300" height="90" rx="12" fill={darker(wood, 0.2)} />
    <rect x="-138" y="-37" width="276" height="68" rx="7" fill="none" stroke="#ffd36b" stroke-width="5" />
    <Letters at={[0, -2]} size={54} fill="#ffe08a">
      李记面馆
    </Letters>
  </g>
);

const crayon = { fill: 'none', 'stroke-width': 8, 'stroke-linecap': 'round', 'stroke-linejoin': 'round' } as const;

/** Stars, leaves and a little fish. Whoever can cook reads it. */
export const Drawing = () => (
  <g transform="rotate(3)">
    <rect x="-112" y="-78" width="228" height="164" fill="#5a2a10" opacity=".2" />
    <rect x="-114" y="-84" width="228" height="164" fill="#fffdf4" />
    <path d="M-34-96h68v24h-68z" fill="#8fd3c0" opacity=".9" />
    {[-78, -20].map(x => (
      <g transform={`translate(${x} -26)`} {...crayon} stroke="#e0842a">
        {[0, 45, 90, 135].map(turn => (
          <path d="M-21 0h42" transform={`rotate(${turn})`} />
        ))}
        <circle r="5" fill="#e0842a" stroke="none" />
      </g>
    ))}
    <g {...crayon} stroke="#4f9f54">
      <path d="M28-6q0-42 34-46 4 40-34 46M28-6l18-24" />
      <path d="M66 6q0-42 34-46 4 40-34 46M66 6l18-24" />
    </g>
    <g {...crayon} stroke="#4a86c8">
      <path d="M-58 48q28-30 66 0-38 30-66 0l-26-18v36z" />
      <circle cx="-12" cy="42" r="4" fill="#4a86c8" stroke="none" />
    </g>
    <Letters at={[66, 46]} size={30} fill="#d8434f">
      小美
    </Letters>
  </g>
);

const Doorway = () => (
  <g transform="translate(646 552)">
    <rect x="-92" y="-326" width="184" height="326" fill={darker(wood, 0.45)} />
    <rect x="-80" y="-314" width="160" height="314" fill="#4a2a24" />
  </g>
);

/** Of cloth, down to the ankles. */
export const curtain: Picture = picture(
  180,
  270,
  <g>
    <path d="M6 10h82v246q-20 10-42 2t-40 2zM92 10h82v250q-20-8-40-2t-42-2z" fill="#2f5f9c" />
    <path d="M88 10v246l-16 4V10zM174 10v250l-14-4V10z" fill={darker('#2f5f9c', 0.22)} />
    <rect width="180" height="14" rx="6" fill="#8f5a34" />
    <Letters at={[90, 104]} size={92} fill="#fdf3df">
      面
    </Letters>
    <path d="M90 14v240" stroke={darker('#2f5f9c', 0.35)} stroke-width="4" />
  </g>,
);

const Counter = () => (
  <g transform="translate(134 742)">
    <Shadow at={[0, 0]} radius={160} height={34} />
    <rect x="-150" y="-176" width="284" height="176" rx="8" fill={darker(wood, 0.25)} />
    <rect x="-150" y="-176" width="284" height="166" rx="8" fill={lighter(wood, 0.08)} />
    {[-130, -40, 50].map(x => (
      <rect x={x} y="-140" width="74" height="112" rx="6" fill={darker(wood, 0.12)} />
    ))}
    <rect x="-164" y="-192" width="312" height="24" rx="8" fill="#e3a066" />
    <rect x="-164" y="-192" width="312" height="9" rx="4" fill="#f4c290" />
  </g>
);

/** What everybody is after. */
export const Box = () => (
  <g>
    <rect x="-62" y="-84" width="124" height="84" rx="8" fill="#5c6f86" />
    <rect x="-62" y="-84" width="124" height="76" rx="8" fill="#8fa3ba" />
    <rect x="-62" y="-84" width="124" height="26" rx="8" fill="#a9bbd0" />
    <Letters at={[0, -28]} size={42} fill="#c8344e" edge="#fff7e0" edgeWidth={8}>
      秘方
    </Letters>
    <rect x="-11" y="-66" width="22" height="18" rx="4" fill="#ffc23c" />
  </g>
);

const Shop = ({ children }: { children: Child }) => (
  <Room place={room} horizon={0.6}>
    <Doorway />
    <g transform="translate(180 176)">
      <Sign />
    </g>
    <g transform="translate(424 330)">
      <Drawing />
    </g>
    <Prop art="red-paper-lantern" at={[430, 60]} size={110} />
    <Prop art="red-paper-lantern" at={[640, 70]} size={110} />
    <Counter />
    {children}
  </Room>
);

const print = { stroke: '#8f8a80', 'stroke-width': 5 } as const;

/** Whoever wears them, it is she. */
const RedShoes = () => (
  <g>
    <Prop art="high-heeled-shoe" at={[-31, 0]} size={58} flip />
    <Prop art="high-heeled-shoe" at={[31, 0]} size={58} />
  </g>
);

export const shoes: Picture = picture(
  130,
  60,
  <g transform="translate(65 30)">
    <RedShoes />
  </g>,
);

/** Somebody reads the paper, and something else besides. */
const Reader = () => (
  <g transform="translate(590 0)">
    <Shadow at={[0, 880]} radius={130} height={34} />
    <Person
      look={{ ...friend, clothes: 'coat', colour: '#c9b48a', hat: 'detective', hatColour: '#a58d62' }}
      does={['sit', 'suspicious']}
      height={350}
      shadow={false}
      at={[0, 862]}
    />
    <g transform="translate(0 856)">
      <RedShoes />
    </g>
    <path d="M-100 768l-14 104M100 768l14 104" stroke="#7d4a2c" stroke-width="16" stroke-linecap="round" />
    <rect x="-130" y="746" width="260" height="26" rx="8" fill="#c98a55" />
    <rect x="-130" y="746" width="260" height="10" rx="5" fill="#e6b07e" />
    <Prop art="steaming-bowl" at={[76, 716]} size={84} />
    <g transform="translate(-6 642) rotate(-2)">
      <path d="M-112-74L0-66l112-8V84L0 92-112 84z" fill="#f2eee2" />
      <path d="M0-66l112-8V84L0 92z" fill="#e2dccb" />
      <Letters at={[-56, -44]} size={32}>
        晚报
      </Letters>
      <path d="M-98 26h84M-98 44h84M-98 62h84M14 26h84M14 44h84M14 62h84M14-46h84" {...print} />
      {[-34, 34].map(x => (
        <g transform={`translate(${x} -4)`}>
          <ellipse rx="25" ry="20" fill="#f4c9a8" stroke="#8f8a80" stroke-width="4" />
          <ellipse rx="16" ry="14" fill="#fff" />
          <circle cx="-6" cy="1" r="9" fill="#2d2320" />
          <circle cx="-9" cy="-3" r="3" fill="#fff" />
          <path d="M-20-12q20-12 40 0" fill="none" stroke="#2d2320" stroke-width="5" stroke-linecap="round" />
        </g>
      ))}
    </g>
  </g>
);

export const noon = scene(
  <g>
    <Shop>
      <g transform="translate(646 360)">
        <g transform="translate(-90 -126)">{curtain.drawing}</g>
      </g>
      <g transform="translate(108 552)">
        <Box />
      </g>
      <Prop art="steaming-bowl" at={[228, 510]} size={84} />
      <Reader />
    </Shop>
  </g>,
);

// ---- at night

/** Not the recipe. */
const OpenBox = () => (
  <g>
    <path d="M-62-84l-10-54h144l-10 54z" fill="#74879f" />
    <path d="M-54-88l-6-40h120l-6 40z" fill="#46566b" />
    <g transform="translate(2 -112) rotate(-4)">
      <rect x="-70" y="-84" width="140" height="120" rx="3" fill="#fffdf0" />
      <Prop art="turtle" at={[0, -46]} size={66} />
      <Letters at={[0, 6]} size={36} fill="#d8434f">
        上当啦
      </Letters>
    </g>
    <rect x="-62" y="-84" width="124" height="84" rx="8" fill="#5c6f86" />
    <rect x="-62" y="-84" width="124" height="76" rx="8" fill="#8fa3ba" />
    <Letters at={[0, -44]} size={42} fill="#c8344e" edge="#fff7e0" edgeWidth={8}>
      秘方
    </Letters>
  </g>
);

export const midnight = scene(
  <Shop>
    <g transform="translate(100 552)">
      <OpenBox />
    </g>
  </Shop>,
);

/** Of a torch, from its lower end up. */
export const beam: Picture = picture(
  300,
  260,
  <g>
    <defs>
      <linearGradient id="beam" x2="0" y2="1">
        <stop stop-color="#fff2b8" stop-opacity=".3" />
        <stop offset="1" stop-color="#fff2b8" stop-opacity=".85" />
      </linearGradient>
    </defs>
    <path d="M142 256L4 40Q150-36 296 40L158 256z" fill="url(#beam)" />
  </g>,
);

/** He stands behind the curtain, or thinks that he does. */
export const feet: Picture = picture(
  150,
  90,
  <g>
    <path d="M34 0h28v52H34zM88 0h28v52H88z" fill="#3f4a5e" />
    <path d="M16 60q0-22 32-22t18 30q-2 14-26 14T16 60zM134 60q0-22-32-22t-18 30q2 14 26 14t24-22z" fill="#3f77b5" />
    <path d="M18 56q2-16 30-16t18 18zM132 56q-2-16-30-16t-18 18z" fill="#6fa8e6" />
  </g>,
);

/** Over the people too; it ends when somebody puts on the light. */
export const night = scene(
  <g>
    <Darkness
      colour="#0e1440"
      strength={0.66}
      spots={[
        { at: [424, 330], radius: 190 },
        { at: [110, 470], radius: 170 },
        { at: [270, 520], radius: 200 },
        { at: [500, 650], radius: 190 },
        { at: [646, 540], radius: 130 },
      ]}
    />
    <Glow at={[424, 330]} radius={200} strength={0.4} />
  </g>,
);

/** All of today's. */
export const bowls: Picture = picture(
  150,
  330,
  <g>
    {Array.from({ length: 11 }, (_, i) => (
      <g transform={`translate(${75 + [0, 5, -4, 6, 1, -6, 3, -2, 7, -3, 2][i]!} ${300 - i * 26})`}>
        <path d="M-56-18h112q-8 36-38 42h-36q-30-6-38-42z" fill={i % 2 ? '#dfe9f2' : '#f9fcff'} />
        <ellipse cy="-18" rx="56" ry="9" fill="#c6d6e4" />
        <path d="M-52-8h104" stroke="#4a86c8" stroke-width="5" />
      </g>
    ))}
  </g>,
);
