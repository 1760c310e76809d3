import type { ShareMessage } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';
import { VQConfig } from '../model/share-config.ts';
import type { Answer } from '../net/game-server-client.ts';
import { VQHttp } from '../net/vq-http.ts';
import { randomInt } from '../utils/random-util.ts';
import { dueInviter, noteTold } from './invitation.ts';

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

  static get query(): string {
    return `invite=${ShareUtil._uuid}`;
  }

  private static message(title = drawTitle(), imageUrl = drawPicture()): ShareMessage {
    return { title, imageUrl, query: ShareUtil.query };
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

  /** Tells the server who invited this player, if anybody did. Not all who come through an invitation count. */
  static async bindInviter(counts = true): Promise<Answer | null> {
    const inviterUserId = dueInviter(counts);
    if (!inviterUserId) return null;
    const answer = await ask('Game/bindInviter', { inviterUserId });
    if (answer) noteTold(inviterUserId);
    return answer;
  }

  /** The players whom this one invited. */
  static getInviter(): Promise<Answer | null> {
    return ask('Game/getInviter');
  }
}
