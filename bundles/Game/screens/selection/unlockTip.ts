/** Tells of a mode that the last win has opened, on the way to the win screen. Without one it only hands over. */
import { G, GameData, UIView, viewType } from '#core';
import { type Label, register, type Sprite } from '#engine';
import { levelScreen } from '#game';

interface Won {
  /** The win screen, and what it opens with. */
  winName: string;
  isfinish: boolean;
}

/** These homes show the modes on tabs of their own. */
const homesWithTabs = ['3', '4'];

export class unlockTip extends UIView<Won> {
  override viewType = viewType.above;

  lab_tip!: Label;
  img_mode!: Sprite;
  img_name!: Sprite;

  private mode = 0;

  override checkView(): boolean {
    const isWanted = !homesWithTabs.includes(GameData.constInfo.enterType) && GameData.soonToUnlock.length > 0;
    if (isWanted) {
      this.mode = GameData.soonToUnlock.at(-1)!;
      GameData.soonToUnlock = [];
    } else this.goOn();
    return isWanted;
  }

  private goOn(): void {
    const { winName, isfinish } = this.data;
    void G.viewMsg.showForSure(winName, { isfinish });
  }

  override init(): void {
    const { unlockNum } = G.configData.get('ConfigLevelType')[this.mode - 1]!;
    this.lab_tip.text = `累计完成${unlockNum}关时自动解锁!`;
    void G.audio.playEffect('盲盒开启', 'game');
    void this.setImg(this.img_mode, `Images/levelSelect/${this.mode}`, 'game');
    void this.setImg(this.img_name, `Images/levelSelect/name${this.mode}`, 'game');
  }

  override click_btn_close(): void {
    this.goOn();
    this.hideView();
  }
  click_btn_jx(): void {
    this.click_btn_close();
  }

  click_btn_qkk(): void {
    this.hideView();
    levelScreen().closeLevelGame('levelTypeSelect');
  }
}
register({ unlockTip });
