/** Where the player stands among all others, as the game server counts. */
import { VQHttp } from '#libs';

export interface ServerRank {
  nickname: string;
  uid: string | number;
  avatar: string;
  score: number;
}

/** Null without an answer: then nobody knows. */
const ask = <Answer>(router: string, level: number | string): Promise<Answer | null> =>
  new Promise(resolve => {
    const success = (answer: unknown) => resolve(answer as Answer);
    VQHttp.instance.req({ router, data: { level }, success, ended: () => resolve(null) });
  });

export const requestRanks = (level: number | string) => ask<ServerRank[]>('User/getRank', level);

/** `ranking` is negative for a player without a place. */
export const requestOwnRank = (level: number | string) => ask<{ ranking: number }>('User/getCurrentRank', level);
