/** The mini-game as players get it, but for what the tests need. */
import { build, type Plugin } from 'vite';
import { levelsAtHand } from '../levels.ts';

const OUT = `.cache/test-mini-game/${process.env.VITEST_POOL_ID}`;
const LEVEL = 'virtual:bundle/level_';

/** Adds the driver, and leaves out the levels that the tests never play. */
const testBuild: Plugin = {
  name: 'test-build',
  enforce: 'pre',
  transform: (code, id) => (id.endsWith('/src/host-main.ts') ? `${code}\nimport '/test/mini-game/driver.ts';` : null),
  load: id => (id.includes(LEVEL) && !levelsAtHand.some(level => id.endsWith(level)) ? 'export {}' : null),
};

/** Addresses that only the tests know. */
export const FILES = 'https://files.test';
export const GAME_SERVER = 'https://game.test/';
export const PUBLISHER = 'https://publisher.test';
export const APP_KEY = 'test-key';

const settings = {
  VITE_HOST_FILES: FILES,
  VITE_GAME_SERVER: GAME_SERVER,
  VITE_PROJECT_ID: 'project',
  VITE_APP_KEY: APP_KEY,
  VITE_SDK_CONFIGURATION: PUBLISHER,
  VITE_SDK_SERVICE: PUBLISHER,
};

/** Answers the folder that holds `game` and `files`. */
export async function buildMiniGame(): Promise<string> {
  Object.assign(process.env, settings);
  await build({
    configFile: 'vite.mini-game.config.ts',
    mode: 'test',
    logLevel: 'error',
    define: { 'import.meta.env.DEV': 'false' },
    build: { outDir: OUT, emptyOutDir: true },
    plugins: [testBuild],
  });
  for (const name of Object.keys(settings)) delete process.env[name];
  return OUT;
}
