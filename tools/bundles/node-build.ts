/** Puts a TypeScript module and all that it imports into one file that Node can run. */
import { build, type Plugin } from 'esbuild';
import { hashOf, writeWhole } from './cache.ts';
import { cacheFolder, projectFolder } from './paths.ts';

export interface NodeModule {
  file: string;
  /** Changes with the code, whichever of the source files it comes from. */
  version: string;
  /** Source files, from the project folder. */
  sources: string[];
}

/** Packages with programs or data files beside their code. All others go in: threads would open hundreds of files. */
const readByThemselves = [
  '@resvg/resvg-js',
  'espeak-ng',
  'esbuild',
  'music-metadata',
  'sharp',
  'subset-font',
  'wasm-media-encoders',
];

export async function buildForNode(name: string, code: string): Promise<NodeModule> {
  const { outputFiles, metafile } = await build({
    stdin: { contents: code, resolveDir: projectFolder, sourcefile: `${name}.ts`, loader: 'ts' },
    absWorkingDir: projectFolder,
    outfile: `${name}.mjs`,
    bundle: true,
    write: false,
    metafile: true,
    platform: 'node',
    format: 'esm',
    target: 'node20',
    external: readByThemselves,
    plugins: [wholePixi],
    sourcemap: 'inline',
    sourcesContent: false,
    logLevel: 'silent',
  });
  const text = outputFiles[0]!.text;
  const version = hashOf(text);
  const file = `${cacheFolder}/node/${name}-${version}.mjs`;
  await writeWhole(file, text);
  const isSource = (path: string) => path !== `${name}.ts` && !path.startsWith('node_modules/');
  const sources = Object.keys(metafile.inputs).filter(isSource);
  return { file, version, sources };
}

/** PixiJS in one file loads in a quarter of the time that its many hundred modules take. */
const wholePixi: Plugin = {
  name: 'whole-pixi',
  setup(build) {
    const path = `${projectFolder}/node_modules/pixi.js/dist/pixi.min.mjs`;
    build.onResolve({ filter: /^pixi\.js$/ }, () => ({ path, external: true }));
  },
};
