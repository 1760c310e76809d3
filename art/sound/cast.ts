/**
 * The speakers, and how the synthesiser sounds for lines that wait for their recording. Each differs from the others in pitch,
 * pace and timbre, so that a player hears who talks. What recordings sound like is told in tools/record/speakers.ts.
 */

export interface Voice {
  /** Middle of the voice in Hz. */
  pitch: number;
  /** How far the melody of speech moves: 1 is lively, 0.5 dull, 0 a machine. */
  range: number;
  /** 1 is an everyday pace. */
  speed: number;
  /** How high throat and mouth resound: 1 is a grown man, 1.15 a woman, 1.35 a small child. */
  size: number;
  /** 0 is a clear voice, 1 a whisper. */
  breath?: number;
  /** Trembling and hoarseness, 0 to 1. */
  rough?: number;
  /** More (above 0) or less treble, in dB. */
  bright?: number;
  /** What the voice comes through: a telephone, a machine, the other world, a hall with loudspeakers. */
  through?: 'phone' | 'robot' | 'grave' | 'hall';
}

export const cast = {
  child: { pitch: 325, range: 1.1, speed: 0.92, size: 1.34, bright: 1 },
  girl: { pitch: 265, range: 1.1, speed: 1.04, size: 1.23, bright: 1 },
  boy: { pitch: 240, range: 0.9, speed: 1.08, size: 1.17 },
  woman: { pitch: 208, range: 1, speed: 1, size: 1.13, breath: 0.08 },
  aunt: { pitch: 178, range: 1.2, speed: 1.1, size: 1.08, rough: 0.15, bright: 1 },
  oldWoman: { pitch: 190, range: 0.9, speed: 0.8, size: 1.1, breath: 0.2, rough: 0.55, bright: -1 },
  youth: { pitch: 142, range: 1, speed: 1.06, size: 1.04 },
  man: { pitch: 118, range: 1, speed: 1, size: 1 },
  boss: { pitch: 92, range: 0.9, speed: 0.92, size: 0.93, rough: 0.15, bright: -1 },
  oldMan: { pitch: 132, range: 0.8, speed: 0.78, size: 0.97, breath: 0.22, rough: 0.6, bright: -1 },
  narrator: { pitch: 106, range: 0.8, speed: 0.9, size: 0.98, breath: 0.06, bright: -2 },
  host: { pitch: 150, range: 1.2, speed: 1.1, size: 1.03, bright: 1, through: 'hall' },
  ghost: { pitch: 200, range: 0.6, speed: 0.68, size: 1.12, breath: 0.6, through: 'grave' },
  monster: { pitch: 66, range: 0.7, speed: 0.78, size: 0.82, rough: 0.8, through: 'grave' },
  phone: { pitch: 195, range: 0.9, speed: 1, size: 1.1, through: 'phone' },
  robot: { pitch: 150, range: 0, speed: 0.95, size: 1.05, through: 'robot' },
} satisfies Record<string, Voice>;

export type Speaker = keyof typeof cast;
