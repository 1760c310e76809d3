/** The game's letters as web fonts that hold only what its texts need. */
import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';
import { writeWhole } from './cache.ts';

const font = createRequire(import.meta.url).resolve(
  '@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf',
);

export async function writeFont(letters: string, file: string): Promise<void> {
  await writeWhole(file, await subsetFont(await readFile(font), letters, { targetFormat: 'woff2' }));
}
