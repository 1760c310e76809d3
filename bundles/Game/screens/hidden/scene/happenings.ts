/** Who is where in which level. */
import type { Happening, LevelName, Theme } from './theme.ts';

export const happeningsIn = ({ happenings }: Theme, shown: LevelName[]): Happening[] =>
  happenings.filter(({ levels }) => levels.some(level => shown.includes(level)));
