/** Lies over a level's picture in the list: an open middle, and below it a strip for the name. */
import { colours, darker, far, lighter, type Picture, Prop, picture } from '#art';

const WIDTH = 322;
const HEIGHT = 286;
const EDGE = 8;
const STRIP = 62;
const DEPTH = 9;

const rounded = (x: number, y: number, width: number, height: number, [top, bottom]: [number, number]) =>
  `M${x} ${y + top}q0-${top} ${top}-${top}h${width - 2 * top}q${top} 0 ${top} ${top}v${height - top - bottom}` +
  `q0 ${bottom}-${bottom} ${bottom}h-${width - 2 * bottom}q-${bottom} 0-${bottom}-${bottom}z`;

const frame = (colour: string): Picture => {
  const face = HEIGHT - DEPTH;
  const hole = rounded(EDGE, EDGE, WIDTH - 2 * EDGE, face - EDGE - STRIP, [22, 8]);
  return picture(
    WIDTH,
    HEIGHT,
    <g>
      <defs>
        <linearGradient id="edge" x2="0" y2="1">
          <stop stop-color={lighter(colour, 0.32)} />
          <stop offset="1" stop-color={colour} />
        </linearGradient>
      </defs>
      <path
        d={`${rounded(0, DEPTH, WIDTH, face, [30, 30])}${rounded(0, 0, WIDTH, face, [30, 30])}`}
        fill={darker(colour, 0.34)}
        fill-rule="evenodd"
      />
      <path d={rounded(0, 0, WIDTH, face, [30, 30]) + hole} fill="url(#edge)" fill-rule="evenodd" />
      <path d={hole} fill="none" stroke={darker(colour, 0.4)} stroke-width="3" opacity=".35" />
    </g>,
  );
};

/** Until a level's own picture is there: nobody looks at it for long. */
const blank = far(
  picture(
    WIDTH - 14,
    210,
    <g>
      <defs>
        <linearGradient id="ground" x2="0" y2="1">
          <stop stop-color="#ffe9bd" />
          <stop offset="1" stop-color="#f6c88a" />
        </linearGradient>
      </defs>
      <rect width={WIDTH - 14} height="210" fill="url(#ground)" />
      <Prop art="magnifying-glass-tilted-left" at={[154, 100]} size={116} opacity={0.8} />
    </g>,
  ),
);

/** While the cards are mixed. */
const back = picture(
  WIDTH,
  HEIGHT,
  <g>
    <defs>
      <linearGradient id="cloth" x2="0" y2="1">
        <stop stop-color={lighter(colours.purple, 0.25)} />
        <stop offset="1" stop-color={colours.purple} />
      </linearGradient>
    </defs>
    <rect y={DEPTH} width={WIDTH} height={HEIGHT - DEPTH} rx="30" fill={darker(colours.purple, 0.34)} />
    <rect width={WIDTH} height={HEIGHT - DEPTH} rx="30" fill="url(#cloth)" />
    <rect
      x="18"
      y="18"
      width={WIDTH - 36}
      height={HEIGHT - DEPTH - 36}
      rx="20"
      fill="none"
      stroke="#fff"
      stroke-width="5"
      stroke-dasharray="16 12"
      opacity=".6"
    />
    <Prop art="magnifying-glass-tilted-left" at={[WIDTH / 2, (HEIGHT - DEPTH) / 2]} size={140} />
  </g>,
);

export const levelCards: Record<string, Picture> = {
  'level-frame': frame(colours.blue),
  'level-blank': blank,
  'level-back': back,
};
