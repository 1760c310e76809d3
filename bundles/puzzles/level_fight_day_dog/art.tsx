/** A long garden in the morning, in layers, with everything that stings. */
import { Cloud, Disc, darker, far, lighter, type Picture, picture, prop } from '#art';
import { dogParts } from './art/dog.tsx';
import { burrow, earth } from './art/earth.tsx';
import { tooth } from './course.ts';

const WIDTH = 1500;

const sky = (...colours: string[]): Picture => ({
  ...picture(
    750,
    700,
    <g>
      <defs>
        <linearGradient id="sky" x2="0" y2="1">
          {colours.map((colour, index) => (
            <stop offset={`${index / (colours.length - 1)}`} stop-color={colour} />
          ))}
        </linearGradient>
      </defs>
      <rect width="750" height="700" fill="url(#sky)" />
    </g>,
  ),
  soft: true,
});

/** Hills that meet themselves after the layer's width. */
const hills = (height: number, colour: string, waves: number, rise: number): Picture =>
  picture(
    WIDTH,
    height,
    <path
      d={`M0 ${height}V${rise}${Array.from({ length: waves }, (_, wave) => {
        const step = WIDTH / waves;
        const x = wave * step;
        return `C${x + step * 0.25} ${rise - height * 0.5} ${x + step * 0.5} ${rise - height * 0.2} ${x + step * 0.62} ${rise * 0.9}S${x + step * 0.9} ${rise + height * 0.16} ${x + step} ${rise}`;
      }).join('')}V${height}z`}
      fill={colour}
    />,
  );

const Tree = ({ x, size }: { x: number; size: number }) => (
  <g transform={`translate(${x} 300) scale(${size})`}>
    <path d="M-10 4q6-40 1-80h18q-5 40 1 80z" fill="#9a6b45" />
    <path d="M2 4q4-40 0-80h7q-5 40 1 80z" fill="#7d5434" />
    <path d="M0-84l26-26M0-74l-24-22" stroke="#8a5d3a" stroke-width="7" stroke-linecap="round" />
    <path
      d="M-62-92a34 34 0 0 1 4-56 44 44 0 0 1 80-20 38 38 0 0 1 42 52 30 30 0 0 1-22 40q-50 16-104-16z"
      fill="#4f9d4d"
    />
    <path d="M-62-102a34 34 0 0 1 8-48 44 44 0 0 1 76-16 34 34 0 0 1 26 40q-20 26-52 16-24 24-58 8z" fill="#69b85c" />
    <path d="M-42-140a30 30 0 0 1 48-18q-8 22-48 18z" fill="#8fd077" />
  </g>
);

const Bush = ({ x, size }: { x: number; size: number }) => (
  <g transform={`translate(${x} 292) scale(${size})`}>
    <path d="M-64 0a30 30 0 0 1 20-44 36 36 0 0 1 62-10 32 32 0 0 1 46 54z" fill="#58a850" />
    <path d="M-48-22a24 24 0 0 1 24-22 28 28 0 0 1 40-2q-8 18-30 14-14 16-34 10z" fill="#7cc56c" />
  </g>
);

const metal = '#b9c3d0';

const spikes = (width: number, height: number, teeth: number): Picture =>
  picture(
    width,
    height,
    <g>
      {Array.from({ length: teeth }, (_, index) => {
        const [x, step] = [(index * width) / teeth, width / teeth];
        return (
          <g>
            <path d={`M${x} ${height}L${x + step / 2} 2L${x + step} ${height}z`} fill={darker(metal, 0.3)} />
            <path
              d={`M${x + step * 0.14} ${height}L${x + step / 2} 6L${x + step * 0.6} ${height}z`}
              fill={lighter(metal, 0.4)}
            />
          </g>
        );
      })}
    </g>,
  );

export default {
  ...dogParts,
  'image/sky': sky('#4fb4f0', '#b5e3f7', '#fff3d2'),
  'image/evening': sky('#6a5aa8', '#f7856b', '#ffd98a'),
  'image/sun': far(picture(240, 240, <Disc x={120} y={120} radius={58} colour="#ffe275" />)),
  'image/cloud': far(picture(200, 96, <Cloud x={98} y={54} scale={0.9} colour="#ffffff" />)),
  'image/far': hills(260, '#b7dfd3', 2, 150),
  'image/middle': hills(220, '#9bd394', 3, 120),
  'image/near': picture(
    WIDTH,
    310,
    <g>
      <path d={`M0 310V262${'q125-20 250 0t250 0'.repeat(3)}V310z`} fill="#77c060" />
      {[
        [110, 1],
        [420, 0.8],
        [700, 1.15],
        [1010, 0.9],
        [1330, 1.05],
      ].map(([x, size]) => (
        <Tree x={x!} size={size!} />
      ))}
      {[
        [250, 0.9],
        [330, 0.6],
        [560, 0.7],
        [880, 1],
        [1150, 0.5],
        [1220, 0.7],
      ].map(([x, size]) => (
        <Bush x={x!} size={size!} />
      ))}
      <rect y="290" width={WIDTH} height="20" fill="#63b356" />
    </g>,
  ),
  'image/ground': earth,
  'image/burrow': burrow,
  'image/spikes': spikes(tooth, 58, 1),
  'image/rising': spikes(96, 300, 2),
  'image/plate': picture(
    150,
    30,
    <g>
      <rect width="150" height="30" rx="10" fill="#6b7485" />
      <rect width="150" height="22" rx="10" fill="#8d97a8" />
      <path d="M20 11h110" stroke="#ffcf4d" stroke-width="9" stroke-dasharray="14 12" />
    </g>,
  ),
  'image/belt': picture(
    100,
    40,
    <g>
      <rect width="100" height="40" fill="#3f4656" />
      <rect width="100" height="24" fill="#5a6376" />
      <path d="M70 4L54 12l16 8M34 4L18 12l16 8" stroke="#ffcf4d" stroke-width="5" fill="none" />
    </g>,
  ),
  'image/statue': picture(
    150,
    210,
    <g>
      <rect x="8" y="160" width="134" height="50" rx="8" fill="#8e98a3" />
      <rect x="8" y="158" width="134" height="40" rx="8" fill="#aab4be" />
      <path d="M36 160c-8-50 0-84 30-90 34-6 50 20 50 90z" fill="#9aa5b0" />
      <circle cx="72" cy="52" r="40" fill="#b5bfc8" />
      <path d="M40 34L32 4q22 4 30 18zM82 20q10-16 28-14l-8 28z" fill="#8e98a3" />
      <circle cx="62" cy="48" r="5" fill="#4f5862" />
      <circle cx="88" cy="48" r="5" fill="#4f5862" />
      <ellipse cx="76" cy="62" rx="8" ry="6" fill="#4f5862" />
    </g>,
  ),
  'image/burst': picture(
    200,
    200,
    <path
      d="M100 0l16 52 46-32-20 52 58 6-50 28 36 44-54-14 2 56-34-44-34 44 2-56-54 14 36-44L0 78l58-6-20-52 46 32z"
      fill="#ffd24a"
    />,
  ),
  'image/shadow': picture(130, 26, <ellipse cx="65" cy="13" rx="65" ry="13" fill="#2d5a2a" opacity=".3" />),
  'image/bone': prop('bone'),
} satisfies Record<string, Picture>;
