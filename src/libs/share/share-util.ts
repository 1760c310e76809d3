import type { ShareMessage } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';
import { LoginModel } from '../model/login-model.ts';
import { VQConfig } from '../model/share-config.ts';
import type { Answer } from '../net/game-server-client.ts';
import { VQHttp } from '../net/vq-http.ts';
import { randomInt } from '../utils/random-util.ts';

const draw = (list: string[] = []): string | undefined => list[randomInt(list.length)];

const drawTitle = (): string | undefined => draw(VQConfig.share?.title);
const drawPicture = (): string | undefined =>
  draw(VQConfig.share?.imageUrl)?.replace('__URL__', () => `${vq.gameConfig.remoteUrl ?? ''}share/`);

/** Null when the server refuses or can't be reached. */
const ask = (router: string, data?: Record<string, unknown>): Promise<Answer | null> =>
  new Promise(resolve => {
    let answer: Answer | null = null;
    const success = (result: Answer) => {
      answer = result;
    };
    VQHttp.instance.req({ router, data, success, ended: () => resolve(answer) });
  });

/** Shares the game with the player's id, by which those who come through it are known as invited. */
export class ShareUtil {
  private static _uuid = '';

  private static message(title = drawTitle(), imageUrl = drawPicture()): ShareMessage {
    return { title, imageUrl, query: `invite=${ShareUtil._uuid}` };
  }

  static init(userId: string | number): void {
    ShareUtil._uuid = String(userId);
    if (!VQConfig.share?.open) return;
    vq.showShareMenu({ menus: ['shareAppMessage', 'shareTimeline'] });
    vq.onShareAppMessage(() => ShareUtil.message());
  }

  static share(title?: string, imageUrl?: string): void {
    vq.shareAppMessage(ShareUtil.message(title || undefined, imageUrl || undefined));
  }

  /** Tells the server who invited this player, if anybody did. */
  static async bindInviter(): Promise<Answer | null> {
    const inviterUserId = vq.getLaunchOptionsSync()?.query?.invite;
    if (!inviterUserId || inviterUserId === String(LoginModel.instance.uid)) return null;
    return ask('Game/bindInviter', { inviterUserId });
  }

  /** The players whom this one invited. */
  static getInviter(): Promise<Answer | null> {
    return ask('Game/getInviter');
  }
}
