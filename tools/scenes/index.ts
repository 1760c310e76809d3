/**
 * Writes the table of the hidden-object scenes anew from their themes: `npm run scenes`. With a file, a scene and a level
 * it draws that level with everything in it, to be looked at: `npm run scenes kitchen.png kitchen first`.
 */
import { writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { picture, toSvg } from '#art';
import { tableOf } from '#bundles/Game/screens/hidden/scene/rows';
import { type LevelName, sceneSize } from '#bundles/Game/screens/hidden/scene/theme';
import { WholeLevel } from '../../bundles/Game/screens/hidden/scene/scene-art.tsx';
import { wholeFont } from '../bundles/whole-font.ts';
import { explain } from '../usage.ts';
import { allThemes } from './themes.ts';

explain(import.meta.filename);

const [file, code, level = 'first'] = process.argv.slice(2);
if (file) await draw(file);
else
  writeFileSync('bundles/Res/Config/json/vomtraCfg.json', `${JSON.stringify(tableOf(await allThemes()), null, 2)}\n`);

async function draw(file: string): Promise<void> {
  const { scene } = await import(`../../bundles/hidden/level_vomtra_${code}/art/scene.tsx`);
  const whole = picture(sceneSize.width, sceneSize.height, WholeLevel(scene, level as LevelName));
  const drawn = new Resvg(toSvg(whole), {
    font: { fontFiles: [wholeFont], loadSystemFonts: false, defaultFontFamily: 'ZCOOL KuaiLe' },
  });
  writeFileSync(file, drawn.render().asPng());
}
