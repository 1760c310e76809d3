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
  /** With line breaks where it needs them. */
  text: string;
  /** Written on this phone. */
  mine?: boolean;
  /** Stands above it. */
  when?: string;
}

const LINE = 46;

export const ChatLine = ({ y, text, mine, when }: ChatLineProps) => {
  const lines = text.split('\n');
  const width = Math.max(...lines.map(line => line.length)) * 38 + 40;
  const x = mine ? 470 - width : 50;
  return (
    <g>
      {when && (
        <Letters at={[260, y - 18]} size={24} fill="#7d7a86">
          {when}
        </Letters>
      )}
      <rect x={x} y={y} width={width} height={lines.length * LINE + 26} rx="20" fill={mine ? '#9be07a' : '#ffffff'} />
      {lines.map((line, index) => (
        <Letters at={[x + width / 2, y + 36 + index * LINE]} size={36}>
          {line}
        </Letters>
      ))}
    </g>
  );
};
