/**
 * Runs before every command, with nothing installed yet: fetches the packages that are missing or of another version than
 * the lock file says, and with `--browser` also looks for the browser that tests and tools play in.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { requireBrowser } from './browser.mjs';

const packagesIn = lockFile => {
  try {
    return JSON.parse(readFileSync(new URL(`../${lockFile}`, import.meta.url), 'utf8')).packages;
  } catch {
    return {};
  }
};

const exists = path => existsSync(new URL(`../${path}`, import.meta.url));

function isComplete() {
  const installed = packagesIn('node_modules/.package-lock.json');
  return Object.entries(packagesIn('package-lock.json'))
    .filter(([path, { optional }]) => path && !optional)
    .every(([path, { version }]) => installed[path]?.version === version && exists(path));
}

if (!isComplete()) {
  console.log('Installing packages…');
  // npm tells the scripts that it runs where it lies itself.
  const { status } = spawnSync(process.execPath, [process.env.npm_execpath, 'install', '--loglevel=error'], {
    stdio: 'inherit',
  });
  if (status !== 0) process.exit(1);
}

if (process.argv.includes('--browser')) {
  try {
    requireBrowser();
  } catch (error) {
    console.error(error.message);
    process.exit(1);
  }
}
