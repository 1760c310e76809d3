/** The puzzles as the game reads them: a row of the table "level" and a map for each. */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import { pictureSize } from '#art/differences/size';
import type { DifferenceMap, StoredTables } from '#core/config/tables';
import { projectFolder } from '../bundles/paths.ts';
import type { Puzzle } from './puzzle.ts';

const table = `${projectFolder}/bundles/Res/Config/json/level.json`;
export const mapsFolder = `${projectFolder}/bundles/differences/level_difference/map`;

export interface Numbered extends Puzzle {
  place: string;
  /** From 1. */
  number: number;
}

type StoredRow = StoredTables['level'][number];

/**
 * Both suffixes follow the same stem, so the two texture names of a puzzle differ in nothing else.
 * The maps use these names as keys.
 */
const UPPER = '_1_31';
const LOWER = '_2_31';
/** Maps in one folder. */
const HUNDRED = 100;

const limits = { addTime: 60, subTime: 10 };
/** Seconds. The last ones are for players who have seen two hundred pairs. */
const timeFor = (number: number) => (number > 240 ? 100 : number > 200 ? 110 : 120);

/**
 * Replaces the whole table, so it needs all puzzles and not just the changed ones. Maps are
 * written for the given puzzles, and none is deleted. Sorting works on a copy, which leaves the
 * caller's array in its order.
 */
export async function writePuzzles(puzzles: Numbered[]): Promise<void> {
  const inOrder = [...puzzles].sort((one, other) => one.number - other.number);
  // One row to a line, so that a changed puzzle changes one line of the table. An empty list still
  // gives valid JSON.
  await writeFile(table, `[\n${inOrder.map(puzzle => `  ${JSON.stringify(rowOf(puzzle))}`).join(',\n')}\n]\n`);
  await Promise.all(
    inOrder.map(async puzzle => {
      const file = mapFile(rowOf(puzzle));
      // Maps are written side by side and share folders, so a folder that already exists must be
      // no error.
      await mkdir(dirname(file), { recursive: true });
      await writeFile(file, `${JSON.stringify(mapOf(puzzle))}\n`);
    }),
  );
}

function rowOf({ number, place, regions }: Numbered): StoredRow {
  const texture = `texture/${place}/lv${number}`;
  // Numbers 1 to 100 go to n1, 101 to 200 to n2. Puzzle 100 gives 100 / 100 = 1 and stays in the
  // first folder, 101 is rounded up to 2.
  const folder = `n${Math.ceil(number / HUNDRED)}`;
  return {
    levelID: number,
    levelWinPoint: regions.length,
    place,
    texture1: texture + UPPER,
    texture2: texture + LOWER,
    levelJson: `mapjson_${folder}/${folder}_lv${number}`,
    time: timeFor(number),
    ...limits,
  };
}

const mapFile = (row: StoredRow) => `${mapsFolder}/${row.levelJson}.json`;

/**
 * The states are filed under the texture names of the row, and readPuzzles finds them by the same
 * names. Both come from rowOf, which keeps them equal.
 */
function mapOf(puzzle: Numbered): DifferenceMap {
  const { texture1, texture2 } = rowOf(puzzle);
  return {
    width: 1,
    height: 1,
    tilewidth: pictureSize.width,
    tileheight: pictureSize.height,
    layers: [
      { name: 'pictures', pictures: { [texture1]: puzzle.up, [texture2]: puzzle.down } },
      { name: 'fingerPoint', objects: puzzle.regions },
    ],
  };
}

/**
 * Puzzles come in the order of the rows, which writePuzzles sorts by number.
 */
export async function readPuzzles(): Promise<Numbered[]> {
  const rows: StoredRow[] = JSON.parse(await readFile(table, 'utf8'));
  return Promise.all(
    rows.map(async row => {
      const { layers }: DifferenceMap = JSON.parse(await readFile(mapFile(row), 'utf8'));
      // Layers are told apart by position, not by name: pictures first, then regions, as mapOf
      // lays them down.
      const [{ pictures }, { objects }] = layers;
      const { levelID: number, place, texture1, texture2 } = row;
      return { number, place: place!, up: pictures![texture1]!, down: pictures![texture2]!, regions: objects };
    }),
  );
}
