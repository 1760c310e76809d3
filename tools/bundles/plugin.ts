/**
 * Serves and builds the asset bundles:
 *
 *     import bundles from 'virtual:bundles';   what `bundles/` holds: name → import of the compiled bundle
 *     import { firstFiles } from …             name → addresses of what it needs first; empty while it is developed
 *     import font from 'virtual:font';         address of the font with the letters of all texts in the code
 */
import { createReadStream } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { basename, extname } from 'node:path';
import type { Connect, HtmlTagDescriptor, Plugin } from 'vite';
import { tellWhy } from '../refusals.ts';
import { type CompiledBundle, compileBundle, nameOfPrefab } from './compile.ts';
import { isTest } from './files.ts';
import {
  addressOf,
  type FirstFiles,
  firstPages,
  importerOf,
  isPatient,
  listCode,
  nameFiles,
  preloadTag,
} from './first-files.ts';
import { bundleFolders, bundlesForPlayers } from './folders.ts';
import { type FontFormat, fontWith, Letters } from './letters.ts';
import { cacheFolder, projectFolder } from './paths.ts';
import { atTheDisk } from './turns.ts';
import { wholeFont } from './whole-font.ts';
import { renewTools } from './workers.ts';

const LIST = 'virtual:bundles';
export const BUNDLE = 'virtual:bundle/';
/** Prefabs and data of a bundle that comes in two parts. */
const CONTENT = 'virtual:content/';
const FONT = 'virtual:font';

const isOurs = (id: string) => id === LIST || id === FONT || id.startsWith(BUNDLE) || id.startsWith(CONTENT);

const mimeTypes: Record<string, string> = {
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
  '.bin': 'application/octet-stream',
};

/** How a build that is no page ships its files. */
export interface Shipping {
  /** Where a file is written, and by which address the game asks for it. */
  placeOf(file: string, bundle: string, isSeenFirst: boolean): { fileName: string; address: string };
  /** What the bundle shows beyond its own texts. */
  letters(bundle: string): string;
  /** The code of `virtual:bundles`. */
  listCode(bundles: string[]): string;
  fontFormat: FontFormat;
}

