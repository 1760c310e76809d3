/** The heads in front of a stage. */
import { figure, type Move, type Picture, picture } from '#art';

const cloths = ['#43345f', '#51406e', '#3b3157'];

const head = (draw: number): Picture =>
  picture(
    130,
    340,
    <g>
      <path d="M4 150q0-62 61-62t61 62v190H4z" fill={cloths[draw % 3]!} />
      <circle cx="65" cy="56" r="38" fill="#1f1733" />
      {draw % 3 === 0 && <circle cx="65" cy="19" r="17" fill="#1f1733" />}
      {draw % 3 === 1 && <path d="M12 46Q65-26 118 46z" fill="#2b2145" />}
      {draw % 3 === 2 && <path d="M28 70q-16 20-6 40M102 70q16 20 6 40" stroke="#1f1733" stroke-width="16" />}
    </g>,
  );

const heads = [0, 1, 2, 3, 4, 5, 6];
const parts = Object.fromEntries(heads.map(i => [`head${i}`, { art: head(i), at: [(i - 3) * 112, i % 2 ? 6 : -8] }]));
const each = (move: (index: number) => Move) => Object.fromEntries(heads.map(i => [`head${i}`, move(i)]));

/** Nobody moves like his neighbour. */
const listen = each(i => ({
  steps: [
    [1.2 + (i % 3) * 0.3, { angle: i % 2 ? 3 : -3 }],
    [1.4, { angle: i % 2 ? -2 : 4, at: [0, 0.02] }],
  ],
}));

const rejoice = each(i => ({
  once: true,
  steps: [
    [0, {}],
    [0.05 * (i % 4) + 0.01, {}],
    ...[0, 1, 2].flatMap((): Move['steps'] => [
      [0.14, { at: [0, 0.1] }, 'quadOut'],
      [0.14, {}, 'quadIn'],
    ]),
    [0.2, {}],
  ],
}));

export const audience = figure({ parts: parts as never, animations: { daiji: listen, huanhu: rejoice } });
