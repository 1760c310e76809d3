/** The next choice from the cards, between levels. */
import { property } from '#core';
import { register } from '#engine';
import { CardScreen, dealLevels } from './card-screen.ts';

interface Came {
  /** Looks at the cards again that were not decided on. */
  isFrist?: boolean;
  /** Has skipped a level for a video, and gets new ones first. */
  isVideo?: boolean;
}

export class levelJump extends CardScreen<Came> {
  override init(): void {
    super.init();
    this.cards.show(dealLevels(!this.data.isVideo, this.data.isFrist));
  }

  async click_btn_change(): Promise<void> {
    await this.playVideo('888-看视频换关卡', { name: '替换关卡', reportName: 'rvJumpChangeLevel' });
    this.playSet(property.one_out_three_video, 1);
    await this.change(dealLevels(false));
  }
}
register({ levelJump });
