/** Writes a module, with all that it imports, into the page in place of its name: `<!-- inline /src/… -->`. */
import { build } from 'esbuild';
import type { Plugin } from 'vite';
import { projectFolder } from './bundles/paths.ts';

const NAME = /<!-- inline (\S+) -->/;

export function inlineScript(target: string[]): Plugin {
  return {
    name: 'inline-script',
    transformIndexHtml: {
      order: 'post',
      async handler(page) {
        const [place, name] = NAME.exec(page) ?? [];
        if (!place) return page;
        const { outputFiles } = await build({
          entryPoints: [`${projectFolder}${name}`],
          bundle: true,
          write: false,
          minify: true,
          format: 'iife',
          target,
          charset: 'utf8',
        });
        // A function, so that dollar signs in the code stay what they are.
        return page.replace(place, () => `<script>${outputFiles[0]!.text.trim()}</script>`);
      },
    },
  };
}
