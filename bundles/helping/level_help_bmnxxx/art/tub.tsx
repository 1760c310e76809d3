/** The tub in two layers, with room for somebody in between; and what is in it, in two layers as well. */
import { type Picture, picture } from '#art';

const [width, height] = [460, 230];
/** The rim, seen from above. */
const rim = { x: 230, y: 44, rx: 222, ry: 38 };
const inner = { rx: 202, ry: 27 };

const half = (rx: number, ry: number, y = rim.y) => `M${rim.x - rx} ${y}A${rx} ${ry} 0 0 0 ${rim.x + rx} ${y}`;

const back = picture(
  width,
  height,
  <g>
    <ellipse cx={rim.x} cy={rim.y} rx={rim.rx} ry={rim.ry} fill="#fffdf8" />
    <ellipse cx={rim.x} cy={rim.y} rx={inner.rx} ry={inner.ry} fill="#7fc4de" />
    <ellipse cx={rim.x} cy={rim.y - 6} rx={inner.rx - 24} ry={inner.ry - 12} fill="#a5dcee" />
  </g>,
);

const body = `M8 ${rim.y}A${rim.rx} ${rim.ry} 0 0 0 452 ${rim.y}C452 140 420 206 350 208H110C40 206 8 140 8 ${rim.y}z`;

const Foot = ({ x, flip }: { x: number; flip?: boolean }) => (
  <g transform={`translate(${x} 196) scale(${flip ? -1 : 1} 1)`}>
    <path d="M-26-10h44q6 26-14 40h-30q-10-4 0-12 8-12 0-28z" fill="#b67f2c" />
    <path d="M-26-14h44q6 24-14 36h-28q-8-2-2-10 8-10 0-26z" fill="#e8b44c" />
  </g>
);

const Body = () => (
  <g>
    <Foot x={104} flip />
    <Foot x={356} />
    <path d={body} transform="translate(0 7)" fill="#c98a86" />
    <path d={body} fill="#fff6ec" />
    <path
      d="M10 74C22 150 52 196 112 204H348C408 196 438 150 450 74 440 168 404 188 340 190H120C56 188 20 168 10 74z"
      fill="#f1cfc4"
    />
    <path d="M52 108q10 44 42 64" fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round" />
    <path d={half(rim.rx, rim.ry)} fill="none" stroke="#fffdf8" stroke-width="22" />
    <path d={half(rim.rx + 4, rim.ry + 12)} fill="none" stroke="#e9c3ba" stroke-width="5" />
  </g>
);

const front = picture(width, height, <Body />);

/** What a hammer leaves of it. */
const cracked = picture(
  width,
  height,
  <g>
    <Body />
    <path
      d="M214 80l-22 34 30 20-28 36 20 38h54l-12-36 30-26-34-22 16-30z"
      fill="#6d3f4a"
      stroke="#d9a9a0"
      stroke-width="6"
      stroke-linejoin="round"
    />
    <path
      d="M192 114l-60-12-34 14M222 170l-70 14M268 112l52-18 50 10M266 172l64 10"
      fill="none"
      stroke="#9a6670"
      stroke-width="6"
      stroke-linecap="round"
    />
    <path d="M196 160q34-18 74 0l26 60q40-4 60 10H106q20-16 66-12z" fill="#8fd0ea" />
    <path d="M214 176l-10 40M240 170v48M262 180l12 36" stroke="#fff" stroke-width="6" stroke-linecap="round" />
  </g>,
);

const Blocks = ({ shapes }: { shapes: string[] }) => (
  <g>
    {shapes.map(d => (
      <path d={d} fill="#d8f0fd" stroke="#8ec5ea" stroke-width="4" stroke-linejoin="round" />
    ))}
  </g>
);

const iceBack = picture(
  width,
  height,
  <g>
    <ellipse cx={rim.x} cy={rim.y} rx={inner.rx} ry={inner.ry} fill="#b4def6" />
    <Blocks
      shapes={['M70 44l34-46 36 18 14 30zM306 46l18-38 34-12 40 44z', 'M150 40l20-30 26 26zM270 38l24-26 18 30z']}
    />
    <path d="M92 28l16-18M330 22l14-12" stroke="#fff" stroke-width="6" stroke-linecap="round" />
  </g>,
);

/** Reaches up around whoever sits in it, and hangs from the rim. */
const iceFront = picture(
  width,
  height,
  <g>
    <path d={`${half(inner.rx, inner.ry)}z`} fill="#c6e8fa" />
    <Blocks
      shapes={[
        'M44 52l26-34 40 4 20 40-30 8z',
        'M116 62l30-40 44 12 12 36-40 4z',
        'M196 72l24-30 42 4 18 28-44 4z',
        'M272 70l14-38 48-8 20 36-36 12z',
        'M344 60l22-40 36 2 18 30-34 14z',
      ]}
    />
    <path
      d="M76 32l18 2M150 36l20 6M224 54l18 2M296 42l20-4M370 32l16 2"
      stroke="#fff"
      stroke-width="6"
      stroke-linecap="round"
    />
    {[
      [40, 72, 44],
      [82, 84, 66],
      [128, 92, 40],
      [180, 96, 58],
      [236, 98, 36],
      [290, 96, 70],
      [340, 90, 42],
      [386, 80, 60],
      [424, 70, 38],
    ].map(([x, y, length]) => (
      <g>
        <path d={`M${x! - 13} ${y! - 12}h26L${x} ${y! + length!}z`} fill="#cfeafb" />
        <path
          d={`M${x! - 6} ${y! - 8}L${x! - 1} ${y! + length! * 0.6}`}
          stroke="#fff"
          stroke-width="5"
          stroke-linecap="round"
        />
      </g>
    ))}
  </g>,
);

const bubbles = [
  [48, 46, 22],
  [84, 54, 28],
  [126, 60, 32],
  [168, 64, 28],
  [206, 62, 34],
  [250, 64, 34],
  [292, 62, 30],
  [334, 58, 33],
  [374, 54, 27],
  [410, 46, 22],
  [146, 42, 22],
  [186, 40, 24],
  [270, 40, 24],
  [314, 40, 22],
] as const;

/** Warm water has a cover, too. */
const foam = picture(
  width,
  height,
  <g>
    {bubbles.map(([x, y, r]) => (
      <circle cx={x} cy={y + 5} r={r} fill="#d9e6f4" />
    ))}
    {bubbles.map(([x, y, r]) => (
      <g>
        <circle cx={x} cy={y} r={r} fill="#fff" />
        <circle cx={x - r * 0.3} cy={y - r * 0.3} r={r * 0.22} fill="#e6f1fb" />
      </g>
    ))}
  </g>,
);

export const tub: Record<string, Picture> = {
  'image/tub-back': back,
  'image/tub-front': front,
  'image/tub-cracked': cracked,
  'image/ice-back': iceBack,
  'image/ice-front': iceFront,
  'image/foam': foam,
};
