/** A level was passed: on to the next one, with a video for a hint on the way if the player wants it. */
import { constNumber, Event_key, G, G_Playinfo, GameData, type PropertyId, property, type ResultRow } from '#core';
import type { Node } from '#engine';
import { levelScreen, mode, passCount } from '#game';
import { ReportManager } from '#libs';
import { ResultScreen } from './result-screen.ts';
import { resultSettings } from './result-settings.ts';
import { comesTicked, isBoxOffered } from './video-box.ts';

const PASSED = 2;
const TOAST_DELAY = 1;

/** Tells the statistics that a level of the mode was passed, and how many that makes. */
export function reportPass(passed: number): void {
  const { curLevelIndex, curLevelType } = GameData;
  ReportManager.instance.reportEvent(`passLevel_${curLevelType}`, passed);
  G_Playinfo.changge12LevelState(curLevelIndex, curLevelType, PASSED, true);
}

interface Won {
  /** Passed for the first time. */
  isfinish?: boolean;
}

export abstract class WinScreen extends ResultScreen<Won> {
  btn_gou!: Node;
  /** The tick, and the sign of the video on the next button. */
  node_gou!: Node;
  node_sp!: Node;

  /** Showings on which the player took the tick away, since the start. */
  private refusals = 0;
  private hasRefused = false;

  protected readonly outcome = 'win';
  protected abstract readonly rewardReport: string;

  override init(): void {
    super.init();
    const passed = passCount();
    G.viewMsg.setPlayEffect(false);
    void G.audio.playEffect('win', 'game');
    this.offerVideo(passed);
    this.log('当前过关次数:', passed);
    reportPass(passed);
  }

  protected levelOfPlayer(passed: number): number {
    return passed;
  }

  // ---- the box

  protected settings(): ResultRow | undefined {
    return resultSettings();
  }

  private offerVideo(passed: number): void {
    const row = this.settings();
    const isOffered = !!row && isBoxOffered(row);
    const win = { passed, isFirst: !!this.data.isfinish, refusals: this.refusals };
    this.hasRefused = false;
    this.btn_gou.active = isOffered;
    this.tick(isOffered && comesTicked(row, win));
  }

  private tick(on: boolean): void {
    this.node_gou.active = on;
    this.node_sp.active = on;
  }

  click_btn_gou(): void {
    const isRefusal = this.node_gou.active;
    this.tick(!isRefusal);
    if (!isRefusal || this.hasRefused) return;
    this.hasRefused = true;
    this.refusals += 1;
  }

  // ---- on to the next level

  async click_btn_next(): Promise<void> {
    if (this.node_gou.active) {
      await this.playVideo('888-付费补充提示道具', { name: '补充提示道具2', reportName: this.rewardReport });
      this.giveHint();
    }
    this.goOn();
  }

  protected goOn(): void {
    levelScreen().nextLevel();
  }

  /** What helps in the mode that is played. */
  private giveHint(): void {
    const { curLevelType } = GameData;
    if (curLevelType === mode.waterSort) {
      this.give(property.cur_back, G.configData.get('waterLevel').info!.videoBack, '获得[后退]次数');
    } else if (curLevelType === mode.difference) {
      this.give(property.curDiff_tip, constNumber('videoTipDifferenceNext'), '获得[提示]道具');
    } else this.give(property.cur_tip, 1, '获得[提示]道具');
  }

  private give(counter: PropertyId, amount: number, message: string): void {
    G_Playinfo.changeData(counter, amount);
    G_Playinfo.save(counter);
    this.tip(`${message} x${amount}`, TOAST_DELAY);
    G.event.emit(Event_key.update_tip);
  }
}
