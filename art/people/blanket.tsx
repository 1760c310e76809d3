/*
 * Draws a blanket as one half with its folds and light border, then the same half mirrored by a
 * negative scale, so both sides match and the front stays open between them. How far it reaches
 * outwards follows from the shoulders, arms and hem of the build.
 */
import { darker, lighter } from '../palette.ts';
import type { Build } from './build.ts';
import type { Part } from './part.tsx';

/** Lies around the shoulders and over the arms, open in front. */
export function blanketPart({ shoulder, hem, torso, limb }: Build, colour: string): Part {
  const top = -torso - 16;
  const out = shoulder + 62 * limb;
  // Has to clear both arms and hem: the plump build has 194.88 at the arms and 202 at the hem, so
  // this is 212.
  const low = Math.max(out, hem + 44) + 10;
  const side = `M-30 ${top + 6}C-${out * 0.7} ${top} -${out} ${top + 14} -${out + 4} ${top + 66}L-${low} 40Q-${low * 0.6} 70-22 44L-30 ${top + 92}z`;
  const half = (
    <g>
      <path d={side} fill={darker(colour, 0.2)} />
      <path d={side} transform="translate(0 -8)" fill={colour} />
      <path
        d={`M-${out * 0.72} ${top + 60}L-${low * 0.74} 36M-${out * 0.44} ${top + 70}L-${low * 0.42} 40`}
        stroke={darker(colour, 0.13)}
        stroke-width="8"
        stroke-linecap="round"
      />
      <path
        d={`M-30 ${top + 2}L-30 ${top + 88}L-22 36`}
        fill="none"
        stroke={lighter(colour, 0.4)}
        stroke-width="13"
        stroke-linejoin="round"
        stroke-linecap="round"
      />
    </g>
  );
  return {
    box: [-low - 10, top - 20, 2 * low + 20, torso + 110],
    drawing: (
      <g>
        <g>{half}</g>
        <g transform="scale(-1 1)">{half}</g>
      </g>
    ),
  };
}
