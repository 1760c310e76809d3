/** A newcomer's first choice: two sets of four levels that take turns. */
import { G, property } from '#core';
import { type Node, register } from '#engine';
import { CardScreen } from './card-screen.ts';

const CARDS = 4;
/** Whatever the mode, newcomers begin with the first one's levels. */
const FIRST_MODE = 1;

export class levelEnter extends CardScreen {
  btn_video_change!: Node;

  /** Changes since the start. */
  private changes = 0;

  override init(): void {
    super.init();
    this.cards.show(this.deal());
    const isFree = Number(this.playGet(property.one_out_three_frist_video)) === 1;
    this.btn_change.active = isFree;
    this.btn_video_change.active = !isFree;
  }

  /** A short list begins again. */
  private deal(): number[] {
    const { level = [] } = G.configData.levelList(FIRST_MODE);
    const first = (this.changes % 2) * CARDS;
    const places = Array.from({ length: Math.min(CARDS, level.length) }, (_, index) => first + index);
    return places.map(place => level[place % level.length]!);
  }

  async click_btn_video_change(): Promise<void> {
    await this.playVideo('888-新用户看视频换关卡', { name: '替换关卡', reportName: 'rvEnterChangeLevel' });
    this.playSet(property.one_out_three_frist_video, 1);
    this.btn_video_change.active = false;
    this.click_btn_change();
  }

  click_btn_change(): void {
    this.changes += 1;
    void this.change(this.deal());
  }
}
register({ levelEnter });
