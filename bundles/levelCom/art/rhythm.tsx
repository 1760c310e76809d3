/** What flashes up at the hit line of a song that is played along with. */
import { figure, type Move, type Picture, type PropName, picture } from '#art';

const RING = 190;

const burst = picture(
  RING,
  RING,
  <g transform={`translate(${RING / 2} ${RING / 2})`}>
    <circle r="78" fill="none" stroke="#fff6c9" stroke-width="16" />
    {Array.from({ length: 10 }, (_, i) => (
      <path transform={`rotate(${i * 36})`} d="M-6-64L0-94L6-64z" fill="#ffd84d" />
    ))}
  </g>,
);

/** The hit line: notes fit into it when it is time. */
export const hitRing = picture(
  148,
  148,
  <g transform="translate(74 74)" fill="none">
    <circle r="66" stroke="#2a1020" stroke-width="16" opacity=".35" />
    <circle r="64" stroke="#fff8ea" stroke-width="9" />
    <circle r="64" stroke="#ffc23c" stroke-width="9" stroke-dasharray="20 30.3" />
  </g>,
);

const spread: Move = {
  once: true,
  steps: [
    [0, { scale: 0.5 }],
    [0.16, { scale: 1.15 }, 'quadOut'],
    [0.14, { scale: 0, angle: 40 }, 'quadIn'],
  ],
};

/** The skeleton "gd". */
export const flash = () =>
  figure({ parts: { ring: { art: burst, joint: [0.5, 0.5] } }, animations: { animation: spread } });

const rise: Move = {
  once: true,
  steps: [
    [0, { scale: 0.4 }],
    [0.1, { scale: 1.15, at: [0, 0.2] }, 'backOut'],
    [0.26, { scale: 1, at: [0, 0.45] }],
    [0.12, { scale: 0, at: [0, 0.6] }, 'quadIn'],
  ],
};

/** The skeleton "z": a picture for each verdict, from missed to fair as their skins are numbered. */
export const verdicts = (size: number, arts: readonly [PropName | Picture, ...(PropName | Picture)[]]) =>
  figure({
    parts: { verdict: { art: arts[0], size, joint: [0.5, 0.5] } },
    animations: { 1: rise },
    skins: Object.fromEntries(arts.map((art, index) => [`0${index + 1}`, { verdict: art }])),
  });
