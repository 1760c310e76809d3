/**
 * The player record's items on the device, one for each property.
 *
 * The same device may show the game twice, and each page writes here. So a page remembers what it has written or read:
 * whatever else stands in an item is newer, from another page.
 */
import { storage } from '#engine/storage';
import { type PropertyName, propertyNames } from './properties.ts';

/** Every stored record is found under it. */
const ITEM_PREFIX = 'undefined_';
const TIMESTAMP_ITEM = 'timestamp';
const OWNER_ITEM = `${ITEM_PREFIX}owner`;

export const isRecordItem = (item: string): boolean => item === TIMESTAMP_ITEM || item.startsWith(ITEM_PREFIX);

export class RecordItems {
  private readonly known = new Map<PropertyName, string | null>();
  private knownTimestamp: string | null = null;

  /** The account that the items belong to: empty for a guest's, null where nobody has marked them yet. */
  get owner(): string | null {
    return storage.getItem(OWNER_ITEM);
  }

  /** When they were last written with a snapshot, as far as this page knows: 0 where there are none. */
  get savedAt(): number {
    return Number(this.knownTimestamp) || 0;
  }
  readTimestamp(): number {
    this.knownTimestamp = storage.getItem(TIMESTAMP_ITEM);
    return this.savedAt;
  }

  read(name: PropertyName): string | null {
    const text = storage.getItem(ITEM_PREFIX + name);
    this.known.set(name, text);
    return text;
  }

  readAll(): { [Name in PropertyName]?: string | null } {
    return Object.fromEntries(propertyNames.map(name => [name, this.read(name)]));
  }

  /** All or, when the device is full, none: false. The timestamp comes last: with it they are whole. */
  write(texts: Map<PropertyName, string>, owner: string, timestamp?: number): boolean {
    const items = Object.fromEntries([...texts].map(([name, text]) => [ITEM_PREFIX + name, text]));
    if (owner !== this.owner) items[OWNER_ITEM] = owner;
    if (timestamp !== undefined) items[TIMESTAMP_ITEM] = String(timestamp);
    if (!storage.setItems(items)) return false;
    for (const [name, text] of texts) this.known.set(name, text);
    if (timestamp !== undefined) this.knownTimestamp = items[TIMESTAMP_ITEM]!;
    return true;
  }

  /** What another page has written since this one last wrote or read it. */
  changedElsewhere(): PropertyName[] {
    const timestamp = storage.getItem(TIMESTAMP_ITEM);
    if (timestamp === null || timestamp === this.knownTimestamp) return [];
    this.knownTimestamp = timestamp;
    return propertyNames.filter(name => storage.getItem(ITEM_PREFIX + name) !== this.known.get(name));
  }
}
