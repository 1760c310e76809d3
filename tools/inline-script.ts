/** Writes modules, each with all that it imports, into the page in place of their names: `<!-- inline /src/… -->`. */
import { build } from 'esbuild';
import type { Plugin } from 'vite';
import { projectFolder } from './bundles/paths.ts';

const NAME = /<!-- inline (\S+) -->/g;

export function inlineScript(target: string[]): Plugin {
  return {
    name: 'inline-script',
    transformIndexHtml: {
      order: 'post',
      async handler(page) {
        for (const [place, name] of page.matchAll(NAME)) {
          const code = await bundled(`${projectFolder}${name}`, target);
          // A function, so that dollar signs in the code stay what they are.
          page = page.replace(place, () => `<script>${code}</script>`);
        }
        return page;
      },
    },
  };
}

async function bundled(file: string, target: string[]): Promise<string> {
  const { outputFiles } = await build({
    entryPoints: [file],
    bundle: true,
    write: false,
    minify: true,
    format: 'iife',
    target,
    charset: 'utf8',
  });
  return outputFiles[0]!.text.trim();
}
