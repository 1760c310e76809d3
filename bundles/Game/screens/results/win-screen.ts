/** A level was passed: on to the next one, with a video for some help on the way if the player wants it. */
import { constNumber, Event_key, G, G_Playinfo, GameData, type PropertyId, property, type ResultRow } from '#core';
import type { Label, Node } from '#engine';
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

/** What a video on the way to the next level brings. */
interface Gift {
  counter: PropertyId;
  amount: number;
  name: string;
  kind: string;
}

/** What helps in the mode that is played. */
function giftOfMode(): Gift {
  const { curLevelType } = GameData;
  if (curLevelType === mode.waterSort) {
    const amount = G.configData.get('waterLevel').info!.videoBack;
    return { counter: property.cur_back, amount, name: '后退', kind: '次数' };
  }
  const hints = { name: '提示', kind: '道具' };
  if (curLevelType !== mode.difference) return { counter: property.cur_tip, amount: 1, ...hints };
  return { counter: property.curDiff_tip, amount: constNumber('videoTipDifferenceNext'), ...hints };
}

export abstract class WinScreen extends ResultScreen<Won> {
  btn_gou!: Node;
  /** The tick, and the sign of the video on the next button. */
  node_gou!: Node;
  node_sp!: Node;
  lab_gift!: Label;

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
    if (!isOffered) return;
    const { name, kind } = giftOfMode();
    this.lab_gift.text = `看视频领${name}${kind}`;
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
      this.giveGift();
      // It may take a refill to go on: nobody pays twice.
      this.node_gou.active = false;
    }
    this.goOn();
  }

  protected goOn(): void {
    levelScreen().nextLevel();
  }

  private giveGift(): void {
    const { counter, amount, name, kind } = giftOfMode();
    G_Playinfo.changeData(counter, amount);
    G_Playinfo.save(counter);
    this.tip(`获得[${name}]${kind} x${amount}`, TOAST_DELAY);
    G.event.emit(Event_key.update_tip);
  }
}
