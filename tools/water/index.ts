/** Writes the puzzles of water sort anew: `npx tsx tools/water`. Colours and tools in the table stay as they are. */
import { readFileSync, writeFileSync } from 'node:fs';
import { writeLayout } from '#bundles/puzzles/level_watersort/rules/layout';
import type { StoredTables } from '#core';
import { seededRandom } from '#engine/random';
import { makePuzzles } from './make-puzzles.ts';

const PUZZLES = 360;
const file = 'bundles/Res/Config/json/waterLevel.json';

const { info, colors } = JSON.parse(readFileSync(file, 'utf8')) as StoredTables['waterLevel'];
const puzzles = makePuzzles(PUZZLES, colors.length, seededRandom(12));
const level = puzzles.map((tubes, index) => ({ Level: index + 1, Configuration: writeLayout(tubes) }));

const lines = (rows: unknown[]) => `[\n    ${rows.map(row => JSON.stringify(row)).join(',\n    ')}\n  ]`;
writeFileSync(
  file,
  `{\n  "info": ${JSON.stringify(info)},\n  "colors": ${lines(colors)},\n  "level": ${lines(level)}\n}\n`,
);
