/** The copy of a cell that travels with the finger. */
import { register } from '#engine';
import { CellState } from './board.ts';
import { NumberFace } from './number-face.ts';
import type { PlusTenGame } from './plus-ten-game.ts';

/**
 * Needs low to be no greater than high, which the callers see to. With 0 and 100, a value of 130
 * becomes 100.
 */
const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

export class PlusTenMoveItem extends NumberFace {
  game!: PlusTenGame;

  init(game: PlusTenGame): void {
    this.game = game;
    this.findFace();
  }

  syncPosX(x: number, low: number, high: number, num: number): void {
    this.node.x = clamp(x, low, high);
    this.show(num);
  }

  syncPosY(y: number, low: number, high: number, num: number): void {
    this.node.y = clamp(y, low, high);
    this.show(num);
  }

  /**
   * Repeated with every move, because the copy still carries the number of the last bun, and
   * perhaps its cross face.
   */
  private show(num: number): void {
    this.lab_num.text = `${num}`;
    this.changeState(CellState.open);
  }
}
register({ PlusTenMoveItem });
