import { readdirSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { afterAll, expect, test } from 'vitest';
import { compileBundle } from '../bundles/compile.ts';
import { projectFolder } from '../bundles/paths.ts';
import { writeLevel } from './write-level.ts';

const FOLDER = '.cache/fixtures/new-levels';
afterAll(() => rm(`${projectFolder}/${FOLDER}`, { recursive: true, force: true }));

test.each(readdirSync(new URL('kinds', import.meta.url)))('a new level of %s compiles', async kind => {
  const name = `level_new_${kind}`;
  await rm(`${projectFolder}/${FOLDER}/${name}`, { recursive: true, force: true });
  writeLevel(kind, name, `${FOLDER}/${name}`);
  expect((await compileBundle(`${FOLDER}/${name}`)).prefabs).toEqual([`prefab/${name}`]);
});
