import { EventManager } from './event-manager.ts';

/**
 * Keeps each lasting value in a field named "_" and the value's key. `initData` fills only fields that the class
 * declares with an initial value, and a minifier must leave their names alone.
 */
export abstract class ModelBase {
  /** key, data, now */
  static readonly SAVE_NET_DATA = 'GAME_SAVE_NET_DATA';

  initData(data: object | null | undefined): void {
    for (const key in data) {
      const field = `_${key}`;
      if (Object.hasOwn(this, field)) Object.assign(this, { [field]: data[key as keyof typeof data] });
    }
  }

  /** Hands the value to the game-server client, which sends it at once when `now` is set. */
  saveData(key: string, data: object, now = false): void {
    EventManager.instance.emit(ModelBase.SAVE_NET_DATA, key, data, now);
  }
}
