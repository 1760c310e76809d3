/** What stands on the beach all summer. */
import { darker, Letters, lighter, Prop, Shadow } from '#art';
import type { Element } from '#engine/jsx-runtime';

const wood = '#c99a68';

export const Pier = ({ left, right, y }: { left: number; right: number; y: number }): Element => {
  const planks = Math.round((right - left) / 56);
  const plank = (right - left) / planks;
  return (
    <g>
      {[0.06, 0.36, 0.66, 0.94].map(share => {
        const x = left + (right - left) * share;
        return (
          <g>
            <rect x={x - 15} y={y} width="30" height="124" fill={darker(wood, 0.34)} />
            <rect x={x - 15} y={y} width="10" height="124" fill={darker(wood, 0.12)} />
            <ellipse cx={x} cy={y + 124} rx="32" ry="8" fill="#fff" opacity=".8" />
          </g>
        );
      })}
      <path d={`M${left + 26} ${y - 62}H${right - 26}L${right} ${y + 14}H${left}z`} fill={wood} />
      {Array.from({ length: planks }, (_, index) => (
        <path
          d={`M${left + 26 + index * ((right - left - 52) / planks)} ${y - 62}L${left + index * plank} ${y + 14}`}
          stroke={darker(wood, 0.2)}
          stroke-width="4"
        />
      ))}
      <rect x={left} y={y + 14} width={right - left} height="20" rx="4" fill={darker(wood, 0.24)} />
      <rect x={left} y={y + 14} width={right - left} height="6" rx="3" fill={lighter(wood, 0.3)} />
    </g>
  );
};

const Thatch = () => (
  <g>
    <path
      d="M410 20L820 252q-40 20-66 2-30 26-64 0-34 26-70 0-34 26-70 0-34 26-70 0-34 26-70 0-34 26-70 0-34 26-70 0-34 26-70 0-34 26-70 0-34 26-64 0-40 18-76-2z"
      fill="#d9a650"
    />
    <path d="M410 20L0 252q10 8 30 8L410 66l380 194q20 0 30-8z" fill="#eec46f" />
    <g stroke="#b98535" stroke-width="6" stroke-linecap="round">
      {Array.from({ length: 26 }, (_, index) => {
        const share = (index + 1) / 27;
        return <path d={`M${410 + (share - 0.5) * 520} ${80 + Math.abs(share - 0.5) * 230}L${20 + share * 780} 246`} />;
      })}
    </g>
  </g>
);

const Bunting = () => (
  <g>
    <path d="M60 276Q410 330 760 276" fill="none" stroke="#fff" stroke-width="5" />
    {Array.from({ length: 13 }, (_, index) => {
      const x = 84 + index * 52;
      const y = 278 + 27 * (1 - ((x - 410) / 350) ** 2);
      return <path d={`M${x} ${y}h36l-18 40z`} fill={['#ee5f5b', '#ffc23c', '#4fa3e3', '#5cc46a'][index % 4]} />;
    })}
  </g>
);

const Surfboard = ({ x, foot, colour, turn }: { x: number; foot: number; colour: string; turn: number }) => (
  <g transform={`translate(${x} ${foot}) rotate(${turn})`}>
    <Shadow at={[0, 0]} radius={44} />
    <path d="M-30 0Q-64-230 0-410 64-230 30 0z" fill={colour} />
    <path d="M-30 0Q-64-230 0-410q-20 180-12 410z" fill="#fff" opacity=".3" />
    <path d="M0-396V-4" stroke={darker(colour, 0.25)} stroke-width="4" />
    <path d="M-39-196q39 24 78 0v-30q-39 24-78 0z" fill="#fffaf0" />
  </g>
);

/** Cold drinks, served by somebody who knows about cold. */
export const Kiosk = () => (
  <g>
    <rect x="76" y="230" width="668" height="690" fill="#f3e3bd" />
    {Array.from({ length: 11 }, (_, index) => (
      <rect x={76 + index * 61} y="230" width="4" height="690" fill="#dcc592" />
    ))}
    <rect x="76" y="230" width="668" height="120" fill="#2a1020" opacity=".16" />
    {[60, 732].map(x => (
      <g>
        <rect x={x} y="200" width="28" height="720" fill="#b98452" />
        <rect x={x} y="200" width="9" height="720" fill="#d9a672" />
      </g>
    ))}
    <Thatch />
    <Bunting />
    <rect x="228" y="118" width="364" height="96" rx="20" fill="#2a8f93" transform="rotate(-2 410 166)" />
    <rect x="236" y="126" width="348" height="80" rx="14" fill="#4fb8b4" transform="rotate(-2 410 166)" />
    <Letters at={[410, 166]} size={58} fill="#fffaf0" edge="#1f6f74" edgeWidth={9} turn={-2}>
      企鹅冷饮
    </Letters>
    <Surfboard x={792} foot={1216} colour="#ff8f5a" turn={3} />
    <Surfboard x={842} foot={1232} colour="#6cc5e0" turn={6} />
  </g>
);

