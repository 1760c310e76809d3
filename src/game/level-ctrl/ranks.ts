/** Where the player stands among all others, as the game server counts. */
import { VQHttp } from '#libs';

export interface ServerRank {
  nickname: string;
  uid: string | number;
  avatar: string;
  score: number;
}

/** Without an answer nobody is ranked. */
const ask = <Answer>(router: string, level: number | string, unranked: Answer): Promise<Answer> =>
  new Promise(resolve => {
    const success = (answer: unknown) => resolve(answer as Answer);
    VQHttp.instance.req({ router, data: { level }, success, ended: () => resolve(unranked) });
  });

export const requestRanks = (level: number | string): Promise<ServerRank[]> => ask('User/getRank', level, []);

/** `ranking` is negative for a player without a place. */
export const requestOwnRank = (level: number | string): Promise<{ ranking: number }> =>
  ask('User/getCurrentRank', level, { ranking: -1 });
