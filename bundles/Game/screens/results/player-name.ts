/** What players are called in rankings. */
import { LoginModel } from '#libs';

const GUEST = '游客';

export const nameOf = (nickname: string | undefined, uid: unknown): string =>
  !nickname || nickname === GUEST ? GUEST + String(uid ?? '') : nickname;

/** The same everywhere. `otherwise` is for a player without name and number. */
export function ownName(otherwise = GUEST): string {
  const { nickname, uid } = LoginModel.instance;
  return nickname || uid ? nameOf(nickname, uid) : otherwise;
}
