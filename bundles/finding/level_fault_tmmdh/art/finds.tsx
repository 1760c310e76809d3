/** What lies in the list, in the order of the ids. */
import { type Picture, Prop, picture, prop } from '#art';
import { furniture } from './furniture.tsx';
import { valuables } from './valuables.tsx';

const leather = picture(
  150,
  130,
  <g>
    <path
      d="M16 10q30 14 58 4 34 12 60-6 14 30 4 56 10 30-4 58-32-10-60 2-32-8-62 0Q0 94 12 64 2 36 16 10z"
      fill="#7d2a26"
    />
    <path
      d="M20 8q28 14 54 4 32 12 56-6 12 28 4 56 8 28-4 54-30-8-56 4-30-8-58 0Q4 92 16 62 6 36 20 8z"
      fill="#b8463a"
    />
    <path d="M34 26q40 14 80 0M32 98q42-10 84 0" fill="none" stroke="#f0a58f" stroke-width="4" stroke-dasharray="9 7" />
  </g>,
);

/** In a sock, as ever. */
const savings = picture(
  130,
  130,
  <g>
    <Prop art="yen-banknote" at={[60, 34]} size={76} turn={-24} />
    <Prop art="yen-banknote" at={[82, 38]} size={76} turn={18} />
    <Prop art="socks" at={[66, 80]} size={98} />
  </g>,
);

export const finds: Picture[] = [
  valuables['image/lighter'],
  furniture['image/shoe-wall'],
  valuables['image/deed'],
  prop('wallet'),
  valuables['image/necklace'],
  valuables['image/teeth'],
  furniture['image/tv'],
  valuables['image/console'],
  leather,
  furniture['image/photo'],
  prop('laptop'),
  furniture['image/ceiling'],
  savings,
  valuables['image/wire-ball'],
  valuables['image/walnut'],
  valuables['image/antique'],
  furniture['image/carpet'],
  valuables['image/card'],
];
