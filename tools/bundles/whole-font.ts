/** A file with all letters that the game can show. */
import { randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import { withComposedLetters } from './composed-letters.ts';
import { cacheFolder } from './paths.ts';
import { withRoundZero } from './round-zero.ts';

const published = '@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf';

export const wholeFont = `${cacheFolder}/fonts/whole.ttf`;

const font = withComposedLetters(withRoundZero(readFileSync(createRequire(import.meta.url).resolve(published))));
if (!existsSync(wholeFont) || !font.equals(readFileSync(wholeFont))) {
  const draft = `${wholeFont}.${randomUUID()}`;
  mkdirSync(dirname(wholeFont), { recursive: true });
  writeFileSync(draft, font);
  // Others may read the file meanwhile.
  renameSync(draft, wholeFont);
}
