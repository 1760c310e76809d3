/** What a library is made of. Each stands in a field 128 x 128. */
import { darker, Letters, lighter, Prop } from '#art';
import type { Element } from '#engine/jsx-runtime';

interface Spine {
  wide: number;
  high: number;
  colour: string;
}

/** Books side by side, 128 wide together; each has its bands of gold. */
const row = (colours: string[], heights: number[], widths: number[]): Element => {
  const spines: Spine[] = widths.map((wide, index) => ({
    wide,
    high: heights[index % heights.length]!,
    colour: colours[index % colours.length]!,
  }));
  let left = 0;
  return (
    <g>
      {spines.map(({ wide, high, colour }, index) => {
        const x = left;
        const top = 124 - high;
        left += wide;
        return (
          <g>
            <rect x={x} y={top} width={wide - 1} height={high} rx="3" fill={colour} />
            <rect x={x + 2} y={top + 2} width="4" height={high - 4} rx="2" fill={lighter(colour, 0.3)} />
            <rect x={x + wide - 5} y={top} width="4" height={high} rx="2" fill={darker(colour, 0.3)} />
            <rect x={x} y={top + 12} width={wide - 1} height="4" fill="#e8c06a" />
            <rect x={x} y={top + high - 20} width={wide - 1} height="4" fill="#e8c06a" />
            {index % 3 === 1 && <rect x={x + 5} y={top + 26} width={wide - 11} height="22" rx="2" fill="#f4e3bd" />}
          </g>
        );
      })}
    </g>
  );
};

const oldRow = row(
  ['#7a4b36', '#96674a', '#5f4a52', '#8a5a3a', '#6d5540'],
  [104, 96, 112, 100],
  [22, 18, 24, 20, 24, 20],
);
const redRow = row(['#9c4440', '#b5634a', '#7d3a4c', '#a85040'], [108, 114, 98, 106, 112], [20, 26, 18, 24, 20, 20]);
const greenRow = row(['#4f7560', '#3f5f70', '#6b7f4e', '#56688a'], [100, 110, 104, 94, 112], [24, 20, 22, 18, 24, 20]);

const pile = (
  <g>
    {(
      [
        [8, 98, 112, '#4f7f78'],
        [16, 74, 98, '#b5544a'],
        [4, 50, 106, '#d9a24c'],
        [20, 28, 84, '#5c6f9c'],
      ] as const
    ).map(([x, y, wide, colour]) => (
      <g>
        <rect x={x} y={y} width={wide} height="25" rx="5" fill={colour} />
        <rect x={x + 10} y={y + 5} width={wide - 8} height="15" rx="3" fill="#f6ead0" />
        <path
          d={`M${x + 14} ${y + 10}h${wide - 16}M${x + 14} ${y + 15}h${wide - 16}`}
          stroke="#d5c3a0"
          stroke-width="2"
        />
        <rect x={x} y={y} width={wide} height="5" rx="2" fill={lighter(colour, 0.3)} />
        <rect x={x} y={y + 20} width={wide} height="5" rx="2" fill={darker(colour, 0.2)} />
      </g>
    ))}
  </g>
);

const globe = (
  <g>
    <path d="M40 124q0-12 24-14 24 2 24 14z" fill="#8a5636" />
    <rect x="59" y="98" width="10" height="18" fill="#c9963c" />
    <path d="M98 22a54 54 0 0 1-58 82" fill="none" stroke="#c9963c" stroke-width="7" />
    <circle cx="62" cy="54" r="44" fill="#6fa9b5" />
    <path
      d="M40 24q20-10 30 2 6 12-8 16-8 14-18 12-14-8-18 2 0-18 14-32zM76 50q20-6 26 6 0 22-16 34-12-4-10-20-8-10 0-20zM36 74q14-2 18 10-4 10-10 10-14-8-16-18z"
      fill="#dcc58a"
    />
    <path d="M30 30q10-14 26-16" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6" />
  </g>
);

