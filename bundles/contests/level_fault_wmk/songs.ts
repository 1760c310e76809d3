/** A song in two parts. In the first the dancer calls, and the hall answers; then comes the tune that both have. */
import { type Song, type SongNote, song } from '#art/sound/index';
import { chordOn, near } from '#art/sound/score';
import { countIn, type SongStep, type Struck, songSteps, strikes } from '#bundles/levelCom/art/rhythm-song';
import level0 from './level0.json';
import level1 from './level1.json';

const dong: Struck[] = [['taiko', 1.1, 60]];
const qi: Struck[] = [
  ['hiHat', 1.4],
  ['highBlock', 0.8],
];
const qiang: Struck[] = [
  ['splash', 1.3],
  ['cowbell', 0.5],
];

/** What each kind of note sounds like, from the first on. */
export const drums: Struck[][] = [
  [['lowBlock', 0.9]],
  [['claves', 1.2]],
  [
    ['splash', 1.2],
    ['claves', 0.5],
  ],
  [
    ['taiko', 1.4, 50],
    ['clap', 0.7],
  ],
  dong,
  qi,
  qiang,
];

const tune = {
  down: '2 2 5 3 5 2 3 . . ; 5511166',
  further: '1 1 3 2 3 1 2 . . ; 4411155',
  up: "5 5 1' 6 1' 5 6 . . ; 1144444",
  end: '5, 5, . . 1 - - - ; 551',
};

const intro = (rests: number) => `${'. '.repeat(rests)}3 3 6 5 6 3 5${' .'.repeat(11)} ; 1144411`;

const first = [
  intro(17),
  '6, 1 2 . 1 . 6, . . ; 66666',
  '1 2 3 . 2 . 1 . . ; 11111',
  '2 3 5 . 3 . 2 . . ; 55555',
  '3 5 6 . 5 . 3 . ; 66666',
  "5 6 1' . 6 . 5 . ; 11111",
  "5 6 1' . 2 . 2 . . . ; 11155",
  '3 3 . . 6 5 6 3 5 ; 1144411',
  tune.down,
  '1 1 3 2 3 1 2 . ; 4411155',
  '6, 6, 2 1 2 6, 1 . 2 3 ; 225551111',
  tune.up,
  '3 3 6 5 6 3 5 . . ; 1144411',
  tune.down,
  '1 1 3 2 3 1 2 . 1 6, ; 441115555',
  tune.end,
];

const second = [
  intro(18),
  '3 3 . 6 5 6 3 5 . ; 1144411',
  tune.down,
  tune.further,
  '6, 6, . 2 1 2 6, 1 . ; 2255511',
  tune.up,
  '2 2 . 5 3 5 2 3 . ; 5511166',
  '1 1 3 2 3 1 2 . ; 4411155',
  tune.end,
];

interface Dance {
  chart: typeof level0;
  score: string[];
  tonic: number;
  /** The step of the first note that is danced. */
  first: number;
  /** The sounds of its kinds. */
  drums: Struck[][];
  /** The row in which the tune begins, and the one from which everybody joins in. */
  tune: number;
  all: number;
  seconds: number;
  count: number[];
}

/** The steps of a dance by what the band does at them. */
function sectionsOf({ chart, score, tonic, first, drums, tune, all }: Dance) {
  const steps = songSteps({ chart, score, tonic, first, step: 0.2 });
  /** The cymbal, on which a line of the tune comes to rest. */
  const isPeak = ({ kind }: SongStep) => !!kind && drums[kind - 1] === qiang;
  const danced = steps.filter(step => step.kind);
  const sung = steps.filter(({ phrase }) => phrase >= tune && phrase < score.length - 1);
  const finale = danced.filter(({ phrase }) => phrase === score.length - 1);
  return {
    danced,
    /** Two bars before the dance begins. */
    opening: steps.slice(first - 18, first).map((step, index) => ({ ...step, beat: index % 9 })),
    called: steps.filter(({ phrase }) => phrase > 0 && phrase < tune),
    answered: steps.filter(({ kind, note }) => note && !kind),
    /** Of the tune: where its lines begin and rest, the notes between, and where it breathes. */
    strong: sung.filter(step => !step.beat || isPeak(step)),
    light: sung.filter(step => step.kind && step.beat && !isPeak(step)),
    breaths: sung.filter(({ kind, beat }) => !kind && beat > 6),
    /** With everybody. */
    loud: sung.filter(({ phrase, kind }) => phrase >= all && kind),
    loudPeaks: sung.filter(step => step.phrase >= all && isPeak(step)),
    strides: finale.filter(step => !isPeak(step)),
    end: finale.filter(isPeak),
    isPeak,
  };
}

type Sections = ReturnType<typeof sectionsOf>;

const on =
  (...beats: number[]) =>
  ({ beat }: SongStep) =>
    beats.includes(beat);

