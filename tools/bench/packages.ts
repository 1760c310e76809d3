/** Builds the game for hosts, with all files that may come from a server there, and weighs its packages. */
import { build } from 'vite';
import { packageSizes } from '../mini-game/sizes.ts';

const OUT = '.cache/bench-mini-game';

export async function weighPackages(): Promise<Record<string, number>> {
  process.env.VITE_HOST_FILES ??= 'https://files.test';
  await build({ configFile: 'vite.mini-game.config.ts', logLevel: 'error', build: { outDir: OUT } });
  return packageSizes(OUT);
}
