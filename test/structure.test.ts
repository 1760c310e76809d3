import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';
import { namesRegisteredTwice } from '../tools/bundles/class-names.ts';
import { filesIn, isTest } from '../tools/bundles/files.ts';

/** What each layer may import besides itself. */
const below: Record<string, string[]> = {
  'src/engine': [],
  art: ['src/engine'],
  'src/libs': ['src/engine'],
  'src/sdk': ['src/engine', 'src/libs'],
  'src/services': ['src/engine', 'src/libs'],
  'src/core': ['src/engine', 'src/libs', 'src/sdk', 'src/services'],
  'src/game': ['src/engine', 'src/libs', 'src/sdk', 'src/services', 'src/core', 'art'],
};

/** Some lead to one file or another, by what the game is built for. */
const aliases = JSON.parse(readFileSync('package.json', 'utf8')).imports as Record<
  string,
  string | { default: string }
>;
const plain = (alias: string | { default: string } | undefined) => (typeof alias === 'object' ? alias.default : alias);
const layerOf = (path: string) => Object.keys(below).find(layer => path.startsWith(`${layer}/`)) ?? path;

function target(file: string, name: string): string | null {
  // A text.
  if (name.endsWith('?raw')) return null;
  if (name.startsWith('.')) return join(dirname(file), name);
  const [layer, ...path] = name.split('/');
  const alias = plain(aliases[name]) ?? plain(aliases[`${layer}/*`])?.replace('*', path.join('/'));
  return alias ? alias.slice(2) : null;
}

const isSource = (file: string) => /\.tsx?$/.test(file) && !isTest(file) && !file.includes('/testing/');

/** Types are gone before anything runs. */
const importsOf = (file: string): string[] =>
  [...readFileSync(file, 'utf8').matchAll(/(?:^import (?!type )|^export (?!type )|\bimport\()[^'";]*'([^']+)'/gm)].map(
    ([, name]) => name!,
  );

test('no layer imports a higher one', async () => {
  const all = [...(await filesIn('src')), ...(await filesIn('art'))].filter(file => layerOf(file) in below);
  const imports = all
    .filter(isSource)
    .flatMap(file => importsOf(file).map(name => ({ file, name, from: layerOf(file), to: target(file, name) })));
  expect(imports.length).toBeGreaterThan(100);
  const wrong = imports.filter(({ from, to }) => to && layerOf(to) !== from && !below[from]!.includes(layerOf(to)));
  expect(wrong.map(({ file, name }) => `${file} imports ${name}`)).toEqual([]);
});

test('the running game does not carry the art library, which only the compiler needs', async () => {
  const drawsOnly = /^bundles\/(\w+\/)?\w+\/(art|sounds|check)\.tsx?$/;
  const open = (await filesIn('bundles')).filter(
    file => file.endsWith('.tsx') && isSource(file) && !drawsOnly.test(file),
  );
  const starts = open.filter(file => readFileSync(file, 'utf8').includes('export default'));
  const cameFrom = new Map(starts.map(file => [file, '']));
  for (const [file] of cameFrom) {
    for (const name of importsOf(file)) {
      const to = target(file, name);
      if (to && isSource(to) && !cameFrom.has(to)) cameFrom.set(to, file);
    }
  }
  expect(cameFrom.size).toBeGreaterThan(200);
  for (const drawings of ['art/index.ts', 'art/props/drawn.ts']) expect(cameFrom.get(drawings)).toBeUndefined();
});

test('no two component classes share a name, in whichever bundles they are', async () => {
  const files = [...(await filesIn('src')), ...(await filesIn('bundles'))].filter(file => !file.includes('/testing/'));
  expect(await namesRegisteredTwice(files)).toEqual([]);
});

test('no files need each other to run', async () => {
  const folders = await Promise.all(['src', 'art', 'bundles', 'tools'].map(filesIn));
  const needs = new Map(
    folders
      .flat()
      .filter(isSource)
      .map(file => [
        file,
        importsOf(file)
          .flatMap(name => target(file, name) ?? [])
          .filter(other => other !== file),
      ]),
  );
  expect(needs.size).toBeGreaterThan(1000);
  // What needs none of the others, or is needed by none, stands in no circle; then neither do its neighbours.
  for (let before = 0; before !== needs.size; ) {
    before = needs.size;
    const needed = new Set([...needs.values()].flat());
    for (const [file, others] of needs) {
      if (!needed.has(file) || !others.some(other => needs.has(other))) needs.delete(file);
    }
  }
  expect([...needs.keys()]).toEqual([]);
});
