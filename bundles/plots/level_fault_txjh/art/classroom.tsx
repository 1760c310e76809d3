/** Their old classroom, on a summer afternoon and on the evening after. */

import {
  Card,
  Cropped,
  darker,
  Glow,
  Letters,
  lighter,
  Person,
  type Picture,
  Prop,
  picture,
  Room,
  Sky,
  scene,
  WindowLight,
} from '#art';
import type { Child } from '#engine/jsx-runtime';
import { GroupPhoto } from './group-photo.tsx';
import { beauty, iceMan } from './people.ts';
import { Cart } from './street.tsx';

const room = {
  wall: { colour: '#fbf0cf', dado: { kind: 'paint', colour: '#7fc0b4', height: 0.4 } },
  floor: { kind: 'planks', colour: '#c99a66' },
  skirting: '#4f9488',
} as const;

const wood = '#d58a4f';

/** From its back edge at y 726 on, things can lie on it. */
const TeachersDesk = () => (
  <g transform="translate(0 -26)">
    <rect x="-10" y="752" width="770" height="180" fill={lighter(wood, 0.28)} />
    <path d="M-10 790h770M-10 846h770M-10 896h770" stroke={lighter(wood, 0.1)} stroke-width="4" />
    <rect x="-10" y="752" width="770" height="9" fill={lighter(wood, 0.55)} />
    <rect x="-10" y="930" width="770" height="170" fill={darker(wood, 0.14)} />
    <rect x="-10" y="930" width="770" height="14" fill={darker(wood, 0.3)} />
  </g>
);

const Blackboard = ({ children }: { children: Child }) => (
  <g>
    <rect x="-186" y="-116" width="372" height="236" rx="8" fill={darker(wood, 0.25)} />
    <rect x="-186" y="-120" width="372" height="232" rx="8" fill={wood} />
    <rect x="-170" y="-104" width="340" height="198" rx="3" fill="#2f6b57" />
    <path d="M-150-70q120-30 260-10M-120 70q130 16 250-8" stroke="#fff" stroke-width="16" opacity=".05" />
    {children}
    <rect x="-176" y="98" width="352" height="16" rx="4" fill={lighter(wood, 0.3)} />
    <rect x="60" y="90" width="40" height="9" rx="3" fill="#fff" />
    <rect x="108" y="90" width="24" height="9" rx="3" fill="#ffb3c6" />
  </g>
);

const Window = ({ evening, children }: { evening?: boolean; children?: Child }) => (
  <g>
    <rect x="-142" y="-132" width="284" height="264" rx="8" fill="#e9dfc4" />
    <rect x="-142" y="-134" width="284" height="260" rx="8" fill="#fffdf4" />
    <Cropped at={[-126, -116]} size={[252, 232]} radius={4}>
      <g transform="translate(-126 -116)">
        <Sky width={252} height={232} weather={evening ? 'evening' : 'day'} />
      </g>
      <path d="M-130 120v-66q70-30 130-10t130-6v82z" fill={evening ? '#7d8a62' : '#7fc068'} />
      {children}
    </Cropped>
    <rect x="-152" y="120" width="304" height="18" rx="7" fill="#fffdf4" />
  </g>
);

/** All that is left of a hundred yuan. */
const Funds = () => (
  <g>
    <ellipse cx="4" cy="62" rx="132" ry="20" fill="#5d2f14" opacity=".25" />
    <path d="M-112-40h224l-16-44H-96z" fill={darker('#e0584f', 0.2)} />
    <path d="M-104-44h208l-12-32H-92z" fill={lighter('#e0584f', 0.15)} />
    <rect x="-112" y="-40" width="224" height="28" fill="#5a1f24" />
    <g transform="rotate(78 10 -18)">
      <rect x="1" y="-86" width="20" height="136" rx="9" fill="#b9824a" />
      <rect x="1" y="-86" width="14" height="136" rx="7" fill="#f0cf9a" />
    </g>
    <path d="M-112-12h224v62q0 12-12 12h-200q-12 0-12-12z" fill="#e0584f" />
    <path d="M-112-12h224v12h-224z" fill={lighter('#e0584f', 0.3)} />
    <rect x="-82" y="6" width="164" height="46" rx="7" fill="#fffaf0" />
    <Letters at={[0, 30]} size={34} fill="#d8434f">
      班费100元
    </Letters>
  </g>
);

