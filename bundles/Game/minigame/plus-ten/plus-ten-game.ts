/** Two that make ten vanish, and what lies around the second one opens. Under the baskets lies whoever ate the rest. */
import { G_Fun } from '#core';
import { Animation, Graphics, Label, Node, type Point, ref, register, Skeleton, stopTweens, tween } from '#engine';
import { giveWay } from '#game';
import { GamePage } from '../shared/game-page.ts';
import { hear } from '../shared/hear.ts';
import { type Direction, ways } from '../shared/swipe-direction.ts';
import { CellState, COLUMNS, defaultNumState, numCfg, ROWS } from './board.ts';
import { PlusTenItem } from './plus-ten-item.ts';
import { PlusTenMoveItem } from './plus-ten-move-item.ts';
import { showWays } from './ways.ts';

/** How many cells away another one can still be reached. */
const REACH = 6;
const BACK_SECONDS = 0.3;
/** The sounds of quick finds, each higher than the one before. */
const NOTES = 6;

/**
 * The cells report to this page: take when a finger grips one, release when it lets go, then
 * compoundSuccess or compoundFail. All cells share one travelling copy, moveItem, so one cell at a
 * time may be held, and a copy still sliding back has to be settled before the next is lifted.
 */
export class PlusTenGame extends GamePage {
  touchMask!: Node;
  gridRoot!: Node;
  effectAnim!: Animation;
  erroNode!: Node;
  moveItem!: PlusTenMoveItem;

  cat = ref(Skeleton);
  hand = ref(Node);
  /** Shows where the held bun can go. */
  reach = ref(Graphics);
  /** Tells why two do not go together. */
  why = ref(Label);
  /** How many baskets are left. */
  left = ref(Label);

  /** The cell that a finger holds; a second finger has to wait. */
  held: PlusTenItem | null = null;
  /** Ends the slide of a refused copy at once. */
  private settle: (() => void) | null = null;

  override onLoad(): void {
    const board = this.node.child('plusTen_game_mask')!;
    this.touchMask = board.child('touchMask')!;
    this.gridRoot = board.child('gridRoot')!;
    this.effectAnim = board.child('effectAnim')!.getComponent(Animation)!;
    this.erroNode = board.child('erro')!;
    this.moveItem = board.child('moveItem')!.getComponent(PlusTenMoveItem)!;
    this.moveItem.init(this);
    for (const [index, node] of this.gridRoot.children.entries()) {
      // The children lie row by row: index 16 becomes x 2 and y 2, where numCfg has a 2.
      const [x, y] = [index % COLUMNS, Math.floor(index / COLUMNS)];
      node.addComponent(PlusTenItem).init(numCfg[y]![x]!, x, y, defaultNumState[y]![x]!, this);
    }
    // Whether the game is won or lost is decided when the effect has ended, not at the moment of
    // the merge.
    this.effectAnim.events.on('finished', () => this.afterMerge());
    this.hideAll();
  }

  /**
   * Used at the start and for each new round. The cells must have their states by then, since the
   * count at the end reads them.
   */
  private hideAll(): void {
    const { effectAnim, moveItem, erroNode, touchMask } = this;
    const panels = [this.panel('win'), this.panel('lose')];
    for (const node of [effectAnim.node, moveItem.node, erroNode, touchMask, this.why.node, ...panels]) {
      node.active = false;
    }
    this.countLeft();
  }

  private panel(name: 'win' | 'lose'): Node {
    return this.node.child(name)!;
  }

  // ---- the grid

  private get cells(): PlusTenItem[] {
    return this.gridRoot.children.map(node => node.getComponent(PlusTenItem)!);
  }

  /**
   * Closed baskets count as well, so this is empty only when the whole grid is.
   */
  private get uncleared(): PlusTenItem[] {
    return this.cells.filter(({ state }) => state !== CellState.cleared);
  }

  getGridByIndex(x: number, y: number): PlusTenItem | null {
    // Without this check an x of 7 would slip into the first cell of the next row, because places
    // are counted as 7 * y + x.
    if (x < 0 || x >= COLUMNS || y < 0 || y >= ROWS) return null;
    return this.gridRoot.children[COLUMNS * y + x]!.getComponent(PlusTenItem);
  }

