/** The level is passed: out of a box come four cards, and the player picks the next level. */
import { G, viewName } from '#core';
import { type Node, register, type Skeleton } from '#engine';
import { levelScreen, passCount } from '#game';
import { dealLevels } from '../selection/card-screen.ts';
import { LevelCards } from '../selection/level-cards.ts';
import { ResultScreen } from './result-screen.ts';
import { reportPass } from './win-screen.ts';

/** When the box is open. */
const CARDS_COME = 1.2;

export class levelWin3 extends ResultScreen {
  node_shuffle!: Node;
  sk_gift_box!: Skeleton;
  btn_change!: Node;

  protected readonly outcome = 'win';

  private get cards(): LevelCards {
    return this.node_shuffle.getComponent(LevelCards)!;
  }

  override init(): void {
    super.init();
    void G.audio.playEffect('win', 'game');
    reportPass(passCount());
    this.node_shuffle.active = false;
    this.sk_gift_box.node.active = false;
    this.btn_change.active = true;
    this.cards.show(dealLevels(true));
  }

  protected levelOfPlayer(passed: number): number {
    return passed;
  }

  protected override async enter(): Promise<void> {
    this.openBox();
    this.scheduleOnce(this.spreadCards, CARDS_COME);
    await super.enter();
  }

  override onHide(): void {
    this.unscheduleAll();
  }

  private openBox(): void {
    const { sk_gift_box } = this;
    sk_gift_box.node.active = true;
    void G.audio.playEffect('盲盒开启', 'game');
    sk_gift_box.play('open', false).on('complete', () => {
      sk_gift_box.node.active = false;
    });
  }

  private async spreadCards(): Promise<void> {
    this.node_shuffle.active = true;
    await this.cards.spread();
    this.spring(this.node_down);
  }

  /** The buttons wait for the cards. */
  protected override lateNodes(): Node[] {
    return [];
  }

  async click_btn_change(): Promise<void> {
    await this.playVideo('888-看视频换关卡', { name: '替换关卡', reportName: 'rvWinChangeLevel' });
    this.btn_change.active = false;
    await this.cards.change(dealLevels(false));
    this.btn_change.active = true;
  }

  override click_btn_close(): void {
    this.hideView();
    levelScreen().closeLevelGame(viewName.levelTypeSelect);
  }
}
register({ levelWin3 });
