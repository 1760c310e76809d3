/** The pier at noon. Whoever reads the board, or looks far out, knows better than to sail. */
import { darker, Glow, Letters, lighter, type Picture, Prop, picture, Shadow, Sky, scene, spare } from '#art';
import type { Element } from '#engine/jsx-runtime';
import { Water } from './water.tsx';
import { Yacht } from './yacht.tsx';

const wood = '#c98f5b';

/** Boards run towards the sea. */
const Pier = () => (
  <g>
    <path d="M0 620H750V1065H0z" fill={wood} />
    {Array.from({ length: 12 }, (_, i) => {
      const far = -60 + i * 80;
      const near = 375 + (far - 375) * 2.1;
      return <path d={`M${far} 620L${near} 1065`} stroke={darker(wood, 0.28)} stroke-width="5" />;
    })}
    {[690, 800, 950].map(y => (
      <path d={`M0 ${y}H750`} stroke={darker(wood, 0.14)} stroke-width="3" stroke-dasharray="70 26" />
    ))}
    <rect y="612" width="750" height="20" fill={lighter(wood, 0.3)} />
    <rect y="630" width="750" height="8" fill={darker(wood, 0.35)} opacity=".6" />
  </g>
);

const Bollard = () => (
  <g>
    <path d="M-48-72Q-26-28 0-20" stroke="#f2dfb4" stroke-width="7" fill="none" />
    <Shadow at={[0, 0]} radius={34} />
    <path d="M-16 0v-44h32v44z" fill="#4b5a68" />
    <rect x="-26" y="-58" width="52" height="18" rx="9" fill="#5f7080" />
    <path d="M-16-26h32M-16-16h32" stroke="#f2dfb4" stroke-width="8" />
  </g>
);

/** Sun in the morning, thunder in the afternoon. */
const WeatherBoard = () => (
  <g>
    <Shadow at={[0, 216]} radius={78} />
    <path d="M-66 0l-20 216M66 0l20 216" stroke={darker(wood, 0.4)} stroke-width="12" />
    <rect x="-92" y="-30" width="184" height="190" rx="10" fill={darker(wood, 0.25)} />
    <rect x="-82" y="-20" width="164" height="170" rx="5" fill="#2f5a4e" />
    <Letters at={[0, 6]} size={30} fill="#fffbe6">
      今日天气
    </Letters>
    <Prop art="sun" at={[-42, 64]} size={62} />
    <Prop art="cloud-with-lightning-and-rain" at={[42, 64]} size={66} />
    <Letters at={[-42, 122]} size={25} fill="#ffe48a">
      上午
    </Letters>
    <Letters at={[42, 122]} size={25} fill="#ffb3a0">
      下午
    </Letters>
  </g>
);

const LifeRing = () => (
  <g>
    <Shadow at={[0, 206]} radius={40} />
    <rect x="-10" y="-76" width="20" height="282" rx="6" fill="#f4f7f8" />
    <rect x="-10" y="-76" width="7" height="282" rx="3" fill="#ffffff" />
    <Prop art="ring-buoy" at={[0, 0]} size={118} />
  </g>
);

const Gull = ({ at: [x, y], size }: { at: [number, number]; size: number }) => (
  <path
    d="M-30-8q16-14 30 6 14-20 30-6-18-4-30 16-12-20-30-16z"
    transform={`translate(${x} ${y}) scale(${size})`}
    fill="#ffffff"
  />
);

export const harbour = scene(
  <g>
    <g transform={`translate(0 ${-spare})`}>
      <Sky width={750} height={560} />
    </g>
    <Glow at={[600, -10]} radius={330} colour="#fff3b0" strength={0.8} />
    <g opacity=".75">
      <path d="M470 400q10-44 60-40 24-40 76-22 40-30 80 4 50-6 64 58z" fill="#7f93ae" />
      <path d="M520 400q30-26 70-16 50-24 90 4 40-6 70 12z" fill="#657a99" />
    </g>
    <Water from={396} to={640} colour="#28a7c9" waves={6} />
    <Pier />
    <Gull at={[150, 150]} size={1} />
    <Gull at={[250, 96]} size={0.66} />
    <Gull at={[96, 230]} size={0.56} />
  </g>,
);

const part = (width: number, height: number, [x, y]: [number, number], thing: Element): Picture =>
  picture(width, height, <g transform={`translate(${x} ${y})`}>{thing}</g>);

/** The yacht lies behind the rest, and sails without it. */
export const quay = {
  'image/yacht': part(610, 280, [296, 260], <Yacht at={[0, 0]} scale={1.24} />),
  'image/bollard': part(120, 100, [78, 86], <Bollard />),
  'image/life-ring': part(130, 310, [65, 80], <LifeRing />),
  'image/weather-board': part(220, 280, [110, 40], <WeatherBoard />),
} satisfies Record<string, Picture>;
