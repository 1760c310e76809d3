/** The bar with the player's stamina and hints. It is opened once; screens show and hide it. */
import { constIsOn, Event_key, G, G_Playinfo, GameData, property, UIView, viewName, viewType } from '#core';
import { type Label, type Node, register, view, Widget } from '#engine';
import { staminaWait } from '#game';

/** From the upper edge, and from a notch that reaches farther down. */
const FROM_TOP = 64;
const FROM_NOTCH = 12;

export class vit extends UIView {
  override viewType = viewType.vit;

  node_layOut!: Node;
  node_vitbg!: Node;
  node_hintbg!: Node;
  lab_vit!: Label;
  lab_vit_downT!: Label;
  /** Stands in place of both while stamina is endless. */
  node_endless!: Node;
  lab_hint!: Label;

  override initOne(): void {
    G.event.on(Event_key.time_zero, this.updateVitShow, this);
    G.event.on(Event_key.update_vit, this.updateVitShow, this);
    G.event.on(Event_key.update_online, this.updateVitShow, this);
    G.event.on(Event_key.update_tip, this.updateTipShow, this);
    view.events.on('resize', this.place, this);
  }

  override init(): void {
    this.updateVitShow();
    this.updateTipShow();
    this.hide();
    this.node_vitbg.active = !constIsOn('offVit');
  }

  override onHide(): void {
    G.event.off(Event_key.update_vit, this.updateVitShow, this);
    G.event.off(Event_key.update_online, this.updateVitShow, this);
    G.event.off(Event_key.update_tip, this.updateTipShow, this);
  }

  override onRemove(): void {
    G.event.off(Event_key.time_zero, this.updateVitShow, this);
    view.events.targetOff(this);
  }

  /** Time has passed and hints were spent while the bar was hidden. */
  show(): void {
    // It comes where the level had its pause button.
    if (!this.node.active) this.settle();
    this.node.active = true;
    this.place();
    this.updateVitShow();
    this.updateTipShow();
  }

  hide(): void {
    this.node.active = false;
  }

  private place(): void {
    const widget = this.node_layOut.getComponent(Widget)!;
    widget.left = 30;
    widget.top = Math.max(FROM_TOP, view.safeArea.top + FROM_NOTCH);
    widget.align();
  }

  // ---- stamina

  /** Each second, until there is nothing to wait for. */
  updateVitShow(): void {
    const wait = staminaWait();
    this.lab_vit.text = String(G_Playinfo.getData(property.cur_vit));
    this.lab_vit_downT.text = wait || '已满';
    if (wait) this.schedule(this.updateVitShow, 1);
    else this.unschedule(this.updateVitShow);
    const isEndless = !!this.playGet(property.is_endlessvit);
    this.node_endless.active = isEndless;
    for (const label of [this.lab_vit, this.lab_vit_downT]) label.node.active = !isEndless;
  }

  click_btn_add_vit(): void {
    const wantsMore = !this.playGet(property.is_endlessvit) && GameData.netConfig.isOpenEndlessVit;
    this.showView(wantsMore ? viewName.vitGetEndless : viewName.vitGet, 1);
  }

  // ---- hints

  updateTipShow(): void {
    this.lab_hint.text = String(this.playGet(property.cur_tip));
  }

  click_btn_add_hint(): void {
    this.showView(viewName.tipGet);
  }
}
register({ vit });

/** None where the constants switch off both stamina and hints. */
export const staminaBar = (): vit | undefined => G.viewMsg.getViewById(vit);
