/** Undo and one more tube for water sort: from stock, or for a video. */
import { type ComView, G, G_Playinfo, property } from '#core';
import type { Label, Node } from '#engine';
import type { levelBase } from '#game';
import type { VideoName } from './rewarded-videos.ts';

export interface WaterNodes {
  btn_back: Node;
  lab_back_num: Label;
  btn_back_video_icon: Node;
  btn_pipe: Node;
  lab_pipe_num: Label;
  btn_pipe_video_icon: Node;
  node_stuck: Node;
}

interface WaterScreen extends ComView {
  readonly level: levelBase | null;
  readonly isDecided: boolean;
  watch(video: VideoName): Promise<void>;
}

export class WaterTools {
  /** Each puzzle takes one more tube at most. */
  private tubeUsed = false;
  /** The level whose water is waited for. */
  private unsettled: levelBase | null = null;

  constructor(
    private readonly nodes: WaterNodes,
    private readonly screen: WaterScreen,
  ) {}

  reset(): void {
    this.tubeUsed = false;
    this.unsettled = null;
    this.showStuck(false);
    this.show();
  }

  showStuck(isStuck: boolean): void {
    this.nodes.node_stuck.active = isStuck;
  }

  private show(): void {
    const { btn_pipe, lab_back_num, btn_back_video_icon, lab_pipe_num, btn_pipe_video_icon } = this.nodes;
    showStock(G_Playinfo.getData(property.cur_back), lab_back_num, btn_back_video_icon);
    showStock(G_Playinfo.getData(property.cur_pipe), lab_pipe_num, btn_pipe_video_icon);
    // Still tappable: the tap then tells why.
    this.screen.setNodeGray(btn_pipe, !this.tubeUsed, true);
  }

  /** Whoever taps while water runs means what comes of it. False when the tap came to nothing meanwhile. */
  private async settle(): Promise<boolean> {
    const { level } = this.screen;
    if (!level || level === this.unsettled) return false;
    this.unsettled = level;
    await level.comeToRest();
    if (level !== this.screen.level) return false;
    this.unsettled = null;
    return !this.screen.isDecided;
  }

  async startAnew(): Promise<void> {
    if (await this.settle()) this.screen.level?.clickReset();
  }

  async undo(): Promise<void> {
    const { screen } = this;
    if (!(await this.settle())) return;
    const needsVideo = G_Playinfo.getData(property.cur_back) <= 0;
    if (needsVideo) {
      await screen.watch('undo');
      screen.playChange(property.cur_back, G.configData.get('waterLevel').info?.videoBack ?? 0);
    }
    if (screen.level?.clickRecall()) screen.playChange(property.cur_back, -1);
    else screen.tip('无法再后退');
    this.show();
  }

  /** A video gives a tube into stock, and stock pays for what has really been added. */
  async addTube(): Promise<void> {
    const { screen } = this;
    if (this.tubeUsed) return screen.tip('每关只能加一个试管');
    if (!(await this.settle())) return;
    if (G_Playinfo.getData(property.cur_pipe) <= 0) {
      await screen.watch('tube');
      screen.playChange(property.cur_pipe, 1);
    }
    if (screen.level?.clickAdd()) {
      this.tubeUsed = true;
      screen.playChange(property.cur_pipe, -1);
    }
    this.show();
  }
}

function showStock(count: number, number: Label, videoSign: Node): void {
  number.node.active = count > 0;
  number.text = String(count);
  videoSign.active = count <= 0;
}
