/** A cell of the grid. It can be dragged, straight, onto the nearest cell that is left in that direction. */
import { register, type TouchEvent } from '#engine';
import { giveWay } from '#game';
import { hear } from '../shared/hear.ts';
import { letFingerHold } from '../shared/let-finger-hold.ts';
import { type Direction, swipeDirection, ways } from '../shared/swipe-direction.ts';
import { CellState } from './board.ts';
import { NumberFace } from './number-face.ts';
import type { PlusTenGame } from './plus-ten-game.ts';

/** Sideways and up or down together, until the finger has made up its mind. */
const UNDECIDED = 10;
/** So near to the other cell the finger may let go. */
const REACHED = 50;

/**
 * One touch runs through press, drag and letGo. press asks the game for the hold, the first clear
 * movement fixes direction and target, and letGo hands the pair back to the game.
 */
export class PlusTenItem extends NumberFace {
  num = 0;
  index_x = 0;
  index_y = 0;
  game!: PlusTenGame;

  private dir: Direction | '' = '';
  private targetGrid: PlusTenItem | null = null;

  init(num: number, x: number, y: number, state: CellState, game: PlusTenGame): void {
    Object.assign(this, { num, index_x: x, index_y: y, game });
    // Must come before the text and the state are set, as both write to the nodes found here.
    this.findFace();
    this.lab_num.text = `${num}`;
    this.changeState(state);
    letFingerHold(this);
  }

  /**
   * A cross bun counts as open, so a quick finger can grip it, or aim at it, while the refused
   * copy is still sliding back.
   */
  get isOpen(): boolean {
    return this.state === CellState.open || this.state === CellState.wrong;
  }

  makesTenWith({ num }: PlusTenItem): boolean {
    return this.num + num === 10;
  }

  press(): void {
    if (this.state === CellState.closed) void giveWay(this.green);
    // Direction and target of the last touch are wiped only when the game grants the hold.
    if (!this.isOpen || !this.game.take(this)) return;
    this.dir = '';
    this.targetGrid = null;
  }

  drag({ location, startLocation }: TouchEvent): void {
    if (this.game.held !== this) return;
    if (!this.dir) this.choose(location.x - startLocation.x, location.y - startLocation.y);
    const { targetGrid: target, game } = this;
    if (!target) return;
    const copy = game.moveItem;
    if (!copy.node.active) this.liftCopy();
    // The copy moves along one axis and never past either cell. The targets may lie on either
    // side, so the two ends are sorted first.
    const from = this.node.position;
    const to = target.node.position;
    const finger = copy.node.parent!.toLocal(location);
    if (this.dir === 'left' || this.dir === 'right') {
      copy.syncPosX(finger.x, Math.min(from.x, to.x), Math.max(from.x, to.x), this.num);
    } else {
      copy.syncPosY(finger.y, Math.min(from.y, to.y), Math.max(from.y, to.y), this.num);
    }
  }

  /** Once for the whole touch. */
  private choose(dx: number, dy: number): void {
    // Moves of 6 and 4 add up to 10 and are still undecided; 7 and 4 settle it.
    if (Math.abs(dx) + Math.abs(dy) <= UNDECIDED) return;
    this.dir = swipeDirection(dx, dy);
    const next = this.game.neighbour(this, this.dir);
    if (next?.isOpen) {
      this.targetGrid = next;
      if (this.makesTenWith(next)) this.game.rattleAround(next);
    } else {
      hear('thud');
      void giveWay(this.green, ways[this.dir]);
      // Its lid is still on.
      if (next) void giveWay(next.green);
    }
  }

  private liftCopy(): void {
    const { moveItem, nodeToNodePos } = this.game;
    hear('pop');
    moveItem.node.active = true;
    nodeToNodePos(moveItem.node, this.node);
    // The cell's own face is hidden while the copy is out, or the bun would be seen twice. A
    // refusal shows it again.
    this.green.active = false;
  }

  letGo(event: TouchEvent): void {
    const { game, targetGrid: target } = this;
    if (game.held !== this) return;
    // Comes before the check for a target: a touch that found none must give up its hold too.
    game.release();
    if (!target) return;
    const { x, y } = game.moveItem.node.position;
    // Measured from the copy, not the finger, which may have run far past the target. At a
    // distance of 49 it has arrived, at 50 it has not.
    const isThere = !event.isShutOut && Math.hypot(x - target.node.x, y - target.node.y) < REACHED;
    if (isThere && this.makesTenWith(target)) game.compoundSuccess(this, target);
    else game.compoundFail(this, target, isThere);
  }
}
register({ PlusTenItem });
