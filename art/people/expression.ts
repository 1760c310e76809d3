/** A face over time: it blinks, moves its lips and sheds its tears. */
import { signs, signsAbove } from './face.tsx';
import type { Face } from './faces.ts';
import type { Show } from './pictures-over.ts';
import { round } from './timeline.ts';

/** Seconds that the lips keep a shape: uneven, as speech is. */
const syllables = [0.13, 0.1, 0.17, 0.08, 0.12, 0.1, 0.2, 0.14, 0.11, 0.09, 0.16, 0.22];
const SIGN_SECONDS = 0.22;
const BLINK_SECONDS = 0.12;
const BLINK_EVERY = 2.7;
const canBlink = new Set<Face['eyes']>(['open', 'aside', 'down', 'wide', 'narrow']);

export function showFace(
  { eyes, brows, mouth, speech = ['talk', 'small'], sign }: Face,
  from: number,
  to: number,
  talks: boolean,
  show: Show,
): void {
  show(from, 'brows', `brows-${brows}`);
  show(from, 'eyes', `eyes-${eyes}`);
  show(from, 'mouth', `mouth-${mouth}`);
  show(from, 'sign', '');
  show(from, 'above', '');
  if (canBlink.has(eyes)) {
    for (let time = from + 1.1; time + BLINK_SECONDS < to; time += BLINK_EVERY) {
      show(round(time), 'eyes', 'eyes-closed');
      show(round(time + BLINK_SECONDS), 'eyes', `eyes-${eyes}`);
    }
  }
  if (talks) {
    const shapes = [mouth, ...speech];
    for (let time = from, i = 0; time < to - 0.04; time += syllables[i++ % syllables.length]!) {
      show(round(time), 'mouth', `mouth-${shapes[i % shapes.length]}`);
    }
  }
  if (sign) showSign(sign, from, to, show);
}

/** Its pictures follow each other, each of them at least once. */
function showSign(sign: NonNullable<Face['sign']>, from: number, to: number, show: Show): void {
  const layer = sign in signsAbove ? 'above' : 'sign';
  const count = { ...signs, ...signsAbove }[sign].length;
  for (let time = from, i = 0; i < count || (count > 1 && time < to - 0.04); time += SIGN_SECONDS, i++) {
    show(round(time), layer, `${layer}-${sign}${i % count}`);
  }
}
