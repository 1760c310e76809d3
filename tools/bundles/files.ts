import { readdir, readFile, stat } from 'node:fs/promises';
import { hashOf } from './cache.ts';
import { projectFolder } from './paths.ts';

/** All files of a folder and of those in it, sorted; paths are given from the project folder, as `folder` is. */
export async function filesIn(folder: string): Promise<string[]> {
  const entries = await readdir(`${projectFolder}/${folder}`, { withFileTypes: true, recursive: true });
  return entries
    .filter(entry => entry.isFile() && !entry.name.startsWith('.'))
    .map(entry => `${entry.parentPath}/${entry.name}`.slice(projectFolder.length + 1))
    .sort();
}

export async function foldersIn(folder: string): Promise<string[]> {
  const entries = await readdir(`${projectFolder}/${folder}`, { withFileTypes: true });
  return entries.filter(entry => entry.isDirectory()).map(entry => entry.name);
}

export const readText = (file: string) => readFile(`${projectFolder}/${file}`, 'utf8');

/** Another text as soon as one of the files is changed, gone or new. */
export async function stampOf(files: string[]): Promise<string> {
  const stamps = files.map(async file => {
    const found = await stat(`${projectFolder}/${file}`).catch(() => null);
    return `${file} ${found?.mtimeMs} ${found?.size}`;
  });
  return hashOf((await Promise.all(stamps)).join('\n'));
}

export const isTest = (file: string) => /\.test\.tsx?$/.test(file);
