/** The players of the music: soft mallets, plucked strings, winds and bows, and a few small drums. */
import type { Groove, Instrument, Layer } from '#art/sound/index';
import type { Random } from '#engine/random';
import { Filter } from './filter.ts';
import { RATE, silence } from './samples.ts';
import { source } from './source.ts';

/**
 * The result may last longer than the seconds asked for, since players add room for their release;
 * a mallet ignores the seconds and rings as long as its partials do.
 */
type Play = (hertz: number, seconds: number, random: Random) => Float32Array;

/** Partials: ratio to the pitch, loudness, seconds until it has fallen to a third. */
function mallet(partials: [number, number, number][], attack: number): Play {
  return hertz => {
    // Low notes ring longer: 440 Hz gives 1, 1760 Hz gives 0.5, and 110 Hz would give 2 but stops
    // at 1.6.
    const low = Math.min(1.6, (440 / hertz) ** 0.5);
    // Lasts 4.5 times the slowest fall, when about 1% of that partial is left. A marimba at 440 Hz
    // gets 0.22 * 4.5 = 0.99 seconds.
    const samples = silence(Math.max(...partials.map(partial => partial[2])) * low * 4.5);
    for (const [ratio, loudness, fall] of partials) {
      // A partial above half the sample rate would fold back as a false lower tone, so high notes
      // lose their upper partials.
      if (hertz * ratio > RATE * 0.42) continue;
      for (let i = 0; i < samples.length; i++) {
        const time = i / RATE;
        samples[i] += Math.sin(2 * Math.PI * hertz * ratio * time) * loudness * Math.exp(-time / (fall * low));
      }
    }
    return shape(samples, attack, 0.03);
  };
}

/** Several slightly untuned saws behind a soft filter. */
function bowed(voices: number[], brightness: number, attack: number, release: number): Play {
  return (hertz, seconds, random) => {
    const samples = silence(seconds + release);
    for (const cents of voices) {
      const layer: Layer = {
        source: 'saw',
        pitch: hertz * 2 ** (cents / 1200),
        seconds: seconds + release,
        vibrato: { hertz: 4.6 + random(), depth: 0.003 },
      };
      // The voice must have at least as many samples as the sum, or a missing one would turn the
      // rest into NaN. Dividing by the number of voices keeps two or four of them at a similar
      // level.
      const voice = source(layer, 1, random);
      for (let i = 0; i < samples.length; i++) samples[i] += voice[i] / voices.length;
    }
    // The cutoff climbs with the pitch, so that high notes keep their fundamental: for the pad 262
    // Hz stays at 750, while 880 Hz moves it to 1320. Both filters are made anew for each note
    // because they remember past samples.
    const dark = new Filter('low', Math.max(brightness, hertz * 1.5), 0.6);
    const darker = new Filter('low', Math.max(brightness * 1.4, hertz * 2), 0.6);
    return shape(
      samples.map(x => darker.next(dark.next(x))),
      attack,
      release,
    );
  };
}

const flute: Play = (hertz, seconds, random) => {
  const samples = silence(seconds + 0.12);
  const breath = new Filter('band', hertz * 2, 2);
  let phase = 0;
  for (let i = 0; i < samples.length; i++) {
    const time = i / RATE;
    // The vibrato waits a quarter of a second and then grows for a third of a second, so short
    // notes stay straight.
    const vibrato = Math.min(1, Math.max(0, time - 0.25) * 3) * Math.sin(2 * Math.PI * 5.1 * time);
    // The phase is summed up sample by sample because the frequency wavers; computed from the time
    // alone, it would drift further from the wished pitch the longer the note lasts.
    phase += (2 * Math.PI * hertz * (1 + 0.004 * vibrato)) / RATE;
    const tone = Math.sin(phase) + 0.22 * Math.sin(2 * phase) + 0.1 * Math.sin(3 * phase);
    samples[i] = tone * (0.8 + 0.06 * vibrato) + breath.next(random() - 0.5) * 0.18;
  }
  // The fade is 0.02 seconds longer than the added tail, so it begins just before the note's
  // nominal end.
  return shape(samples, 0.07, 0.14);
};

