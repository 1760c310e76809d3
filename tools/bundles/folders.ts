/** Where the bundles lie. Levels are grouped by kind, in folders that hold nothing but levels. */
import { existsSync, readdirSync } from 'node:fs';
import { projectFolder } from './paths.ts';

export const isLevel = (name: string) => name.startsWith('level_');

const foldersIn = (folder: string): string[] =>
  readdirSync(`${projectFolder}/${folder}`, { withFileTypes: true })
    .filter(entry => entry.isDirectory())
    .map(({ name }) => name);

/** Each bundle's name and its folder, given from the project folder. */
export function bundleFolders(): Map<string, string> {
  const bundles = new Map<string, string>();
  for (const name of foldersIn('bundles')) {
    const inside = foldersIn(`bundles/${name}`);
    if (!inside.some(isLevel)) bundles.set(name, `bundles/${name}`);
    else for (const level of inside) bundles.set(level, `bundles/${name}/${level}`);
  }
  return bundles;
}

/** Pages for programmers. */
const workshop = ['kit'];

/** Those that a build holds. */
export const bundlesForPlayers = (): Map<string, string> =>
  new Map([...bundleFolders()].filter(([name]) => !workshop.includes(name)));

/** The drawings that the level lists show, by the names of their levels. */
export function levelCards(): Map<string, string> {
  const cards = [...bundleFolders()].map(([name, folder]) => [name, `${folder}/art/logo.tsx`] as const);
  return new Map(cards.filter(([, file]) => existsSync(`${projectFolder}/${file}`)));
}
