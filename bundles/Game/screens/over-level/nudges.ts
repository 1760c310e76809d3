import type { LevelScreen } from '#game';

/** What the player is told now. */
export function presentHint(screen: LevelScreen): string {
  const { level } = screen;
  const rows = screen.getConfig().videoTip?.split('||') ?? [];
  const hint = rows[screen.getLevelStep() - 1] ?? '';
  return level?.turns.present?.nudge?.() || nudgesLeft(hint, id => !!level?.isFound(id));
}

/**
 * The lines of a hint. Those that begin with the numbers of things, such as "3:看窗外" or "4,5:看床底", are there as long as
 * one of these is still to be found.
 */
const OF_THINGS = /^([\d,]+):/;

export function nudgesLeft(hint: string, isFound: (id: number) => boolean): string {
  const isLeft = (line: string) => {
    const things = OF_THINGS.exec(line)?.[1]?.split(',').map(Number);
    return !things || things.some(id => !isFound(id));
  };
  return hint
    .split('\n')
    .filter(isLeft)
    .map(line => line.replace(OF_THINGS, ''))
    .join('\n');
}