/** Somebody famous. Nobody remembers for what. */
const bust = (
  <g>
    <path d="M34 124q0-14 14-16h32q14 2 14 16z" fill="#b3aa9c" />
    <path d="M18 108q2-26 34-30h24q32 4 34 30-46 12-92 0z" fill="#e6dfd2" />
    <path d="M50 62h28v22q-14 10-28 0z" fill="#cfc6b6" />
    <path d="M36 36q0-32 28-32t28 32q0 36-28 40-28-4-28-40z" fill="#f2ecdf" />
    <path d="M32 38Q28 2 64 2t32 36q-8 2-10-14-14 6-22-2-8 10-20 4-4 12-12 12z" fill="#d3cabb" />
    <path d="M46 40q6-5 12 0M70 40q6-5 12 0M56 62q8 4 16 0" fill="none" stroke="#9c9282" stroke-width="4" />
    <path d="M63 42v12h7" fill="none" stroke="#b8ae9e" stroke-width="4" />
    <path d="M84 82q22 4 26 26-12 6-34 8z" fill="#2a1020" opacity=".1" />
  </g>
);

const lamp = (
  <g>
    <path d="M38 124q0-12 26-12t26 12z" fill="#c9963c" />
    <rect x="60" y="48" width="8" height="66" fill="#dcb052" />
    <path d="M84 54v30" stroke="#dcb052" stroke-width="3" />
    <circle cx="84" cy="88" r="5" fill="#c9963c" />
    <path d="M14 60h100l-12 14H26z" fill="#fff0a8" />
    <path d="M12 60Q14 22 42 20h44q28 2 30 40z" fill="#3f8f62" />
    <path d="M22 52q4-24 24-26h22q-32 4-38 28z" fill="#8fd0a0" />
    <rect x="56" y="12" width="16" height="10" rx="4" fill="#c9963c" />
  </g>
);

const typewriter = (
  <g>
    <path d="M30 4h64v48H30z" fill="#fffaf0" />
    <path d="M40 16h44M40 26h34" stroke="#b8a898" stroke-width="4" />
    <rect x="8" y="42" width="112" height="18" rx="8" fill="#3c424d" />
    <circle cx="10" cy="51" r="9" fill="#6d7683" />
    <circle cx="118" cy="51" r="9" fill="#6d7683" />
    <path d="M22 58h84l16 66H6z" fill="#4f6f7d" />
    <path d="M22 58h84l3 10H19z" fill="#7d9dab" />
    {[0, 1, 2].flatMap(line =>
      [0, 1, 2, 3, 4, 5].map(key => (
        <circle cx={30 - line * 4 + key * (13.6 + line * 1.6)} cy={82 + line * 14} r="5.4" fill="#f4ecda" />
      )),
    )}
  </g>
);

const inkwell = (
  <g>
    <path d="M20 60q0-10 12-10h64q12 0 12 10l8 54q0 10-10 10H22q-10 0-10-10z" fill="#33476b" />
    <path d="M28 60q0-4 6-4h10l-10 62h-8q-6 0-6-6z" fill="#7f96bd" />
    <rect x="40" y="28" width="48" height="24" rx="6" fill="#c9963c" />
    <rect x="40" y="28" width="48" height="8" rx="4" fill="#efcf7c" />
    <Letters at={[66, 88]} size={36} fill="#e9eefa">
      墨
    </Letters>
  </g>
);

const pencils = (
  <g>
    {(
      [
        [34, 6, -10, '#e8b23c'],
        [52, 0, -3, '#d8574c'],
        [72, 4, 5, '#4f8f7a'],
        [88, 10, 12, '#5c7fb5'],
      ] as const
    ).map(([x, y, turn, colour]) => (
      <g transform={`rotate(${turn} ${x} 90)`}>
        <rect x={x - 5} y={y + 16} width="11" height="70" fill={colour} />
        <path d={`M${x - 5} ${y + 16}l5.5-15 5.5 15z`} fill="#f2d6ac" />
      </g>
    ))}
    <path d="M24 58h80l-6 66H30z" fill="#8a5f78" />
    <path d="M24 58h80l-1 12H25z" fill="#b58aa2" />
    <path d="M82 70h20l-5 54H80z" fill="#2a1020" opacity=".14" />
  </g>
);

