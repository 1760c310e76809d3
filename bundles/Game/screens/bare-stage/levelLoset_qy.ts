/** The tray of the tile game is full. */
import { G } from '#core';
import { register } from '#engine';
import { HostedResult } from './hosted-result.ts';
import { levelGameEmpty } from './levelGameEmpty.ts';

export class levelLoset_qy extends HostedResult {
  protected override readonly outcome = 'lost';

  click_btn_again(): void {
    this.hideView();
    void G.audio.playEffect('defaultClick', 'game');
    this.getViewById(levelGameEmpty)!.restart();
  }

  override click_btn_back(): void {
    void G.audio.playEffect('defaultClick', 'game');
    super.click_btn_back();
  }
}
register({ levelLoset_qy });
