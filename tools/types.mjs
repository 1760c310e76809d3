/**
 * Checks the types of everything, and of the game a second time in a world without pages, where every name that only
 * browsers know is an error: what the game takes from outside comes through its device.
 *
 * TypeScript by itself passes over `room.tsx` where `room.ts` lies beside it, as classes lie beside their prefabs: such
 * files are named to it one by one.
 */
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';

process.chdir(new URL('..', import.meta.url).pathname);
const { include } = JSON.parse(readFileSync('tsconfig.json', 'utf8'));

/** What belongs to pages, tests and development alone. */
const ownOfPages = [
  /\.test\.tsx?$/,
  /\/testing(\/|\.tsx?$)/,
  /^src\/(main|drawing|driver|farewell|engine\/play)\.ts$/,
  /^src\/(first-aid|libs\/devhost|services\/dev|engine\/device\/page|libs\/facade\/page)\//,
  /^src\/engine\/device\/nothing\.ts$/,
];

const sourcesIn = folders =>
  folders
    .filter(folder => existsSync(folder))
    .flatMap(folder => readdirSync(folder, { recursive: true }).map(file => `${folder}/${file}`))
    .filter(file => /\.tsx?$/.test(file));

const isPassedOver = file => file.endsWith('.tsx') && existsSync(file.slice(0, -1));
const fromCache = path => `../${path}`;

const checks = {
  'tsconfig.json': {
    include: include.map(fromCache),
    files: sourcesIn(include).filter(isPassedOver).map(fromCache),
  },
  'tsconfig.bare.json': {
    compilerOptions: { lib: ['ES2022'], types: [], customConditions: ['host'] },
    include: [],
    files: [
      ...sourcesIn(['src', 'bundles']).filter(file => !ownOfPages.some(own => own.test(file))),
      'tools/types/bare-world.d.ts',
      'tools/bundles/virtual.d.ts',
    ].map(fromCache),
  },
};

mkdirSync('.cache', { recursive: true });
const endings = Object.entries(checks).map(([name, check]) => {
  writeFileSync(`.cache/${name}`, JSON.stringify({ extends: '../tsconfig.json', ...check }));
  const compiler = spawn('node_modules/.bin/tsc', ['-p', `.cache/${name}`], { stdio: 'inherit' });
  return new Promise(resolve => compiler.on('exit', code => resolve(code ?? 1)));
});
process.exit(Math.max(...(await Promise.all(endings))));
