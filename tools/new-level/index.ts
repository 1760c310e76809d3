/**
 * Begins a level with a small one that runs: folder, row, entry in the list of its mode, card and test.
 *
 *     npm run new-level -- finding level_fault_attic     odd things in a room
 *     npm run new-level -- helping level_help_nap        somebody in trouble, and a tray of things
 *     npm run new-level -- stories level_case_camping    people who talk, clues, a choice
 *
 * For other kinds a finished neighbour is the better start: see docs/adding-a-level.md.
 */
import { readdirSync } from 'node:fs';
import { explain } from '../usage.ts';
import { addRow, writeLevel } from './write-level.ts';

explain(import.meta.filename, { needs: 2 });

const kinds = readdirSync(new URL('kinds', import.meta.url));
const [kind = '', name = ''] = process.argv.slice(2);
if (!kinds.includes(kind) || !/^level_[a-z0-9_]+$/.test(name)) {
  console.error(`Say which kind and name: npm run new-level -- ${kinds.join('|')} level_fault_attic`);
  process.exit(1);
}

const folder = `bundles/${kind}/${name}`;
writeLevel(kind, name, folder);
const id = addRow(kind, name);
console.log(`${folder} is level ${id}. Next: npm start, and ?${name} behind its address`);