  getLeftGrid(x: number, y: number): PlusTenItem | null {
    return this.nearest(x, y, -1, 0);
  }
  getRightGrid(x: number, y: number): PlusTenItem | null {
    return this.nearest(x, y, 1, 0);
  }
  getUpGrid(x: number, y: number): PlusTenItem | null {
    return this.nearest(x, y, 0, -1);
  }
  getDownGrid(x: number, y: number): PlusTenItem | null {
    return this.nearest(x, y, 0, 1);
  }

  /**
   * Walks over cleared cells and stops at the first one that is left, even if its lid is still on.
   * Beyond the edge there is no cell, and the result is null. With 16 and 17 cleared, cell 15
   * finds 18 at the third step.
   */
  private nearest(x: number, y: number, stepX: number, stepY: number): PlusTenItem | null {
    for (let step = 1; step <= REACH; step++) {
      const cell = this.getGridByIndex(x + step * stepX, y + step * stepY);
      if (!cell || cell.state !== CellState.cleared) return cell;
    }
    return null;
  }

  /**
   * May return a closed cell, so whoever wants to lay a bun on it has to ask isOpen first.
   */
  neighbour({ index_x: x, index_y: y }: PlusTenItem, direction: Direction): PlusTenItem | null {
    if (direction === 'left') return this.getLeftGrid(x, y);
    if (direction === 'right') return this.getRightGrid(x, y);
    return direction === 'up' ? this.getUpGrid(x, y) : this.getDownGrid(x, y);
  }

  /** Those on which it can be laid. */
  private partnersOf(cell: PlusTenItem): PlusTenItem[] {
    const next = (Object.keys(ways) as Direction[]).map(direction => this.neighbour(cell, direction));
    // Drops the missing and the closed ones. The sum plays no part here, so the ways shown do not
    // give the answer away.
    return next.filter(other => other?.isOpen) as PlusTenItem[];
  }

  /**
   * Cells take this function out of the game and call it on its own, so it has to work without a
   * this.
   */
  readonly nodeToNodePos = G_Fun.nodeToNodePos;

  // ---- what a finger does

  /** False while another finger holds a cell. */
  take(cell: PlusTenItem): boolean {
    if (this.held) return false;
    // A refused copy may still be on its way back. It is put in order now, because the same copy
    // is about to be lifted again.
    this.settle?.();
    this.held = cell;
    showWays(
      this.reach,
      cell.node,
      this.partnersOf(cell).map(({ node }) => node),
    );
    return true;
  }

  /**
   * Has to be called at the end of every touch that took a cell, or no other cell could ever be
   * taken.
   */
  release(): void {
    this.held = null;
    this.reach.clear();
  }

  compoundSuccess(dragged: PlusTenItem, target: PlusTenItem): void {
    this.hand.active = false;
    this.moveItem.node.active = false;
    this.effectAnim.node.active = true;
    this.nodeToNodePos(this.effectAnim.node, target.node);
    this.effectAnim.play('bombAnim');
    // Both are cleared before openAround runs. That opens whatever is left within one step, and
    // would otherwise bring the target back.
    dragged.changeState(CellState.cleared);
    target.changeState(CellState.cleared);
    this.openAround(target);
    this.countLeft();
    // After the first pair 54 of 56 are left, which makes 1 and plays note1. The sixth pair plays
    // note6, and the seventh starts again at note1.
    const pairs = (COLUMNS * ROWS - this.uncleared.length) / 2;
    hear(`note${((pairs - 1) % NOTES) + 1}`);
  }

  /**
   * The block of three by three around a cell, diagonals included and cleared cells left out. The
   * cell itself belongs to it as long as it is not cleared; at the edge the block is simply
   * smaller.
   */
  private around({ index_x: x, index_y: y }: PlusTenItem): PlusTenItem[] {
    return this.uncleared.filter(cell => Math.abs(cell.index_x - x) <= 1 && Math.abs(cell.index_y - y) <= 1);
  }

