/**
 * Checks the types of everything. TypeScript by itself passes over `room.tsx` where `room.ts` lies beside it, as classes
 * lie beside their prefabs: such files are named to it one by one.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';

process.chdir(new URL('..', import.meta.url).pathname);
const { include } = JSON.parse(readFileSync('tsconfig.json', 'utf8'));
const passedOver = include
  .filter(folder => existsSync(folder))
  .flatMap(folder => readdirSync(folder, { recursive: true }).map(file => `${folder}/${file}`))
  .filter(file => file.endsWith('.tsx') && existsSync(file.slice(0, -1)));

const fromCache = path => `../${path}`;
mkdirSync('.cache', { recursive: true });
writeFileSync(
  '.cache/tsconfig.json',
  JSON.stringify({
    extends: '../tsconfig.json',
    include: include.map(fromCache),
    files: passedOver.map(fromCache),
  }),
);
process.exit(spawnSync('npx', ['tsc', '-p', '.cache/tsconfig.json'], { stdio: 'inherit' }).status ?? 1);
