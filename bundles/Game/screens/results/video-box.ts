/** The box on the win screens: ticked, the way to the next level leads through a video and brings a hint. */
import type { ResultRow } from '#core/config/tables';
import { random } from '#engine/random';

export const isBoxOffered = ({ isOpen, isFirst }: ResultRow): boolean => isOpen === 1 && isFirst > 0;

interface Win {
  /** Levels of the mode that the player has passed, this one included. */
  passed: number;
  /** The level was passed for the first time. */
  isFirst: boolean;
  /** How often the player has taken the tick away since the start. */
  refusals: number;
}

export function comesTicked(row: ResultRow, { passed, isFirst, refusals }: Win): boolean {
  if (refusals >= row.offSelect || passed < row.isFirst) return false;
  return (passed === row.isFirst && isFirst) || random() * 100 < row.weight;
}
