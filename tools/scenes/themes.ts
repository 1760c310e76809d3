import { existsSync } from 'node:fs';
import type { Theme } from '#bundles/Game/screens/hidden/scene/theme';
import { bundleFolders } from '../bundles/folders.ts';
import { projectFolder } from '../bundles/paths.ts';

/** Of all scenes, in the order of the hub. */
export async function allThemes(): Promise<Theme[]> {
  const files = [...bundleFolders().values()]
    .map(bundle => `${projectFolder}/${bundle}/theme.ts`)
    .filter(file => existsSync(file));
  const modules = await Promise.all(files.map(file => import(file) as Promise<{ theme: Theme }>));
  return modules.map(({ theme }) => theme).sort((one, other) => one.sort - other.sort);
}
