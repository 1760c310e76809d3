/** The levels of a mode, six on a page. */
import { Event_key, G, GameData, homeScreen, type LevelRow, property, UIView, viewType } from '#core';
import { type Label, List, type Node, register } from '#engine';
import { pulse, rest } from '#game';
import { GameLogic } from '#services';
import { staminaBar } from '../stamina/vit.ts';
import { levelMgrCell } from './level-page.ts';
import { levelPages, pageOf, pageReached } from './pages.ts';
import { Unlocks } from './unlocks.ts';

const TURN_SECONDS = 0.3;

/** Whoever comes from one of these starts at the first page, and not where the last level was. */
const entrances = ['home', 'home_new_v1', 'home_new_v2', 'levelTypeSelect'];

export class levelMgr extends UIView<{ lastView?: string | null }> {
  override viewType = viewType.mbelow;
  /** Pages bind their own nodes. */
  override skipHeadArr = ['cell'];

  node_list!: Node;
  lab_tip!: Label;
  btn_last!: Node;
  btn_next!: Node;

  private pages: LevelRow[][] = [];
  private readonly unlocks = new Unlocks(() => this.list);

  private get list(): List {
    return this.node_list.getComponent(List)!;
  }

  override init(): void {
    GameLogic.stopInsert();
    G.viewMsg.setPlayEffect(true);
    staminaBar()?.hide();
    this.pages = levelPages();
    this.list.numItems = this.pages.length;
    this.list.skipPage(this.firstPage());
    this.updatePageNum();
    G.event.emit(Event_key.close_login);
    this.unlocks.follow();
    G.viewMsg.levelCtrl.preloadSoonEnterLevel(GameData.curLevelType);
  }

  override onHide(): void {
    this.unlocks.leave();
  }

  // ---- pages

  private firstPage(): number {
    return entrances.includes(this.data.lastView ?? '') ? 0 : this.lastPlayed;
  }

  private get lastPlayed(): number {
    return pageOf(this.pages, this.playGet(property.curr_level));
  }

  /** Called by the list for each page that comes into sight. */
  renderPage(node: Node, page: number): void {
    node.getComponent(levelMgrCell)!.setData(page, this.pages[page]!);
  }

  /** Called by the list when a page was turned. */
  updatePageNum(): void {
    const page = this.list.curPageNum;
    this.lab_tip.text = `${page + 1}/${this.pages.length}`;
    this.lab_tip.node.active = this.pages.length > 1;
    this.btn_last.active = page > 0;
    this.btn_next.active = page < this.pages.length - 1;
    this.pointOn(page);
  }

  /** The arrow beats while the player's way goes on behind it. */
  private pointOn(page: number): void {
    if (Math.max(pageReached(this.pages), this.lastPlayed) > page) pulse(this.btn_next);
    else rest(this.btn_next);
  }

  click_btn_last(): void {
    this.list.skipPage(this.list.curPageNum - 1, TURN_SECONDS);
  }
  click_btn_next(): void {
    this.list.skipPage(this.list.curPageNum + 1, TURN_SECONDS);
  }

  override click_btn_close(): void {
    this.hideView(undefined, this.data.lastView || homeScreen());
  }
}
register({ levelMgr });
