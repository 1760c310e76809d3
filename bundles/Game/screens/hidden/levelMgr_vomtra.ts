/** The scenes of the daily challenge, a page each, with the two games that stand beside them. */
import { G, GameData, homeScreen, UIView, viewType } from '#core';
import { cloneNode, Label, type Node, PageView, register, Sprite, turn, tween } from '#engine';
import { levelController } from '#game';
import { EventManager, LoginEvent, LoginModel } from '#libs';
import { GameLogic } from '#services';
import { staminaBar } from '../stamina/vit.ts';
import { Config_Vomtra } from './config.ts';
import { GameMgr_Vomtra } from './manager.ts';
import { ownName } from './player-name.ts';
import { showRank, storedRank, storeRank } from './rank-line.ts';
import type { SceneRow } from './tables.ts';

const TURN_SECONDS = 0.2;
const POINT_GAP = 40;
const POINT_SCALE = 1.3;

export class levelMgr_vomtra extends UIView {
  override viewType = viewType.mbelow;

  node_Page!: Node;
  /** Is copied for each scene, and so is the point. */
  node_panel!: Node;
  node_content!: Node;
  node_point_item!: Node;
  btn_next!: Node;
  btn_prev!: Node;
  lab_level_num!: Label;
  img_head!: Sprite;
  lab_rank_name!: Label;
  lab_rank_time!: Label;
  lab_rank_index!: Label;
  node_rank_top1!: Node;
  node_rank_top2!: Node;
  node_rank_top3!: Node;
  lab_not_pass!: Label;

  private _currIndex = 0;

  private get _pageView(): PageView {
    return this.node_Page.getComponent(PageView)!;
  }

  private get scenes(): SceneRow[] {
    return Config_Vomtra.getInstance().getConfig('sceneCfg');
  }

  private get scene(): SceneRow {
    return this.scenes[this._currIndex]!;
  }

  private get manager(): GameMgr_Vomtra {
    return GameMgr_Vomtra.getInstance();
  }

  // ---- the pages

  override initOne(): void {
    this.node_panel.active = false;
    this.node_point_item.active = false;
    for (const [index, scene] of this.scenes.entries()) {
      this.addPage(scene);
      this.addPoint(scene, index);
    }
  }

  private addPage(scene: SceneRow): void {
    const page = cloneNode(this.node_panel);
    page.name = `scene_${scene.id}`;
    page.active = true;
    void this.setImg(page.find('img_level')!, `Images/levelQd/100${scene.level_ico}`, 'game');
    page.find('lab_passNum')!.getComponent(Label)!.text = scene.pass_num && `${scene.pass_num}人已通关`;
    page.find('lab_level_name')!.getComponent(Label)!.text = scene.series;
    page.find('fight_btn')!.on('touchend', () => this.fight(scene));
    this._pageView.content.addChild(page);
  }

  private addPoint({ level_ico }: SceneRow, index: number): void {
    const point = this.node_content.addChild(cloneNode(this.node_point_item));
    point.active = true;
    point.setPosition(index * (point.width + POINT_GAP), 0);
    point.on('touchend', () => this.turnTo(index));
    void this.setImg(point.child('item_img')!, `Images/levelQd/page_100${level_ico}`, 'game');
  }

  private fight(scene: SceneRow): void {
    if (!this.manager.getSceneIsUnLock(scene.id)) return this.tip('通过上一关后解锁');
    GameData.curLevelType = Number(scene.levelType);
    void levelController().showLevel({ id: Number(scene.id) }, 0);
  }

  override init(): void {
    staminaBar()?.hide();
    GameLogic.stopInsert();
    EventManager.instance.on(LoginEvent.USER_INFO, this.showPlayer, this);
    for (const [index, page] of this._pageView.content.children.entries()) {
      const isOpen = this.manager.getSceneIsUnLock(this.scenes[index]!.id);
      page.find('node_lock')!.active = !isOpen;
      this.setNodeGray(page.find('fight_btn')!, isOpen, true);
      this.setImgGray(page.find('img_level')!, !isOpen);
    }
    const next = this.nextScene;
    if (next >= 0) void this.manager.preLoadScene(this.scenes[next]!.id, false, turn.next);
    for (const [index, point] of this.node_content.children.entries())
      point.child('next')!.active = index > 0 && index === next;
    this.turnTo(0, 0);
  }

