/**
 * Who plays on two devices has two records, and the newer one holds. But levels that were passed on either of them have
 * been passed, and what was bought for a day lasts that day.
 */
import { type GradeProgress, type LevelProgress, type PropertyName, puzzleEntry } from './properties.ts';
import { decodeAll, type StoredValues } from './stored-value.ts';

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
  obj_unlock_level_video_times: unitedEntries<number>(Math.max),
} as { readonly [Name in PropertyName]?: Unite<unknown> };

const levelsOf = ({ obj_level }: StoredValues) => (obj_level ?? {}) as Entries<LevelProgress>;

/** What whoever enters an endless mode for the first time is given. */
const firstTools: [entry: number, tools: PropertyName[]][] = [
  [puzzleEntry.difference, ['curDiff_tip']],
  [puzzleEntry.waterSort, ['cur_back', 'cur_pipe']],
];

/** A mode that was entered on the older device alone comes with the tools that are left there. */
function toolsFrom(older: StoredValues, newer: StoredValues): StoredValues {
  const isNew = (entry: number) => !!levelsOf(older)[entry] && !levelsOf(newer)[entry];
  const tools = firstTools.flatMap(([entry, names]) => (isNew(entry) ? names : []));
  return Object.fromEntries(tools.map(name => [name, older[name]]));
}

/** Endless stamina lasts until the midnight for which it was bought. */
const endlessFrom = (older: StoredValues, { time_zero }: StoredValues): StoredValues =>
  older.time_zero === time_zero && Number(older.is_endlessvit) ? { is_endlessvit: older.is_endlessvit } : {};

/** The next pass brings the grades that these have earned. */
function countPassed(values: StoredValues): void {
  const grades = values.obj_grade_up as GradeProgress | undefined;
  const passed = Object.values(levelsOf(values)).filter(({ finish }) => finish).length;
  if (grades && grades.through_count < passed) values.obj_grade_up = { ...grades, through_count: passed };
}

/** Of two decoded records. What is missing in one of them stands as in the other. */
export function united(newer: StoredValues, older: StoredValues): StoredValues {
  const values = { ...older, ...newer, ...toolsFrom(older, newer), ...endlessFrom(older, newer) };
  for (const [name, unite] of Object.entries(unions) as [PropertyName, Unite<unknown>][])
    if (newer[name] && older[name]) values[name] = unite(newer[name], older[name]);
  countPassed(values);
  return values;
}

/** The same for whole snapshots, which hold their values as text. */
export function unitedSnapshots(newer: Entries<unknown>, older: Entries<unknown>): Entries<unknown> {
  const values = Object.entries(united(decodeAll(newer), decodeAll(older)));
  return { ...newer, ...Object.fromEntries(values.map(([name, value]) => [name, JSON.stringify(value)])) };
}

/** The game was opened with this record, and nothing was passed or earned in it. */
export function isUnplayed(values: StoredValues): boolean {
  const scenes = Object.values((values.obj_scene_info_vomtra ?? {}) as Entries<{ index?: number }>);
  const isPassed = Object.values(levelsOf(values)).some(({ finish, curLevelIndex }) => finish || curLevelIndex);
  return !isPassed && !scenes.some(({ index }) => index) && !Number(values.cur_tip ?? 0);
}
