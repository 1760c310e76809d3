/**
 * Prints a grid for the word levels, another one for each seed:
 *
 *     npx tsx tools/words 8x8 7 守株待兔 画蛇添足 …
 */
import { seededRandom } from '#engine/random';
import { layGrid } from './lay-grid.ts';

const [size = '', seed = '1', ...answers] = process.argv.slice(2);
const [rows, columns] = size.split('x').map(Number);
if (!rows || !columns) throw new Error('Say how large it is, as in: npx tsx tools/words 8x8 7 守株待兔 …');

const cells = layGrid(answers, rows, columns, seededRandom(Number(seed)));
for (let row = 0; row < rows; row++) console.log(cells.slice(row * columns, (row + 1) * columns).join('-'));
