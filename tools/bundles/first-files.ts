/**
 * The list of what each bundle needs first, so that all of it is on its way before the first file has arrived: its code,
 * its letters, and the pages of the scene with which it opens.
 */
import { dirname, relative } from 'node:path/posix';
import type { Rolldown } from 'vite';
import type { CompiledBundle } from './compile.ts';

type Output = Rolldown.OutputChunk | Rolldown.OutputAsset;

/** Bundles that begin with more than one prefab of their own name, or with another. */
const firstScenes: Record<string, string[]> = { main: ['scene/Login'] };

export function firstPages(bundle: string, { manifest }: CompiledBundle): string[] {
  const scenes = firstScenes[bundle] ?? [`prefab/${bundle}`];
  const pages = new Set(scenes.flatMap(scene => manifest.prefabPages[scene] ?? []));
  return [...pages].map(page => manifest.pages[page]!.url);
}

/** Stands in the code until it is known what a bundle's code imports. */
export const codeOf = (bundle: string): string => `<code of ${bundle}>`;
const PLACE = /<code of (\w+)>/g;

/** Each chunk with all that it imports. */
function withImports(file: string, output: Record<string, Output>, found = new Set<string>()): Set<string> {
  const chunk = output[file];
  if (found.has(file) || chunk?.type !== 'chunk') return found;
  found.add(file);
  for (const next of chunk.imports) withImports(next, output, found);
  return found;
}

/** What the page itself names is always there. `entryOf` answers the chunk of a bundle. */
export function nameCode(output: Record<string, Output>, entryOf: (bundle: string) => string): void {
  const chunks = Object.values(output).filter(file => file.type === 'chunk');
  const known = new Set(
    chunks
      .filter(({ isEntry, facadeModuleId }) => isEntry && facadeModuleId?.endsWith('.html'))
      .flatMap(({ fileName }) => [...withImports(fileName, output)]),
  );
  for (const chunk of chunks) {
    const here = dirname(chunk.fileName);
    chunk.code = chunk.code.replace(PLACE, (_, bundle) =>
      [...withImports(entryOf(bundle), output)]
        .filter(file => !known.has(file))
        .map(file => relative(here, file))
        .join(' '),
    );
  }
}
