/** A home screen that shows the levels itself: a tab for each list, and one for the hidden-object scenes. */
import { GameData, type LevelRow, property, viewType } from '#core';
import { type Label, List, type Node, register, view } from '#engine';
import { startHiddenObjects } from '../hidden/start.ts';
import { levelMgrCell } from '../selection/level-page.ts';
import { levelPages, pageOf } from '../selection/pages.ts';
import { Unlocks } from '../selection/unlocks.ts';
import { staminaBar } from '../stamina/vit.ts';
import { HIDDEN_OBJECTS, NewHomeScreen } from './new-home-screen.ts';

/** By tab, from 1. */
const levelTypeArray = [11, 12, 13, HIDDEN_OBJECTS];

const LOW_WINDOW = 1334;

export class home_new_v1 extends NewHomeScreen {
  override viewType = viewType.mbelow;
  /** Pages bind their own nodes. */
  override skipHeadArr = ['cell'];

  lab_tip!: Label;

  private pages: LevelRow[][] = [];
  private readonly unlocks = new Unlocks(() => this.list);

  private get list(): List {
    return this.node.find('page_view')!.getComponent(List)!;
  }

  override initOne(): void {
    super.initOne();
    startHiddenObjects();
  }

  override init(): void {
    this.unlocks.follow();
    super.init();
    this.selectLevelType(1, this.playGet(property.curr_level), true);
    staminaBar()?.show();
    this.list.node.scale = view.visibleHeight - view.safeArea.top <= LOW_WINDOW ? 0.85 : 1;
  }

  override onHide(): void {
    super.onHide();
    this.unlocks.leave();
  }

  // ---- tabs

  selectLevelType(tab: number, focusLevel = -1, force = false): void {
    for (const index of levelTypeArray.keys()) {
      this.getNode(`btn_levelType${index + 1}`)!.children[0]!.active = index + 1 === tab;
    }
    const type = levelTypeArray[tab - 1]!;
    if (type === GameData.curLevelType && !force) return;
    if (type === HIDDEN_OBJECTS) return this.enterHiddenObjects();
    GameData.curLevelType = type;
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
}
register({ home_new_v1 });
