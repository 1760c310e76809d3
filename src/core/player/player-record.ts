/**
 * Everything about the player that survives a restart.
 *
 * Each property has an item of its own on the device. After nearly every save the whole record also goes out as one
 * snapshot to the game-server client, which keeps a copy on the device or sends it. A start takes the newer of the two,
 * if both are this player's, with the levels that were passed according to the older.
 */
import { clock } from '#engine/clock';
import { reportError } from '#engine/events';
import { log } from '#engine/log';
import { LoginModel, parseJson, VQHttp } from '#libs';
import { DAY_MS } from '#libs/utils/time-util';
import { G_Event } from '../event.ts';
import { Event_key } from '../port.ts';
import { G_Time } from '../time.ts';
import { toast } from '../toast.ts';
import {
  type PropertyId,
  type PropertyName,
  type PropertyValue,
  properties,
  property,
  propertyNames,
} from './properties.ts';
import { RecordItems } from './record-items.ts';
import { decode, decodeAll, handedOut, held, type StoredValues } from './stored-value.ts';
import { isUnplayed, united, unitedSnapshots } from './united.ts';

const SNAPSHOT_KEY = 'userData';
const HOUR_MS = 3_600_000;
const NO_ROOM = '手机存储空间已满，新的进度暂时无法保存';

/** They tell the screens to look again at what they show of the record. */
const refreshes = ['update_vit', 'update_tip', 'update_online', 'unlcok_all_level'] as const;

/** Modes whose first twelve levels are watched. */
const watchedModes = [1, 2, 3, 4, 5, 6, 7];
const WATCHED_LEVELS = 12;

const dailyNames = propertyNames.filter(name => properties[name].daily);

type Snapshot = { timestamp?: number } & { [Name in PropertyName]?: unknown };

type ValuesOf<Ids extends readonly PropertyId[]> = {
  [Index in keyof Ids]: Ids[Index] extends PropertyId<infer Name> ? PropertyValue<Name> : never;
};

export class PlayerRecord {
  readonly property = property;

  private readonly values = new Map<PropertyName, unknown>();
  private readonly items = new RecordItems();
  /** What a full device has refused goes with the next save. */
  private readonly unsaved = new Set<PropertyName>();
  private knowsOfNoRoom = false;
  private snapshotTime = 0;

  /** Until the player's data are here, nothing is reset or saved. */
  protected isLoaded = false;

  init(): void {
    G_Event.on(Event_key.time_zero, this.setZeroTime, this);
    G_Event.on(Event_key.time_beat, this.setBeatTime, this);
    G_Event.on(Event_key.time_hide, this.saveBeforeLeaving, this);
    G_Event.on(Event_key.time_updata, this.followOtherPages, this);
    VQHttp.instance.unions.set(SNAPSHOT_KEY, unitedSnapshots);
  }

  // ---- loading

  /** Takes the user data of the login, whose entry "userData" is the last snapshot. */
  initData(userData: Record<string, unknown> = {}): void {
    const snapshot = this.ownSnapshot(userData);
    const isOwn = this.ownsItems(snapshot);
    const itemsTime = this.items.readTimestamp();
    const localTime = isOwn ? itemsTime : 0;
    const snapshotTime = Number(snapshot.timestamp) || 0;
    const prefersSnapshot = snapshotTime >= localTime;
    log(
      `本地数据版本:${localTime} 服务器数据版本:${snapshotTime} 优先使用数据:${prefersSnapshot ? 'server' : 'local'}`,
    );
    const inItems = decodeAll(this.items.readAll());
    const [sent, stored] = [decodeAll(snapshot), isOwn ? inItems : {}];
    const [newer, older] = prefersSnapshot ? [sent, stored] : [stored, sent];
    // Of one save the snapshot is whole, which the items may not be.
    const isSameSave = snapshotTime === localTime;
    const values = isSameSave ? { ...older, ...newer } : united(newer, older);
    for (const name of propertyNames) {
      // What is saved quietly has gone on since this device's last snapshot.
      const isPast = properties[name].savedQuietly && isSameSave;
      this.values.set(name, (isPast ? stored[name] : undefined) ?? values[name] ?? startOf(name));
    }
    this.snapshotTime = snapshotTime;
    this.isLoaded = true;
    this.addWatchedLevels('obj_video_12Level_counts');
    this.addWatchedLevels('obj_12Level_state');
    this.save();
    this.setZeroTime();
  }