  /** Whoever wants to know which lids will come off sees it while the bun is still in hand. */
  rattleAround(target: PlusTenItem): void {
    for (const cell of this.around(target)) if (cell.state === CellState.closed) void giveWay(cell.green);
  }

  private openAround(target: PlusTenItem): void {
    for (const cell of this.around(target)) {
      // Asked before changeState, which overwrites the old state; buns that were already open do
      // not swell again.
      if (cell.state === CellState.closed) popOpen(cell.white);
      cell.changeState(CellState.open);
    }
  }

  private countLeft(): void {
    this.left.text = `还剩 ${this.uncleared.length} 笼`;
  }

  private afterMerge(): void {
    this.effectAnim.node.active = false;
    if (this.uncleared.length) return void this.checkFail();
    this.touchMask.active = true;
    this.cat.play('xing');
    hear('meow');
    this.showWon(this.panel('win'));
  }

  /**
   * With showsError the copy was laid on the target and the sum was wrong: both turn cross and the
   * sum is shown. Without it the finger let go too early, and the copy just slides home.
   */
  compoundFail(dragged: PlusTenItem, target: PlusTenItem, showsError = true): void {
    const { moveItem, erroNode } = this;
    if (showsError) {
      hear('errorClick');
      target.changeState(CellState.wrong);
      moveItem.changeState(CellState.wrong);
      erroNode.setPosition((dragged.node.x + target.node.x) / 2, (dragged.node.y + target.node.y) / 2);
      erroNode.active = true;
      this.explain(`${dragged.num}+${target.num}=${dragged.num + target.num}`, erroNode.position);
    }
    // The copy takes over the cell's position as it is, so the parents of both need the same
    // origin and scale.
    const slide = tween(moveItem.node).to(BACK_SECONDS, dragged.node.position);
    // Runs once, either at the end of the slide or early from take. It forgets itself first and
    // stops the slide; a slide left running would call it again and hide the copy under the next
    // finger.
    this.settle = () => {
      this.settle = null;
      stopTweens(moveItem.node);
      moveItem.node.active = false;
      dragged.green.active = true;
      target.changeState(CellState.open);
      erroNode.active = false;
      this.checkFail();
    };
    slide.call(this.settle).start();
  }

  /** Long enough to be read, above the place. */
  private explain(text: string, { x, y }: Point): void {
    const { node } = this.why;
    this.why.text = text;
    node.active = true;
    // An earlier message may still be fading, and its last step would switch off the new one.
    stopTweens(node);
    tween(node)
      .set({ x, y: y + 40, scale: 0.5, opacity: 255 })
      .to(0.2, { y: y + 80, scale: 1 }, { easing: 'backOut' })
      .delay(0.8)
      .to(0.3, { opacity: 0 })
      .set({ active: false })
      .start();
  }

  // ---- the end

  checkFail(): boolean {
    // Just the nearest cell in each direction counts, as in a real move. Two that make ten with a
    // closed basket between them are no pair yet.
    const fits = (cell: PlusTenItem) => this.partnersOf(cell).some(other => cell.makesTenWith(other));
    if (this.cells.some(cell => cell.isOpen && fits(cell))) return false;
    this.touchMask.active = true;
    // Borrows the text of the counter, so countLeft must have run since the last change to the
    // grid.
    this.panel('lose').child('says')!.getComponent(Label)!.text = `${this.left.text}，凑不出10了`;
    this.showLost(this.panel('lose'));
    return true;
  }

  /**
   * Only the states go back, as the numbers never change. The cells come first, so that hideAll
   * counts 56 again.
   */
  reStart(): void {
    for (const cell of this.cells) cell.changeState(defaultNumState[cell.index_y]![cell.index_x]!);
    this.hideAll();
  }
}
register({ PlusTenGame });

/** The lid is off, and the bun swells. */
function popOpen(bun: Node): void {
  // Two tweens on one bun would pull its scale both ways.
  stopTweens(bun);
  tween(bun).set({ scale: 0.6 }).to(0.3, { scale: 1 }, { easing: 'backOut' }).start();
}