export function assetBundles(shipping?: Shipping): Plugin {
  let isBuild = false;
  let letters: Letters;
  let waitingLines = 0;
  const prefabFiles = new Set<string>();
  /** The files that each bundle folder was compiled from. */
  const sourcesOf = new Map<string, Set<string>>();
  let sharedFont = '';
  const shipped = new Set<string>();
  let firstFiles: FirstFiles[] = [];
  let preloads: HtmlTagDescriptor[] = [];

  const fontOf = async (folder: string) => {
    if (!isBuild) return undefined;
    const bundle = basename(folder);
    const own = await letters.ownOf(bundle, folder);
    return fontWith(new Set([...own, ...(shipping?.letters(bundle) ?? '')]), shipping?.fontFormat);
  };

  return {
    name: 'asset-bundles',

    configResolved(config) {
      isBuild = config.command === 'build';
    },

    configureServer(server) {
      server.middlewares.use(serveCache);
      server.middlewares.use('/.drawn/', answerOnceDrawn);
    },

    buildStart() {
      if (isBuild) letters = new Letters();
    },

    resolveId: id => (isOurs(id) ? `\0${id}` : undefined),

    async load(id) {
      if (id[0] !== '\0' || !isOurs(id.slice(1))) return undefined;
      const name = id.slice(1);

      /** Answers a reference. In a build the same file has one name, whoever hands it in. */
      const emit = async (file: string, owner: string): Promise<string> => {
        const source = await atTheDisk(() => readFile(file));
        return this.emitFile({ type: 'asset', name: `${owner}${extname(file)}`, source });
      };
      const ship = async (file: string, owner: string, isSeenFirst: boolean): Promise<string> => {
        const { fileName, address } = shipping!.placeOf(file, owner, isSeenFirst);
        if (!shipped.has(fileName)) {
          shipped.add(fileName);
          this.emitFile({ type: 'asset', fileName, source: await atTheDisk(() => readFile(file)) });
        }
        return JSON.stringify(address);
      };
      /** As an expression. */
      const serve = async (file: string, owner: string, isSeenFirst = false): Promise<string> => {
        if (shipping) return ship(file, owner, isSeenFirst);
        if (isBuild) return addressOf(await emit(file, owner));
        return JSON.stringify(encodeURI(file.slice(projectFolder.length)).replace(/[?#]/g, encodeURIComponent));
      };

      if (name === LIST && !isBuild) {
        const importers = [...bundleFolders().keys()].map(
          bundle => `  ${bundle}: () => import(${JSON.stringify(BUNDLE + bundle)}).catch(${tellWhy}),`,
        );
        return `export default {\n${importers.join('\n')}\n};\nexport const firstFiles = {};`;
      }
      if (name === LIST && shipping) return shipping.listCode([...bundlesForPlayers().keys()]);
      if (name === LIST) {
        firstFiles = await Promise.all(
          [...bundlesForPlayers()].map(async ([bundle, folder]) => {
            const id = BUNDLE + bundle;
            const code = this.emitFile({ type: 'chunk', id, name: bundle, preserveSignature: 'strict' });
            const compiled = await compileBundle(folder);
            const pages = firstPages(bundle, compiled);
            const font = await fontOf(folder);
            return {
              bundle,
              code,
              font: font && (await emit(font, bundle)),
              showsNothing: !compiled.prefabs.length,
              pages: await Promise.all(pages.map(page => emit(page, bundle))),
            };
          }),
        );
        return listCode(firstFiles);
      }
      // While texts are written, letters come and go: the whole font is right at any time.
      if (name === FONT && !isBuild) return `export default ${await serve(wholeFont, 'font')};`;
      if (name === FONT && shipping) {
        return `export default ${await serve((await fontWith(await letters.shared, shipping.fontFormat))!, 'main', true)};`;
      }
      if (name === FONT) {
        sharedFont = await emit((await fontWith(await letters.shared))!, 'font');
        return `export default ${addressOf(sharedFont)};`;
      }

      const ownName = basename(name);
      const path = bundleFolders().get(ownName)!;
      if (name.startsWith(CONTENT)) return contentCode(path, await compileBundle(path));
      sourcesOf.set(path, new Set());
      const bundle = await compileBundle(path);
      sourcesOf.set(path, new Set(bundle.sources));
      waitingLines += bundle.waitingLines;
      for (const prefab of bundle.prefabs) prefabFiles.add(`${projectFolder}/${path}/${prefab}.tsx`);
      // As far as the first level.
      const seenFirst = firstPages(ownName, bundle, 2);
      const list = await manifestCode(bundle, await fontOf(path), file =>
        serve(file, ownName, seenFirst.includes(file)),
      );
      if (!isBuild || shipping || !isPatient(ownName)) return list + contentCode(path, bundle);
      const content = { id: CONTENT + ownName, name: ownName, preserveSignature: 'strict' } as const;
      const code = this.emitFile({ type: 'chunk', ...content });
      return `${list}export const prefabs = {}, data = {}, more = ${importerOf(code)};`;
    },

    /** In the finished game, a prefab's tree is built when it is first needed: a bundle has many that nobody opens. */
    transform: {
      order: 'pre',
      handler: (code, id) =>
        isBuild && prefabFiles.has(id) ? code.replace(/^export default /m, 'export default () => ') : undefined,
    },

    generateBundle(_, output) {
      if (shipping) return;
      const nameOf = (reference: string) => this.getFileName(reference);
      const files = nameFiles(firstFiles, output, nameOf);
      preloads = [...new Set([nameOf(sharedFont), ...files])].map(preloadTag);
    },

    transformIndexHtml: { order: 'post', handler: () => preloads },

    buildEnd() {
      if (isBuild && waitingLines) this.info(`${waitingLines} spoken lines wait for their recording: npm run record`);
    },

    /** A page that shows an old bundle, or the error in one, is loaded anew. */
    async hotUpdate({ file, type }) {
      const path = file.slice(projectFolder.length + 1);
      if (isTest(path)) return undefined;
      const isListChanged = type !== 'update' && path.startsWith('bundles/');
      const isToolChanged = await renewTools(path);
      const isOutdated = ([bundle, sources]: [string, Set<string>]) =>
        isToolChanged || path.startsWith(`${bundle}/`) || sources.has(path);
      const outdated = [...sourcesOf].filter(isOutdated);
      if (!isListChanged && !outdated.length) return undefined;
      const graph = this.environment.moduleGraph;
      for (const id of [LIST, ...outdated.map(([bundle]) => BUNDLE + basename(bundle))]) {
        const module = graph.getModuleById(`\0${id}`);
        if (module) graph.invalidateModule(module);
      }
      this.environment.hot.send({ type: 'full-reload' });
      return [];
    },
  };
}

async function manifestCode(
  { manifest }: CompiledBundle,
  font: string | undefined,
  addressOf: (file: string) => Promise<string>,
): Promise<string> {
  const addresses = new Map<string, string>();
  const note = async (file: string) => addresses.set(file, await addressOf(file));
  const files = [...manifest.pages, ...manifest.soundPacks].map(({ url }) => url);
  await Promise.all([...files, ...(font ? [font] : [])].map(note));

  const { pages, soundPacks, ...texts } = manifest;
  const withAddresses = (files: { url: string }[]) =>
    files.map(({ url, ...rest }) => `{ url: ${addresses.get(url)}, ...${JSON.stringify(rest)} }`).join(', ');
  return `// Browsers read a long text much faster than code.
export const manifest = {
  ...JSON.parse(${JSON.stringify(JSON.stringify(texts))}),
  pages: [${withAddresses(pages)}],
  soundPacks: [${withAddresses(soundPacks)}],
  font: ${font && addresses.get(font)},
};
`;
}

function contentCode(path: string, { prefabs, data }: CompiledBundle): string {
  const modules = [...prefabs.map(name => `${name}.tsx`), ...data.map(name => `${name}.json`)];
  const imports = modules.map((file, index) => `import m${index} from ${JSON.stringify(`/${path}/${file}`)};`);
  const entries = (names: string[], first: number) =>
    names.map((name, index) => `  ${JSON.stringify(name)}: m${first + index},`).join('\n');
  return `${imports.join('\n')}
export const prefabs = {
${entries(prefabs.map(nameOfPrefab), 0)}
};
export const data = {
${entries(data, prefabs.length)}
};`;
}

/** The page asks before it loads a bundle: see `src/drawing.ts`. Faults are told when it does. */
const answerOnceDrawn: Connect.NextHandleFunction = async (request, response) => {
  const folder = bundleFolders().get(request.url!.slice(1));
  if (folder) await compileBundle(folder).catch(() => {});
  response.end();
};

/** The names of cached files change with what is in them, so that browsers may keep them for good. */
const serveCache: Connect.NextHandleFunction = (request, response, next) => {
  const [, kind, file] = /^\/\.cache\/(\w+)\/([\w-]+\.\w+)$/.exec(request.url?.split('?')[0] ?? '') ?? [];
  const type = mimeTypes[extname(file ?? '')];
  if (!kind || !type) return next();
  response.setHeader('content-type', type);
  response.setHeader('cache-control', 'max-age=31536000, immutable');
  createReadStream(`${cacheFolder}/${kind}/${basename(file!)}`)
    .on('error', next)
    .pipe(response);
};
