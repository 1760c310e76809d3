/** Finds what is said in the game. */
import '#engine/headless';
import type { Line, Sound } from '#art/sound/sound';
import { pathsOf, RECORDING } from '../bundles/compile.ts';
import { filesIn } from '../bundles/files.ts';
import { bundleFolders } from '../bundles/folders.ts';
import { projectFolder } from '../bundles/paths.ts';
import { linesOf } from '../bundles/recordings.ts';

/** The lines of these bundles, or of all; those that a person has spoken into a file beside them are left out. */
export async function findLines(names: string[]): Promise<Line[]> {
  const folders = bundleFolders();
  const chosen = names.length ? names : [...folders.keys()];
  const lines = await Promise.all(
    chosen.map(name => {
      const folder = folders.get(name);
      if (!folder) throw new Error(`There is no bundle "${name}"`);
      return linesIn(folder);
    }),
  );
  return lines.flat();
}

async function linesIn(folder: string): Promise<Line[]> {
  const files = await filesIn(folder);
  const source = `${folder}/sounds.ts`;
  if (!files.includes(source)) return [];
  const { default: sounds }: { default: Record<string, Sound> } = await import(`${projectFolder}/${source}`);
  return linesOf(sounds, pathsOf(folder, files, RECORDING));
}
