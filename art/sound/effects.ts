/**
 * Small sounds as recipes: layers of oscillators, struck things, noise and throats, each with its own course.
 * A level that needs another one writes its recipe beside its other sounds: `effect({ layers: [...] })`.
 */

/** One value, or the points of a glide spread evenly over the layer. */
type Glide = number | number[];

/** Noises that somebody has recorded; their own pitch is 262. */
export const recorded = ['sea', 'birdsong', 'telephone', 'applause'] as const;
/**
 * Becomes the union 'sea' | 'birdsong' | 'telephone' | 'applause', taken from the list above so
 * that values and type can't drift apart: a name added there is at once accepted as a `source`.
 * The `as const` is what makes this work. Without it the elements would be plain strings, this
 * type would be `string`, and a misspelt source in a recipe would compile. The recipes here that
 * use a recording (phoneRing, sea, bird and applause) give it pitch 262, the recording's own, so
 * they ask for no change of pitch.
 */
export type Recorded = (typeof recorded)[number];

/**
 * Only `source` and `seconds` are required. The type doesn't tie the other fields to the source,
 * so `vowels` on a bell or `pitch` on noise compiles; whoever writes a recipe has to match them.
 * Layers that make up one sound need the same `repeat`: in knock, wood and noise both have 3
 * times, every 0.21, uneven 0.08, and changing one alone would pull the thump and its click apart.
 * With a different `at`, equal repeats interleave instead: the clock's two layers both repeat
 * every 1 second, but the second begins at 0.5, which gives a tick and a tock by turns.
 */
export interface Layer {
  /** Waves (sine to saw), struck or plucked things (wood to string), noise, a throat for animals and people, recordings. */
  source:
    | ('sine' | 'triangle' | 'square' | 'saw')
    | ('wood' | 'bell' | 'glass' | 'metal' | 'string')
    | ('noise' | 'throat')
    | Recorded;
  /**
   * The length of one sounding, not of the whole effect: the coins' metal layer lasts 0.22, but
   * its ninth repeat only begins at 8 x 0.075 = 0.6, so before any unevenness the layer ends near
   * 0.82. When this is longer than `every`, repeats overlap, as in glassBreak with 0.3 against
   * 0.045; when shorter, there are gaps, as in alarm. Glides are stretched over it too: whoosh's
   * filter [350, 1700, 600] over 0.42 seconds peaks at 0.21, so a longer sound also sweeps more
   * slowly. The attack is part of this time, so keep it shorter.
   */
  seconds: number;
  /** When it begins, in seconds. */
  at?: number;
  /** In Hz; noise has none. */
  pitch?: Glide;
  /** Seconds until it is at its loudest. */
  attack?: number;
  /** After the attack it dies away (fall), stays until the end (hold), or grows towards the end (swell). */
  shape?: 'fall' | 'hold' | 'swell';
  /** Beside the other layers; 1 unless told. */
  loudness?: number;
  /**
   * Noise has no pitch, so here the filter gives it its character: card sweeps up from 1400 to
   * 3200, splash falls from 2200 to 700. The course of `hertz` is independent of the one in
   * `pitch`, even with a different number of points. In doorOpen the pitch has four points over
   * 0.75 seconds, at 0, 0.25, 0.5 and 0.75, while the filter moves straight from 900 to 1500. For
   * a band, a higher `q` means a narrower one: wind uses 3 and almost whistles, rain uses 0.4 and
   * stays a broad hiss.
   */
  filter?: { pass: 'low' | 'band' | 'high'; hertz: Glide; q?: number };
  /** Trembling of the pitch, as a share of it. */
  vibrato?: { hertz: number; depth: number };
  /** Trembling of the loudness, 0 to 1. */
  tremolo?: { hertz: number; depth: number };
  /** `uneven` lets times, pitch and loudness of the repeats differ by up to that share. */
  repeat?: { times: number; every: number; uneven?: number };
  /** The vowels that a throat passes through, from "aoeium". */
  vowels?: string;
}