  /** The first that is open and not finished; -1 when there is none. The games beside them have no end. */
  private get nextScene(): number {
    return this.scenes.findIndex(
      ({ id, bundle }) => bundle && this.manager.getSceneIsUnLock(id) && !this.manager.isFinished(id),
    );
  }

  private turnTo(index: number, seconds = TURN_SECONDS): void {
    this._currIndex = index;
    this._pageView.scrollToPage(index, seconds);
    this.showPoint(seconds);
    this.showScene();
  }

  private showPoint(seconds: number): void {
    const points = this.node_content.children;
    const pitch = this.node_point_item.width + POINT_GAP;
    tween(this.node_content)
      .to(seconds, { x: -this._currIndex * pitch })
      .start();
    for (const [index, point] of points.entries()) {
      tween(point)
        .to(seconds, { scale: index === this._currIndex ? POINT_SCALE : 1 })
        .start();
    }
  }

  /** A swipe has ended. */
  pageMoveEnd(): void {
    const { currentPage } = this._pageView;
    if (currentPage === this._currIndex) return;
    this._currIndex = currentPage;
    this.showPoint(TURN_SECONDS);
    this.showScene();
  }

  click_btn_next(): void {
    this.turnTo(this._currIndex + 1);
  }

  click_btn_prev(): void {
    this.turnTo(this._currIndex - 1);
  }

  /** The graphics chip has no room for eight large cards: only those that a swipe can reach are drawn … */
  private showNearCards(): void {
    for (const [index, card] of this.cards.entries()) card.node.active = Math.abs(index - this._currIndex) <= 1;
  }

  /** … and none stays there while a scene is played. */
  override onHide(): void {
    EventManager.instance.off(LoginEvent.USER_INFO, this.showPlayer, this);
    for (const { frame } of this.cards) frame?.texture.source.unload();
  }

  private get cards(): Sprite[] {
    return this._pageView.content.children.map(page => page.find('img_level')!.getComponent(Sprite)!);
  }

  // ---- what stands below them

  private showScene(): void {
    this.showNearCards();
    this.btn_prev.active = this._currIndex > 0;
    this.btn_next.active = this._currIndex < this.scenes.length - 1;
    this.lab_level_num.text = `第${this.scene.sort}关`;
    const { id } = this.scene;
    const isFinished = this.manager.isFinished(id);
    const own = [this.lab_rank_time, this.lab_rank_index, this.img_head, this.lab_rank_name];
    for (const { node } of own) node.active = isFinished;
    for (const medal of this.medals) medal.active = false;
    this.lab_not_pass.node.active = !isFinished;
    if (isFinished) this.showOwn(id);
  }

  private get medals(): Node[] {
    return [this.node_rank_top1, this.node_rank_top2, this.node_rank_top3];
  }

  /** Name and picture may also come later, when the player allows it. */
  private showPlayer(): void {
    this.lab_rank_name.text = ownName();
    const { avatar } = LoginModel.instance;
    void (avatar ? this.setImg(this.img_head, avatar) : this.setImg(this.img_head, 'avatar/own1', 'game'));
  }

  private showOwn(id: SceneRow['id']): void {
    this.showPlayer();
    this.lab_rank_time.text = G.Fun.formatTimerCN(this.manager.sceneRecord(id).lastTime);
    this.lab_rank_index.text = '';
    if (storedRank(id)) showRank(storedRank(id), this.lab_rank_index, this.medals);
    void this.askRank(id);
  }

  /** An answer that comes late belongs to its scene, not to the page that is shown by then. */
  private async askRank(id: SceneRow['id']): Promise<void> {
    const { ranking } = (await levelController().getCurrRank(id)) ?? {};
    if (!ranking) return;
    storeRank(id, ranking);
    if (this.isVisible && this.scene.id === id) showRank(ranking, this.lab_rank_index, this.medals);
  }

  // ---- ways out

  click_btn_rank(): void {
    this.showView('rank_vomtra', { levelType: this.scene.id });
  }

  override click_btn_close(): void {
    this.hideView(undefined, homeScreen());
  }
}
register({ levelMgr_vomtra });
