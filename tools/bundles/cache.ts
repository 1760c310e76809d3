/** Results of slow work, kept on disk under what they were made from. */
import { createHash, randomUUID } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import { cacheFolder, projectFolder } from './paths.ts';
import { atTheDisk } from './turns.ts';

export const hashOf = (content: string | Uint8Array) =>
  createHash('sha256').update(content).digest('base64url').slice(0, 20);

/** Paths are written from the project folder, so that what is kept survives when that is renamed or copied. */
const HERE = '<project>/';
const inHere = `${projectFolder}/`;
const toText = (value: unknown): string =>
  JSON.stringify(value, (_, part) =>
    typeof part === 'string' && part.startsWith(inHere) ? HERE + part.slice(inHere.length) : part,
  );
const fromText = (text: string) =>
  JSON.parse(text, (_, part) =>
    typeof part === 'string' && part.startsWith(HERE) ? inHere + part.slice(HERE.length) : part,
  );

const underWay = new Map<string, Promise<unknown>>();

/**
 * The result of `make`, which runs only when nothing is kept for this key yet. It may write files whose paths
 * start with the one it is given: they stay with the result.
 */
export function kept<T>(kind: string, key: unknown, make: (file: string) => Promise<T>): Promise<T> {
  const file = `${cacheFolder}/${kind}/${hashOf(toText(key))}`;
  const known = underWay.get(file) as Promise<T> | undefined;
  if (known) return known;
  const result = readOrMake(file, make).finally(() => underWay.delete(file));
  underWay.set(file, result);
  return result;
}

async function readOrMake<T>(file: string, make: (file: string) => Promise<T>): Promise<T> {
  const old = await readJson<T>(`${file}.json`);
  if (old !== undefined) return old;
  await mkdir(dirname(file), { recursive: true });
  const result = await make(file);
  await writeJson(`${file}.json`, result);
  return result;
}

export async function readJson<T>(file: string): Promise<T | undefined> {
  try {
    return fromText(await atTheDisk(() => readFile(file, 'utf8')));
  } catch {
    return undefined;
  }
}

export const writeJson = (file: string, value: unknown): Promise<void> => writeWhole(file, toText(value));

/** Another process that compiles the same bundle never sees half a file. */
export async function writeWhole(file: string, content: string | Uint8Array): Promise<void> {
  const draft = `${file}.${randomUUID()}`;
  await atTheDisk(async () => {
    await mkdir(dirname(file), { recursive: true });
    await writeFile(draft, content);
    await rename(draft, file);
  });
}
