/** Who and what moves in the shop. */
import { figure, looks, type Move, person, picture, type SkeletonSource } from '#art';

const eyes = picture(
  90,
  34,
  <g>
    {[20, 70].map(x => (
      <g>
        <circle cx={x} cy="17" r="14" fill="#ffffff" />
        <circle cx={x + 2} cy="18" r="8" fill="#3a2520" />
        <circle cx={x + 5} cy="14" r="3" fill="#ffffff" />
      </g>
    ))}
  </g>,
);
const mouth = picture(
  46,
  30,
  <g>
    <path d="M2 4q21-6 42 0-2 26-21 26T2 4z" fill="#b8322c" />
    <path d="M12 22q11-8 22 0-5 8-11 8t-11-8z" fill="#ff8d87" />
  </g>,
);

const silent: Move = { steps: [[1, { scale: 0 }]] };
const chatting: Move = {
  steps: [
    [0.12, {}],
    [0.12, { scale: [1.1, 0.4] }],
  ],
};
const munching: Move = {
  once: true,
  steps: [
    [0, { scale: 0 }],
    [0.2, { scale: 1.6 }, 'backOut'],
    ...Array.from({ length: 6 }, (_, i) => [0.13, { scale: [1.2, i % 2 ? 1.2 : 0.2] }] as const),
  ],
};

const arm = picture(
  520,
  190,
  <g>
    <path d="M190 40H520V160H190z" fill="#3b4a6b" />
    <path d="M190 40H520V100H190z" fill="#4f6390" />
    <rect x="168" y="34" width="40" height="132" rx="12" fill="#fff8ea" />
    <path d="M176 52Q110 34 66 46 34 60 40 100q6 46 60 52 50 4 76-8z" fill="#f1c3a5" />
    {[40, 70, 100, 130].map((y, i) => (
      <rect x={i === 0 || i === 3 ? 18 : 4} y={y} width="96" height="27" rx="13" fill={i % 2 ? '#f1c3a5' : '#e9b695'} />
    ))}
  </g>,
);

/** Lengths are shares of the arm's thickness. */
const grab: Move = {
  once: true,
  steps: [
    [0, { at: [3.4, 0] }],
    [0.55, { at: [0, 0] }, 'quadOut'],
    [0.25, { at: [0.04, 0] }],
    [0.6, { at: [3.4, 0] }, 'quadIn'],
  ],
  events: { s: 0.8 },
};

const blast: Move = {
  once: true,
  steps: [
    [0, { scale: 0.1 }],
    [0.14, { scale: 1.5, angle: 12 }, 'quadOut'],
    [0.1, { scale: 1.25, angle: -6 }],
    [0.3, { scale: 1.6, angle: 4 }],
    [0.3, { scale: 0 }, 'quadIn'],
  ],
};

export const skeletons = {
  aunt: person({
    look: looks.auntie,
    height: 420,
    skins: { baozha: { hair: 'spiky' } },
    animations: {
      daiji01: 'ease',
      daiji02: ['nod', 'glad'],
      shuohua: 'talkHappy',
      yaotou: 'shakeHead',
      danxin: ['nervous', 'talk'],
      fahuo: ['hips', 'furious', 'talkAngry'],
      gaoxing: ['handsUp', 'talkHappy'],
    },
  }),
  boluo: figure({
    parts: {
      body: { art: 'pineapple', size: 168 },
      eyes: { on: 'body', art: eyes, joint: [0.5, 0.5], at: [0, 66] },
      mouth: { on: 'body', art: mouth, joint: [0.5, 0.5], at: [0, 36] },
    },
    animations: {
      daiji: { body: 'sway', mouth: silent },
      youzui: 'sway',
      yao01: { mouth: munching },
      shuohua: { body: 'hop', mouth: chatting },
    },
  }),
  suoSke: figure({
    parts: { arm: { art: arm, joint: [0, 0.5] } },
    animations: {
      daiji: 'still',
      na: grab,
    },
  }),
  dianchiSke: figure({
    parts: { blast: { art: 'collision', size: 380, joint: [0.5, 0.5] } },
    animations: { animation: blast },
  }),
} satisfies Record<string, SkeletonSource>;
