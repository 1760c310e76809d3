/** How many friends came through the player's invitation. Only a server knows. */
import { ShareUtil, vq } from '#libs';

let known = 0;

export const canInvite = (): boolean => !vq.gameConfig.forbiddenNetWork;

/** As it was last heard. */
export const invitedFriends = (): number => known;

/** False when the server could not be asked. */
export async function countFriends(): Promise<boolean> {
  const answer: unknown = await ShareUtil.getInviter();
  known = Array.isArray(answer) ? answer.length : 0;
  return answer !== null;
}
