/** What is on the tape: nobody can be afraid of anything while it plays. */
import { type Song, type SongNote, song } from '#art/sound/index';
import { chordOn, near, readScore } from '#art/sound/score';

const TONIC = 67;
const STEP = 0.24;
const START = 0.12;

const { notes } = readScore(
  ["3 5 1' . 3 5 1' . 6 5 3 5 2 - - . ; 11111141155", "3 5 1' . 3 5 1' . 6 5 3 2 1 - - . 5 . 1' - - - ; 1111114115151"],
  TONIC,
);

const timed = notes.map(note => ({
  ...note,
  at: START + note.at * STEP,
  seconds: note.steps * STEP,
  beat: note.at % 4,
}));

const lead = timed.flatMap(({ at, pitch, seconds }): SongNote[] => [
  { at, player: 'whistle', pitch, seconds },
  { at, player: 'musicBox', pitch: pitch + 12, loudness: 0.6 },
]);

const bass = timed
  .filter(({ beat }) => beat === 0)
  .map(({ at, chord }): SongNote => ({ at, player: 'tuba', pitch: near(chordOn(chord, TONIC)[0]!, 43), seconds: 0.4 }));

const chords = timed
  .filter(({ beat }) => beat === 2)
  .flatMap(({ at, chord }) =>
    chordOn(chord, TONIC).map(
      (pitch): SongNote => ({ at, player: 'accordion', pitch: near(pitch, 62), seconds: 0.22 }),
    ),
  );

export const onTape: Song = song({
  seconds: 9.8,
  parts: [
    { loudness: -18, notes: lead },
    { loudness: -24, notes: bass },
    { loudness: -26, notes: chords },
  ],
});
