/** How many friends came through the player's invitation. Only a server knows. */
import { ShareUtil, vq } from '#libs';

export const canInvite = (): boolean => !vq.gameConfig.forbiddenNetWork;

/** Null when the server could not be asked. */
export async function countFriends(): Promise<number | null> {
  const answer: unknown = await ShareUtil.getInviter();
  return answer === null ? null : Array.isArray(answer) ? answer.length : 0;
}
