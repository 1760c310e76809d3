/** The speakers. Each differs from the others in pitch, pace and timbre, so that a player knows who talks. */

export interface Voice {
  /** Middle of the voice in Hz. */
  pitch: number;
  /** How far the melody of a sentence moves; 1 is lively speech, 0.3 is flat. */
  range: number;
  /** Syllables a second are about 4 times this. */
  speed: number;
  /** Size of the throat and mouth: 1 is a grown man, 1.2 a woman, 1.4 a small child. */
  size: number;
  /** 0 is a clear voice, 1 a whisper. */
  breath?: number;
  /** Trembling and hoarseness, 0 to 1. */
  rough?: number;
  /** More (above 0) or less treble, in dB. */
  bright?: number;
  /** What the voice comes through or from. */
  through?: 'phone' | 'robot' | 'grave' | 'hall';
}

export const cast = {
  girl: { pitch: 265, range: 1, speed: 1.05, size: 1.24, bright: 1 },
  boy: { pitch: 235, range: 0.9, speed: 1.1, size: 1.2 },
  child: { pitch: 320, range: 1.1, speed: 0.95, size: 1.36, bright: 1 },
  woman: { pitch: 212, range: 0.9, speed: 1, size: 1.15 },
  man: { pitch: 122, range: 0.9, speed: 1, size: 1 },
  boss: { pitch: 98, range: 0.8, speed: 0.92, size: 0.93, rough: 0.15, bright: -1 },
  oldMan: { pitch: 135, range: 0.8, speed: 0.8, size: 0.98, breath: 0.25, rough: 0.6 },
  oldWoman: { pitch: 195, range: 0.9, speed: 0.82, size: 1.1, breath: 0.2, rough: 0.5 },
  narrator: { pitch: 110, range: 0.7, speed: 0.9, size: 0.98, breath: 0.05, bright: -1 },
  ghost: { pitch: 205, range: 0.6, speed: 0.7, size: 1.1, breath: 0.7, through: 'grave' },
  phone: { pitch: 200, range: 0.8, speed: 1, size: 1.12, through: 'phone' },
  robot: { pitch: 150, range: 0, speed: 0.95, size: 1.05, through: 'robot' },
  host: { pitch: 150, range: 1.1, speed: 1.1, size: 1.04, bright: 1, through: 'hall' },
} satisfies Record<string, Voice>;

export type Speaker = keyof typeof cast;
