/** Inside WeChat: shares with texts and pictures of our own, and the way to other mini-games. */
import { random } from '#engine';
import { log } from '#engine/log';
import { ShareUtil } from '#libs';
import { GameData } from '../game-data.ts';
import { type Partner, PlatformBase } from './platform-base.ts';
import { type PlatformResult, refusal, success } from './platform-result.ts';

interface ShareContent {
  title: string;
  imageUrl: string;
  query: string;
}

/** The host's operations that the game relies on. */
export interface WeChatHost {
  onShow(listener: () => void): void;
  onHide(listener: () => void): void;
  navigateToMiniProgram(options: {
    appId: string;
    path: string;
    extraData: object;
    success(): void;
    fail(error: unknown): void;
  }): void;
  showShareMenu(options: { withShareTicket: boolean; menus: string[] }): void;
  onShareAppMessage(content: () => ShareContent): void;
  /** Not in every version, nor in every app that offers the same interface. */
  onShareTimeline?(content: () => ShareContent): void;
}

const FIRST_PAGE = 'pages/index/index';

/** One of the texts that stand in a list joined by "|". */
function anyOf(list = ''): string {
  const texts = list.split('|');
  return texts[Math.floor(random() * texts.length)]!;
}

export class PlatformWX extends PlatformBase {
  constructor(private readonly host: WeChatHost) {
    super();
  }

  override init(): void {
    this.host.onShow(() => this.onShow());
    this.host.onHide(() => this.onHide());
  }

  override getAdScene(): string[] {
    return ['1045', '1046', '1067', '1069', '1084', '1091', '1095', '1200', '1201', '1228', '1230', '1232', '1238'];
  }

  override get canShare(): boolean {
    return true;
  }

  override async playShare(_argument?: unknown): Promise<PlatformResult> {
    const { title, shareImg } = GameData.shareCfg;
    const [text, image] = [anyOf(title), anyOf(shareImg)];
    log(`title:${text} shareImgUrl:${image}`);
    ShareUtil.share(text, image);
    return success();
  }

  override navigateToMiniProgram(partner: Partner): Promise<PlatformResult> {
    log('跳转信息:', partner);
    const { info } = partner;
    if (!info) return Promise.resolve(refusal(1, '参数错误'));
    const path = info.link_path ?? info.imgs?.[info.img_index ?? -1]?.link ?? '';
    log('appid:', info.appid);
    log('path:', path || FIRST_PAGE);
    return new Promise(resolve => {
      this.host.navigateToMiniProgram({
        appId: info.appid ?? '',
        path: path || FIRST_PAGE,
        extraData: info.extraData ?? {},
        success: () => resolve(success()),
        fail: error => {
          log('跳转失败', error);
          resolve(refusal(1, '跳转失败'));
        },
      });
    });
  }

  override initShareMenu(): void {
    this.host.showShareMenu({ withShareTicket: true, menus: ['shareAppMessage', 'shareTimeline'] });
    const content = (): ShareContent => ({
      title: anyOf(GameData.shareCfg.title),
      imageUrl: anyOf(GameData.shareCfg.shareImg),
      query: ShareUtil.query,
    });
    this.host.onShareAppMessage(content);
    this.host.onShareTimeline?.(content);
  }
}
