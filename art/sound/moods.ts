/** What the composer knows of a mood: harmony, pace, and who plays. */

import type { Instrument } from './players.ts';

export type Groove = 'none' | 'brush' | 'shaker' | 'bounce' | 'march' | 'pulse' | 'market';

export interface Mood {
  /** Beats a minute, four to a bar. */
  tempo: number;
  /** The tonic as a MIDI note, 60 being middle C. */
  tonic: number;
  scale: 'major' | 'minor' | 'pentatonic' | 'dorian' | 'harmonicMinor';
  /** Phrases of four bars to choose from: the steps of the scale on which their chords stand, 1 being the tonic. */
  phrases: number[][];
  lead: Instrument;
  /** Takes over the melody in every other phrase. */
  answer: Instrument;
  chords: Instrument;
  bass: Instrument;
  /** How the chords are played: held, in turn from the lowest, or short on the off-beats. */
  figure: 'held' | 'broken' | 'offbeat';
  groove: Groove;
  /** Notes that the melody plays in a bar, on average. */
  notes: number;
  /** Second eighths come late by this share of an eighth. */
  swing: number;
  room: number;
}

export const moods = {
  cosy: {
    tempo: 88,
    tonic: 65,
    scale: 'major',
    phrases: [
      [1, 6, 4, 5],
      [1, 3, 4, 5],
      [4, 3, 2, 5],
      [4, 5, 3, 6],
    ],
    lead: 'kalimba',
    answer: 'guitar',
    chords: 'guitar',
    bass: 'doubleBass',
    figure: 'broken',
    groove: 'brush',
    notes: 3.5,
    swing: 0.15,
    room: 0.3,
  },
  playful: {
    tempo: 116,
    tonic: 60,
    scale: 'major',
    phrases: [
      [1, 4, 1, 5],
      [1, 6, 2, 5],
      [4, 1, 2, 5],
    ],
    lead: 'marimba',
    answer: 'clarinet',
    chords: 'pizzicato',
    bass: 'doubleBass',
    figure: 'offbeat',
    groove: 'bounce',
    notes: 5,
    swing: 0.2,
    room: 0.18,
  },
  busy: {
    tempo: 128,
    tonic: 62,
    scale: 'major',
    phrases: [
      [1, 5, 6, 4],
      [1, 4, 5, 4],
      [2, 5, 1, 6],
    ],
    lead: 'xylophone',
    answer: 'accordion',
    chords: 'banjo',
    bass: 'bassGuitar',
    figure: 'broken',
    groove: 'shaker',
    notes: 5.5,
    swing: 0,
    room: 0.16,
  },
  thinking: {
    tempo: 96,
    tonic: 62,
    scale: 'dorian',
    phrases: [
      [1, 4, 1, 4],
      [1, 3, 4, 5],
      [6, 4, 1, 5],
    ],
    lead: 'pizzicato',
    answer: 'vibraphone',
    chords: 'marimba',
    bass: 'doubleBass',
    figure: 'offbeat',
    groove: 'shaker',
    notes: 3.5,
    swing: 0.12,
    room: 0.22,
  },
  night: {
    tempo: 70,
    tonic: 63,
    scale: 'pentatonic',
    phrases: [
      [1, 6, 4, 1],
      [6, 4, 1, 5],
      [4, 1, 2, 5],
    ],
    lead: 'musicBox',
    answer: 'harp',
    chords: 'warmPad',
    bass: 'doubleBass',
    figure: 'held',
    groove: 'none',
    notes: 2.5,
    swing: 0,
    room: 0.5,
  },
  sad: {
    tempo: 66,
    tonic: 57,
    scale: 'minor',
    phrases: [
      [1, 6, 3, 7],
      [1, 4, 6, 5],
      [4, 1, 6, 5],
    ],
    lead: 'fiddle',
    answer: 'flute',
    chords: 'harp',
    bass: 'lowStrings',
    figure: 'broken',
    groove: 'none',
    notes: 2.3,
    swing: 0,
    room: 0.45,
  },
  tense: {
    tempo: 104,
    tonic: 57,
    scale: 'harmonicMinor',
    phrases: [
      [1, 1, 6, 5],
      [1, 4, 1, 5],
      [6, 4, 5, 5],
    ],
    lead: 'shamisen',
    answer: 'koto',
    chords: 'tremolo',
    bass: 'lowStrings',
    figure: 'held',
    groove: 'pulse',
    notes: 3,
    swing: 0,
    room: 0.35,
  },
  spooky: {
    tempo: 76,
    tonic: 59,
    scale: 'harmonicMinor',
    phrases: [
      [1, 6, 1, 5],
      [1, 4, 6, 5],
      [4, 1, 5, 1],
    ],
    lead: 'celesta',
    answer: 'musicBox',
    chords: 'slowStrings',
    bass: 'lowStrings',
    figure: 'held',
    groove: 'none',
    notes: 2.2,
    swing: 0,
    room: 0.6,
  },
  victory: {
    tempo: 120,
    tonic: 60,
    scale: 'major',
    phrases: [
      [1, 4, 5, 1],
      [6, 4, 5, 5],
      [4, 5, 6, 5],
    ],
    lead: 'trumpet',
    answer: 'shawm',
    chords: 'strings',
    bass: 'tuba',
    figure: 'held',
    groove: 'march',
    notes: 4.5,
    swing: 0,
    room: 0.3,
  },
  village: {
    tempo: 92,
    tonic: 62,
    scale: 'pentatonic',
    phrases: [
      [1, 1, 4, 5],
      [1, 6, 2, 5],
      [4, 6, 5, 1],
    ],
    lead: 'panFlute',
    answer: 'fiddle',
    chords: 'dulcimer',
    bass: 'doubleBass',
    figure: 'broken',
    groove: 'market',
    notes: 3.5,
    swing: 0,
    room: 0.3,
  },
} satisfies Record<string, Mood>;

export type MoodName = keyof typeof moods;
