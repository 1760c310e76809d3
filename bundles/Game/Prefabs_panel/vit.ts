/** The bar with the player's stamina and hints. It is opened once; screens show and hide it. */
import {
  constIsOn,
  constNumber,
  Event_key,
  G,
  G_Playinfo,
  GameData,
  property,
  UIView,
  viewName,
  viewType,
} from '#core';
import { clock, type Label, type Node, register, view, Widget } from '#engine';
import type { StaminaBar } from '#game';

/** From the upper edge, and from a notch that reaches farther down. */
const FROM_TOP = 64;
const FROM_NOTCH = 12;

export class vit extends UIView implements StaminaBar {
  override viewType = viewType.vit;

  node_layOut!: Node;
  node_vitbg!: Node;
  node_hintbg!: Node;
  lab_vit!: Label;
  lab_vit_downT!: Label;
  lab_hint!: Label;

  /** Most stamina that comes by itself, and seconds for each point. */
  private vitInfo: [most: number, seconds: number] = [5, 300];
  /** Seconds until the next point. */
  private vitTime = 0;

  override initOne(): void {
    this.vitInfo = [constNumber('maxVit'), constNumber('vitRecoveryTime')];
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

  /** The countdown stood still while the bar was hidden, so it is worked out anew. */
  show(): void {
    this.node.active = true;
    this.place();
    this.updateVitShow();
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

  updateVitShow(): void {
    this.unschedule(this.CsVit);
    this.updateVitState();
  }

  private updateVitState(): void {
    const [most, seconds] = this.vitInfo;
    const points = G_Playinfo.getData(property.cur_vit);
    const missing = (most - points) * seconds;
    const passed = (clock.now() - G_Playinfo.getData(property.time_vit)) / 1000;
    if (missing <= 0) this.showPoints(points, '已满');
    else if (passed >= missing) {
      this.playSet(property.cur_vit, most);
      this.showPoints(most, '已满');
    } else {
      this.vitTime = (missing - passed - 0.001) % seconds;
      this.showPoints(points, G.Fun.formatTimer(this.vitTime));
      this.schedule(this.CsVit, 1);
    }
  }

  private showPoints(points: number, rest: string): void {
    this.lab_vit.text = String(points);
    this.lab_vit_downT.text = rest;
  }

  /** Each second until the next point. */
  CsVit(): void {
    this.vitTime -= 1;
    if (this.vitTime >= 0) {
      this.lab_vit_downT.text = G.Fun.formatTimer(this.vitTime);
      return;
    }
    this.playChange(property.cur_vit, 1, false);
    this.playSet(property.time_vit, clock.now(), false);
    this.playSave(property.cur_vit, property.time_vit);
    this.updateVitShow();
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
