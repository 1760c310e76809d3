/** Rewarded videos, shares and events on their way from the views to the host, each step told to the analytics. */
import { type Component, type Node, Skeleton } from '#engine';
import { log } from '#engine/log';
import { TDSDK, vq } from '#libs';
import { callSafely } from '#libs/core/settle';
import { GameLogic } from '#services';
import { G_Platform, type PlatformResult } from '../platform/index.ts';
import { within } from './within.ts';

type Fields = Record<string, unknown>;

const noVideo: PlatformResult = { errCode: 2, errTip: '暂无广告，请稍后尝试' };
const endings: Record<number, string> = { 0: '-成功', 1: '-没看完' };

/** Longer than any video with its closing page. */
const MOST_VIDEO_SECONDS = 180;

export class Expand {
  /** Never fails: a host that breaks off, or keeps silent, has no video. */
  async playVideo(name: string, data: Fields | null = null): Promise<PlatformResult> {
    this.justTrack(`${name}-点击`, data);
    const result = await within(MOST_VIDEO_SECONDS, G_Platform.platform.playVideo(name, data), noVideo);
    const ending = endings[result.errCode];
    if (ending) this.justTrack(name + ending, data);
    return result;
  }

  playShare(argument?: unknown): Promise<PlatformResult | null> {
    log('分享');
    return G_Platform.platform.playShare(argument);
  }

  navigateToMiniProgram(item: Fields): Promise<PlatformResult> {
    return G_Platform.platform.navigateToMiniProgram(item);
  }

  justTrack(name: string, data: Fields | null = null): void {
    const fields = data ?? {};
    GameLogic.track('save: um_plus_game_level', name);
    callSafely(() => vq.onEvent(name, fields));
    TDSDK.onEvent(name, fields);
  }

  desktop(): Promise<PlatformResult | void> {
    return G_Platform.platform.desktop();
  }

  collect(): void {
    G_Platform.platform.collect();
  }

  /** Heads of node names that views bind besides their own. */
  setNodeHeadName(): string[] {
    return ['sk', 'bone'];
  }

  /** What a view's field for such a node holds. */
  setNatureType(head: string, node: Node): Component | null {
    return this.setNodeHeadName().includes(head) ? node.getComponent(Skeleton) : null;
  }
}

export const Efun = new Expand();
export const G_Expand = { expand: Efun };
