/**
 * Water sort: a tap lifts a tube, a tap on another one pours what lies on top into it. The puzzle is solved when every tube
 * is empty or full of one colour. Level number, buttons and their stock belong to the level screen.
 */
import { G, GameData } from '#core';
import { Animation, Node, Prefab, RichText, ref, refs, register } from '#engine';
import { levelBase, levelScreen } from '#game';
import { dealLayout, readLayout } from '../rules/layout.ts';
import { FULL, isWon, type Units } from '../rules/pouring.ts';
import { usefulMoves } from '../rules/solve.ts';
import type { Tint } from '../water/liquid.ts';
import { tube } from '../water/tube.ts';
import { arrange } from './arrange.ts';
import { EventCode } from './event-code.ts';
import { type Unit, vessel } from './vessel.ts';

const BUNDLE = 'level_watersort';
/** With one more, the first row is full. */
const MOST_IN_FIRST_ROW = 4;
/** So many puzzles have the same wall behind them. */
const ON_ONE_WALL = 10;
const FINGER_BELOW = 200;
/** The tubes cheer one after the other. */
const CHEER = 0.06;

interface Move {
  source: vessel;
  target: vessel;
  units: readonly Unit[];
}

export class level_watersort extends levelBase {
  walls = ref(Node);
  room = ref(Node);
  contents = ref(Node);
  /** What is seen of the tubes, the nearest last. */
  glasses = ref(Node);
  rows = refs(Node);
  starSp = ref(Animation);
  guideMask = ref(Node);
  guideFinger = ref(Node);
  tipLabel = ref(RichText);

  gameOver = false;

  /** Row by row. */
  private vessels: vessel[][] = [];
  private lifted: vessel | null = null;
  /** Accepted pours, the last one last. */
  private moves: Move[] = [];
  /** They wait for still water. */
  private waiting: (() => void)[] = [];
  private isStuck = false;
  private tubes = 0;
  private hasNewTube = false;
  private guideStep = 0;
  private tubePrefab: Prefab | null = null;

  override init(): void {
    G.event.on(EventCode.SELECT_VESSEL, this.selectHandle, this);
    G.event.on(EventCode.POUR_FINISH, this.finishHandle, this);
    G.event.on(EventCode.SAME_FINISH, this.sameFinishHandler, this);
    this.showWall();
    void this.build();
  }

  /** None for the first puzzles, and after the last one. */
  private showWall(): void {
    const { children } = this.walls;
    const turn = Math.floor((GameData.curLevelIndex - 1) / ON_ONE_WALL) % (children.length + 1);
    if (turn) children[turn - 1]!.active = true;
  }

  override onHide(): void {
    super.onHide();
    G.event.off(EventCode.SELECT_VESSEL, this.selectHandle, this);
    G.event.off(EventCode.POUR_FINISH, this.finishHandle, this);
    G.event.off(EventCode.SAME_FINISH, this.sameFinishHandler, this);
  }

  // ---- the tubes

  private async build(): Promise<void> {
    this.tubePrefab = await this.whileOpen(G.res.load('prefab/vessel', Prefab, BUNDLE));
    if (!this.tubePrefab) return;
    const { colors = [], level = [] } = G.configData.get('waterLevel');
    const tints = colors.map(({ Colors }) => new Float32Array(Colors.map(part => part / 255)));
    const row = level[GameData.curLevelIndex - 1];
    const layout = row ? readLayout(row.Configuration) : dealLayout();
    this.vessels = layout.map((row, index) => row.map(units => this.createSingle(index, units, tints)));
    this.arrange();
    this.room.on('size', this.arrange, this);
    this.checkGuide();
  }

  private createSingle(row: number, units: Units = [], tints: Tint[] = []): vessel {
    this.tubes += 1;
    const node = this.rows[row]!.addChild(this.tubePrefab!.instantiate(), 0, `tube${this.tubes}`);
    const made = node.getComponent(vessel)!;
    made.init(units.map(colour => ({ colour, tint: tints[colour - 1]! })));
    this.glasses.addChild(made.look);
    return made;
  }

  private get all(): vessel[] {
    return this.vessels.flat();
  }

  private arrange(): void {
    const lengths = this.vessels.map(({ length }) => length);
    const { scale, width, rows } = arrange(lengths, this.room.size, this.hasNewTube ? 0 : 1);
    this.contents.scale = scale;
    for (const [index, row] of this.rows.entries()) {
      row.active = index < rows.length;
      if (!row.active) continue;
      const { y, tubes } = rows[index]!;
      row.y = y;
      row.child('shelf')!.width = width;
      for (const [place, x] of tubes.entries()) {
        const standing = this.vessels[index]![place]!;
        standing.node.setPosition(x, tube.height / 2);
        standing.settle({ x, y: y + tube.height });
      }
    }
  }

  /** One of them pours, or is being filled. */
  private isMove(): boolean {
    return this.all.some(({ isMove, isAdd }) => isMove || isAdd);
  }

  // ---- pouring

  /** Into a tube that is being filled more can be poured, but it cannot be lifted. */
  private selectHandle(tapped: vessel): void {
    if (this.gameOver) return;
    if (this.lifted) this.useLifted(this.lifted, tapped);
    else if (tapped.cData.length && !tapped.isAdd) this.liftUp(tapped);
  }

