import { Letters, logo } from '#art';
import { dishes } from './dishes.tsx';

const shown: [dish: keyof typeof dishes, x: number, y: number][] = [
  ['北京烤鸭', 10, 4],
  ['冷面', 118, 76],
  ['生煎包', 180, -16],
  ['狗不理', -26, 92],
];

export const card = logo(
  <g>
    <rect width="308" height="210" fill="#c9403a" />
    <rect x="8" y="8" width="292" height="194" rx="16" fill="none" stroke="#f4c65a" stroke-width="4" />
    {shown.map(([dish, x, y]) => (
      <g transform={`translate(${x} ${y}) scale(.92)`}>{dishes[dish].drawing}</g>
    ))}
    <Letters at={[236, 178]} size={38} fill="#fff6dc" edge="#7c1f24" edgeWidth={10}>
      开席！
    </Letters>
  </g>,
);
