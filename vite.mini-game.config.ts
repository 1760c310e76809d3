/** Builds the game for apps that host it as a mini-game: see docs/hosts.md. */
import { defineConfig, loadEnv } from 'vite';
import { assetBundles } from './tools/bundles/plugin.ts';
import { shippingTo } from './tools/mini-game/packages.ts';
import { miniGame } from './tools/mini-game/plugin.ts';
import { target } from './vite.config.ts';

export default defineConfig(({ mode }) => {
  const { VITE_HOST_FILES, VITE_HOST_APP_ID } = loadEnv(mode, process.cwd());
  return {
    plugins: [assetBundles(shippingTo(VITE_HOST_FILES)), miniGame(target, VITE_HOST_APP_ID)],
    publicDir: false,
    resolve: { conditions: ['host', 'module', 'browser', 'production'] },
    build: {
      target,
      outDir: 'dist-mini-game',
      emptyOutDir: true,
      modulePreload: false,
      chunkSizeWarningLimit: 1500,
      reportCompressedSize: false,
      rolldownOptions: {
        input: 'src/host-main.ts',
        output: { format: 'cjs', entryFileNames: '[name].js', chunkFileNames: '[name]-[hash].js' },
        transform: { assumptions: { setPublicClassFields: true } },
      },
    },
  };
});
