/** The last day of school, and the hottest. */
import { Card, darker, far, Garden, Letters, type Picture, picture, Shadow, scene } from '#art';
import { FlowerCloth } from './cloth.tsx';

const Banner = () => (
  <g>
    <path d="M96 176L110 560M654 176L640 560" stroke="#8a5c3a" stroke-width="16" stroke-linecap="round" />
    <path d="M92 190q283 40 566 0l-6 96q-277 40-554 0z" fill="#d8434f" />
    <path d="M92 190q283 40 566 0l-1 12q-282 40-564 0z" fill="#ef7a7f" />
    <Letters at={[375, 262]} size={62} fill="#ffe9a8">
      毕业快乐
    </Letters>
  </g>
);

const School = () => (
  <g transform="translate(375 480)">
    <rect x="-210" y="-190" width="420" height="190" fill="#f3c9a0" />
    <path d="M-226-190h452l-30-44h-392z" fill="#c8664f" />
    {[-150, -76, 76, 150].map(x => (
      <g>
        <rect x={x - 24} y="-160" width="48" height="52" rx="4" fill="#8fc4e0" stroke="#fff6e6" stroke-width="7" />
        <rect x={x - 24} y="-82" width="48" height="52" rx="4" fill="#8fc4e0" stroke="#fff6e6" stroke-width="7" />
      </g>
    ))}
    <path d="M-32 0v-96q32-30 64 0V0z" fill="#8a4f3a" />
  </g>
);

const Temperature = () => (
  <g transform="translate(652 440)">
    <path d="M0 40v120" stroke="#7d8799" stroke-width="14" />
    <rect x="-78" y="-56" width="156" height="106" rx="12" fill="#2b3044" />
    <Letters at={[0, -28]} size={28} fill="#ffd36b">
      今日气温
    </Letters>
    <Letters at={[0, 16]} size={52} fill="#ff6a5a">
      38度
    </Letters>
  </g>
);

export const campus: Picture = far(
  scene(
    <Garden horizon={0.54}>
      <School />
      <Banner />
      <Temperature />
    </Garden>,
  ),
);

/** Somebody with three toes has got out. */
const Step = ({ at: [x, y], turn }: { at: [number, number]; turn: number }) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`} fill="#3f7fa8">
    <path d="M-6 12L-15-12 0-6 15-12 6 12z" />
    <ellipse cx="-14" cy="-13" rx="5" ry="7" />
    <ellipse cy="-17" rx="5" ry="8" />
    <ellipse cx="14" cy="-13" rx="5" ry="7" />
  </g>
);

export const coolBox: Picture = picture(
  300,
  210,
  <g>
    <Shadow at={[190, 170]} radius={104} />
    <rect x="92" y="62" width="190" height="104" rx="14" fill={darker('#6fb8e0', 0.2)} />
    <rect x="92" y="56" width="190" height="102" rx="14" fill="#8fd0f0" />
    <rect x="84" y="34" width="206" height="36" rx="12" fill="#f4fbff" />
    <path d="M96 70q8 26 14 0 8 40 18 0 8 18 14 0M236 70q8 34 16 0 8 20 16 0" fill="#f4fbff" />
    <Letters at={[188, 118]} size={38} fill="#2f6f9c">
      请冷藏
    </Letters>
    <Step at={[100, 192]} turn={-72} />
    <Step at={[62, 174]} turn={-100} />
    <Step at={[24, 190]} turn={-80} />
  </g>,
);

export const lunchBox: Picture = picture(
  140,
  110,
  <g transform="translate(70 62)">
    <FlowerCloth width={112} height={66} />
    <path d="M-56 22h112v8q0 6-8 6H-48q-8 0-8-6z" fill="#2a1020" opacity=".16" />
    <path d="M0-30C-34-64-56-44-34-28zM0-30C34-64 56-44 34-28z" fill="#ffdc6a" stroke="#d9a32e" stroke-width="4" />
    <circle cy="-29" r="11" fill="#ffdc6a" stroke="#d9a32e" stroke-width="4" />
  </g>,
);

export const booklet: Picture = picture(
  130,
  100,
  <g transform="rotate(-8 65 50)">
    <Card at={[10, 12]} size={[106, 72]} radius={6} fill="#b8323f" />
    <Letters at={[63, 40]} size={30} fill="#ffe08a">
      毕业证
    </Letters>
    <path d="M34 66h58" stroke="#ffe08a" stroke-width="4" />
  </g>,
);
