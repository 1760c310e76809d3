/** Many loud sounds at once would be cut off at the loudest that a speaker gives: they bend softly instead. */

/** Up to here, of the loudest, nothing changes. */
const STRAIGHT = 0.8;
/** More than several full voices, effects and music ever come to. */
const HIGHEST = 4;

export function bend(sample: number): number {
  const beyond = Math.abs(sample) - STRAIGHT;
  const room = 1 - STRAIGHT;
  return beyond <= 0 ? sample : Math.sign(sample) * (STRAIGHT + room * Math.tanh(beyond / room));
}

/** What is connected to it comes out of the speaker. */
export function ceiling(context: BaseAudioContext): AudioNode {
  // A shaper's curve reaches from -1 to 1.
  const gain = context.createGain();
  gain.gain.value = 1 / HIGHEST;
  const shaper = context.createWaveShaper();
  const half = 2048;
  shaper.curve = Float32Array.from({ length: 2 * half + 1 }, (_, i) => bend((i / half - 1) * HIGHEST));
  gain.connect(shaper).connect(context.destination);
  return gain;
}
