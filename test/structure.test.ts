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

const aliases = JSON.parse(readFileSync('package.json', 'utf8')).imports as Record<string, string>;
const layerOf = (path: string) => Object.keys(below).find(layer => path.startsWith(`${layer}/`)) ?? path;

function target(file: string, name: string): string | null {
  if (name.startsWith('.')) return join(dirname(file), name);
  const alias = aliases[name] ?? aliases[`${name.split('/')[0]}/*`];
  return alias ? alias.slice(2) : null;
}

test('no layer imports a higher one', async () => {
  const all = [...(await filesIn('src')), ...(await filesIn('art'))].filter(file => layerOf(file) in below);
  const files = all.filter(file => /\.tsx?$/.test(file) && !isTest(file) && !file.includes('/testing/'));
  const imports = files.flatMap(file =>
    [...readFileSync(file, 'utf8').matchAll(/(?:from|import\(?)\s*'([^']+)'/g)].map(([, name]) => ({
      file,
      name: name!,
      from: layerOf(file),
      to: target(file, name!),
    })),
  );
  expect(imports.length).toBeGreaterThan(100);
  const wrong = imports.filter(({ from, to }) => to && layerOf(to) !== from && !below[from]!.includes(layerOf(to)));
  expect(wrong.map(({ file, name }) => `${file} imports ${name}`)).toEqual([]);
});

test('no two component classes share a name, in whichever bundles they are', async () => {
  const files = [...(await filesIn('src')), ...(await filesIn('bundles'))].filter(file => !file.includes('/testing/'));
  expect(await namesRegisteredTwice(files)).toEqual([]);
});
