/** Who and what moves. */
import { type FigurePart, figure, looks, type Move, person, picture, type SkeletonSource } from '#art';
import { loose, placeOf } from './plan.ts';
import { loosePieces } from './plane.tsx';

const middle = placeOf(loose.body);

/** Each piece hangs on the body, where it was built. */
const onBody = (name: keyof typeof loose): FigurePart => {
  const [x, y] = placeOf(loose[name]);
  return { on: 'body', art: loosePieces[name], joint: [0.5, 0.5], at: [x - middle[0], y - middle[1]] };
};

/** Down the runway, out of the picture, and back across the sky. Lengths are shares of the body's height. */
const takeOff: Move = {
  once: true,
  steps: [
    [0, {}],
    [0.3, { at: [-0.06, -0.01] }],
    [1.3, { at: [1.5, 0] }, 'quadIn'],
    [0.6, { at: [4.4, 0.9], angle: -16 }, 'linear'],
    [0.01, { at: [4.4, 3.2], angle: -16, scale: 0.7 }],
    [0.01, { at: [-3.6, 2.1], angle: -12, scale: 0.7 }],
    [1.5, { at: [0.75, 2.75], angle: -6, scale: 0.8 }, 'quadOut'],
  ],
  events: { s: 2.6 },
};
const aloft: Move = {
  steps: [
    [0.9, { at: [0.75, 2.75], angle: -6, scale: 0.8 }],
    [0.9, { at: [0.8, 2.85], angle: -3, scale: 0.8 }],
  ],
};

/** What it loses when it shakes, one after the other. */
const lost = (after: number, way: Move['steps']): Move => ({ once: true, steps: [[0, {}], [after, {}], ...way] });

const fallApart = {
  body: {
    once: true,
    steps: [
      [0, {}],
      [1, { at: [0.5, 0] }, 'quadIn'],
      ...Array.from(
        { length: 8 },
        (_, i) => [0.08, { at: [0.52 + i * 0.02, 0.02], angle: i % 2 ? 1.6 : -1.6 }] as const,
      ),
      [0.25, { at: [0.72, -0.3], angle: 2 }, 'quadIn'],
      [0.12, { at: [0.74, -0.26], angle: -1 }],
      [0.16, { at: [0.76, -0.3], angle: 0 }],
    ],
  },
  propeller: lost(1, [
    [0.5, { at: [1.6, 1.4], angle: 500 }, 'quadOut'],
    [0.5, { at: [2.2, -0.4], angle: 810 }, 'quadIn'],
  ]),
  door: lost(1.25, [[0.4, { at: [0.3, -0.9], angle: 84 }, 'bounceOut']]),
  wheel: lost(1.6, [[0.9, { at: [-2.2, 0.66], angle: -420 }, 'quadOut']]),
  noseWheel: lost(1.6, [[0.9, { at: [1.4, 0.66], angle: 300 }, 'quadOut']]),
  wing: lost(1.75, [[0.3, { at: [-0.1, -0.1], angle: 16 }, 'bounceOut']]),
  engine: lost(1.8, [[0.35, { at: [0.7, -0.1], angle: 24 }, 'bounceOut']]),
} satisfies Record<string, Move>;

const propeller: Move = {
  steps: [
    [0.05, {}, 'linear'],
    [0.05, { scale: [1, -1] }, 'linear'],
  ],
};

const lamp = (colour: string) => picture(26, 26, <circle cx="13" cy="13" r="12" fill={colour} />);
const lightsUp = (after: number): Move => ({
  once: true,
  steps: [
    [0, { scale: 0 }],
    [after, { scale: 0 }],
    [0.2, { scale: 1 }, 'backOut'],
  ],
});

const console = picture(
  406,
  122,
  <g>
    <rect width="406" height="122" rx="15" fill="#2b3342" />
    <rect x="4" y="3" width="398" height="112" rx="13" fill="#5a667c" />
    <rect x="146" y="14" width="114" height="74" rx="9" fill="#1d2a33" />
    {[54, 352].map(x => (
      <g>
        <circle cx={x} cy="50" r="36" fill="#222a38" />
        <circle cx={x} cy="50" r="29" fill="#fff8ea" />
        <path d={`M${x} 50L${x + 15} 33`} stroke="#ee5f5b" stroke-width="5" stroke-linecap="round" />
        <circle cx={x} cy="50" r="5" fill="#222a38" />
      </g>
    ))}
    <path d="M24 102H382" stroke="#c8d1de" stroke-width="9" stroke-dasharray="0 21" stroke-linecap="round" />
  </g>,
);
const radar = picture(
  100,
  60,
  <g>
    <rect width="100" height="60" rx="6" fill="#49c692" />
    <path d="M8 42l20-16 16 12 20-24 28 18" fill="none" stroke="#eafff5" stroke-width="6" stroke-linejoin="round" />
  </g>,
);

export const skeletons = {
  woman: person({
    look: {
      ...looks.nurse,
      hair: 'bun',
      rearHair: undefined,
      hat: undefined,
      clothes: 'suit',
      colour: '#3f6fc0',
      trim: '#ee5f5b',
      trousers: '#365fa6',
      shoes: '#c9353a',
    },
    height: 270,
    skins: { anquanmao: { hat: 'helmet', hatColour: '#ffc23c' } },
    animations: {
      daiji: 'ease',
      shuohua: 'explain',
      yaotou: 'shakeHead',
      diantou: ['nod', 'glad'],
      xiao: ['handsUp', 'talkHappy'],
      huishou: ['wave', 'happy'],
      danxin: ['nervous', 'talk'],
      zhui: ['run', 'shocked'],
      wulian: 'facepalm',
    },
  }),
  feiji: figure({
    parts: {
      body: { art: loosePieces.body, joint: [0.5, 0.5], at: middle },
      wheel: onBody('wheel'),
      noseWheel: onBody('noseWheel'),
      door: onBody('door'),
      wing: onBody('wing'),
      engine: onBody('engine'),
      propeller: onBody('propeller'),
    },
    animations: {
      daiji: { propeller },
      aaa: { body: takeOff, propeller },
      fei: { body: aloft, propeller },
      lan: fallApart,
    },
  }),
  zuocang: figure({
    parts: {
      board: { art: console, joint: [0.5, 0.5] },
      radar: { on: 'board', art: radar, joint: [0.5, 0.5], at: [0, 10] },
      red: { on: 'board', art: lamp('#ff6b5e'), joint: [0.5, 0.5], at: [-84, 26] },
      gold: { on: 'board', art: lamp('#ffd04d'), joint: [0.5, 0.5], at: [-84, -8] },
      green: { on: 'board', art: lamp('#7be08c'), joint: [0.5, 0.5], at: [84, 26] },
      blue: { on: 'board', art: lamp('#7cc8ff'), joint: [0.5, 0.5], at: [84, -8] },
    },
    animations: {
      daiji: 'still',
      animation: {
        radar: lightsUp(0.9),
        red: lightsUp(0.1),
        gold: lightsUp(0.3),
        green: lightsUp(0.5),
        blue: lightsUp(0.7),
      },
    },
  }),
} satisfies Record<string, SkeletonSource>;
