/** The cards have a rhythm: the player plays a line, and the band answers. */
import { type Song, type SongNote, song } from '#art/sound/index';
import { chordOn, near } from '#art/sound/score';
import { countIn, type SongStep, type Struck, songSteps, strikes } from '#bundles/levelCom/art/rhythm-song';
import { cfg } from './chart.ts';

const TONIC = 62;

const score = [
  '. . . . . . . . . . . . . 1 2 3 ; 115',
  '5 . 5 . 5 6 3 . 5 . 3 . 2 - - . ; 11111555',
  '5 6 3 . 5 6 3 . 3 . 2 . 1 - - . ; 111111151',
  "6 6 2' . 6 1' 5 . 6 . 5 . 3 - - . ; 444441411",
  "5 5 1' 1' 5 6 3 . 3 . 2 . 1 - - . ; 1111111151",
  "1' 2' 6 1' 1' 2' 6 . 1' . 6 . 5 - - . ; 4446666441",
  '5 5 6 . 2 2 2 . 2 . 3 . 5 - - . ; 555555555',
  '5 5 6 3 5 6 3 . 5 . 3 . 2 - - . ; 1111111555',
  "5 1' 6 5 3 2 1 - 1 ; 14411511",
];
const LAST = score.length - 1;

/** What each kind of note sounds like, from the first on. */
export const drums: readonly (readonly Struck[])[] = [
  [
    ['castanets', 1.6],
    ['lowBongo', 0.8],
  ],
  [
    ['triangle', 0.7],
    ['claves', 1.1],
  ],
  [['snare', 1]],
  [['taiko', 1, 57]],
];

const steps = songSteps({ chart: cfg, score, tonic: TONIC, first: 16, step: 0.26673 });
const played = steps.filter(step => step.kind);
const answered = steps.filter(step => !step.kind && step.note);

const lead = played.flatMap(({ at, phrase, beat, note }): SongNote[] => {
  const { pitch, seconds } = note!;
  const loudness = beat % 4 ? 0.85 : 1;
  return [
    { at, player: 'dulcimer', pitch, seconds: Math.max(0.25, seconds), loudness },
    { at, player: 'banjo', pitch: pitch + 12, seconds, loudness: 0.35 },
    ...(phrase >= LAST - 1 ? [{ at, player: 'fiddle', pitch, seconds, loudness: 0.5 } as const] : []),
  ];
});

const answers = answered.flatMap(({ at, note }): SongNote[] => {
  const { pitch, seconds } = note!;
  return [
    { at, player: 'fiddle', pitch, seconds: seconds * 0.92 },
    { at, player: 'flute', pitch: pitch + 12, seconds: seconds * 0.92, loudness: 0.5 },
  ];
});

/** In the last row everybody strikes every note. */
const accompanied = steps.filter(({ phrase, beat }) => (phrase || beat >= 8) && phrase < LAST);
const finale = steps.filter(({ phrase, note }) => phrase === LAST && note);
const finaleSeconds = ({ beat }: SongStep) => (beat === 6 ? 0.8 : 0.2);

const chord = (step: SongStep, seconds: number): SongNote[] =>
  chordOn(step.chord, TONIC).map(pitch => ({ at: step.at, player: 'koto', pitch: near(pitch, 62), seconds }));

const bass = (step: SongStep, seconds: number): SongNote => {
  const [root, , fifth] = chordOn(step.chord, TONIC);
  const isFirst = step.beat % 8 === 0 || step.phrase === LAST;
  return { at: step.at, player: 'doubleBass', pitch: near(isFirst ? root! : fifth!, 41), seconds };
};

export const cardSong: Song = song({
  seconds: 37.4,
  loudness: -21,
  parts: [
    { loudness: -18, notes: lead },
    { loudness: -22, notes: strikes(played, ({ kind }) => drums[kind! - 1]!) },
    { loudness: -20, notes: answers },
    {
      loudness: -26,
      notes: [
        ...accompanied.filter(({ beat }) => beat % 4 === 2).flatMap(step => chord(step, 0.3)),
        ...finale.flatMap(step => chord(step, finaleSeconds(step))),
      ],
    },
    {
      loudness: -24,
      notes: [
        ...accompanied.filter(({ beat }) => beat % 4 === 0).map(step => bass(step, 0.4)),
        ...finale.map(step => bass(step, finaleSeconds(step))),
      ],
    },
    {
      loudness: -31,
      notes: strikes(accompanied, ({ kind, beat }) => (kind ? [] : [['shaker', beat % 2 ? 0.5 : 0.8]])),
    },
    { loudness: -22, notes: countIn([0.408, 0.942, 1.475, 2.008]) },
  ],
});
