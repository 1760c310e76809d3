/** Popups that hand out tools: for nothing, for a video or for a share. */
import { G_Playinfo, type property, UIView, viewType } from '#core';
import { type Node, system } from '#engine';
import { GameMgr_Vomtra } from './manager.ts';

const SHARE = 1;
/** Whether a share earns what has that `need_rule`. All else takes a video, and so does everything where nobody can share. */
export const takesShare = (rule: unknown): boolean => Number(rule) === SHARE && system.isHost;

interface ToolVideo {
  placement: string;
  name: string;
  reportName: string;
  /** What such videos are counted under. */
  counter: typeof property.get_box_video_vomtra | typeof property.get_tool_video_vomtra;
}

type VideoScreen = Pick<UIView, 'playVideo' | 'justTrack'>;

export async function watchForTools(
  screen: VideoScreen,
  { placement, name, reportName, counter }: ToolVideo,
): Promise<void> {
  const { levelId, currSceneCfg } = GameMgr_Vomtra.getInstance();
  await screen.playVideo(placement, { levelId, name, reportName });
  screen.justTrack(`Hollowcache_${currSceneCfg.series}_看视频`);
  G_Playinfo.changeData(counter, 1);
}

export abstract class ToolGift<Data extends object> extends UIView<Data> {
  override viewType = viewType.mabove;

  btn_free!: Node;
  btn_video!: Node;
  btn_share!: Node;

  protected abstract readonly video: ToolVideo;

  protected get manager(): GameMgr_Vomtra {
    return GameMgr_Vomtra.getInstance();
  }

  /** Shows the one button that hands it out. */
  protected offer(isFree: boolean, isShared: boolean): void {
    this.btn_free.active = isFree;
    this.btn_video.active = !isFree && !isShared;
    this.btn_share.active = !isFree && isShared;
  }

  protected abstract take(): void;

  click_btn_free(): void {
    this.take();
  }

  async click_btn_video(): Promise<void> {
    await watchForTools(this, this.video);
    this.take();
  }

  async click_btn_share(): Promise<void> {
    await this.manager.share(this.manager.levelType);
    this.take();
  }
}
