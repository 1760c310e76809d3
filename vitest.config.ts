import { defineConfig } from 'vitest/config';
import { assetBundles } from './tools/bundles/plugin.ts';

export default defineConfig({
  plugins: [assetBundles()],
  test: {
    include: ['{src,art,bundles,tools,test}/**/*.test.{ts,tsx}'],
    testTimeout: 20_000,
  },
});
