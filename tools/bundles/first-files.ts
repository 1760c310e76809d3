/**
 * What each bundle needs first is listed in the build, so that all of it is on its way before the first file has arrived:
 * its code, its letters, and the pages of the prefabs with which it opens. What the title needs stands in the page itself.
 */
import { dirname, relative } from 'node:path/posix';
import type { HtmlTagDescriptor, Rolldown } from 'vite';
import type { CompiledBundle } from './compile.ts';
import { startBundles } from './letters.ts';

/** The prefabs of the game's own bundles in the order in which players see them; all others come after these. */
const stages: Record<string, RegExp[]> = {
  main: [/^scene\/(Login|Main)$/],
  VQC: [/./],
  Game: [/^Prefabs_panel\/(tip|guide|vit|home)$/, /^Prefabs_panel\/(levelTypeSelect|levelMgr|loading|levelGame)$/],
};

/** 0 for those with which the bundle opens. */
export function stageOf(bundle: string, prefab: string): number {
  const own = stages[bundle] ?? [new RegExp(`^prefab/${bundle}$`)];
  const stage = own.findIndex(prefabs => prefabs.test(prefab));
  return stage < 0 ? own.length : stage;
}

/** The pages of its first prefabs, or of so many stages. */
export function firstPages(bundle: string, { manifest }: CompiledBundle, stages = 1): string[] {
  const last = stageOf(bundle, '') - 1;
  const first = Object.entries(manifest.prefabPages).filter(
    ([prefab]) => stageOf(bundle, prefab) <= Math.min(last, stages - 1),
  );
  return [...new Set(first.flatMap(([, pages]) => pages))].map(page => manifest.pages[page]!.url);
}

/** Files of a build go by references until their names are known. */
export interface FirstFiles {
  bundle: string;
  code: string;
  font?: string;
  /** It has no prefabs: its texts are shown by others, later. */
  showsNothing: boolean;
  pages: string[];
}

/** The home screen's prefabs, pictures and tables are large, and come while the title stands. */
export const isPatient = (bundle: string): boolean => ['Game', 'Res'].includes(bundle);

export const addressOf = (reference: string): string => `import.meta.ROLLUP_FILE_URL_${reference}`;

export const importerOf = (code: string): string =>
  `attempt => import(/* @vite-ignore */ ${addressOf(code)} + (attempt ? '?' + attempt : ''))`;

/** Stands in the code until it is known what a bundle's code imports. */
const placeFor = (bundle: string): string => `<code of ${bundle}>`;
const PLACE = /<code of (\w+)>/g;

export function listCode(list: FirstFiles[]): string {
  const importers = list.map(({ bundle, code }) => `  ${bundle}: ${importerOf(code)},`);
  const files = list.map(({ bundle, font, showsNothing, pages }) => {
    const letters = font && !showsNothing ? `font: ${addressOf(font)}, ` : '';
    const shown = isPatient(bundle) ? 'pages: [], soon' : 'pages';
    return `  ${bundle}: () => ({ ${letters}${shown}: [${pages.map(addressOf)}], code: named('${placeFor(bundle)}') }),`;
  });
  return `const named = names => names.split(' ').filter(Boolean).map(name => new URL(name, import.meta.url).href);
export default {
${importers.join('\n')}
};
export const firstFiles = {
${files.join('\n')}
};`;
}

type Output = Record<string, Rolldown.OutputChunk | Rolldown.OutputAsset>;

/** A chunk with all that it imports. */
function withImports(file: string, output: Output, found = new Set<string>()): Set<string> {
  const chunk = output[file];
  if (found.has(file) || chunk?.type !== 'chunk') return found;
  found.add(file);
  for (const next of chunk.imports) withImports(next, output, found);
  return found;
}

/**
 * Fills in the names, which hold digests: the list changes with what it names. Answers the files of the start, in the
 * order in which they are needed.
 */
export function nameFiles(list: FirstFiles[], output: Output, nameOf: (reference: string) => string): string[] {
  const chunks = Object.values(output).filter(file => file.type === 'chunk');
  const page = chunks.find(({ facadeModuleId }) => facadeModuleId?.endsWith('.html'));
  const inPage = page ? withImports(page.fileName, output) : new Set();
  const codeOf = (bundle: string) => {
    const { code } = list.find(files => files.bundle === bundle)!;
    return [...withImports(nameOf(code), output)].filter(file => !inPage.has(file));
  };
  for (const chunk of chunks) {
    const here = dirname(chunk.fileName);
    chunk.code = chunk.code.replace(PLACE, (_, bundle) =>
      codeOf(bundle)
        .map(file => relative(here, file))
        .join(' '),
    );
  }
  const start = startBundles.map(bundle => list.find(files => files.bundle === bundle)!);
  const lettersOf = ({ font }: FirstFiles) => (font ? [nameOf(font)] : []);
  const shownBy = (files: FirstFiles) => [
    ...(files.showsNothing ? [] : lettersOf(files)),
    ...(isPatient(files.bundle) ? [] : files.pages.map(nameOf)),
  ];
  // The title comes whole. Then the code, which has a lot to do while it is seen, and the pictures of what follows it.
  const [title, ...others] = start as [FirstFiles, ...FirstFiles[]];
  return [
    ...codeOf(title.bundle),
    ...shownBy(title),
    ...others.flatMap(({ bundle }) => codeOf(bundle)),
    ...others.flatMap(shownBy),
  ];
}

/**
 * In the way in which they are asked for later, or browsers would fetch them twice. They come one after another, behind
 * the code that the page itself runs: it starts while they are on their way.
 */
export const preloadTag = (file: string): HtmlTagDescriptor => ({
  tag: 'link',
  attrs: {
    rel: 'preload',
    as: file.endsWith('.js') ? 'script' : 'fetch',
    crossorigin: '',
    href: `./${file}`,
    fetchpriority: 'low',
  },
  injectTo: 'head',
});
