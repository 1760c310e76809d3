/** The game's letters as web fonts that hold only what its texts need. */
import { readFile } from 'node:fs/promises';
import subsetFont from 'subset-font';
import { writeWhole } from './cache.ts';
import type { FontFormat } from './letters.ts';
import { wholeFont } from './whole-font.ts';

export async function writeFont(letters: string, file: string, format: FontFormat): Promise<void> {
  const targetFormat = format === 'ttf' ? 'truetype' : format;
  await writeWhole(file, await subsetFont(await readFile(wholeFont), letters, { targetFormat }));
}
