/** Who is where in which level. */
import type { Happening, LevelName, Talker, Theme } from './theme.ts';

export const happeningsIn = ({ happenings }: Theme, shown: LevelName[]): Happening[] =>
  happenings.filter(({ levels }) => levels.some(level => shown.includes(level)));

export const talkersIn = ({ talkers }: Theme, level: LevelName): Talker[] =>
  talkers.filter(({ levels }) => !levels || levels.includes(level));
