import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { filesIn, isTest, readText } from './files.ts';
import { glyphsOf } from './font-file.ts';
import { foreignLetters } from './letters.ts';
import { wholeFont } from './whole-font.ts';

/** Names of parts of signs, which are drawn. */
const isNoText = (file: string) => file.startsWith('bundles/puzzles/level_tarvu/');

test('the game has letters for all that it writes, in texts and on pictures', async () => {
  const glyphs = glyphsOf(readFileSync(wholeFont));
  const missing: string[] = [];
  for (const folder of ['src', 'art', 'bundles']) {
    for (const file of await filesIn(folder)) {
      if (!/\.(tsx?|json)$/.test(file) || isTest(file) || isNoText(file)) continue;
      const lost = foreignLetters(await readText(file)).filter(letter => !glyphs.has(letter.codePointAt(0)!));
      if (lost.length) missing.push(`${file}: ${[...new Set(lost)].join('')}`);
    }
  }
  expect(missing).toEqual([]);
});
