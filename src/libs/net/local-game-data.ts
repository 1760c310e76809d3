/** Copies of the player's game data on the device, one item for each key, so that play goes on without a server. */
import { LoginModel } from '../model/login-model.ts';
import * as SqlUtil from '../utils/sql-util.ts';

const KEYS = 'local_data_key';
/** The account whose copies they are: none for a guest's. */
const OWNER = 'local_data_owner';
const itemOf = (key: string): string => `local_data_${key}`;

/** A record of the player's data, with the time when it was last saved. */
export type GameRecord = Record<string, unknown> & { _saveTime?: number };
export type GameData = Record<string, GameRecord>;

export const savedAt = (record: GameRecord | null | undefined): number => record?._saveTime ?? 0;

export class LocalGameData {
  private _localKeys: string[] = [];
  private owner: string | undefined;

  get isEmpty(): boolean {
    return SqlUtil.get<string[]>(KEYS, []).length === 0;
  }

  /** False when the device has no room; the earlier copy then stands. */
  save(key: string, text: string): boolean {
    this.dropForeign();
    if (!this._localKeys.length) this._localKeys = SqlUtil.get<string[]>(KEYS, []);
    if (!SqlUtil.set(itemOf(key), text)) return false;
    if (this._localKeys.includes(key)) return true;
    const keys = [...this._localKeys, key];
    if (!SqlUtil.set(KEYS, keys)) return false;
    this._localKeys = keys;
    return true;
  }

  /** An account starts without what others left on the device. */
  private dropForeign(): void {
    const { owner } = LoginModel.instance;
    this.owner ??= SqlUtil.get(OWNER, '');
    if (owner === this.owner) return;
    SqlUtil.remove(KEYS);
    SqlUtil.set(OWNER, owner);
    this.owner = owner;
    this._localKeys = [];
  }

  saveNewer(key: string, text: string): void {
    if (savedAt(JSON.parse(text)) > savedAt(SqlUtil.get<GameRecord>(itemOf(key), {}))) this.save(key, text);
  }

  load(): GameData {
    this.dropForeign();
    this._localKeys = SqlUtil.get<string[]>(KEYS, []);
    return Object.fromEntries(this._localKeys.map(key => [key, SqlUtil.get<GameRecord>(itemOf(key), {})]));
  }
}
