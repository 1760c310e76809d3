/** The game's letters as web fonts that hold only what its texts need. */
import { readFile } from 'node:fs/promises';
import subsetFont from 'subset-font';
import { writeWhole } from './cache.ts';
import { wholeFont } from './whole-font.ts';

export async function writeFont(letters: string, file: string): Promise<void> {
  await writeWhole(file, await subsetFont(await readFile(wholeFont), letters, { targetFormat: 'woff2' }));
}
