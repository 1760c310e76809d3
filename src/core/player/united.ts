/**
 * Who plays on two devices has two records, and the newer one holds. But levels that were passed on either of them have
 * been passed: these properties are united.
 */
import type { GradeProgress, LevelProgress, PropertyName } from './properties.ts';
import { decode } from './stored-value.ts';

type Entries<Entry> = Record<string, Entry>;
type Unite<Value> = (newer: Value, older: Value) => Value;

const unitedEntries =
  <Entry>(unite: Unite<Entry>): Unite<Entries<Entry>> =>
  (newer, older) => {
    const both = Object.entries(older).map(([key, entry]) => [key, key in newer ? unite(newer[key]!, entry) : entry]);
    return { ...newer, ...Object.fromEntries(both) };
  };

/** Passed is passed, a hint that was paid for stays, and the endless puzzles go on from the later one. */
const highest: Unite<LevelProgress> = (newer, older) => {
  const fields = Object.keys({ ...older, ...newer }) as unknown as number[];
  return Object.fromEntries(fields.map(field => [field, Math.max(newer[field] ?? 0, older[field] ?? 0)]));
};

const further =
  <Value extends object>(progress: keyof Value): Unite<Value> =>
  (newer, older) =>
    Number(older[progress] ?? 0) > Number(newer[progress] ?? 0) ? older : newer;

const unions = {
  obj_level: unitedEntries(highest),
  obj_scene_info_vomtra: unitedEntries(further<{ index: number }>('index')),
  obj_grade_up: further<GradeProgress>('through_count'),
} as { readonly [Name in PropertyName]?: Unite<unknown> };

/** Of two stored values, the newer, with all that was passed according to the older. Undefined where both are unsound. */
export function united(name: PropertyName, newer: unknown, older: unknown): unknown {
  const unite = unions[name];
  return newer !== undefined && older !== undefined && unite ? unite(newer, older) : (newer ?? older);
}

/** The same for whole snapshots, which hold their values as text. */
export function unitedSnapshots(newer: Entries<unknown>, older: Entries<unknown>): Entries<unknown> {
  const names = Object.keys(unions) as PropertyName[];
  const values = names.map(name => [name, united(name, decode(newer[name], 'record'), decode(older[name], 'record'))]);
  return { ...newer, ...Object.fromEntries(values.map(([name, value]) => [name, JSON.stringify(value)])) };
}

/** The game was opened with this record, and nothing was passed or earned in it. */
export function isUnplayed({ obj_level, obj_scene_info_vomtra, cur_tip }: Entries<unknown>): boolean {
  const levels = Object.values((decode(obj_level, 'record') ?? {}) as Entries<LevelProgress>);
  const scenes = Object.values((decode(obj_scene_info_vomtra, 'record') ?? {}) as Entries<{ index?: number }>);
  const isPassed = levels.some(({ finish, curLevelIndex }) => finish || curLevelIndex);
  return !isPassed && !scenes.some(({ index }) => index) && !Number(decode(cur_tip, 'number') ?? 0);
}
