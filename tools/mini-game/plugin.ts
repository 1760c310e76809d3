/**
 * Writes the packages that a host's developer tool opens. Each chunk of the code becomes a function in a list that all
 * packages share, so that none has to reach into another one's files.
 */
import { build } from 'esbuild';
import type { Plugin, Rolldown } from 'vite';
import { projectFolder } from '../bundles/paths.ts';
import { BUNDLE } from '../bundles/plugin.ts';
import { FIRST, folderOf, packageOf, SHARED } from './packages.ts';
import { MOST_IN_FIRST, packageSizes } from './sizes.ts';

type Chunk = Rolldown.OutputChunk;

/** Vite's own helper, which looks after a page's links. */
const PRELOAD = '\0vite/preload-helper.js';

const parts = `var world = typeof GameGlobal === 'undefined' ? globalThis : GameGlobal;
var parts = world.gameParts || (world.gameParts = { known: {}, made: {} });
`;
const start = (entry: string) => `parts.need = function (name) {
  name = name.replace('./', '');
  if (!parts.made[name]) {
    var made = (parts.made[name] = { exports: {} });
    parts.known[name](parts.need, made, made.exports);
  }
  return parts.made[name].exports;
};
parts.need('${entry}');
`;
const part = ({ fileName, code }: Chunk) =>
  `parts.known['${fileName}'] = function (require, module, exports) { 'use strict';\n${code}\n};\n`;

/** What old phones lack is added before anything else runs. */
async function firstAid(target: string[]): Promise<string> {
  const entryPoints = [`${projectFolder}/src/first-aid/on-hosts.ts`];
  const { outputFiles } = await build({
    entryPoints,
    bundle: true,
    write: false,
    minify: true,
    format: 'iife',
    target,
  });
  return outputFiles[0]!.text;
}

/** Which packages need each chunk: through what they import, bundles that come later left out. */
function usersOf(chunks: Map<string, Chunk>): Map<string, Set<string>> {
  const users = new Map<string, Set<string>>([...chunks.keys()].map(name => [name, new Set()]));
  const start = `\0${BUNDLE}`;
  const bundleIn = ({ moduleIds }: Chunk) => moduleIds.find(id => id.startsWith(start))?.slice(start.length);
  const use = (name: string, user: string) => {
    const chunk = chunks.get(name);
    if (!chunk || users.get(name)!.has(user)) return;
    users.get(name)!.add(user);
    for (const next of chunk.imports) use(next, user);
    for (const next of chunk.dynamicImports) if (chunks.has(next) && !bundleIn(chunks.get(next)!)) use(next, user);
  };
  for (const [name, chunk] of chunks) {
    const bundle = bundleIn(chunk);
    if (chunk.isEntry) use(name, FIRST);
    else if (bundle) use(name, packageOf(bundle));
  }
  return users;
}

function packageOfUsers(users: Set<string>): string {
  if (users.has(FIRST)) return FIRST;
  return users.size === 1 ? [...users][0]! : SHARED;
}

export function miniGame(target: string[], appId = ''): Plugin {
  return {
    name: 'mini-game',
    enforce: 'pre',
    load: id => (id === PRELOAD ? 'export const __vitePreload = load => load();' : undefined),

    writeBundle({ dir }) {
      const { first } = packageSizes(dir!);
      if (first! > MOST_IN_FIRST) this.warn(`The first package is larger than hosts take: ${first} bytes`);
    },

    async generateBundle(_, output) {
      const chunks = new Map(
        Object.entries(output).filter((file): file is [string, Chunk] => file[1].type === 'chunk'),
      );
      const entry = [...chunks.values()].find(({ isEntry }) => isEntry)!;
      const scripts = new Map([
        [FIRST, parts],
        [SHARED, parts],
      ]);
      for (const [name, users] of usersOf(chunks)) {
        const place = packageOfUsers(users);
        scripts.set(place, (scripts.get(place) ?? parts) + part(chunks.get(name)!));
        delete output[name];
      }
      scripts.set(FIRST, (await firstAid(target)) + scripts.get(FIRST) + start(entry.fileName));

      const emit = (name: string, source: string) => this.emitFile({ type: 'asset', fileName: `game/${name}`, source });
      for (const [name, code] of scripts) emit(`${folderOf(name)}game.js`, code);
      const subpackages = [...scripts.keys()].filter(Boolean).map(name => ({ name, root: folderOf(name) }));
      emit('game.json', JSON.stringify({ deviceOrientation: 'portrait', showStatusBar: false, subpackages }, null, 2));
      const project = { appid: appId, projectname: 'Lorevine', compileType: 'game' };
      emit('project.config.json', JSON.stringify({ ...project, setting: { es6: false, minified: false } }, null, 2));
    },
  };
}