const guitar: Play = (hertz, seconds, random) =>
  shape(source({ source: 'string', pitch: hertz, seconds: seconds + 0.9 }, 1, random), 0.003, 0.8);

/**
 * Returns a new array that starts at zero and falls almost to zero at its last sample, so that
 * neither edge clicks. The release counts back from the end of the array, hence callers lengthen
 * their samples first. In a very short sound both curves may overlap and multiply.
 */
function shape(samples: Float32Array, attack: number, release: number): Float32Array {
  const end = samples.length / RATE;
  return samples.map((x, i) => {
    const time = i / RATE;
    const rise = time < attack ? Math.sin((time / attack) * (Math.PI / 2)) : 1;
    const fall = end - time < release ? Math.sin(((end - time) / release) * (Math.PI / 2)) ** 2 : 1;
    return x * rise * fall;
  });
}

export const instruments: Record<Instrument, Play> = {
  marimba: mallet(
    [
      [1, 0.75, 0.22],
      [3.93, 0.14, 0.07],
      [9.2, 0.03, 0.03],
    ],
    0.004,
  ),
  kalimba: mallet(
    [
      [1, 0.7, 0.42],
      [2, 0.08, 0.2],
      [5.4, 0.06, 0.05],
    ],
    0.004,
  ),
  musicBox: mallet(
    [
      [1, 0.55, 0.7],
      [2, 0.12, 0.4],
      [3, 0.08, 0.2],
      [5.1, 0.04, 0.08],
    ],
    0.003,
  ),
  pluck: guitar,
  flute,
  pad: bowed([-8, 0, 7], 750, 0.5, 0.9),
  strings: bowed([-9, -3, 4, 10], 1500, 0.16, 0.35),
  brass: bowed([-4, 3], 2100, 0.04, 0.12),
  softBass: (hertz, seconds) => {
    // Fades even while the note is held: after 1.1 seconds 37% is left, after 2.2 seconds 14%.
    const samples = silence(seconds + 0.1).map((_, i) => {
      const angle = (2 * Math.PI * hertz * i) / RATE;
      return (Math.sin(angle) + 0.3 * Math.sin(2 * angle) + 0.1 * Math.sin(3 * angle)) * Math.exp(-i / RATE / 1.1);
    });
    return shape(samples, 0.012, 0.12);
  },
};

/**
 * The satisfies check tests each entry as a Layer and still keeps the exact keys, so a misspelt
 * drum in the bars below fails to compile.
 */
const drum = {
  kick: { source: 'sine', pitch: [110, 52], seconds: 0.2 },
  block: { source: 'wood', pitch: 740, seconds: 0.08, loudness: 0.35 },
  shake: { source: 'noise', seconds: 0.07, attack: 0.02, loudness: 0.16, filter: { pass: 'high', hertz: 5500 } },
  brush: {
    source: 'noise',
    seconds: 0.16,
    attack: 0.03,
    loudness: 0.16,
    filter: { pass: 'band', hertz: 3200, q: 0.6 },
  },
  snare: { source: 'noise', seconds: 0.13, loudness: 0.4, filter: { pass: 'band', hertz: 1800, q: 0.5 } },
  tom: { source: 'sine', pitch: [98, 70], seconds: 0.3, loudness: 0.7 },
} satisfies Record<string, Layer>;

/** One bar in eighths: a capital is a strong beat, a small letter a light one, a dot a rest. */
export const grooves: Record<Groove, { drum: Layer; bar: string }[]> = {
  none: [],
  brush: [
    { drum: drum.brush, bar: '..X..xX.' },
    { drum: drum.kick, bar: 'x...x...' },
  ],
  shaker: [
    { drum: drum.shake, bar: 'xxXxxxXx' },
    { drum: drum.kick, bar: 'X...x...' },
  ],
  bounce: [
    { drum: drum.kick, bar: 'X...X...' },
    { drum: drum.block, bar: '..x..xX.' },
    { drum: drum.shake, bar: '.x.x.x.x' },
  ],
  march: [
    { drum: drum.kick, bar: 'X...X...' },
    { drum: drum.snare, bar: '..X.x.Xx' },
  ],
  pulse: [
    { drum: drum.tom, bar: 'X.x.x.x.' },
    { drum: drum.shake, bar: '.x.x.x.x' },
  ],
};
