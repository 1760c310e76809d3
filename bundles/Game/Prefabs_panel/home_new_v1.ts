/** A home screen that shows the levels itself: a tab for each list, and one for the hidden-object scenes. */
import { Event_key, G, GameData, type LevelRow, property, viewType } from '#core';
import { type Label, List, type Node, register, view } from '#engine';
import { HIDDEN_OBJECTS, NewHomeScreen, staminaBar, unlock } from '#game';
import { levelMgrCell } from '../selection/level-page.ts';
import { levelPages, pageOf } from '../selection/pages.ts';
import type { LockedLevel } from './levelMgr.ts';

/** By tab, from 1. */
const levelTypeArray = [11, 12, 13, HIDDEN_OBJECTS];

const LOW_WINDOW = 1334;

export class home_new_v1 extends NewHomeScreen {
  override viewType = viewType.mbelow;
  /** Pages bind their own nodes. */
  override skipHeadArr = ['cell'];

  lab_tip!: Label;

  private pages: LevelRow[][] = [];

  private get list(): List {
    return this.node.find('page_view')!.getComponent(List)!;
  }

  override init(): void {
    G.event.on(Event_key.unlock_level, this.unlockLevelEvent, this);
    G.event.on(Event_key.unlcok_all_level, this.unlcokAllLevelEvent, this);
    super.init();
    // Forced, because curLevelType may already be the first tab's type from an earlier visit;
    // without force the method would return before filling the list.
    this.selectLevelType(1, this.playGet(property.curr_level), true);
    staminaBar()?.show();
    // A visible height of 1334 or less shrinks the list to 0.85; from 1335 on it keeps its full
    // size.
    this.list.node.scale = view.visibleHeight <= LOW_WINDOW ? 0.85 : 1;
  }

  override onHide(): void {
    super.onHide();
    // Takes the same function and target as the on() calls in init(), so each listener added there
    // needs its counterpart here.
    G.event.off(Event_key.unlock_level, this.unlockLevelEvent, this);
    G.event.off(Event_key.unlcok_all_level, this.unlcokAllLevelEvent, this);
  }

  // ---- tabs

  selectLevelType(tab: number, focusLevel = -1, force = false): void {
    // Tabs count from 1 and the array from 0. The marks are set before the early return below, so
    // they follow the press even when the list stays as it is.
    for (const index of levelTypeArray.keys()) {
      this.getNode(`btn_levelType${index + 1}`)!.children[0]!.active = index + 1 === tab;
    }
    const type = levelTypeArray[tab - 1]!;
    if (type === GameData.curLevelType && !force) return;
    // Leaves before curLevelType is changed, so the type of the last level list is kept.
    if (type === HIDDEN_OBJECTS) return this.enterHiddenObjects();
    GameData.curLevelType = type;
    // The order matters: renderPage() reads pages, so they are replaced before the list learns its
    // new length, and the page label is written after the jump because it shows the current page.
    this.pages = levelPages();
    this.list.numItems = this.pages.length;
    this.list.skipPage(pageOf(this.pages, focusLevel));
    this.pageChangEvent();
  }

  click_btn_levelType1(): void {
    this.selectLevelType(1);
  }
  click_btn_levelType2(): void {
    this.selectLevelType(2);
  }
  click_btn_levelType3(): void {
    this.selectLevelType(3);
  }
  click_btn_levelType4(): void {
    this.selectLevelType(4);
  }

  // ---- pages

  /** Called by the list when a page was turned. */
  pageChangEvent(): void {
    this.lab_tip.text = `${this.list.curPageNum + 1}/${this.pages.length}`;
  }

  /** Called by the list for each page that comes into sight. */
  renderPage(node: Node, page: number): void {
    node.getComponent(levelMgrCell)!.setData(page, this.pages[page]!);
  }

  private unlockLevelEvent({ idx, data }: LockedLevel): void {
    this.tip('解锁成功');
    // Unlocked before the redraw, so that the pages are drawn with the new state.
    unlock(data[idx]!.id);
    this.list.updateAll();
  }

  private unlcokAllLevelEvent(): void {
    this.list.updateAll();
  }
}
register({ home_new_v1 });
