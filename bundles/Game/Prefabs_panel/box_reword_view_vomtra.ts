/** The box that opens after a time: something for nothing, or more for a video or a share. */
import { Event_key, G, G_Playinfo, property, UIView, viewType } from '#core';
import { Label, type Node, register } from '#engine';
import { Config_Vomtra, numbers, texts } from '../hidden/config.ts';
import { GameMgr_Vomtra } from '../hidden/manager.ts';
import type { TreasureRow } from '../hidden/tables.ts';

/**
 * A need_rule of 1 makes the paid award cost a share; any other value, even one that is not a
 * number, makes it a video.
 */
const SHARE = 1;

export class box_reword_view_vomtra extends UIView<{ cfg: TreasureRow }> {
  override viewType = viewType.mabove;

  /** A slot for each tool, named by it. */
  node_propRoot!: Node;
  btn_check!: Node;
  node_check02!: Node;
  lab_check!: Label;
  btn_free!: Node;
  btn_video!: Node;
  btn_share!: Node;

  private isPaid = false;

  private get manager(): GameMgr_Vomtra {
    return GameMgr_Vomtra.getInstance();
  }

  override init(): void {
    const { need_rule, ad_num, free_num } = this.data.cfg;
    // A first count of '0' means that side is not on offer; later counts are not looked at. With
    // both sides on offer the check button shows and getIsVideo() picks the starting side. With
    // one, isPaid follows canPay: paid '2' and free '0' starts paid, and there is no button to
    // switch.
    const [canPay, isFree] = [ad_num, free_num].map(counts => texts(counts)[0] !== '0');
    this.lab_check.text = Number(need_rule) === SHARE ? '分享获得更多道具' : '看视频获得更多道具';
    this.btn_check.active = !!canPay && !!isFree;
    this.isPaid = canPay && isFree ? Config_Vomtra.getInstance().getIsVideo() : !!canPay;
    this.refresh();
  }

  private refresh(): void {
    const isShared = Number(this.data.cfg.need_rule) === SHARE;
    this.node_check02.active = this.isPaid;
    this.btn_free.active = !this.isPaid;
    this.btn_video.active = this.isPaid && !isShared;
    this.btn_share.active = this.isPaid && isShared;
    const content = new Map(this.content);
    for (const slot of this.node_propRoot.children) {
      const count = content.get(slot.name) ?? 0;
      // A slot whose tool is missing from the award counts as 0 and is hidden.
      slot.active = count > 0;
      slot.child('num')!.getComponent(Label)!.text = `X${count}`;
    }
  }

  private get content(): [tool: string, count: number][] {
    const { ad_award, ad_num, free_award, free_num } = this.data.cfg;
    const counts = numbers(this.isPaid ? ad_num : free_num);
    // Tools and counts are paired by position, and a tool without a count gets 0: two tools with
    // the single count 3 give 3 of the first and 0 of the second.
    return texts(this.isPaid ? ad_award : free_award).map((tool, index) => [tool, counts[index] ?? 0]);
  }

  private take(): void {
    // Reads the side that isPaid selects at this moment. The tools are handed over before the
    // event goes out, so its listeners run after the change.
    for (const [tool, count] of this.content) this.manager.changeTool(tool, count);
    this.hideView();
    G.event.emit(Event_key.get_box_reword_vomtra);
  }

  click_btn_check(): void {
    this.isPaid = !this.isPaid;
    this.refresh();
  }

  click_btn_free(): void {
    this.take();
  }

  async click_btn_video(): Promise<void> {
    const { levelId, currSceneCfg } = this.manager;
    // The award hangs on this await: if it rejects or never settles, nothing is counted or given
    // and the box stays open.
    await this.playVideo('888-看视频获得宝箱', { levelId, name: '看视频获得宝箱', reportName: 'rvVomtra_get_box' });
    this.justTrack(`Hollowcache_${currSceneCfg.series}_看视频`);
    G_Playinfo.changeData(property.get_box_video_vomtra, 1);
    this.take();
  }

  async click_btn_share(): Promise<void> {
    await this.manager.share(this.manager.levelType);
    this.take();
  }
}
register({ box_reword_view_vomtra });
