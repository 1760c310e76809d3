import { defineConfig } from 'vite';
import { assetBundles } from './tools/bundles/plugin.ts';
import { pretendedHost } from './tools/host/plugin.ts';
import { inlineScript } from './tools/inline-script.ts';
import { refusals } from './tools/refusals.ts';
import { versionManifest } from './tools/version-manifest.ts';

/** The oldest phones that the game plays on. Functions that they lack are added in `src/first-aid`. */
export const target = ['safari15', 'chrome85'];

export default defineConfig({
  // The game runs from any folder, also inside a native shell.
  base: './',
  // Some systems let all programs together watch fewer files than lie there.
  server: { watch: { ignored: ['**/.cache/**'] } },
  plugins: [assetBundles(), inlineScript(target), pretendedHost(), refusals(), versionManifest()],
  build: {
    target,
    // Written out for old phones, fields are set like any other property: defining each one would take far longer.
    rolldownOptions: { transform: { assumptions: { setPublicClassFields: true } } },
    modulePreload: { polyfill: false },
    chunkSizeWarningLimit: 1500,
    reportCompressedSize: false,
  },
});
