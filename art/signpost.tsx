/** A board in the shape of an arrow, for ways out of a scene: `signpost('回病房', { to: 'left' })`. */
import { darker } from './palette.ts';
import { type Picture, picture } from './picture.ts';
import { Letters } from './text.tsx';

interface SignpostProps {
  to?: 'left' | 'right';
  colour?: string;
}

export const signpost = (text: string, { to = 'right', colour = '#4f8fc0' }: SignpostProps = {}): Picture =>
  picture(
    200,
    88,
    <g>
      <g transform={to === 'left' ? 'translate(200 0) scale(-1 1)' : undefined}>
        <path d="M14 4h146l38 38-38 38H14Q2 80 2 68V16Q2 4 14 4z" fill={darker(colour, 0.34)} />
        <path d="M16 10h140l30 32-30 32H16q-8 0-8-8V18q0-8 8-8z" fill={colour} />
      </g>
      <Letters at={[to === 'left' ? 116 : 84, 41]} size={38} fill="#ffffff">
        {text}
      </Letters>
    </g>,
  );
