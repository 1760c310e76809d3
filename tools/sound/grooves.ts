/** What the drums play in a bar of eighths: a capital is a strong beat, a small letter a light one, a dot a rest. */
import type { Drum, Groove } from '#art/sound/index';

export const grooves: Record<Groove, Partial<Record<Drum, string>>> = {
  none: {},
  brush: { brush: '..X..xX.', softKick: 'x...x...' },
  shaker: { shaker: 'xxXxxxXx', softKick: 'X...x...' },
  bounce: { kick: 'X...X...', highBlock: '..x..xX.', maracas: '.x.x.x.x' },
  march: { bassDrum: 'X...X...', snare: '..X.x.Xx' },
  pulse: { lowBongo: 'X.x.x.x.', shaker: '.x.x.x.x' },
  market: { softKick: 'X...x...', lowBlock: '..x...x.', highBlock: '...x...x', tambourine: '....x...' },
};
