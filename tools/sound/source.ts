/** What sounds in a layer or an instrument, before its envelope and filter. */
import type { Layer } from '#art/sound/index';
import type { Random } from '#engine/random';
import { Filter } from './filter.ts';
import { along, RATE, silence } from './samples.ts';

/** Struck things: partials as ratio to the pitch, loudness, and how long they ring beside the lowest. */
const struck: Record<string, [ratio: number, loudness: number, ring: number][]> = {
  wood: [
    [1, 1, 1],
    [2.76, 0.35, 0.35],
    [5.4, 0.12, 0.18],
  ],
  bell: [
    [1, 1, 1],
    [2, 0.45, 0.7],
    [3.01, 0.2, 0.45],
    [4.17, 0.14, 0.3],
    [5.43, 0.08, 0.2],
  ],
  glass: [
    [1, 1, 1],
    [2.32, 0.5, 0.8],
    [4.25, 0.25, 0.5],
    [6.63, 0.1, 0.3],
  ],
  metal: [
    [1, 0.8, 1],
    [1.48, 0.6, 0.8],
    [2.56, 0.5, 0.7],
    [3.9, 0.35, 0.5],
    [5.2, 0.2, 0.4],
  ],
};

const waves: Record<string, (phase: number) => number> = {
  sine: phase => Math.sin(2 * Math.PI * phase),
  triangle: phase => 1 - 4 * Math.abs(phase - 0.5),
  // Rounded edges keep the overtones from folding back into hearing.
  square: phase => Math.tanh(4 * Math.sin(2 * Math.PI * phase)),
};

export function source(layer: Omit<Layer, 'shape'>, detune: number, random: Random): Float32Array {
  const samples = silence(layer.seconds);
  if (layer.source === 'noise') return samples.map(() => random() * 2 - 1);
  const pitchAt = (i: number) => {
    const trembling = layer.vibrato
      ? 1 + layer.vibrato.depth * Math.sin((2 * Math.PI * layer.vibrato.hertz * i) / RATE)
      : 1;
    return along(layer.pitch ?? 440, i / samples.length) * detune * trembling;
  };
  if (layer.source === 'string') return pluck(samples, pitchAt(0), random);
  if (layer.source === 'saw') return saw(samples, pitchAt);
  if (layer.source === 'throat') return sing(saw(samples, pitchAt), layer.vowels ?? 'a');
  const partials = struck[layer.source];
  if (partials) return strike(samples, pitchAt, partials);
  let phase = 0;
  const wave = waves[layer.source];
  return samples.map((_, i) => {
    phase = (phase + pitchAt(i) / RATE) % 1;
    return wave(phase);
  });
}

function strike(samples: Float32Array, pitchAt: (i: number) => number, partials: [number, number, number][]) {
  for (const [ratio, loudness, ring] of partials) {
    if (pitchAt(0) * ratio > RATE * 0.45) continue;
    let phase = 0;
    for (let i = 0; i < samples.length; i++) {
      phase += (pitchAt(i) * ratio) / RATE;
      // The envelope lets the lowest partial die away; the higher ones die sooner.
      const sooner = Math.exp((-4.5 * (1 / ring - 1) * i) / samples.length);
      samples[i] += Math.sin(2 * Math.PI * phase) * loudness * sooner;
    }
  }
  return samples;
}

/** A sawtooth whose jump is smoothed over the two samples beside it. */
function saw(samples: Float32Array, pitchAt: (i: number) => number): Float32Array {
  let phase = 0;
  return samples.map((_, i) => {
    const step = pitchAt(i) / RATE;
    phase = (phase + step) % 1;
    let jump = 0;
    if (phase < step) jump = -((1 - phase / step) ** 2);
    else if (phase > 1 - step) jump = (1 - (1 - phase) / step) ** 2;
    return 2 * phase - 1 - jump;
  });
}

/** A string that is plucked softly: noise runs round a loop of one period and loses its edges there. */
function pluck(samples: Float32Array, hertz: number, random: Random): Float32Array {
  const period = RATE / hertz - 0.5;
  const whole = Math.floor(period);
  const part = period - whole;
  const soft = new Filter('low', Math.min(hertz * 6, 5000));
  const line = Float32Array.from({ length: whole + 1 }, () => soft.next(random() * 2 - 1) * 2);
  let last = 0;
  for (let i = 0; i < samples.length; i++) {
    const now = line[i % line.length];
    const next = line[(i + 1) % line.length];
    const value = now * part + next * (1 - part);
    samples[i] = value;
    line[i % line.length] = (value + last) * 0.4985;
    last = value;
  }
  return samples;
}

/** The two lowest resonances of a grown throat in Hz. */
const vowelShapes: Record<string, [number, number]> = {
  a: [800, 1250],
  o: [480, 850],
  e: [520, 1750],
  i: [310, 2250],
  u: [340, 780],
  m: [260, 1100],
};

function sing(buzz: Float32Array, vowels: string): Float32Array {
  const shapes = [...vowels].map(vowel => vowelShapes[vowel]);
  const first = shapes.map(shape => shape[0]);
  const second = shapes.map(shape => shape[1]);
  const low = new Filter('band', first[0], 5);
  const high = new Filter('band', second[0], 8);
  const top = new Filter('band', 3100, 4);
  const dark = new Filter('low', 2600, 0.6);
  return buzz.map((x, i) => {
    if (i % 32 === 0) {
      low.tune(along(first, i / buzz.length));
      high.tune(along(second, i / buzz.length));
    }
    const soft = dark.next(x);
    return low.next(soft) * 1.4 + high.next(soft) * 1.1 + top.next(soft) * 0.5 + soft * 0.08;
  });
}