/**
 * Plain data: a recipe says what should sound, and nothing in it plays by itself. The entries of
 * `effects` have this shape, and so does a recipe that a level writes for itself. `room` and
 * `level` belong to the whole, while a layer's `loudness` only sets the balance inside it. To make
 * win quieter, lower its `level`; lowering the loudness of its bells would bring the strings
 * forward instead. Decibels are a ratio: -6, as in tap, is about half the amplitude, and -12, as
 * in crickets, about a quarter.
 */
export interface Recipe {
  /**
   * The order in this list says nothing about time; only `at` does, and layers without it begin
   * together. So doorClose starts with a rush of air, then has wood and low noise both at 0.18 and
   * the metal latch at 0.24. `run` returns a whole list: alone it can be the value, as in correct,
   * whose notes begin at 0, 0.09 and 0.18, but beside other layers it has to be spread with `...`.
   * With an interval of 0 it makes a chord: in win, four notes climb until 0.33, then two chords
   * begin together at 0.5.
   */
  layers: Layer[];
  /** How much the room answers, 0 to 1. */
  room?: number;
  /** Louder or softer than other effects, in dB. */
  level?: number;
}

/** Notes one after the other. */
const run = (every: number, pitches: number[], layer: Omit<Layer, 'pitch'>): Layer[] =>
  pitches.map((pitch, i) => ({ ...layer, pitch, at: (layer.at ?? 0) + i * every }));

/**
 * Names and numbers are matched by position only, 16 of each, so a new note has to go into both
 * lists at the same place. Two swapped numbers would still compile and put each tune that uses
 * them out of key. The values are equal temperament in Hz with A4 at 440: an octave doubles (A5 is
 * 880, A6 is 1760) and a semitone multiplies by about 1.0595, so C6 at 1046.5 gives 1108.7 for
 * C6sharp. Only notes that recipes share are named; others stand there as numbers, such as 370 and
 * 349.2 in lose, the two semitones below G4.
 */
const [C4, G4, C5, D5, E5, G5, A5, B5, C6, C6sharp, D6, E6, F6, G6, A6, C7] = [
  261.6, 392, 523.3, 587.3, 659.3, 784, 880, 987.8, 1046.5, 1108.7, 1174.7, 1318.5, 1396.9, 1568, 1760, 2093,
];

/**
 * `satisfies` checks each entry against Recipe but keeps the exact keys, which the type at the end
 * needs; an annotation as Record<string, Recipe> would turn them into any string. Some keys are
 * also names of sources and mean something else there: the effect saw is noise trembling 46 times
 * a second, not a saw wave. Several effects depend on times that fit together. In fall, the
 * whistle lasts 0.6 and the thud begins at 0.62, so change both. In heartbeat, the second beat
 * follows at 0.24 and the pair returns every 0.85. Suspense gets its unease from 110 and 116.5, a
 * semitone apart.
 */
