/** The wind has torn the programme of a shadow theatre. Each title that is whole again is played. */
import { Animation, Node, type Point, type Rect, ref, register, type Skeleton } from '#engine';
import { type Beat, closingSeconds, levelBase, NodeDragComNew } from '#kit';
import { lines } from '../lines.ts';
import { dragItemCfg, levelCfg, offsetOf, rigthCfg, type Title, titles } from '../programme.ts';
import { TitleCell } from './cell.ts';

const LETTER_SECONDS = 0.2;
/** So far above the finger a piece is carried, which would else hide the cells below it. */
const LIFT = 90;

const lettersIn = (table: string[]): string[] => table.flatMap(row => row.split(','));

export class level_ptdsj extends levelBase {
  node_fault_bg!: Node;
  /** Its children are the cells, row by row. */
  node_item_root!: Node;
  /** Its children are the slots of the pieces, in the order of `dragItemCfg`. */
  node_dragRoot!: Node;
  topLayer = ref(Node);
  /** Has a picture for each title, under its name. */
  plays = ref(Node);
  cloth = ref(Node);
  finale = ref(Animation);
  sk_master!: Skeleton;
  sk_child!: Skeleton;
  /** Asleep under the stage. */
  sk_cat!: Skeleton;

  private readonly beFindMap = new Set<string>();

  // ---- the start

  override initOne(): void {
    super.initOne();
    const [right, printed] = [lettersIn(rigthCfg), lettersIn(levelCfg)];
    for (const [index, cell] of this.cells.entries()) {
      cell.rightStr = right[index]!;
      if (printed[index]) cell.fill();
    }
    for (const piece of this.pieces) piece.init(() => true, this);
  }

  override init(): void {
    const map = this.initMap(this.node_fault_bg);
    map.banMove(true);
    map.banScale(true);
    for (const piece of this.pieces) piece.reset();
    this.speak(lines.kaitou);
  }

  private get cells(): TitleCell[] {
    return this.node_item_root.getComponentsInChildren(TitleCell);
  }

  private get blanks(): TitleCell[] {
    return this.cells.filter(({ isBlank }) => isBlank);
  }

  private get pieces(): NodeDragComNew[] {
    return this.node_dragRoot.getComponentsInChildren(NodeDragComNew);
  }

  // ---- a piece on its way

  /** Beside the programme there is nothing to miss. */
  override errClick(): void {}

  dragCallFunc(piece: Node): void {
    // In its slot it is smaller; over the programme it is as large as the cells.
    this.topLayer.scale = this.node_fault_bg.scale;
    this.lift(piece, LIFT);
    this.choose(piece.child('letters')!.children.map(letter => letter.worldPosition()));
  }

  private lift(piece: Node, height: number): void {
    piece.child('letters')!.y = height;
  }

  private choose(points: Point[]): void {
    for (const cell of this.blanks) cell.choose(points.some(point => cell.isUnder(point)));
  }

  /** The first letter tells where a piece belongs: no other blank cell has the same. */
  dragEndCallFunc(piece: Node): void {
    const { letters, places } = dragItemCfg[Number(piece.name)]!;
    const place = piece.child('letters')!.children[0]!.worldPosition();
    const cell = this.blanks.find(blank => blank.isUnder(place));
    this.choose([]);
    this.lift(piece, 0);
    if (cell?.rightStr === letters[0]) this.put(piece, cell, places);
    else if (cell) this.showMiss(place);
  }

  private put(piece: Node, { row, col }: TitleCell, places: string[]): void {
    for (const place of places) {
      const [down, right] = offsetOf(place);
      this.cells.find(cell => cell.row === row + down && cell.col === col + right)!.fill();
    }
    piece.active = false;
    const complete = titles.filter(title => !this.beFindMap.has(title.text) && this.isComplete(title));
    for (const { text } of complete) this.beFindMap.add(text);
    if (complete.length) this.playAll(complete);
  }

  private cellsOf({ text, row, column }: Title): TitleCell[] {
    return this.cells.filter(cell => cell.row === row && cell.col >= column && cell.col < column + text.length);
  }

  private isComplete(title: Title): boolean {
    return this.cellsOf(title).every(({ isBlank }) => !isBlank);
  }

  // ---- the plays

  private playAll(complete: Title[]): void {
    const isLast = this.beFindMap.size === titles.length;
    if (isLast) this.keepWin();
    this.beat(async beat => {
      for (const title of complete) await this.play(beat, title);
      if (isLast) this.close();
    });
  }

  private async play(beat: Beat, title: Title): Promise<void> {
    for (const play of this.plays.children) play.active = play.name === title.text;
    this.hush();
    this.sk_child.play('guzhang');
    for (const cell of this.cellsOf(title)) {
      cell.lightUp(title.colour);
      await beat.wait(LETTER_SECONDS);
    }
    this.sk_master.play('chang');
    await beat.hear(title.text);
    for (const figure of [this.sk_master, this.sk_child]) figure.play('daiji');
  }

  private close(): void {
    this.ending(async end => {
      this.plays.active = false;
      this.sk_cat.node.active = false;
      void end.play(this.finale, 'finale');
      await end.say(lines.laohu);
      void end.sound('miao');
      this.speak(lines.mao);
      this.gameWin(closingSeconds);
    });
  }

  /** Nobody talks before the shadow that comes last. */
  protected override keepFree(): Rect[] {
    return this.plays.active ? super.keepFree() : [...super.keepFree(), this.cloth.worldBox()];
  }

  // ---- help on the way

  override isFound(id: number): boolean {
    return this.beFindMap.has(titles[id - 1]!.text);
  }

  override nextAnswer(): string {
    const next = titles.find(({ text }) => !this.beFindMap.has(text));
    return next ? `第${next.row + 1}行\n\n${next.text}` : '';
  }
}
register({ level_ptdsj });
