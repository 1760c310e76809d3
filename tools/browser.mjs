/** The browser that tests and tools play in: one that is there already, or one that the system installs. */
import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

const canRun = file => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The setting CHROMIUM_PATH, or the first on PATH; null when there is none. */
export function findBrowser() {
  const set = process.env.CHROMIUM_PATH;
  if (set) return canRun(set) ? set : null;
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap(name => folders.map(folder => join(folder, name))).find(canRun) ?? null;
}

const HELP = `The game's tests play in a Chromium browser, and none was found.
Install Chromium or Chrome so that it is on PATH, or name its program in the setting CHROMIUM_PATH.`;

/** Installs one where the system lets us; throws with a way out where it does not. */
export function requireBrowser() {
  const found = findBrowser();
  if (found) return found;
  if (process.env.CHROMIUM_PATH) throw new Error(`CHROMIUM_PATH names no program: ${process.env.CHROMIUM_PATH}`);
  const isRoot = process.getuid?.() === 0;
  if (!isRoot || spawnSync('apt-get', ['--version']).error) throw new Error(HELP);
  console.log('Installing Chromium…');
  const run = (...args) => spawnSync('apt-get', args, { stdio: ['ignore', 'ignore', 'inherit'] }).status === 0;
  const isThere = run('update') && run('install', '-y', '--no-install-recommends', 'chromium') && findBrowser();
  if (!isThere) throw new Error(HELP);
  return isThere;
}

/** Draws with the processor, so that pictures are alike on every machine. */
export const browserFlags = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist'];
