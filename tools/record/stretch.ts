/** Makes speech slower and leaves its pitch: short pieces are laid over each other where their waves run alike. */
import { RATE } from '../sound/samples.ts';

const HOP = Math.round(0.012 * RATE);
const PIECE = 2 * HOP;
/** How far from its place a better fitting piece may lie; the deepest voices have waves as long. */
const REACH = Math.round(0.008 * RATE);

export function stretch(samples: Float32Array, factor: number): Float32Array {
  const result = new Float32Array(Math.round(samples.length * factor));
  let last = -HOP;
  for (let at = 0; at < result.length; at += HOP) {
    const start = mostAlike(samples, last + HOP, Math.round(at / factor));
    for (let i = 0; i < PIECE && at + i < result.length; i++) {
      result[at + i] += (samples[start + i] ?? 0) * Math.sin((Math.PI * i) / PIECE) ** 2;
    }
    last = start;
  }
  return result;
}

/** The place around `centre` from which the sound goes on most like from `model`. */
function mostAlike(samples: Float32Array, model: number, centre: number): number {
  let best = centre;
  let most = 0;
  for (let start = Math.max(0, centre - REACH); start <= centre + REACH; start++) {
    let likeness = 0;
    for (let i = 0; i < PIECE; i += 4) likeness += (samples[model + i] ?? 0) * (samples[start + i] ?? 0);
    if (likeness > most) {
      most = likeness;
      best = start;
    }
  }
  return best;
}
