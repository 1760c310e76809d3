/** What the screens at the end of a level have in common: the level's number, the way back, and how they come up. */
import { G_Playinfo, GameData, UIView, viewType } from '#core';
import { type Label, type Node, type Skeleton, tween } from '#engine';
import { levelScreen, picksFromCards, popIn, selectionScreen } from '#game';
import { staminaBar } from '../stamina/vit.ts';
import type { Outcome } from './ranking.ts';

const FADE_SECONDS = 0.3;

/** What the spectators do: the first once, and then the second for as long as the player looks on. */
const acts: Record<Outcome, [string, string]> = { win: ['01', '01_after'], loss: ['02', '02_after'] };

export abstract class ResultScreen<Data extends object = object> extends UIView<Data> {
  override viewType = viewType.middle;

  /** All but the dark behind it. */
  node_board!: Node;
  sk_ani!: Skeleton;
  sk_friend!: Skeleton;
  lab_lv!: Label;
  /** The buttons. */
  node_down!: Node;

  protected abstract readonly outcome: Outcome;

  override init(): void {
    staminaBar()?.hide();
    this.node_down.active = false;
    this.lab_lv.text = this.levelNumber();
    this.lab_lv.node.opacity = 0;
  }

  /** Who picks from cards is told which level of the mode this was for him, whatever its place in the list. */
  private levelNumber(): string {
    const { curLevelType, curLevelIndex } = GameData;
    if (!picksFromCards()) return `第  ${curLevelIndex}  关`;
    return `第${this.levelOfPlayer(G_Playinfo.passLevelCount(curLevelType))}关`;
  }

  protected abstract levelOfPlayer(passed: number): number;

  override viewAniEnd(opening: boolean): void {
    if (opening) void this.enter();
  }

  protected async enter(): Promise<void> {
    void popIn(this.node_board);
    const [first, after] = acts[this.outcome];
    for (const figure of [this.sk_ani, this.sk_friend]) {
      figure.play(first, false).on('complete', () => figure.play(after));
    }
    const isHere = await tween(this.lab_lv.node).to(FADE_SECONDS, { opacity: 255 }).run();
    if (isHere) for (const node of this.lateNodes()) this.spring(node);
  }

  /** What springs up once the level's number can be read. */
  protected lateNodes(): Node[] {
    return [this.node_down];
  }

  protected spring(node: Node): void {
    node.active = true;
    void popIn(node);
  }

  override click_btn_close(): void {
    this.hideView();
    levelScreen().closeLevelGame(selectionScreen());
  }
}
