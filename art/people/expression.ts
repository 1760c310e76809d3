/** A face over time: it blinks, moves its lips and sheds its tears. */
import type { SkeletonAnimation } from '#engine/skeleton/data';
import { signs, signsAbove } from './face.tsx';
import { type Face, type FaceName, faces } from './faces.ts';
import { type Moment, round } from './timeline.ts';
import type { Layer } from './wardrobe.tsx';

/** Seconds that the lips keep a shape: uneven, as speech is. */
const syllables = [0.13, 0.1, 0.17, 0.08, 0.12, 0.1, 0.2, 0.14, 0.11, 0.09, 0.16, 0.22];
const SIGN_SECONDS = 0.22;
const BLINK_SECONDS = 0.12;
const BLINK_EVERY = 2.7;
const canBlink = new Set<Face['eyes']>(['open', 'aside', 'down', 'wide', 'narrow']);

export type Shows = NonNullable<SkeletonAnimation['slots']>;
/** From that second on. */
export type Show = (time: number, layer: Layer, name: string) => void;
/** Provides the picture of that name in that layer. */
export type Provide = (layer: Layer, name: string) => string;

export function showInto(slots: Shows, provide: Provide): Show {
  return (time, layer, name) => {
    if (!slots[layer] && !name) return;
    slots[layer] ??= time > 0 ? [[0, '']] : [];
    const keys = slots[layer];
    if (keys.at(-1)?.[0] === time) keys.pop();
    if (keys.at(-1)?.[1] !== name) keys.push([time, name && provide(layer, name)]);
  };
}

interface Span<State> {
  state: State;
  from: number;
  to: number;
}

/** Hands and face change as soon as the movement towards their pose begins. */
export const spansOf = <State>(moments: Moment<State>[], seconds: number): Span<State>[] =>
  moments.length === 1
    ? [{ state: moments[0]!.state, from: 0, to: seconds }]
    : moments.slice(1).map(({ state, seconds: to }, index) => ({ state, from: moments[index]!.seconds, to }));

/** The faces of all poses, one after the other. */
export function showFaces(moments: Moment<{ face?: FaceName }>[], seconds: number, talks: boolean, show: Show): void {
  const joined: Span<FaceName>[] = [];
  for (const { state, from, to } of spansOf(moments, seconds)) {
    const face = state.face ?? 'calm';
    const before = joined.at(-1);
    if (before?.state === face) before.to = to;
    else joined.push({ state: face, from, to });
  }
  for (const { state, from, to } of joined) showFace(faces[state], from, to, talks, show);
}

function showFace(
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
