import { Animation } from '#engine';
import { closingSeconds, type levelBase } from '#game';

/** The node "finale", where the picture has one, plays its clip of that name, and is given time to be seen. */
export function winWithFinale(level: levelBase, delay: number): void {
  const finale = level.node.find('finale')?.getComponent(Animation);
  finale?.play('finale');
  level.gameWin(finale ? Math.max(delay, closingSeconds) : delay);
}