  /** An account that was merely opened counts as older than whatever a guest has played. */
  private ownSnapshot(userData: Record<string, unknown>): Snapshot {
    const snapshot = readSnapshot(userData[SNAPSHOT_KEY]);
    const wasGuest = this.items.owner === '' && !!LoginModel.instance.owner;
    const hasPlayed = (stored: StoredValues) => !isUnplayed(decodeAll(stored));
    const givesWay = wasGuest && !hasPlayed(snapshot) && hasPlayed(this.items.readAll());
    return givesWay ? { ...snapshot, timestamp: 0 } : snapshot;
  }

  /**
   * A guest's progress goes into the first account that has none of its own, and over nobody else's. Items from before
   * they were marked are whoever's plays here.
   */
  private ownsItems(snapshot: Snapshot): boolean {
    const { owner } = this.items;
    return owner === null || owner === LoginModel.instance.owner || (!owner && isUnplayed(decodeAll(snapshot)));
  }

  private addWatchedLevels(name: 'obj_video_12Level_counts' | 'obj_12Level_state'): void {
    const modes = this.getData(property[name]);
    for (const mode of watchedModes) {
      modes[mode] ??= Object.fromEntries(Array.from({ length: WATCHED_LEVELS }, (_, slot) => [slot, 0]));
    }
  }

  // ---- reading and changing

  /** Lists and records are live: change them in place, then save them. */
  getData<Name extends PropertyName>(id: PropertyId<Name>): PropertyValue<Name>;
  getData<Ids extends readonly [PropertyId, PropertyId, ...PropertyId[]]>(...ids: Ids): ValuesOf<Ids>;
  getData(...ids: PropertyId[]): unknown {
    const values = ids.map(id => handedOut(this.values.get(property[id]!)));
    return ids.length > 1 ? values : values[0];
  }

  /** In memory only: see `save`. */
  setData<Name extends PropertyName>(id: PropertyId<Name>, value: PropertyValue<Name>, emits = true): void {
    const name = property[id]!;
    if (Number.isNaN(value)) return reportError(new Error(`${name} was to become no number`));
    this.values.set(name, held(value));
    const event = (Event_key as Record<string, number>)[`player_${name}`];
    if (emits && event) G_Event.emit(event, value);
  }

  /** Adds to a number. Lists and records are replaced by what is given. */
  setValue<Name extends PropertyName>(id: PropertyId<Name>, delta: PropertyValue<Name>): void {
    if (properties[property[id]!].kind === 'number') return this.changeData(id, delta as number);
    log('数组以及obj类型请使用setData');
    this.setData(id, delta);
  }

  changeData(id: PropertyId, delta: number): void {
    this.setData(id, Number(this.getData(id)) + delta);
  }

  // ---- saving

  /** Without ids, everything. Save what changes together in one call: it is stored together or not at all. */
  save(...ids: PropertyId[]): void {
    if (!this.isLoaded) return;
    const names = ids.length ? ids.map(id => property[id]!) : propertyNames;
    if (this.isOvertaken(names)) return;
    for (const name of names) this.unsaved.add(name);
    const group = [...this.unsaved];
    const isQuiet = group.length === 1 && properties[group[0]!].savedQuietly;
    const timestamp = isQuiet ? undefined : this.nextTimestamp();
    const texts = new Map(group.map(name => [name, this.encoded(name)]));
    const isStored = this.items.write(texts, LoginModel.instance.owner, timestamp);
    if (isStored) this.unsaved.clear();
    if (timestamp === undefined) return;
    log('同步数据到服务端');
    this.reportUserData(timestamp, isStored);
  }

