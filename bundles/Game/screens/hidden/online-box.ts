/** A box that opens after a time of play, and then the next one. */
import { G, G_Playinfo, property } from '#core';
import { Component, Label, Node, ref, register, Skeleton } from '#engine';
import { Config_Vomtra } from './config.ts';
import { GameMgr_Vomtra } from './manager.ts';

const READY = '可领取';

const seconds = property.online_box_reword_time_vomtra;
const number = property.online_box_reword_index_vomtra;

/** The present one was opened, whatever screen is shown. After the last one the same comes again. */
export function nextBox(): void {
  const config = Config_Vomtra.getInstance();
  const index = Math.min(G_Playinfo.getData(number) + 1, config.onlineBoxRewordCfg.length - 1);
  G_Playinfo.setData(number, index);
  G_Playinfo.setData(seconds, Number(config.getOnlineBoxRewordCfg(index).need_val));
  G_Playinfo.save(seconds, number);
}

export class OnlineBox extends Component {
  lab_boxDownTime = ref(Label);
  boxSp = ref(Skeleton);
  btn_box = ref(Node);

  /** Told by the screen: the box waits with its clock. */
  isOn: () => boolean = () => true;

  private get seconds(): number {
    return G_Playinfo.getData(seconds);
  }

  private get index(): number {
    return G_Playinfo.getData(number);
  }

  get isReady(): boolean {
    return this.seconds <= 0;
  }

  /** As it was left. */
  open(): void {
    this.btn_box.active = true;
    this.unscheduleAll();
    this.schedule(this.tick, 1);
    this.show();
  }

  close(): void {
    this.unscheduleAll();
    this.btn_box.active = false;
  }

  private tick(): void {
    if (!this.isOn() || GameMgr_Vomtra.getInstance().isGuide || this.seconds < 0) return;
    G_Playinfo.setData(seconds, this.seconds - 1);
    this.show();
  }

  show(): void {
    const isReady = this.seconds < 0;
    this.lab_boxDownTime.text = isReady ? READY : G.Fun.formatTimer(this.seconds);
    const animation = isReady ? 'sp_baoxiang_niudong' : 'sp_baoxiang_daiji';
    if (this.boxSp.current !== animation) this.boxSp.play(animation);
  }

  get content() {
    return Config_Vomtra.getInstance().getOnlineBoxRewordCfg(this.index);
  }

  save(): void {
    G_Playinfo.save(seconds, number);
  }
}
register({ OnlineBox });
