/** Three skewers: whatever lies on top in one kind can be put onto an empty one, or onto its own kind. */
import { log } from '#core';
import { cloneNode, Node, ref, register, stopTweens, tween } from '#engine';
import { giveWay } from '#game';
import { GamePage } from '../shared/game-page.ts';
import { hear } from '../shared/hear.ts';
import { bbq_puzzle_item } from './bbq-puzzle-item.ts';
import { columns, Dir, gameData, startKinds } from './game-data.ts';

const LOWEST = -145;
const STEP = 80;
/** From one skewer to the next. */
const APART = 180;
const LIFT = { height: 130, seconds: 0.3 };
const DROP = { over: 200, onto: 100, seconds: 0.3 };

export class bbq_puzzle extends GamePage {
  leftParent = ref(Node);
  centerParent = ref(Node);
  rightParent = ref(Node);
  /** Copied for each piece. */
  itemPrefab = ref(Node);
  /** Carries what is lifted. */
  clickPrent = ref(Node);
  leftClick = ref(Node);
  centerClick = ref(Node);
  rightClick = ref(Node);
  hand = ref(Node);

  private readonly data = new gameData();
  /** The uppermost first. */
  private lifted: bbq_puzzle_item[] = [];
  private isDropping = false;

  override start(): void {
    this.instantiateItem();
    this.leftClick.on('touchend', this.onLeftClick, this);
    this.centerClick.on('touchend', this.onCenterClick, this);
    this.rightClick.on('touchend', this.onRighClick, this);
    this.events.on('ITEM_STRAT_MOVE', this.setItemMoveParent, this);
    this.showAreas(false);
  }

  private parentOf(column: Dir): Node {
    return [this.leftParent, this.centerParent, this.rightParent][column]!;
  }

  private showAreas(areShown: boolean): void {
    for (const area of [this.leftClick, this.centerClick, this.rightClick]) area.active = areShown;
  }

  instantiateItem(): void {
    let id = 0;
    for (const column of [Dir.left, Dir.right, Dir.center]) {
      for (const kind of startKinds[column]) {
        const node = this.parentOf(column).addChild(cloneNode(this.itemPrefab));
        node.active = true;
        const piece = node.getComponent(bbq_puzzle_item)!;
        piece.init(kind, ++id, column);
        node.setPosition(0, this.heightOn(column));
        this.data.on(column).unshift(piece);
      }
    }
  }

  /** Where the next piece comes to lie. */
  private heightOn(column: Dir): number {
    return LOWEST + STEP * this.data.on(column).length;
  }

  // ---- lifting

  private setItemMoveParent(piece: bbq_puzzle_item): void {
    if (this.isDropping) return;
    if (this.lifted.length) return this.closeMove();
    if (!this.data.checkItemMove(piece)) return void giveWay(piece.node);
    const { clickPrent: holder } = this;
    stopTweens(holder);
    holder.setPosition(0, 0);
    this.lifted = this.data.runFrom(piece);
    for (const { node } of this.lifted) node.moveTo(holder);
    tween(holder).to(LIFT.seconds, { x: 0, y: LIFT.height }).start();
    this.showAreas(true);
    hear('pop');
  }

  /** Everything back to where it came from. */
  closeMove(): void {
    this.itemMove(this.lifted[0]!.Dir);
  }

  // ---- dropping

  onLeftClick(): void {
    this.dropOn(Dir.left);
  }
  onCenterClick(): void {
    this.dropOn(Dir.center);
  }
  onRighClick(): void {
    this.dropOn(Dir.right);
  }

  private dropOn(column: Dir): void {
    const [first] = this.lifted;
    if (!first || this.isDropping) return;
    const [top] = this.data.on(column);
    const fits = !top || (top.Type === first.Type && column !== first.Dir);
    if (fits) void this.playAnim(column);
    else this.closeMove();
  }

  private async playAnim(column: Dir): Promise<void> {
    const { clickPrent: holder } = this;
    this.isDropping = true;
    this.hand.active = false;
    stopTweens(holder);
    const x = (column - this.lifted[0]!.Dir) * APART;
    const isDone = await tween(holder)
      .to(DROP.seconds, { x: 0, y: DROP.over })
      .to(DROP.seconds, { x })
      .to(DROP.seconds, { y: DROP.onto })
      .run();
    if (!isDone) return;
    this.isDropping = false;
    this.itemMove(column);
    if (!this.data.checkGameWin()) return;
    log('游戏胜利');
    hear('win');
  }

  /** The lowest of what is lifted comes first. */
  private itemMove(column: Dir): void {
    const { data, lifted, clickPrent: holder } = this;
    data.on(lifted[0]!.Dir).splice(0, lifted.length);
    for (const piece of [...lifted].reverse()) {
      piece.node.setParent(this.parentOf(column));
      piece.node.setPosition(0, this.heightOn(column));
      piece.Dir = column;
      data.on(column).unshift(piece);
    }
    this.lifted = [];
    stopTweens(holder);
    holder.setPosition(0, 0);
    this.showAreas(false);
    hear('thud');
    log(columns.map(side => data.on(side).map(({ OnlyId }) => OnlyId)));
  }
}
register({ bbq_puzzle });
