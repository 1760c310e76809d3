/**
 * The invitation through which this player came. It opens the game once, and the server may be out of reach just then:
 * it is kept until the server has heard of it. However often the player comes through it, it counts once.
 */
import { vq } from '../facade/vq.ts';
import { LoginModel } from '../model/login-model.ts';
import * as SqlUtil from '../utils/sql-util.ts';

const KEY = 'share_invitation';

interface Invitation {
  /** The player who sent it. */
  inviter: string;
  /** It has reached somebody whom the game wants to win. */
  counts?: boolean;
  isTold?: boolean;
}

function latest(): Invitation {
  const kept = SqlUtil.get<Invitation>(KEY, { inviter: '' });
  const inviter = vq.getLaunchOptionsSync()?.query?.invite;
  return inviter && inviter !== kept.inviter ? { inviter } : kept;
}

/** Whom the server has yet to hear of, if anybody. */
export function dueInviter(counts: boolean): string | null {
  const invitation = latest();
  const { inviter } = invitation;
  const { account } = LoginModel.instance;
  if (!inviter || invitation.isTold || inviter === String(account?.uid)) return null;
  // As long as they have no account here, nobody knows whether they are new.
  const isDue = !!account && (counts || !!invitation.counts);
  SqlUtil.set(KEY, isDue || !account ? { inviter, counts: isDue } : null);
  return isDue ? inviter : null;
}

export const noteTold = (inviter: string): boolean => SqlUtil.set(KEY, { inviter, isTold: true });
