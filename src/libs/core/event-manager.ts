import { Events } from '#engine/events';

/** The framework's own bus; the game core has another. */
export class EventManager {
  static readonly instance = new Events();
}

export const AppEvent = {
  /** message, submit callback, cancel callback, needClose */
  SHOW_TIP: 'APP_SHOW_TIP',
  /** popup name */
  POPUP_SHOW: 'APP_POPUP_SHOW',
  /** popup name */
  POPUP_HIDE: 'APP_POPUP_HIDE',
  ENTER_GAME: 'APP_ENTER_GAME',
  QUIT_GAME: 'APP_QUIT_GAME',
  AUDIO_CLICK: 'APP_AUDIO_CLICK',
  POPUP_CHANGED: 'APP_POPUP_CHANGED',
  SCENE_CHANGED: 'APP_SCENE_CHANGED',
  FRAGMENT_CHANGED: 'APP_FRAGMENT_CHANGED',
  /** the new style type */
  STYLE: 'APP_STYLE',
} as const;
