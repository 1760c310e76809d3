/** What the types cannot tell: ids that lead nowhere, constants that are no numbers, lists that don't match. */
import { listGroups, numberKeys, switchKeys } from '#core/config/constants';
import type { LevelRow, StoredTables } from '#core/config/tables';
import { nudgesLeft } from '../Game/screens/over-level/nudges.ts';
import sharedTunes from '../levelCom/sounds.ts';

const levelLists = [
  'levelCfg_1',
  'levelCfg_2',
  'levelCfg_3',
  'levelCfg_4',
  'levelCfg_11',
  'levelCfg_12',
  'levelCfg_13',
] as const;

const layouts = ['node_fault_level', 'node_full_level', 'node_progress_level', 'node_help_level'];

/** The player record keeps the progress of the two puzzle modes among the levels, under these ids. */
const takenIds = [10000, 10001];

/** The letters of a longer hint are small. */
const LONGEST_NUDGE = 13;

/** A rival two places ahead must still have a place. */
const BEST_OWN_RANK = 3;

export function findFaults(tables: StoredTables): string[] {
  return [
    ...constantFaults(tables),
    ...levelFaults(tables),
    ...referenceFaults(tables),
    ...modeFaults(tables),
    ...rankingFaults(tables),
    ...gradeFaults(tables),
  ];
}

function constantFaults({ ConfigConstConfig: rows }: StoredTables): string[] {
  const values = new Map(rows.map(({ key, value }) => [key, value]));
  const fault = (key: string, problem: string) => `ConfigConstConfig ${key}: ${problem}`;
  const isNumber = (text: string | undefined) => !!text && !Number.isNaN(Number(text));
  const list = (key: string) => values.get(key)?.split(',') ?? [];
  const amounts = ['onlineTime', ...listGroups.flat().filter(key => key.endsWith('Gain'))];
  return [
    ...repeated(rows.map(row => row.key)).map(key => fault(key, 'is there twice')),
    ...rows.filter(row => typeof row.value !== 'string').map(row => fault(row.key, 'must be a text')),
    ...switchKeys.filter(key => !['0', '1'].includes(values.get(key)!)).map(key => fault(key, 'must be "0" or "1"')),
    ...numberKeys.filter(key => !isNumber(values.get(key))).map(key => fault(key, 'must be a number')),
    ...amounts.filter(key => !list(key).every(isNumber)).map(key => fault(key, 'must hold numbers alone')),
    ...listGroups
      .filter(group => group.some(key => !values.get(key) || list(key).length !== list(group[0]).length))
      .map(group => fault(group.join(', '), 'must be equally long lists')),
  ];
}

function levelFaults({ ConfigFightLevel: rows }: StoredTables): string[] {
  const fault = (row: LevelRow, problem: string) => `ConfigFightLevel ${row.id}: ${problem}`;
  return [
    ...repeated(rows.map(row => row.id)).map(id => `ConfigFightLevel ${id}: is there twice`),
    ...rows.flatMap(row => [
      ...(takenIds.includes(row.id) ? [fault(row, 'this id is taken by a puzzle mode')] : []),
      ...(row.levelId.startsWith('level_') ? [] : [fault(row, `bundle "${row.levelId}" is no level's`)]),
      ...(layouts.includes(row.viewType ?? layouts[0]!) ? [] : [fault(row, `no layout "${row.viewType}"`)]),
      ...(`audio/${row.bgm ?? 'bgm'}` in sharedTunes ? [] : [fault(row, `no tune "${row.bgm}"`)]),
      ...nudgesLeft(row.videoTip?.replaceAll('||', '\n') ?? '', () => false)
        .split('\n')
        .filter(nudge => nudge.length > LONGEST_NUDGE)
        .map(nudge => fault(row, `the hint "${nudge}" has more than ${LONGEST_NUDGE} characters`)),
      ...(row.time! > 0 && !(row.addTime! > 0) ? [fault(row, 'has a countdown, but no time to add')] : []),
    ]),
  ];
}

/** Everything that names a level or its bundle. */
function referenceFaults(tables: StoredTables): string[] {
  const ids = new Set(tables.ConfigFightLevel.map(row => row.id));
  const bundles = new Set(tables.ConfigFightLevel.map(row => row.levelId));
  const unknownBundles = (table: string, names: string[]) =>
    names.filter(name => !bundles.has(name)).map(name => `${table} ${name}: there is no such level`);
  return [
    ...levelLists.flatMap(list => {
      const { level } = tables[list];
      return [
        ...level.filter(id => !ids.has(id)).map(id => `${list} ${id}: there is no such level`),
        ...repeated(level).map(id => `${list} ${id}: is there twice`),
      ];
    }),
    ...unknownBundles('levelTipCfg', Object.keys(tables.levelTipCfg)),
    ...unknownBundles('newGuideAndTip', tables.newGuideAndTip.newTipLevel),
    ...unknownBundles(
      'ConfigFightLevelAudio',
      tables.ConfigFightLevelAudio.map(row => row.levelId),
    ),
  ];
}

/** An open mode without levels would be a button that leads nowhere. */
function modeFaults(tables: StoredTables): string[] {
  const sizes = [
    ...levelLists.slice(0, 4).map(list => tables[list].level.length),
    tables.level.length,
    tables.waterLevel.level.length,
  ];
  return tables.ConfigLevelType.flatMap((mode, index) => [
    ...(mode.id === index + 1 ? [] : [`ConfigLevelType ${mode.id}: must be row ${mode.id}`]),
    ...(mode.isOpen && !sizes[index] ? [`ConfigLevelType ${mode.id}: is open, but has no levels`] : []),
  ]);
}

function rankingFaults({ ConfigLevelRange: bands, ConfigRandomName: names }: StoredTables): string[] {
  const fault = (index: number, problem: string) => `ConfigLevelRange ${index + 1}: ${problem}`;
  return [
    ...(bands.length ? [] : ['ConfigLevelRange: is empty']),
    ...(names.length ? [] : ['ConfigRandomName: is empty']),
    ...bands.flatMap((band, index) => {
      const previous = bands[index - 1];
      const spans = Object.entries(band).filter(([, [least, most]]) => !(least! <= most!));
      return [
        ...spans.map(([name]) => fault(index, `${name} must run from the lesser to the greater`)),
        ...(band.rangeRank[0]! < BEST_OWN_RANK
          ? [fault(index, `rangeRank must start at ${BEST_OWN_RANK} or more`)]
          : []),
        ...(previous && previous.rangeLevel[1]! >= band.rangeLevel[1]! ? [fault(index, 'must reach further')] : []),
      ];
    }),
  ];
}

/** Each grade is reached when exactly its count of levels is passed, one after the other. */
function gradeFaults({ ConfigGradeUp: rows }: StoredTables): string[] {
  const reached = rows.filter(row => row.count).sort((one, other) => one.id - other.id);
  return [
    ...repeated(rows.map(row => row.id)).map(id => `ConfigGradeUp ${id}: is there twice`),
    ...reached
      .filter((row, index) => index > 0 && row.count <= reached[index - 1]!.count)
      .map(row => `ConfigGradeUp ${row.id}: must ask for more levels than the grade before`),
  ];
}

const repeated = <Item>(items: Item[]): Item[] => items.filter((item, index) => items.indexOf(item) !== index);
