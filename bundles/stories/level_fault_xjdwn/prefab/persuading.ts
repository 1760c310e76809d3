/**
 * Found clues become arguments: the player puts four of them into the cells of the panel `uiNode`, and confirms. The turn
 * answers with their numbers.
 */
import { type Node, type Point, Sprite, type SpriteFrame } from '#engine';
import { nearest } from '#game/input/nearest';
import { ChoicePanel, nodeOf, type ToldLevel, type Turn, touch } from '#kit';

export class Persuading implements Turn<number[], ToldLevel> {
  /** What lies in which cell. */
  private readonly chosen = new Map<Node, Node>();
  private level!: ToldLevel;

  constructor(private readonly onChange: (clues: number[]) => void) {}

  private get cells(): Node[] {
    return nodeOf(this.level.node, 'uiGridRoot').children;
  }

  private get panel(): ChoicePanel {
    return nodeOf(this.level.node, 'uiNode').getComponent(ChoicePanel)!;
  }

  private get clues(): number[] {
    return [...this.chosen.values()].map(piece => Number(piece.name));
  }

  begin(level: ToldLevel, done: (clues: number[]) => void): void {
    this.level = level;
    level.resetMap(level.node_fault_bg);
    for (const cell of this.cells) this.showIn(cell, null);
    this.show(true);
    void this.panel.ask().then(() => done(this.clues));
    this.update();
  }

  close(): void {
    this.panel.hide();
    this.show(false);
  }

  private show(on: boolean): void {
    nodeOf(this.level.node, 'pieces').active = on;
  }

  drop(piece: Node): boolean {
    const touched = this.cells.filter(cell => touch(piece, cell));
    const cell = nearest(touched, piece.worldPosition());
    if (cell) this.put(piece, cell);
    return !!cell;
  }

  /** Whoever only taps a clue means it, too. */
  add(piece: Node): void {
    const free = this.cells.find(cell => !this.chosen.has(cell));
    if (free) this.put(piece, free);
  }

  /** A clue in a cell goes back. */
  tap(point: Point): boolean {
    const cell = this.cells.find(cell => this.level.isHit(cell, point));
    if (cell) this.empty(cell);
    if (cell) this.update();
    return !!cell;
  }

  miss(point: Point): void {
    this.level.showMiss(point);
  }

  private put(piece: Node, cell: Node): void {
    this.empty(cell);
    this.chosen.set(cell, piece);
    this.slotOf(piece).active = false;
    this.showIn(cell, piece.getComponent(Sprite)!.frame);
    void this.level.playEffect('fang');
    this.update();
  }

  private empty(cell: Node): void {
    const piece = this.chosen.get(cell);
    if (!piece) return;
    this.chosen.delete(cell);
    this.slotOf(piece).active = true;
    this.showIn(cell, null);
  }

  private showIn(cell: Node, picture: SpriteFrame | null): void {
    cell.child('sp')!.getComponent(Sprite)!.frame = picture;
  }

  private slotOf(piece: Node): Node {
    return nodeOf(this.level.node, 'clues').child(piece.name)!;
  }

  private update(): void {
    const isFull = this.chosen.size === this.cells.length;
    this.panel.write({ question: QUESTION, answers: [isFull ? '就这样劝她' : '算了，随她吧'] });
    this.onChange(this.clues);
  }
}

export const QUESTION = '拖四条线索劝劝她，四条要说同一个道理';
