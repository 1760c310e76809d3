/** A sign, a screen or a note: words on a plain ground. */
interface BoardProps {
  /** Its middle. */
  at: readonly [x: number, y: number];
  size: readonly [width: number, height: number];
  /** Lines are told apart by "\n". */
  text: string;
  /**
   * Font size, which also sets the line spacing; text is neither wrapped nor shrunk to fit the
   * board.
   */
  letters: number;
  colour?: string;
  ink?: string;
  edge?: string;
  corner?: number;
  turn?: number;
}

export function Board({ at, size: [width, height], text, letters, turn = 0, corner = 6, ...colours }: BoardProps) {
  const { colour = '#fff8ea', ink = '#5b3a29', edge } = colours;
  const lines = text.split('\n');
  // Baseline of the first line. Each further line lifts it by 0.58, half the spacing of 1.16, so
  // the block stays centred: two lines of size 100 lie at -22 and 94, around 36.
  const first = letters * (0.36 - (lines.length - 1) * 0.58);
  return (
    <g transform={`translate(${at[0]} ${at[1]}) rotate(${turn})`}>
      <rect
        x={-width / 2}
        y={-height / 2}
        width={width}
        height={height}
        rx={corner}
        fill={colour}
        stroke={edge}
        stroke-width={edge && 5}
      />
      {lines.map((line, index) => (
        <text y={first + index * letters * 1.16} font-size={letters} text-anchor="middle" fill={ink}>
          {line}
        </text>
      ))}
    </g>
  );
}
