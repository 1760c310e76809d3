/** One half of a pair of curtains, of any size, and the rod that they hang from. */
import { colours } from '../palette.ts';
import { FOLD, Folds, Rod } from '../props/curtains.tsx';
import { colourStyles, control } from './control.ts';

export const curtain = control({
  styles: colourStyles,
  size: { width: 170, height: 420 },
  draw: (style, { width, height }) => {
    const count = Math.max(2, Math.round(width / FOLD));
    return (
      <g transform={`scale(${width / count / FOLD} 1)`}>
        <Folds colour={colours[style]} count={count} height={height - 12} />
      </g>
    );
  },
});

export const curtainRod = control({
  styles: ['wood'],
  size: { width: 370, height: 24 },
  draw: (_, { width }) => <Rod width={width} />,
});
