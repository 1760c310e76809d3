/** What she carries, and what the list shows. */
import { darker, type Picture, Portrait, Prop, picture, prop } from '#art';
import { onTheWay } from './corridor.tsx';
import { atTheDoor } from './door.tsx';
import { masked } from './looks.ts';
import { inTheToilet } from './toilet.tsx';

const brass = '#d9a43a';

/** In her hand, as she sees it. */
export const candle = picture(
  170,
  210,
  <g>
    <Prop art="candle" at={[76, 78]} size={150} />
    <ellipse cx="76" cy="160" rx="72" ry="25" fill={darker(brass, 0.3)} />
    <ellipse cx="76" cy="153" rx="72" ry="25" fill={brass} />
    <ellipse cx="76" cy="150" rx="54" ry="16" fill={darker(brass, 0.16)} />
    <path d="M138 150q30-4 26 18-6 16-30 6" fill="none" stroke={brass} stroke-width="10" />
    <path d="M56 116h40v38q-20 8-40 0z" fill="#fffaf0" />
  </g>,
);

const notice = inTheToilet['image/half-notice'];
const eye = prop('eye');
const face = picture(80, 80, <Portrait look={masked} at={[40, 40]} size={78} ground="#8fb3c4" />);
const wall = picture(
  80,
  80,
  <g>
    <rect width="80" height="80" rx="8" fill="#cfc7a8" />
    <path d="M0 50h80v22q0 8-8 8H8q-8 0-8-8z" fill="#8f9f7c" />
    <path
      d="M34 0l8 18-12 14 14 16-8 20 10 12M42 18l18 6"
      fill="none"
      stroke="#5b5140"
      stroke-width="5"
      stroke-linejoin="round"
    />
  </g>,
);

/** In the order of the clues. */
export const clueIcons: Picture[] = [
  wall,
  prop('black-bird'),
  onTheWay['image/pit'],
  atTheDoor['image/sign'],
  atTheDoor['image/seal'],
  atTheDoor['image/lock'],
  eye,
  inTheToilet['image/bundle'],
  notice,
  inTheToilet['image/rope'],
  prop('stool'),
  prop('newspaper'),
  face,
  picture(
    150,
    170,
    <g>
      <rect width="150" height="170" rx="12" fill="#6f9f93" />
      {inTheToilet['image/graffiti'].drawing}
    </g>,
  ),
  inTheToilet['image/hair'],
];