  private liftUp(tapped: vessel): void {
    this.clink();
    this.lifted = tapped;
    tapped.lift(true);
    this.checkGuide();
  }

  private useLifted(lifted: vessel, tapped: vessel): void {
    const refusal = tapped === lifted ? '' : refusalOf(lifted, tapped);
    if (tapped !== lifted && !refusal) return this.pour(lifted, tapped);
    this.putDown();
    if (!refusal) return this.clink();
    void G.audio.playEffect('errorClick', 'game');
    this.tip(refusal);
  }

  private putDown(): void {
    this.lifted?.lift(false);
    this.lifted = null;
  }

  private clink(): void {
    void this.playEffect('clink');
  }

  private pour(source: vessel, target: vessel): void {
    this.lifted = null;
    this.checkGuide();
    this.moves.push({ source, target, units: source.lessen(target) });
    // No later pour can undo that.
    if (isWon(this.all.map(({ coming }) => coming))) this.keepWin();
  }

  /** The buttons want still water; they need not wait long for it. */
  private hurry(): void {
    for (const one of this.all) one.hurry();
  }

  private finishHandle(): void {
    if (this.gameOver) return;
    if (isWon(this.all.map(({ colours }) => colours))) this.win();
    if (this.isMove()) return;
    for (const goOn of this.waiting.splice(0)) goOn();
    // An undo that has waited comes first.
    this.scheduleOnce(() => this.checkStuck());
  }

  /** Nobody is left to look for a pour that is not there. */
  private checkStuck(): void {
    if (this.isMove()) return;
    const wasStuck = this.isStuck;
    this.isStuck = !this.gameOver && !usefulMoves(this.all.map(({ colours }) => colours)).length;
    levelScreen().showStuck(this.isStuck);
    if (this.isStuck && !wasStuck) this.tip(this.hasNewTube ? '倒不动啦，后退几步吧' : '倒不动啦，后退或加管试试');
  }

  private win(): void {
    this.gameOver = true;
    for (const [index, full] of this.all.filter(({ cData }) => cData.length).entries()) {
      this.scheduleOnce(() => full.hop(), index * CHEER);
    }
    this.gameWin();
  }

  private sameFinishHandler(full: vessel): void {
    const { starSp } = this;
    starSp.node.position = starSp.node.parent!.toLocal(full.look.worldPosition());
    starSp.node.active = true;
    starSp.play('animation');
    full.hop();
    void G.audio.playEffect('correctClick', 'game');
  }

  // ---- buttons of the level screen

  override async comeToRest(): Promise<void> {
    if (!this.isMove()) return;
    this.hurry();
    await new Promise<void>(resolve => this.waiting.push(resolve));
  }

  override clickRecall(): boolean {
    if (this.isMove()) {
      this.hurry();
      return false;
    }
    const move = this.moves.pop();
    if (!move) return false;
    move.target.giveBack(move.units, move.source);
    this.starSp.node.active = false;
    if (!this.lifted?.cData.length) this.putDown();
    this.tip('后退一步');
    this.checkStuck();
    return true;
  }

  /** A tube that was added stays. */
  override clickReset(): void {
    if (this.isMove()) return this.hurry();
    for (const one of this.all) one.reset();
    this.starSp.node.active = false;
    this.putDown();
    this.moves = [];
    this.tip('已重置关卡');
    this.checkStuck();
  }

  override clickAdd(): boolean {
    if (this.isMove()) {
      this.hurry();
      return false;
    }
    const [first] = this.vessels;
    if (!first || first.length > MOST_IN_FIRST_ROW || this.hasNewTube) return false;
    this.hasNewTube = true;
    first.unshift(this.createSingle(0));
    this.arrange();
    this.tip('增加一根试管');
    this.checkStuck();
    return true;
  }

  // ---- the first two levels show how

  private checkGuide(): void {
    const level = GameData.curLevelIndex;
    this.tipLabel.node.active = level <= 2;
    if (level === 1) this.pointAtNext();
    else if (level === 2) {
      this.tipLabel.text =
        '<color=#444444>只有</color><color=#df6f6f>相同颜色</color><color=#444444>的液体<br/>才可以互相倒入瓶子</color>';
    }
  }

  private pointAtNext(): void {
    const { guideMask, guideFinger } = this;
    this.tipLabel.text = '<color=#444444>点击进行倾倒液体</color>';
    const next = this.all[Math.min(this.guideStep, 1)]!;
    guideMask.position = guideMask.parent!.toLocal(next.node.worldPosition());
    guideFinger.setPosition(guideMask.x, guideMask.y - FINGER_BELOW);
    this.guideStep += 1;
    const isShown = this.guideStep <= 2;
    guideMask.active = isShown;
    guideFinger.active = isShown;
  }
}
register({ level_watersort });

/** What has not landed yet does not count. */
function refusalOf(source: vessel, target: vessel): string {
  const top = target.colours.at(-1);
  if (target.cData.length === FULL) return '试管已经满了';
  return top !== undefined && top !== source.colours.at(-1) ? '相同颜色才能倒入' : '';
}
