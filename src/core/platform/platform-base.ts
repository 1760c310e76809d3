/** What differs by host for screens and levels, as the native app and the browser answer it. */
import { system } from '#engine';
import { GameLogic } from '#services';
import type { PartnerRow } from '../config/tables.ts';
import { G_Event } from '../event.ts';
import { Event_key } from '../port.ts';
import { type PlatformResult, refusal, success } from './platform-result.ts';

/** An entry of the more-games list. */
export interface Partner {
  info?: PartnerRow;
}

export class PlatformBase {
  /** The game was entered from the host's sidebar. */
  is_sidebar_card = false;
  /** The host can bring the player back through its sidebar. */
  is_support_sidebar = false;
  /** The host can put the game's icon among those of the phone. */
  is_support_desktop = false;

  /** The host has friends to share with. */
  get canShare(): boolean {
    return false;
  }

  init(): void {}

  /** Launch scenes of the host that stand for an advertisement. */
  getAdScene(): string[] {
    return [];
  }

  /** Name and data are for the analytics around the video. */
  playVideo(_name: string, _data: object | null): Promise<PlatformResult> {
    return new Promise(resolve => {
      GameLogic.showVideo(answer => {
        if (answer === 'noVideo') resolve(refusal(2, '暂无广告，请稍后尝试'));
        else resolve(answer ? success() : refusal(1, '视频没看完'));
      });
    });
  }

  /** Null where nothing can be shared. */
  async playShare(_argument?: unknown): Promise<PlatformResult | null> {
    return null;
  }

  async navigateToMiniProgram(_partner: Partner): Promise<PlatformResult> {
    return refusal(0, '跳转成功');
  }

  async desktop(): Promise<PlatformResult | void> {}
  collect(): void {}
  recorderStart(): void {}
  recorderStop(): void {}
  async shareRecorderVideo(): Promise<PlatformResult> {
    return success();
  }
  initShareMenu(): void {}
  navigateToScene(): void {}

  onShow(): void {
    system.tellHidden(false);
    G_Event.emit(Event_key.event_on_show);
  }
  onHide(): void {
    system.tellHidden(true);
    G_Event.emit(Event_key.event_on_hide);
  }
}
