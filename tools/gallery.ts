/**
 * Draws what the art library holds on one sheet, to look at:
 * npx tsx tools/gallery.ts FILE.png                 rooms, scenes, controls
 * npx tsx tools/gallery.ts FILE.png prop cat bed    things whose names hold one of the words
 * npx tsx tools/gallery.ts FILE.png level_x room    pictures of a bundle's own, all or those whose names hold a word;
 *                                                   "logo" is its card
 */
import { existsSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { toSvg } from '#art';
import { bundleSheet, propSheet, sheet } from '../art/gallery/sheets.tsx';
import { bundleFolders } from './bundles/folders.ts';
import { projectFolder } from './bundles/paths.ts';
import { wholeFont } from './bundles/whole-font.ts';
import { explain } from './usage.ts';

explain(import.meta.filename, { needs: 1 });

const [file = '', kind, ...words] = process.argv.slice(2);

const picture = await choose();
const drawn = new Resvg(toSvg(picture), {
  font: { fontFiles: [wholeFont], loadSystemFonts: false, defaultFontFamily: 'ZCOOL KuaiLe' },
}).render();
writeFileSync(file, drawn.asPng());

async function choose() {
  if (kind === 'prop') return propSheet(words);
  const art = `${projectFolder}/${bundleFolders().get(kind ?? '')}/art`;
  if (!existsSync(`${art}.tsx`)) return sheet(kind);
  const pictures = { ...(await import(`${art}.tsx`)).default };
  if (existsSync(`${art}/logo.tsx`)) pictures.logo = (await import(`${art}/logo.tsx`)).card;
  return bundleSheet(pictures, words);
}
