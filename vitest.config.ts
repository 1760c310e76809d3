import { defineConfig } from 'vitest/config';
import { projectFolder } from './tools/bundles/paths.ts';
import { assetBundles } from './tools/bundles/plugin.ts';

export default defineConfig({
  plugins: [assetBundles()],
  // PixiJS in one file loads in a third of the time that its many hundred modules take.
  resolve: { alias: { 'pixi.js': `${projectFolder}/node_modules/pixi.js/dist/pixi.min.mjs` } },
  test: {
    include: ['{src,art,bundles,tools,test}/**/*.test.{ts,tsx}'],
    experimental: { fsModuleCache: true, fsModuleCachePath: '.cache/transformed' },
    testTimeout: 60_000,
    hookTimeout: 60_000,
    // What fails, and a summary. `--reporter=default` also shows what the game and the tests log.
    reporters: [['minimal', { silent: true }], ...(process.env.CI ? ['json'] : [])],
    outputFile: { json: '.cache/test-results.json' },
  },
});
