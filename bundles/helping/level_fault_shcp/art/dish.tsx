/** Dishes seen from above: something to eat from, and what is in it. All fit a square of 140. */
import { darker, lighter, type Picture, type PropName, picture, prop } from '#art';
import type { Child } from '#engine/jsx-runtime';

type Spot = [x: number, y: number];

/** Places that look heaped: from the middle outward, each a turn further. */
export const heap = (count: number, radius: number): Spot[] =>
  Array.from({ length: count }, (_, index) => {
    const angle = index * 2.4;
    const far = radius * Math.sqrt((index + 0.4) / count);
    return [Math.round(far * Math.cos(angle)), Math.round(far * Math.sin(angle) * 0.92)];
  }).reverse() as Spot[];

const wares = {
  plate: { edge: '#e8edf2', ground: '#ffffff' },
  blue: { edge: '#5f8fc9', ground: '#f4f8fd' },
  bowl: { edge: '#c9543f', ground: '#fff3e0' },
  steel: { edge: '#aebac4', ground: '#e4eaee' },
  iron: { edge: '#3f3a44', ground: '#5a5360' },
  clay: { edge: '#9c5a34', ground: '#c98553' },
  steamer: { edge: '#c98f4a', ground: '#f1d9a8' },
} as const;

/** `soup` fills it to the edge. */
export const dish = (ware: keyof typeof wares, food: Child, soup?: string): Picture => {
  const { edge, ground } = wares[ware];
  return picture(
    140,
    140,
    <g transform="translate(70 70)">
      <ellipse cy="6" rx="68" ry="62" fill={darker(edge, 0.3)} />
      <ellipse rx="68" ry="62" fill={edge} />
      <ellipse cy="2" rx="57" ry="51" fill={darker(ground, 0.12)} />
      <ellipse cy="4" rx="56" ry="48" fill={soup ?? ground} />
      {soup && (
        <path
          d="M-44-12A50 42 0 0 1-6-36"
          stroke={lighter(soup, 0.4)}
          stroke-width="5"
          stroke-linecap="round"
          fill="none"
        />
      )}
      {food}
    </g>,
  );
};

/** A drawn thing of the library among the food. */
export const Bit = ({ art, at: [x, y], size, turn = 0 }: { art: PropName; at: Spot; size: number; turn?: number }) => {
  const { width, height, drawing } = prop(art);
  const scale = size / Math.max(width, height);
  return (
    <g transform={`translate(${x} ${y}) rotate(${turn}) scale(${scale}) translate(${-width / 2} ${-height / 2})`}>
      {drawing}
    </g>
  );
};

export const Chunks = ({
  colour,
  count = 12,
  radius = 36,
  size = 20,
}: {
  colour: string;
  count?: number;
  radius?: number;
  size?: number;
}) => (
  <g>
    {heap(count, radius).map(([x, y], index) => (
      <g transform={`translate(${x} ${y}) rotate(${index * 47})`}>
        <rect
          x={-size / 2}
          y={-size / 2 + 2}
          width={size}
          height={size * 0.86}
          rx={size * 0.32}
          fill={darker(colour, 0.28)}
        />
        <rect x={-size / 2} y={-size / 2} width={size} height={size * 0.8} rx={size * 0.3} fill={colour} />
        <rect
          x={-size * 0.3}
          y={-size * 0.36}
          width={size * 0.42}
          height={size * 0.16}
          rx={size * 0.08}
          fill={lighter(colour, 0.4)}
        />
      </g>
    ))}
  </g>
);

/** Cut and fanned out in two rows. */
export const Slices = ({ colour, rim, count = 7 }: { colour: string; rim: string; count?: number }) => (
  <g>
    {[-15, 15].map(y =>
      Array.from({ length: count }, (_, index) => (
        <g transform={`translate(${(index - (count - 1) / 2) * 11} ${y}) rotate(12)`}>
          <rect x="-10" y="-17" width="20" height="34" rx="9" fill={rim} />
          <rect x="-6" y="-14" width="14" height="28" rx="7" fill={colour} />
        </g>
      )),
    )}
  </g>
);

export const Noodles = ({ colour, wide = 5 }: { colour: string; wide?: number }) => (
  <g fill="none" stroke-linecap="round">
    {[darker(colour, 0.22), colour].map((shade, layer) => (
      <g stroke={shade} stroke-width={wide - layer * 1.6}>
        {Array.from({ length: 7 }, (_, index) => (
          <path d={`M-40 ${index * 9 - 26}c16-14 26 14 42 0s24 12 38 0`} transform={`rotate(${index * 17 - 50})`} />
        ))}
      </g>
    ))}
  </g>
);

export const Buns = ({
  count,
  size,
  colour = '#fffaf0',
  sesame,
}: {
  count: number;
  size: number;
  colour?: string;
  sesame?: boolean;
}) => (
  <g>
    {heap(count, count > 1 ? 34 : 0).map(([x, y]) => (
      <g transform={`translate(${x} ${y})`}>
        <circle cy="2" r={size / 2} fill={darker(colour, 0.2)} />
        <circle r={size / 2} fill={colour} />
        <g stroke={darker(colour, 0.24)} stroke-width="2" stroke-linecap="round">
          {[0, 60, 120, 180, 240, 300].map(angle => (
            <path d={`M0-3V${-size * 0.32}`} transform={`rotate(${angle})`} />
          ))}
        </g>
        {sesame && heap(5, size * 0.3).map(([x, y]) => <circle cx={x} cy={y} r="2" fill="#3b2a20" />)}
      </g>
    ))}
  </g>
);

export const Fish = ({ colour }: { colour: string }) => (
  <g transform="rotate(-14)">
    <path d="M-50 0c18-30 60-30 80-4l18-16q4 20 0 40L30 6C8 30-34 28-50 0z" fill={darker(colour, 0.25)} />
    <path d="M-48-3c18-26 56-26 76-3l16-12q3 16 0 32L28 2C8 24-32 24-48-3z" fill={colour} />
    <circle cx="-34" cy="-5" r="4" fill="#2b2230" />
    <path d="M-16-14l6 22M0-18l6 26M16-16l4 22" stroke={darker(colour, 0.35)} stroke-width="3" stroke-linecap="round" />
  </g>
);

/** Whole, legs in the air. */
export const Bird = ({ colour }: { colour: string }) => (
  <g transform="rotate(-10)">
    <path d="M30-10l22-16M30 12l24 12" stroke={darker(colour, 0.25)} stroke-width="12" stroke-linecap="round" />
    <circle cx="54" cy="-28" r="6" fill="#fff6e4" />
    <circle cx="56" cy="26" r="6" fill="#fff6e4" />
    <ellipse cy="3" rx="42" ry="30" fill={darker(colour, 0.25)} />
    <ellipse rx="42" ry="28" fill={colour} />
    <ellipse cx="-8" cy="-10" rx="22" ry="9" fill={lighter(colour, 0.35)} />
  </g>
);

/** Spring onion, coriander, chilli: strewn over it. */
export const Strewn = ({ colour, count = 9, radius = 36 }: { colour: string; count?: number; radius?: number }) => (
  <g fill={colour}>
    {heap(count, radius).map(([x, y], index) => (
      <rect x={x - 5} y={y - 2} width="10" height="4" rx="2" transform={`rotate(${index * 51} ${x} ${y})`} />
    ))}
  </g>
);

export const Egg = ({ at: [x, y] }: { at: Spot }) => (
  <g transform={`translate(${x} ${y})`}>
    <ellipse rx="13" ry="15" fill="#fffdf6" />
    <circle r="7.5" fill="#ffb52e" />
  </g>
);
