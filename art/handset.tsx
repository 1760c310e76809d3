/** A phone that is looked at from near, and what stands on it. */
import type { Child } from '#engine/jsx-runtime';
import { type Picture, picture } from './picture.ts';
import { Letters } from './text.tsx';

interface Colours {
  ground?: string;
  /** Behind the title. */
  bar?: string;
}

/** 520 x 760, with room from 130 to 730. */
export const handset = (
  title: string,
  content: Child,
  { ground = '#e6ecf2', bar = '#ffffff' }: Colours = {},
): Picture =>
  picture(
    520,
    760,
    <g>
      <rect width="520" height="760" rx="54" fill="#23263a" />
      <rect x="20" y="20" width="480" height="720" rx="38" fill={ground} />
      <path d="M20 58q0-38 38-38h404q38 0 38 38v62H20z" fill={bar} />
      <Letters at={[260, 74]} size={44}>
        {title}
      </Letters>
      {content}
    </g>,
  );

interface ChatLineProps {
  y: number;
  text: string;
  /** Written on this phone. */
  mine?: boolean;
}

export const ChatLine = ({ y, text, mine }: ChatLineProps) => {
  const width = text.length * 38 + 40;
  const x = mine ? 470 - width : 50;
  return (
    <g>
      <rect x={x} y={y} width={width} height="72" rx="20" fill={mine ? '#9be07a' : '#ffffff'} />
      <Letters at={[x + width / 2, y + 36]} size={36}>
        {text}
      </Letters>
    </g>
  );
};
