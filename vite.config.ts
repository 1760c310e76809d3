import { defineConfig } from 'vite';
import { assetBundles } from './tools/bundles/plugin.ts';
import { pretendedHost } from './tools/host/plugin.ts';

export default defineConfig({
  // The game runs from any folder, also inside a native shell.
  base: './',
  plugins: [assetBundles(), pretendedHost()],
  build: {
    target: 'es2022',
    modulePreload: { polyfill: false },
    chunkSizeWarningLimit: 1500,
    reportCompressedSize: false,
  },
});
