/** Opens a locked level before its time for a video, or all levels of the mode for a day for some more. */
import { constIsOn, Event_key, G, G_Playinfo, GameData, UIView, viewType } from '#core';
import { clock, type Label, type Node, register } from '#engine';
import { levelController, reported } from '#game';
import { GameLogic } from '#services';
import type { LockedLevel } from './unlocks.ts';

export class levelLock extends UIView<LockedLevel> {
  override viewType = viewType.above;

  btn_video_all!: Node;
  lab_video_count!: Label;
  /** What is offered, with all levels or with this one alone. */
  node_all!: Node;
  node_one!: Node;

  override initOne(): void {
    const offersAll = constIsOn('isShowLevelLock');
    this.btn_video_all.active = offersAll;
    this.node_all.active = offersAll;
    this.node_one.active = !offersAll;
  }

  override init(): void {
    GameLogic.showCustom(this);
    this.showCount(G_Playinfo.getUnlockLevelVideoCount(GameData.curLevelType));
  }

  override onHide(): void {
    GameLogic.closeCustom();
  }

  private showCount(count: number): void {
    this.lab_video_count.text = `${count}/${GameData.unlockAllLevelVideoCount}`;
  }

  async click_btn_video_once(): Promise<void> {
    // Closed meanwhile, the popup forgets which level it was opened for.
    const locked = this.data;
    await this.playVideo('888-看视频解锁关卡', { name: '解锁关卡', reportName: 'rvUnlockLevel' });
    const { id, name } = locked.data[locked.idx]!;
    this.justTrack(`视频解锁${name}`);
    this.justTrack('视频解锁', { id });
    levelController().gameReport(...reported.unlocked, String(id));
    // Whether or not the player still looks at the list.
    levelController().unlockLevel(id);
    this.tip('解锁成功');
    G.event.emit(Event_key.unlock_level, locked);
    this.hideView();
  }

  async click_btn_video_all(): Promise<void> {
    await this.playVideo('888-看视频解锁全部关卡', { name: '24小时全部解锁', reportName: 'rvUnlock24All' });
    const mode = GameData.curLevelType;
    const count = G_Playinfo.getUnlockLevelVideoCount(mode) + 1;
    G_Playinfo.setUnlockLevelVideoCount(mode, count);
    G_Playinfo.setUnlockLevelVideoTime(mode, clock.now());
    this.showCount(count);
    if (count < GameData.unlockAllLevelVideoCount) return;
    G.event.emit(Event_key.unlcok_all_level, this.data);
    this.hideView();
  }
}
register({ levelLock });
