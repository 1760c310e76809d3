/** The scene waits: how much is still missing, the switches, and the way out. */
import { G, UIView, viewType } from '#core';
import { type Node, ProgressBar, RichText, register, Skeleton, tween } from '#engine';
import { GameLogic } from '#services';
import type { level_game_vomtra } from './level_game_vomtra.ts';

const LEFT_EARLY = 13;
/** The bar shows either half or nearly all: that cheers more than numbers. */
const NEARLY = 0.75;
const TRACK = 600;

export class stop_vomtra extends UIView<{ currProgress: number; allProgress: number }> {
  override viewType = viewType.above;

  node_pro_bg!: Node;
  node_info!: Node;
  btn_music!: Node;
  btn_sound!: Node;
  btn_shake!: Node;

  private get playScreen(): level_game_vomtra | undefined {
    return this.getViewById<level_game_vomtra>('level_game_vomtra');
  }

  override init(): void {
    this.updateSwitches();
    const { currProgress, allProgress } = this.data;
    const shown = currProgress / allProgress < NEARLY ? 1 / 2 : 5 / 6;
    const missing = allProgress - currProgress;
    this.node_info.getComponent(RichText)!.text =
      `<color=#874E0B>只差<color=#FF3C3C>${missing}</color>个物品就可以过关了！</color>`;
    this.runTo(shown);
    if (this.playScreen) this.playScreen.isDownTime = false;
  }

  private runTo(share: number): void {
    const runner = this.node_pro_bg.child('sp_xiaoren')!;
    const figure = runner.getComponent(Skeleton)!;
    const bar = this.node_pro_bg.getComponent(ProgressBar)!;
    runner.x = -TRACK / 2;
    figure.play('sp_xiaoren_daiji');
    tween(runner)
      .to(
        2 * share,
        { x: TRACK * (share - 0.5) },
        {
          onUpdate: done => {
            bar.progress = share * done;
          },
        },
      )
      .call(() => void figure.play('sp_xiaoren_yidong'))
      .start();
  }

  // ---- switches

  private updateSwitches(): void {
    this.btn_music.child('off')!.active = G.audio.getMusicVolume() <= 0;
    this.btn_sound.child('off')!.active = G.audio.getEffectsVolume() <= 0;
    this.btn_shake.child('off')!.active = !G.audio.getVibrate();
  }

  private changed(): void {
    G.audio.save();
    this.updateSwitches();
  }

  click_btn_music(): void {
    G.audio.setMusicVolume(G.audio.getMusicVolume() ? 0 : 1);
    this.changed();
  }

  click_btn_sound(): void {
    G.audio.setEffectsVolume(G.audio.getEffectsVolume() ? 0 : 1);
    this.changed();
  }

  click_btn_shake(): void {
    G.audio.setVibrate(!G.audio.getVibrate());
    this.changed();
  }

  click_btn_exit(): void {
    GameLogic.showInsert(LEFT_EARLY);
    this.hideView('level_game_vomtra');
    this.showView('levelMgr_vomtra');
    this.hideView();
  }

  /** A level that was left has no clock to go on. */
  override onHide(): void {
    this.unscheduleAll();
    this.playScreen?.goOn();
  }
}
register({ stop_vomtra });
