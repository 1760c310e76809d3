/** A dragon of the kind that many people carry on poles; those stand behind the stage. */
import { darker, figure, type Move, type Picture, picture, prop } from '#art';

const BODY = '#e8463f';
const GOLD = '#ffc23c';
const SIZE = 104;
const STEP = 74;
const PIECES = 8;

const piece = (index: number): Picture => {
  const radius = index === PIECES - 1 ? 24 : 44 - index * 1.5;
  return picture(
    SIZE,
    SIZE,
    <g transform={`translate(${SIZE / 2} ${SIZE / 2})`}>
      <path d={`M-16 ${-radius + 6}L0 ${-radius - 14}L16 ${-radius + 6}z`} fill={GOLD} />
      <circle r={radius} fill={darker(BODY, 0.2)} />
      <circle r={radius - 4} cy="-2" fill={BODY} />
      <path d={`M${-radius + 10} 10a${radius - 8} ${radius - 8} 0 0 0 ${2 * radius - 20} 0z`} fill={GOLD} />
      <path
        d={`M${-radius + 14}-8q12-12 24 0M${radius - 38}-8q12-12 24 0`}
        fill="none"
        stroke={GOLD}
        stroke-width="5"
      />
    </g>,
  );
};

/** The wave runs from the head to the tail. */
const wave = (index: number): Move => ({
  steps: [0, 1, 2, 3].map(quarter => {
    const phase = (quarter / 4) * 2 * Math.PI - index * 0.8;
    return [0.2, { at: [0, Math.sin(phase) * 0.42], angle: Math.cos(phase) * 14 }];
  }),
});

const names = Array.from({ length: PIECES }, (_, index) => `piece${index}`).reverse();
const place = (index: number) => [(index - (PIECES - 1) / 2) * STEP + 34, 0] as const;

export const dragon = figure({
  parts: Object.fromEntries([
    ...names.map(name => {
      const index = Number(name.slice(5));
      return [name, { art: piece(index), at: place(index), joint: [0.5, 0.5] }];
    }),
    ['head', { art: prop('dragon-face', 150), at: place(-0.6), joint: [0.5, 0.5] }],
  ]) as never,
  animations: {
    animation: Object.fromEntries([...names.map(name => [name, wave(Number(name.slice(5)))]), ['head', wave(-0.6)]]),
  },
});