const melody = ({ danced, isPeak }: Sections, tune: number): SongNote[] =>
  danced.flatMap((step): SongNote[] => {
    const { pitch, seconds } = step.note!;
    const { at } = step;
    const loudness = step.beat && !isPeak(step) ? 0.85 : 1;
    return [
      { at, player: 'dulcimer', pitch, seconds: Math.max(0.25, seconds), loudness },
      { at, player: 'shamisen', pitch: pitch + 12, seconds, loudness: 0.35 },
      ...(step.phrase >= tune ? [{ at, player: 'shawm', pitch, seconds, loudness: 0.5 } as const] : []),
    ];
  });

const answers = ({ answered }: Sections): SongNote[] =>
  answered.map(({ at, note }) => ({ at, player: 'shawm', pitch: note!.pitch, seconds: note!.seconds * 0.92 }));

function guitar({ opening, called, light, breaths, strides, end }: Sections, tonic: number): SongNote[] {
  const strum = (steps: SongStep[], loudness = 1, seconds = 0.12) =>
    chords(steps, tonic, { player: 'steelGuitar', centre: 60, seconds, loudness });
  return [
    ...strum(opening.filter(on(2, 4, 6, 7)), 0.9),
    ...strum(called.filter(on(4, 6))),
    ...strum(light),
    ...strum(breaths, 0.6),
    ...strum(strides, 1.8),
    ...strum(end, 1.8, 0.7),
  ];
}

function brass({ loudPeaks, strides, end }: Sections, tonic: number): SongNote[] {
  return [
    ...chords(loudPeaks, tonic, { player: 'brass', centre: 65, seconds: 0.14, loudness: 0.8 }),
    ...chords(strides, tonic, { player: 'brass', centre: 67, seconds: 0.15 }),
    ...chords(end, tonic, { player: 'brass', centre: 67, seconds: 0.6 }),
  ];
}

interface Chords {
  player: 'steelGuitar' | 'brass';
  /** Around which pitch. */
  centre: number;
  seconds: number;
  loudness?: number;
}

const chords = (steps: SongStep[], tonic: number, { centre, ...note }: Chords): SongNote[] =>
  steps.flatMap(({ at, chord }) => chordOn(chord, tonic).map(pitch => ({ ...note, at, pitch: near(pitch, centre) })));

function bass({ opening, called, strong, strides, end }: Sections, tonic: number): SongNote[] {
  const roots = (steps: SongStep[], seconds: number, loudness = 1) =>
    steps.map(({ at, chord }): SongNote => {
      const pitch = near(chordOn(chord, tonic)[0]!, 40);
      return { at, player: 'bassGuitar', pitch, seconds, loudness };
    });
  return [
    ...roots(opening.filter(on(0)), 0.3),
    ...roots(called.filter(on(0, 4, 6)), 0.3),
    ...roots(strong, 0.25),
    ...roots(strides, 0.2, 1.5),
    ...roots(end, 0.7, 1.5),
  ];
}

function lightDrums({ opening, called, strong, breaths, loud, end, isPeak }: Sections): SongNote[] {
  return [
    ...strikes(opening, ({ beat }) => [['shaker', beat % 2 ? 0.5 : 0.9]]),
    ...strikes(called, ({ kind, beat }) => (kind ? [] : [['shaker', beat % 2 ? 0.5 : 0.8]])),
    ...strikes(called.filter(on(4, 6)), () => [['kick', 1]]),
    ...strikes(strong, () => [['kick', 0.9]]),
    ...strikes(breaths, () => [['clap', 0.6]]),
    ...strikes(loud, step => [['tambourine', isPeak(step) ? 0.9 : 0.5]]),
    ...strikes(end, () => [
      ['crash', 2],
      ['kick', 2],
    ]),
  ];
}

function dance(plan: Dance): Song {
  const { tonic, drums, tune, seconds, count } = plan;
  const sections = sectionsOf(plan);
  return song({
    seconds,
    parts: [
      { loudness: -18, notes: melody(sections, tune) },
      { loudness: -22, notes: strikes(sections.danced, ({ kind }) => drums[kind! - 1]!) },
      { loudness: -22, notes: answers(sections) },
      { loudness: -29, notes: guitar(sections, tonic) },
      { loudness: -26, notes: bass(sections, tonic) },
      { loudness: -30, notes: lightDrums(sections) },
      { loudness: -25, notes: brass(sections, tonic) },
      { loudness: -24, notes: countIn(count) },
    ],
  });
}

export const calls = dance({
  chart: level0,
  score: first,
  tonic: 67,
  first: 35,
  drums,
  tune: 7,
  all: 11,
  seconds: 34.8,
  count: [0.983, 1.983, 2.983],
});

export const tuneAlone = dance({
  chart: level1,
  score: second,
  tonic: 69,
  first: 36,
  drums: [dong, qi, qiang],
  tune: 1,
  all: 5,
  seconds: 22.2,
  count: [0.933, 1.933, 2.933],
});
