/** The words of all lines stand in `ConfigFightLevelAudio.json`. */
import { numbered } from '#art/sound/lines';
import type { SpokenLine } from '#kit';

/** What the guard says about each thing that is wrong, room by room. */
export const inStorage = numbered('man', 1, 2, 3, 4, 5, 6);
export const inCorridor = numbered('man', 7, 8, 9, 10, 11, 12);
export const inLift = numbered('man', 13, 14, 15, 16, 17, 18);
export const atDoor = numbered('man', 19, 20, 21, 22, 23, 24);

/** Between these, and what somebody asks him. */
export const lines = {
  ...numbered('man', 30, 31, 32, 33, 34, 36, 38, 39, 40, 42, 44, 45, 46, 48, 50, 51, 53, 55),
  ...numbered('child', 35, 37, 41, 43, 47, 49, 52, 54),
};

/** What the monitors lead to, one after the other: she comes nearer. */
export interface Visit {
  room: string;
  wrong: Record<number, SpokenLine>;
  /** At the monitor, in the room, and back again. */
  monitor: SpokenLine;
  enters?: SpokenLine;
  returns: SpokenLine;
  /** Heard as long as something there wants to be moved. */
  cue: string;
  asks?: { question: SpokenLine; no: SpokenLine; yes: SpokenLine };
}

export const visits: readonly Visit[] = [
  { room: 'storage', wrong: inStorage, monitor: lines[31], returns: lines[32], cue: 'audio_dss' },
  {
    room: 'corridor',
    wrong: inCorridor,
    monitor: lines[33],
    enters: lines[34],
    returns: lines[38],
    cue: 'audio_qch',
    asks: { question: lines[35], no: lines[36], yes: lines[37] },
  },
  {
    room: 'lift',
    wrong: inLift,
    monitor: lines[39],
    enters: lines[40],
    returns: lines[44],
    cue: 'audio_qdt',
    asks: { question: lines[41], no: lines[42], yes: lines[43] },
  },
  {
    room: 'threshold',
    wrong: atDoor,
    monitor: lines[45],
    enters: lines[46],
    returns: lines[50],
    cue: 'audio_qfm',
    asks: { question: lines[47], no: lines[48], yes: lines[49] },
  },
];
