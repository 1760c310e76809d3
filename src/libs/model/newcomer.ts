/** Whoever is new stays new until the game has opened: closed while it loads, it has shown them nothing yet. */
import { AppEvent, EventManager } from '../core/event-manager.ts';
import * as SqlUtil from '../utils/sql-util.ts';
import type { UserLogin } from './login-model.ts';

const NEWCOMER_KEY = 'login_newcomer';

export function stillNew(login: UserLogin): UserLogin {
  if (login.isNew) SqlUtil.set(NEWCOMER_KEY, login.uid);
  return { ...login, isNew: login.isNew || (!!login.uid && SqlUtil.get(NEWCOMER_KEY) === String(login.uid)) };
}

EventManager.instance.on(AppEvent.ENTER_GAME, () => SqlUtil.remove(NEWCOMER_KEY));