export const reunion: Picture = scene(
  <Room place={room} horizon={0.62}>
    <g transform="translate(208 276)">
      <Blackboard>
        <Letters at={[0, -44]} size={52} fill="#fff">
          十年不见
        </Letters>
        <Letters at={[0, 26]} size={44} fill="#ffe27a">
          欢迎回家
        </Letters>
        <Prop art="sun-with-face" at={[128, 54]} size={58} />
      </Blackboard>
    </g>
    <g transform="translate(584 280)">
      <Window>
        <Prop art="deciduous-tree" at={[-60, 0]} size={150} />
        <Prop art="sun" at={[76, -66]} size={84} />
      </Window>
    </g>
    <WindowLight at={[560, 580]} width={280} height={170} />
    <TeachersDesk />
    <g transform="translate(132 808)">
      <Funds />
    </g>
    <g transform="translate(464 810) rotate(2) scale(.92)">
      <GroupPhoto faded />
    </g>
  </Room>,
);

// ---- the next evening

const Slip = () => (
  <g transform="rotate(-5)">
    <rect x="-134" y="-70" width="276" height="158" rx="5" fill="#5d2f14" opacity=".25" />
    <rect x="-138" y="-78" width="276" height="158" rx="5" fill="#fffdf0" />
    <Letters at={[4, -48]} size={32}>
      太热了，买冰棍！
    </Letters>
    <Letters at={[-6, 0]} size={44} fill="#d8434f">
      同意，快跑！
    </Letters>
    <Letters at={[30, 50]} size={31}>
      班长 大雷
    </Letters>
  </g>
);

export const reckoning: Picture = scene(
  <Room place={room} horizon={0.62}>
    <g transform="translate(208 276)">
      <Blackboard>
        <Letters at={[0, -62]} size={38} fill="#fff">
          50人，每人2元
        </Letters>
        <Letters at={[0, -2]} size={50} fill="#ffe27a">
          50×2=100
        </Letters>
        <Letters at={[-4, 56]} size={36} fill="#ffb3c6">
          一分不少！
        </Letters>
      </Blackboard>
    </g>
    <g transform="translate(584 280)">
      <Window evening>
        <Person look={beauty} does="wave" height={200} shadow={false} at={[-92, 130]} />
        <Person look={iceMan} does="happy" height={210} shadow={false} at={[-28, 140]} />
        <g transform="translate(72 44) scale(.34)">
          <Cart />
        </g>
      </Window>
    </g>
    <Glow at={[580, 330]} radius={380} colour="#ffb36b" strength={0.4} />
    <TeachersDesk />
    <g transform="translate(152 812)">
      <Slip />
    </g>
    <g transform="translate(474 810) rotate(2) scale(.82)">
      <GroupPhoto />
    </g>
  </Room>,
);

/** Another one, it says. */
export const stick: Picture = picture(
  64,
  200,
  <g>
    <rect x="8" y="6" width="52" height="190" rx="26" fill="#9c6a3a" />
    <rect x="4" y="4" width="52" height="190" rx="26" fill="#f0cf9a" />
    {['再', '来', '一', '根'].map((sign, i) => (
      <Letters at={[30, 36 + i * 40]} size={36} fill="#b5492f">
        {sign}
      </Letters>
    ))}
  </g>,
);

/** For the album: ten years, and the same taste. */
export const album: Picture = picture(
  660,
  460,
  <g transform="rotate(-2 330 230)">
    <Card at={[20, 20]} size={[620, 414]} radius={12} fill="#fffdf6" />
    <g transform="translate(330 182) scale(1.38)">
      <GroupPhoto now />
    </g>
    <Letters at={[330, 384]} size={56} fill="#d8434f">
      十年后，一根不少！
    </Letters>
  </g>,
);
