/** What players are called in rankings. */
import { LoginModel } from '#libs';

const GUEST = '游客';

export const nameOf = (nickname: string | undefined, uid: unknown): string =>
  !nickname || nickname === GUEST ? GUEST + String(uid ?? '') : nickname;

export function ownName(): string {
  const { nickname, uid } = LoginModel.instance;
  return nameOf(nickname, uid || '');
}