export const effects = {
  // Touch and screens
  tap: { layers: [{ source: 'wood', pitch: 620, seconds: 0.09 }], level: -6 },
  button: {
    layers: [
      { source: 'wood', pitch: 440, seconds: 0.1 },
      { source: 'sine', pitch: [520, 780], seconds: 0.09, at: 0.03, attack: 0.01, loudness: 0.5 },
    ],
    level: -4,
  },
  switch: {
    layers: [
      { source: 'wood', pitch: 900, seconds: 0.04 },
      { source: 'metal', pitch: 1900, seconds: 0.05, at: 0.05, loudness: 0.5 },
    ],
    level: -3,
  },
  pop: { layers: [{ source: 'sine', pitch: [330, 900], seconds: 0.1, attack: 0.008 }], level: -3 },
  bubble: {
    layers: [
      {
        source: 'sine',
        pitch: [300, 760],
        seconds: 0.12,
        attack: 0.01,
        repeat: { times: 4, every: 0.13, uneven: 0.4 },
      },
    ],
  },
  whoosh: {
    layers: [
      { source: 'noise', seconds: 0.42, attack: 0.18, filter: { pass: 'band', hertz: [350, 1700, 600], q: 1.2 } },
    ],
    level: -3,
  },
  card: {
    layers: [
      { source: 'noise', seconds: 0.1, attack: 0.03, filter: { pass: 'band', hertz: [1400, 3200], q: 0.9 } },
      { source: 'wood', pitch: 300, seconds: 0.06, at: 0.09, loudness: 0.6 },
    ],
    level: -3,
  },
  page: {
    layers: [
      { source: 'noise', seconds: 0.3, attack: 0.12, filter: { pass: 'band', hertz: [1100, 3600, 1800], q: 0.8 } },
      {
        source: 'noise',
        seconds: 0.09,
        at: 0.27,
        attack: 0.01,
        loudness: 0.6,
        filter: { pass: 'band', hertz: 1300, q: 0.8 },
      },
    ],
    level: -4,
  },

  // Success and failure
  correct: { layers: run(0.09, [E5, A5, C6sharp], { source: 'bell', seconds: 0.7 }), room: 0.25 },
  wrong: {
    layers: run(0.15, [233, 185], { source: 'triangle', seconds: 0.26, attack: 0.015 }),
    room: 0.1,
    level: -1,
  },
  place: {
    layers: [
      { source: 'wood', pitch: 260, seconds: 0.14 },
      { source: 'bell', pitch: E6, seconds: 0.3, at: 0.05, loudness: 0.25 },
    ],
  },
  win: {
    layers: [
      ...run(0.11, [C5, E5, G5, C6], { source: 'bell', seconds: 0.9 }),
      ...run(0, [C5, E5, G5, C6, E6], { source: 'bell', seconds: 1.5, at: 0.5, loudness: 0.6 }),
      ...run(0, [C4, G4], { source: 'string', seconds: 1.5, at: 0.5, loudness: 0.8 }),
      { source: 'noise', seconds: 0.9, at: 0.5, loudness: 0.08, filter: { pass: 'high', hertz: 6000 } },
    ],
    room: 0.35,
  },
  lose: {
    layers: [
      ...run(0.24, [G4, 370, 349.2], { source: 'string', seconds: 0.5 }),
      {
        source: 'triangle',
        pitch: [329.6, 311],
        seconds: 0.9,
        at: 0.72,
        attack: 0.04,
        vibrato: { hertz: 5, depth: 0.015 },
      },
    ],
    room: 0.3,
  },
  coin: {
    layers: run(0.07, [B5, E6], { source: 'bell', seconds: 0.5 }),
    room: 0.15,
    level: -1,
  },
  coins: {
    layers: [
      { source: 'metal', pitch: 2300, seconds: 0.22, loudness: 0.6, repeat: { times: 9, every: 0.075, uneven: 0.5 } },
      { source: 'bell', pitch: E6, seconds: 0.3, repeat: { times: 4, every: 0.16, uneven: 0.25 } },
    ],
    room: 0.2,
  },
  star: { layers: run(0.06, [G5, C6, E6, G6], { source: 'bell', seconds: 0.6 }), room: 0.35 },
  magic: {
    layers: [
      ...run(0.045, [C5, D5, E5, G5, A5, C6, D6, E6, G6, A6, C7], { source: 'glass', seconds: 0.7 }),
      {
        source: 'noise',
        seconds: 0.7,
        attack: 0.35,
        loudness: 0.12,
        filter: { pass: 'band', hertz: [3000, 8000], q: 1 },
      },
    ],
    room: 0.5,
  },
  unlock: {
    layers: [
      { source: 'metal', pitch: 1250, seconds: 0.08, repeat: { times: 2, every: 0.1 } },
      { source: 'wood', pitch: 210, seconds: 0.16, at: 0.22 },
      ...run(0.08, [G5, C6], { source: 'bell', seconds: 0.6, at: 0.32, loudness: 0.7 }),
    ],
    room: 0.25,
  },
  hint: { layers: run(0.13, [A5, E6], { source: 'glass', seconds: 0.9 }), room: 0.4, level: -2 },
  count: { layers: [{ source: 'bell', pitch: A5, seconds: 0.25 }], level: -4 },

  // House
  knock: {
    layers: [
      { source: 'wood', pitch: 170, seconds: 0.16, repeat: { times: 3, every: 0.21, uneven: 0.08 } },
      {
        source: 'noise',
        seconds: 0.05,
        loudness: 0.35,
        filter: { pass: 'band', hertz: 900, q: 1 },
        repeat: { times: 3, every: 0.21, uneven: 0.08 },
      },
    ],
    room: 0.25,
  },
  doorOpen: {
    layers: [
      { source: 'metal', pitch: 820, seconds: 0.1, loudness: 0.15 },
      {
        source: 'saw',
        pitch: [190, 260, 225, 310],
        seconds: 0.75,
        at: 0.12,
        attack: 0.15,
        loudness: 0.5,
        filter: { pass: 'band', hertz: [900, 1500], q: 3 },
        tremolo: { hertz: 31, depth: 0.8 },
      },
    ],
    room: 0.3,
  },
  doorClose: {
    layers: [
      { source: 'noise', seconds: 0.2, attack: 0.12, loudness: 0.3, filter: { pass: 'low', hertz: 700 } },
      { source: 'wood', pitch: 95, seconds: 0.3, at: 0.18 },
      { source: 'noise', seconds: 0.12, at: 0.18, loudness: 0.7, filter: { pass: 'low', hertz: 900 } },
      { source: 'metal', pitch: 900, seconds: 0.07, at: 0.24, loudness: 0.4 },
    ],
    room: 0.35,
  },
  footstep: {
    layers: [
      {
        source: 'noise',
        seconds: 0.09,
        attack: 0.008,
        filter: { pass: 'low', hertz: [900, 250], q: 0.8 },
        repeat: { times: 4, every: 0.42, uneven: 0.12 },
      },
      { source: 'wood', pitch: 105, seconds: 0.1, repeat: { times: 4, every: 0.42, uneven: 0.12 } },
    ],
    room: 0.15,
    level: -2,
  },
  clock: {
    layers: [
      { source: 'wood', pitch: 1500, seconds: 0.05, repeat: { times: 4, every: 1 } },
      { source: 'wood', pitch: 1150, seconds: 0.05, at: 0.5, repeat: { times: 4, every: 1 } },
    ],
    room: 0.2,
    level: -6,
  },
  alarm: {
    layers: [
      { source: 'square', pitch: 1400, seconds: 0.07, attack: 0.01, repeat: { times: 4, every: 0.11 } },
      { source: 'square', pitch: 1400, seconds: 0.07, at: 0.75, attack: 0.01, repeat: { times: 4, every: 0.11 } },
    ],
    room: 0.1,
    level: -4,
  },
  phoneRing: {
    layers: [{ source: 'telephone', pitch: 262, seconds: 1.4, shape: 'hold' }],
    room: 0.15,
    level: -2,
  },
  doorbell: { layers: run(0.42, [E5, C5], { source: 'bell', seconds: 1.3 }), room: 0.3 },
  bell: { layers: [{ source: 'bell', pitch: 523, seconds: 2.4 }], room: 0.4 },
  smallBell: {
    layers: [{ source: 'metal', pitch: 2600, seconds: 0.35, repeat: { times: 5, every: 0.09, uneven: 0.3 } }],
    room: 0.25,
    level: -3,
  },
  glassClink: { layers: run(0.05, [2100, 2480], { source: 'glass', seconds: 0.7 }), room: 0.25, level: -2 },
  glassBreak: {
    layers: [
      { source: 'noise', seconds: 0.12, loudness: 0.8, filter: { pass: 'high', hertz: 2500 } },
      { source: 'glass', pitch: 2700, seconds: 0.3, repeat: { times: 12, every: 0.045, uneven: 0.8 } },
    ],
    room: 0.3,
  },
  cloth: {
    layers: [
      {
        source: 'noise',
        seconds: 0.2,
        attack: 0.07,
        filter: { pass: 'band', hertz: [700, 1500, 800], q: 0.7 },
        repeat: { times: 2, every: 0.22, uneven: 0.2 },
      },
    ],
    level: -5,
  },
  wipe: {
    layers: [
      {
        source: 'noise',
        seconds: 0.24,
        attack: 0.1,
        filter: { pass: 'band', hertz: [900, 2200], q: 1 },
        repeat: { times: 4, every: 0.25, uneven: 0.15 },
      },
    ],
    level: -5,
  },
  keyboard: {
    layers: [
      { source: 'wood', pitch: 1050, seconds: 0.035, repeat: { times: 14, every: 0.105, uneven: 0.45 } },
      {
        source: 'noise',
        seconds: 0.03,
        loudness: 0.4,
        filter: { pass: 'band', hertz: 2600, q: 1 },
        repeat: { times: 14, every: 0.105, uneven: 0.45 },
      },
    ],
    level: -6,
  },
  camera: {
    layers: [
      { source: 'wood', pitch: 1300, seconds: 0.04 },
      { source: 'noise', seconds: 0.06, at: 0.02, filter: { pass: 'band', hertz: 3000, q: 0.8 } },
      { source: 'wood', pitch: 900, seconds: 0.05, at: 0.11 },
    ],
    level: -2,
  },
  saw: {
    layers: [
      {
        source: 'noise',
        seconds: 0.28,
        attack: 0.05,
        shape: 'hold',
        filter: { pass: 'band', hertz: [1100, 1900], q: 2 },
        tremolo: { hertz: 46, depth: 0.8 },
        repeat: { times: 4, every: 0.34, uneven: 0.1 },
      },
    ],
    level: -3,
  },
  hammer: {
    layers: [
      { source: 'metal', pitch: 1050, seconds: 0.16, repeat: { times: 3, every: 0.36, uneven: 0.05 } },
      { source: 'wood', pitch: 190, seconds: 0.14, repeat: { times: 3, every: 0.36, uneven: 0.05 } },
    ],
    room: 0.2,
  },
  spring: {
    layers: [
      { source: 'triangle', pitch: [240, 480, 300], seconds: 0.55, vibrato: { hertz: 17, depth: 0.22 }, attack: 0.01 },
    ],
    room: 0.1,
  },
  hit: {
    layers: [
      { source: 'sine', pitch: [190, 60], seconds: 0.2 },
      { source: 'noise', seconds: 0.09, loudness: 0.6, filter: { pass: 'low', hertz: [2600, 500] } },
    ],
    room: 0.1,
  },
  fall: {
    layers: [
      { source: 'sine', pitch: [1100, 260], seconds: 0.6, attack: 0.03, shape: 'hold', loudness: 0.5 },
      { source: 'sine', pitch: [150, 55], seconds: 0.25, at: 0.62 },
      { source: 'noise', seconds: 0.15, at: 0.62, loudness: 0.5, filter: { pass: 'low', hertz: 900 } },
    ],
    room: 0.15,
  },
  explosion: {
    layers: [
      { source: 'noise', seconds: 1.4, attack: 0.012, filter: { pass: 'low', hertz: [2600, 350, 120], q: 0.7 } },
      { source: 'sine', pitch: [110, 38], seconds: 0.7, attack: 0.012 },
    ],
    room: 0.4,
  },
  horn: {
    layers: [
      ...run(0, [392, 494], {
        source: 'saw',
        seconds: 0.3,
        attack: 0.03,
        shape: 'hold',
        filter: { pass: 'low', hertz: 1900 },
        repeat: { times: 2, every: 0.4 },
      }),
    ],
    room: 0.25,
    level: -2,
  },
  /** Tyres on the road. */
  brakes: {
    layers: [
      {
        source: 'saw',
        pitch: [1250, 1120, 760],
        seconds: 0.9,
        attack: 0.02,
        shape: 'hold',
        loudness: 0.5,
        filter: { pass: 'band', hertz: [1900, 1300] },
        vibrato: { hertz: 31, depth: 0.03 },
      },
      { source: 'noise', seconds: 0.9, attack: 0.02, shape: 'hold', filter: { pass: 'band', hertz: [2600, 1400] } },
    ],
    room: 0.2,
    level: -3,
  },
  /** An ambulance, far away. */
  siren: {
    layers: [
      {
        source: 'triangle',
        pitch: [620, 930, 620],
        seconds: 1.2,
        attack: 0.2,
        shape: 'hold',
        repeat: { times: 2, every: 1.2 },
      },
    ],
    room: 0.6,
    level: -8,
  },
  engine: {
    layers: [
      {
        source: 'saw',
        pitch: [55, 78, 70],
        seconds: 2.4,
        attack: 0.3,
        shape: 'hold',
        filter: { pass: 'low', hertz: [300, 620, 480] },
        tremolo: { hertz: 21, depth: 0.4 },
      },
      { source: 'noise', seconds: 2.4, attack: 0.3, shape: 'hold', loudness: 0.3, filter: { pass: 'low', hertz: 420 } },
    ],
    level: -3,
  },

  // Water, fire and weather
  drop: { layers: [{ source: 'sine', pitch: [620, 1350], seconds: 0.09, attack: 0.006 }], room: 0.4, level: -2 },
  water: {
    layers: [
      {
        source: 'noise',
        seconds: 2.2,
        attack: 0.2,
        shape: 'hold',
        loudness: 0.6,
        filter: { pass: 'band', hertz: [700, 1100, 800, 1000], q: 0.6 },
      },
      {
        source: 'sine',
        pitch: [420, 900],
        seconds: 0.07,
        attack: 0.01,
        loudness: 0.55,
        repeat: { times: 30, every: 0.07, uneven: 0.7 },
      },
    ],
    level: -4,
  },
  splash: {
    layers: [
      { source: 'noise', seconds: 0.6, attack: 0.03, filter: { pass: 'band', hertz: [2200, 700], q: 0.6 } },
      {
        source: 'sine',
        pitch: [350, 950],
        seconds: 0.08,
        at: 0.15,
        loudness: 0.5,
        repeat: { times: 6, every: 0.07, uneven: 0.7 },
      },
    ],
    room: 0.2,
  },
  sea: { layers: [{ source: 'sea', pitch: 262, seconds: 3.4, attack: 0.3, shape: 'hold' }], level: -4 },
  rain: {
    layers: [
      { source: 'noise', seconds: 4, attack: 0.5, shape: 'hold', filter: { pass: 'band', hertz: 2600, q: 0.4 } },
      {
        source: 'noise',
        seconds: 0.03,
        loudness: 1.2,
        filter: { pass: 'band', hertz: 1800, q: 2 },
        repeat: { times: 90, every: 0.043, uneven: 0.8 },
      },
    ],
    level: -8,
  },
  wind: {
    layers: [
      {
        source: 'noise',
        seconds: 4,
        attack: 0.8,
        shape: 'hold',
        filter: { pass: 'band', hertz: [380, 760, 450, 900, 380], q: 3 },
      },
    ],
    room: 0.3,
    level: -5,
  },
  thunder: {
    layers: [
      { source: 'noise', seconds: 0.35, attack: 0.015, loudness: 0.7, filter: { pass: 'low', hertz: [3200, 700] } },
      {
        source: 'noise',
        seconds: 3,
        at: 0.15,
        attack: 0.25,
        filter: { pass: 'low', hertz: [420, 180, 240, 90], q: 0.8 },
        tremolo: { hertz: 5.3, depth: 0.6 },
      },
    ],
    room: 0.6,
  },
  fire: {
    layers: [
      { source: 'noise', seconds: 3, attack: 0.4, shape: 'hold', loudness: 0.5, filter: { pass: 'low', hertz: 480 } },
      {
        source: 'noise',
        seconds: 0.018,
        loudness: 1.3,
        filter: { pass: 'band', hertz: 2400, q: 2 },
        repeat: { times: 34, every: 0.085, uneven: 0.9 },
      },
    ],
    level: -5,
  },
  frying: {
    layers: [
      {
        source: 'noise',
        seconds: 2.5,
        attack: 0.2,
        shape: 'hold',
        filter: { pass: 'band', hertz: [4200, 5200, 4500], q: 0.8 },
        tremolo: { hertz: 23, depth: 0.5 },
      },
    ],
    level: -7,
  },
  steam: {
    layers: [
      { source: 'noise', seconds: 0.9, attack: 0.08, shape: 'hold', filter: { pass: 'high', hertz: [2500, 4200] } },
    ],
    level: -7,
  },

  // People and animals
  heartbeat: {
    layers: [
      { source: 'sine', pitch: [78, 46], seconds: 0.2, attack: 0.015, repeat: { times: 4, every: 0.85 } },
      {
        source: 'sine',
        pitch: [66, 42],
        seconds: 0.24,
        at: 0.24,
        attack: 0.015,
        loudness: 0.75,
        repeat: { times: 4, every: 0.85 },
      },
      { source: 'wood', pitch: 120, seconds: 0.09, loudness: 0.35, repeat: { times: 4, every: 0.85 } },
    ],
  },
  giggle: {
    layers: [
      {
        source: 'throat',
        pitch: [520, 430],
        seconds: 0.11,
        attack: 0.02,
        vowels: 'ei',
        repeat: { times: 6, every: 0.145, uneven: 0.1 },
      },
    ],
    room: 0.15,
    level: -2,
  },
  laugh: {
    layers: [
      {
        source: 'throat',
        pitch: [210, 165],
        seconds: 0.16,
        attack: 0.03,
        vowels: 'ao',
        repeat: { times: 6, every: 0.2, uneven: 0.1 },
      },
    ],
    room: 0.15,
  },
  cry: {
    layers: [
      {
        source: 'throat',
        pitch: [430, 560, 520, 400],
        seconds: 0.8,
        attack: 0.08,
        shape: 'hold',
        vowels: 'uaa',
        vibrato: { hertz: 7, depth: 0.03 },
        repeat: { times: 2, every: 1, uneven: 0.06 },
      },
    ],
    room: 0.2,
    level: -2,
  },
  gasp: {
    layers: [
      { source: 'noise', seconds: 0.34, attack: 0.22, filter: { pass: 'band', hertz: [900, 2100], q: 1.5 } },
      { source: 'throat', pitch: [330, 420], seconds: 0.2, at: 0.12, attack: 0.08, loudness: 0.35, vowels: 'a' },
    ],
    level: -3,
  },
  snore: {
    layers: [
      {
        source: 'throat',
        pitch: [62, 74, 66],
        seconds: 0.95,
        attack: 0.3,
        shape: 'hold',
        vowels: 'oeo',
        tremolo: { hertz: 24, depth: 0.7 },
      },
      {
        source: 'noise',
        seconds: 0.8,
        at: 1.15,
        attack: 0.25,
        loudness: 0.4,
        filter: { pass: 'band', hertz: [900, 500] },
      },
    ],
    level: -3,
  },
  eat: {
    layers: [
      {
        source: 'noise',
        seconds: 0.1,
        attack: 0.012,
        filter: { pass: 'band', hertz: [1700, 800], q: 1.4 },
        repeat: { times: 5, every: 0.22, uneven: 0.2 },
      },
    ],
    level: -3,
  },
  drink: {
    layers: [
      {
        source: 'sine',
        pitch: [210, 420],
        seconds: 0.13,
        attack: 0.025,
        repeat: { times: 4, every: 0.27, uneven: 0.12 },
      },
    ],
    level: -2,
  },
  kiss: {
    layers: [
      { source: 'sine', pitch: [900, 1900], seconds: 0.07, attack: 0.03, shape: 'swell' },
      { source: 'noise', seconds: 0.03, at: 0.065, loudness: 0.6, filter: { pass: 'band', hertz: 2600, q: 1.5 } },
    ],
    level: -3,
  },
  cat: {
    layers: [
      {
        source: 'throat',
        pitch: [520, 720, 690, 480],
        seconds: 0.75,
        attack: 0.09,
        shape: 'hold',
        vowels: 'miaou',
        vibrato: { hertz: 6, depth: 0.012 },
      },
    ],
    room: 0.15,
  },
  dog: {
    layers: [
      {
        source: 'throat',
        pitch: [290, 420, 240],
        seconds: 0.17,
        attack: 0.015,
        vowels: 'uao',
        repeat: { times: 2, every: 0.33, uneven: 0.08 },
      },
      {
        source: 'noise',
        seconds: 0.11,
        loudness: 0.3,
        filter: { pass: 'band', hertz: [900, 600], q: 1 },
        repeat: { times: 2, every: 0.33, uneven: 0.08 },
      },
    ],
    room: 0.15,
  },
  bird: {
    layers: [
      {
        source: 'birdsong',
        pitch: 262,
        seconds: 0.5,
        shape: 'hold',
        repeat: { times: 3, every: 0.42, uneven: 0.25 },
      },
    ],
    room: 0.3,
    level: -6,
  },
  mouse: {
    layers: [
      {
        source: 'sine',
        pitch: [2100, 2900, 2400],
        seconds: 0.08,
        attack: 0.015,
        repeat: { times: 3, every: 0.13, uneven: 0.15 },
      },
    ],
    level: -5,
  },
  chicken: {
    layers: [
      {
        source: 'throat',
        pitch: [480, 620, 420],
        seconds: 0.1,
        attack: 0.012,
        vowels: 'oe',
        repeat: { times: 4, every: 0.2, uneven: 0.15 },
      },
    ],
    level: -2,
  },
  pig: {
    layers: [
      {
        source: 'throat',
        pitch: [120, 165, 110],
        seconds: 0.24,
        attack: 0.03,
        vowels: 'oeo',
        tremolo: { hertz: 36, depth: 0.5 },
        repeat: { times: 2, every: 0.34, uneven: 0.1 },
      },
    ],
  },
  fly: {
    layers: [
      {
        source: 'saw',
        pitch: [205, 230, 198, 240, 205],
        seconds: 1.8,
        attack: 0.2,
        shape: 'hold',
        filter: { pass: 'band', hertz: 900, q: 0.8 },
        tremolo: { hertz: 2.3, depth: 0.6 },
      },
    ],
    level: -8,
  },
  monster: {
    layers: [
      {
        source: 'throat',
        pitch: [95, 125, 80, 60],
        seconds: 1.2,
        attack: 0.12,
        shape: 'hold',
        vowels: 'oaou',
        tremolo: { hertz: 33, depth: 0.6 },
      },
      { source: 'noise', seconds: 1.1, attack: 0.2, loudness: 0.3, filter: { pass: 'band', hertz: [500, 900, 400] } },
    ],
    room: 0.45,
  },

  // Story
  suspense: {
    layers: [
      ...run(0, [110, 116.5, 164.8], {
        source: 'saw',
        seconds: 2.6,
        attack: 0.05,
        filter: { pass: 'low', hertz: [2200, 350] },
        vibrato: { hertz: 5.5, depth: 0.006 },
      }),
      { source: 'sine', pitch: [62, 41], seconds: 1.8, attack: 0.02 },
    ],
    room: 0.6,
  },
  shock: {
    layers: [
      ...run(0, [277, 392, 554, 587], {
        source: 'saw',
        seconds: 1.1,
        attack: 0.02,
        filter: { pass: 'low', hertz: [3200, 600] },
      }),
      { source: 'sine', pitch: [90, 45], seconds: 0.8 },
    ],
    room: 0.45,
  },
  surprise: {
    layers: run(0.05, [G5, B5, D6, F6], { source: 'string', seconds: 0.5 }),
    room: 0.2,
  },
  crickets: {
    layers: [
      {
        source: 'sine',
        pitch: 4300,
        seconds: 0.3,
        attack: 0.05,
        shape: 'hold',
        tremolo: { hertz: 38, depth: 1 },
        repeat: { times: 4, every: 0.62, uneven: 0.06 },
      },
    ],
    room: 0.2,
    level: -12,
  },
  applause: {
    layers: [{ source: 'applause', pitch: 262, seconds: 2.8, attack: 0.1, shape: 'hold' }],
    room: 0.2,
    level: -3,
  },
  drumroll: {
    layers: [
      {
        source: 'noise',
        seconds: 0.06,
        filter: { pass: 'band', hertz: 700, q: 0.7 },
        repeat: { times: 30, every: 0.05, uneven: 0.1 },
      },
      { source: 'wood', pitch: 170, seconds: 0.08, loudness: 0.7, repeat: { times: 30, every: 0.05, uneven: 0.1 } },
    ],
    room: 0.25,
  },
} satisfies Record<string, Recipe>;

/**
 * The union of all keys above, so a new recipe can be named as soon as it is added, and after
 * renaming one, code that is typed with this and still uses the old name no longer compiles. A
 * recipe that a level writes for itself has no name here. The type compares only the text:
 * 'monster' is also a speaker in cast.ts, so the compiler can't notice when that one word is meant
 * as the voice but passed as the effect.
 */
export type EffectName = keyof typeof effects;