/** Behind the compartments of things for hire. */
export const Cabin = ({ left, right, top, foot }: { left: number; right: number; top: number; foot: number }) => (
  <g>
    <Shadow at={[(left + right) / 2, foot + 30]} radius={(right - left) / 2 + 40} height={60} opacity={0.34} />
    <rect x={left - 16} y={top - 200} width={right - left + 32} height={foot - top + 230} fill="#c9bfa8" />
    {[left, right - 26].map(x => (
      <rect x={x} y={foot} width="26" height="32" fill="#8f8570" />
    ))}
    <rect x={(left + right) / 2 - 124} y={top - 238} width="248" height="44" rx="8" fill="#3f9fa0" />
    <Letters at={[(left + right) / 2, top - 216]} size={31} fill="#fffaf0">
      丢了什么自己挑
    </Letters>
  </g>
);

/** The lifeguard sees everything; most of all sausages. */
export const Lookout = ({ at: [x, y] }: { at: [number, number] }) => (
  <g transform={`translate(${x} ${y})`}>
    <Shadow at={[0, 250]} radius={150} height={50} opacity={0.32} />
    <path d="M-96 0l-30 250M96 0l30 250" stroke="#d8463f" stroke-width="22" stroke-linecap="round" />
    <path d="M-106 90H106M-116 170H116" stroke="#b23530" stroke-width="15" />
    <path d="M-118-330V0M118-330V0" stroke="#fffaf0" stroke-width="14" />
    <path d="M-150-330L0-430l150 100z" fill="#ee5f5b" />
    <path d="M-150-330L0-430-50-330zM50-330L0-430l150 100z" fill="#fffaf0" />
    <path d="M-150-330q25 24 50 0 25 24 50 0 25 24 50 0 25 24 50 0 25 24 50 0 25 24 50 0z" fill="#ee5f5b" />
    <Prop art="dog" at={[0, -110]} size={210} />
    <path d="M-38-92q38 26 76 0" fill="none" stroke="#ffc23c" stroke-width="6" />
    <circle cy="-74" r="11" fill="#ffc23c" />
    <rect x="-130" y="-8" width="260" height="24" rx="6" fill="#fffaf0" />
    <rect x="-112" y="14" width="224" height="62" rx="10" fill="#d8463f" />
    <Letters at={[0, 45]} size={42} fill="#fff">
      救生员
    </Letters>
  </g>
);

export const Parasol = ({ at: [x, y], turn }: { at: [number, number]; turn: number }) => (
  <g transform={`translate(${x} ${y})`}>
    <Shadow at={[40, 0]} radius={150} height={60} opacity={0.3} />
    <g transform={`rotate(${turn})`}>
      <rect x="-7" y="-350" width="14" height="350" rx="6" fill="#fffaf0" />
      <path
        d="M-190-270Q-170-400 0-410T190-270q-24-22-48 0-24-22-47 0-24-22-48 0-23-22-47 0-24-22-47 0-24-22-48 0-24-22-47 0-24-22-48 0z"
        fill="#ffc94d"
      />
      <path
        d="M-142-270Q-110-390 0-410-50-380-47-270q-24-22-47 0-24-22-48 0zM142-270Q110-390 0-410 50-380 47-270q24-22 47 0 24-22 48 0z"
        fill="#fffaf0"
      />
      <path d="M190-270Q170-400 0-410 110-370 142-270q24-22 48 0z" fill="#2a1020" opacity=".1" />
      <circle cy="-412" r="9" fill="#ee5f5b" />
    </g>
  </g>
);

/** On the doors of the bar. */
export const Menu = () => (
  <g>
    <path d="M190 1002l-20-36M330 1002l20-36" stroke="#a8693f" stroke-width="6" />
    <rect x="150" y="996" width="220" height="176" rx="10" fill="#a8693f" />
    <rect x="162" y="1008" width="196" height="152" rx="4" fill="#33524a" />
    <Letters at={[260, 1034]} size={30} fill="#ffe58a">
      今日特价
    </Letters>
    <Prop art="hibiscus" at={[366, 1004]} size={56} />
    <Prop art="fish" at={[568, 1080]} size={130} turn={-16} />
    <Letters at={[566, 1160]} size={28} fill="#fffaf0">
      收鱼，不找零
    </Letters>
  </g>
);
