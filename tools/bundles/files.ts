import { readdir, readFile, stat } from 'node:fs/promises';
import { hashOf } from './cache.ts';
import { projectFolder } from './paths.ts';
import { atTheDisk } from './turns.ts';

/** All files of a folder and of those in it, sorted; paths are given from the project folder, as `folder` is. */
export async function filesIn(folder: string): Promise<string[]> {
  const path = `${projectFolder}/${folder}`;
  const entries = await atTheDisk(() => readdir(path, { withFileTypes: true, recursive: true }));
  return entries
    .filter(entry => entry.isFile() && !entry.name.startsWith('.'))
    .map(entry => `${entry.parentPath}/${entry.name}`.slice(projectFolder.length + 1))
    .sort();
}

const texts = new Map<string, { stamp: string; text: Promise<string> }>();

/** Many bundles are made from the same files: each is read once, and again only when it has changed. */
export async function readText(file: string): Promise<string> {
  const stamp = await stampOfOne(file);
  const known = texts.get(file);
  if (known?.stamp === stamp) return known.text;
  const text = atTheDisk(() => readFile(`${projectFolder}/${file}`, 'utf8'));
  texts.set(file, { stamp, text });
  return text;
}

/** Another text as soon as one of the files is changed, gone or new. */
export const stampOf = async (files: string[]): Promise<string> =>
  hashOf((await Promise.all(files.map(stampOfOne))).join('\n'));

async function stampOfOne(file: string): Promise<string> {
  const found = await stat(`${projectFolder}/${file}`).catch(() => null);
  return `${file} ${found?.mtimeMs} ${found?.size}`;
}

export const isTest = (file: string) => /\.test\.tsx?$/.test(file);
