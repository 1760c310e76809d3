/** The game's letters as web fonts that hold only what its texts need. */
import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import subsetFont from 'subset-font';
import { writeWhole } from './cache.ts';
import type { FontFormat } from './letters.ts';
import { wholeFont } from './whole-font.ts';

export async function writeFont(letters: string, file: string, format: FontFormat): Promise<void> {
  const font = await readFile(wholeFont);
  const content =
    format === 'ttf'
      ? await subsetFont(withOwnName(font, letters), letters, { targetFormat: 'truetype' })
      : await subsetFont(font, letters, { targetFormat: 'woff2' });
  await writeWhole(file, content);
}

const inFont = (text: string): Buffer => Buffer.from(text, 'utf16le').swap16();
const COMMON = inFont('KuaiLe');

/** Hosts know a font by the name that stands in it: of two files with one name they would show only the later. */
function withOwnName(original: Buffer, letters: string): Buffer {
  const font = Buffer.from(original);
  const own = inFont(
    createHash('sha1')
      .update(letters)
      .digest('hex')
      .slice(0, COMMON.length / 2),
  );
  for (let at = font.indexOf(COMMON); at >= 0; at = font.indexOf(COMMON, at)) own.copy(font, at);
  return font;
}