  /** The latest record wins, so it is never older than the one before, also when the clock has been set back. */
  private nextTimestamp(): number {
    const last = Math.max(this.items.savedAt, this.snapshotTime);
    const now = clock.now();
    return now < last ? last + 1 : now;
  }

  /** A snapshot that is kept makes up for items that the device had no room for. */
  private reportUserData(timestamp: number, isStored: boolean): void {
    const sent = propertyNames.filter(name => !properties[name].outsideSnapshot);
    const snapshot: Snapshot = { timestamp, ...Object.fromEntries(sent.map(name => [name, this.encoded(name)])) };
    log('上报数据到服务器:', snapshot);
    const refused = isStored ? undefined : () => this.tellOfNoRoom();
    VQHttp.instance.saveUserData(SNAPSHOT_KEY, snapshot, false, undefined, refused);
  }

  private tellOfNoRoom(): void {
    // While the game still loads, it cannot be told. There will be another save.
    this.knowsOfNoRoom ||= toast(NO_ROOM);
  }

  private encoded(name: PropertyName): string {
    return JSON.stringify(this.values.get(name));
  }

  /** Some values change in memory long before they are saved, and a phone may end a hidden game without a word. */
  private saveBeforeLeaving(): void {
    this.save();
  }

  // ---- other pages of the game

  /** The player may go on in this page at any moment, so it keeps up with what is played in another. */
  private followOtherPages(): void {
    if (this.isLoaded) this.takeOver(this.items.changedElsewhere());
  }

  /** What is to be saved rests on values that another page has replaced: the newer record stands, all of it. */
  private isOvertaken(names: readonly PropertyName[]): boolean {
    const changed = this.items.changedElsewhere();
    const isOvertaken = names.some(name => changed.includes(name));
    this.takeOver(isOvertaken ? propertyNames : changed);
    return isOvertaken;
  }

  private takeOver(names: readonly PropertyName[]): void {
    if (!names.length) return;
    for (const name of names) {
      const value = decode(this.items.read(name), properties[name].kind);
      if (value !== undefined) this.setData(property[name] as PropertyId, handedOut(value) as never);
      this.unsaved.delete(name);
    }
    for (const event of refreshes) G_Event.emit(Event_key[event]);
  }

  // ---- days

  /** Each date once, what counts by the day starts anew, wherever the player travels. */
  setZeroTime(): void {
    if (!this.isLoaded) return;
    const dayEnd = G_Time.getDayOver();
    const days = dateOf(dayEnd) - dateOf(this.getData(property.time_zero));
    // Whoever crosses the date line lives a day twice. Any farther back, the device's clock had been ahead.
    if (days === 0 || days === -1) return;
    this.setData(property.time_zero, dayEnd, false);
    const begun = days > 0 ? dailyNames : [];
    for (const name of begun) this.setData(property[name] as PropertyId, 0, false);
    this.save(property.time_zero, ...begun.map(name => property[name]));
  }

  setBeatTime(time: number): void {
    if (!this.isLoaded) return;
    this.setData(property.time_hide, time, false);
    this.save(property.time_hide);
  }

  /** Whether the player was away for that many days. Asked at the start: the next beat counts as a return. */
  isOffLineDay(days: number): boolean {
    const leftAt = this.getData(property.time_hide);
    return leftAt !== 0 && clock.now() - leftAt >= days * DAY_MS;
  }
}

/** Numbers the date that ends then, in whichever time zone from 10 hours behind Greenwich to 13 ahead. */
const dateOf = (dayEnd: number): number => Math.round((dayEnd + HOUR_MS) / DAY_MS);

/** The client hands out parsed records; older copies may still be text. */
function readSnapshot(entry: unknown): Snapshot {
  const record = typeof entry === 'string' ? parseJson(entry) : entry;
  return typeof record === 'object' && record !== null ? record : {};
}

function startOf(name: PropertyName): unknown {
  const { kind, start } = properties[name];
  if (typeof start === 'object') return { ...start };
  return kind === 'list' ? [] : kind === 'record' ? {} : '0';
}