const papers = (
  <g>
    <path d="M8 106l108-8 4 24H10z" fill="#d9ccb2" />
    <path d="M14 94l96 4 6 18-104 2z" fill="#efe5cf" />
    <path d="M20 84l84-4 10 22-96 6z" fill="#fffaf0" />
    <path d="M34 92l56-3M32 99l60-3" stroke="#b8a898" stroke-width="3.5" />
  </g>
);

const stamps = (
  <g>
    <rect x="8" y="102" width="112" height="22" rx="6" fill="#4b5563" />
    <rect x="16" y="98" width="96" height="10" rx="4" fill="#b8434a" />
    {[40, 86].map(x => (
      <g>
        <rect x={x - 18} y="74" width="36" height="24" rx="5" fill="#a8693f" />
        <path d={`M${x - 8} 76q4-16-2-26 0-14 10-14t10 14q-6 10-2 26z`} fill="#d39a62" />
      </g>
    ))}
  </g>
);

const openBook = (
  <g>
    <path d="M2 116l14-44 48 8 48-8 14 44-62 6z" fill="#8a4a3c" />
    <path d="M8 110l14-46q26-4 42 10v42q-24-12-56-6zM120 110l-14-46q-26-4-42 10v42q24-12 56-6z" fill="#fff8e6" />
    <path
      d="M30 76q14-2 26 5M27 87q16-2 29 5M24 98q18-2 32 5M98 76q-14-2-26 5M101 87q-16-2-29 5M104 98q-18-2-32 5"
      fill="none"
      stroke="#c4b598"
      stroke-width="4"
    />
    <path d="M64 74v42" stroke="#d9caa8" stroke-width="4" />
  </g>
);

const dictionary = (
  <g>
    <path d="M14 12q0-8 10-8h84q8 0 8 8v112H24q-10 0-10-10z" fill="#6f3f54" />
    <path d="M14 112q0-10 10-10h92v22H24q-10 0-10-12z" fill="#f4e6c8" />
    <path d="M22 110h94M22 117h94" stroke="#d2bd92" stroke-width="3" />
    <path d="M14 12q0-8 10-8h6v98h-6q-10 0-10 10z" fill="#9c6278" />
    <rect x="40" y="18" width="66" height="70" rx="4" fill="none" stroke="#e8c06a" stroke-width="4" />
    <Letters at={[73, 38]} size={32} fill="#f3d588">
      辞典
    </Letters>
    <Letters at={[73, 70]} size={20} fill="#f3d588">
      三斤重
    </Letters>
  </g>
);

const cushion = (
  <g>
    <path d="M8 30q22 8 56 2 34 6 56-2-8 42 0 90-30-6-56-2-26-4-56 2 8-48 0-90z" fill="#c9824a" />
    <path d="M18 40q20 6 46 1-30 22-40 66-4-38-6-67z" fill="#e6ab74" />
    <circle cx="64" cy="76" r="17" fill="#f6dca4" />
    <circle cx="64" cy="76" r="7" fill="#a8603a" />
    <path d="M8 30l-7-9M120 30l7-9M8 120l-6 5M120 120l6 5" stroke="#f6dca4" stroke-width="7" stroke-linecap="round" />
  </g>
);

export const things: Record<string, Element> = {
  /** Of ivory: a black one is lost among old books. */
  'chess-pawn': <Prop art="chess-pawn" at={[64, 64]} size={128} tint="#f7ead0" tinted={0.72} />,
  'old-row': oldRow,
  'red-row': redRow,
  'green-row': greenRow,
  pile,
  globe,
  bust,
  lamp,
  typewriter,
  inkwell,
  pencils,
  papers,
  stamps,
  'open-book': openBook,
  dictionary,
  cushion,
};
