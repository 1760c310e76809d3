/** A wish rises with each level, and grows more modest, almost. */
import { Letters } from '#art';
import type { Element } from '#engine/jsx-runtime';
import { SkyLantern } from './night.tsx';

const Wish = ({ at: [x, y], children }: { at: [number, number]; children: string }) => (
  <g>
    <SkyLantern at={[x, y]} size={2.4} />
    {[...children].map((sign, index) => (
      <Letters at={[x, y - 44 + index * 38]} size={36} fill="#a8322c">
        {sign}
      </Letters>
    ))}
  </g>
);

export const wishes: Record<string, Element> = {
  'wish-for-riches': <Wish at={[1440, 400]}>暴富</Wish>,
  'wish-for-sleep': <Wish at={[1440, 330]}>早睡</Wish>,
  'wish-again': <Wish at={[1440, 260]}>暴富</Wish>,
};
