/**
 * Measures what the game costs players, and prints it beside what it may cost:
 *
 *     npm run bench                        on the first level
 *     npm run bench -- level_fault_qgdds   on another one
 *
 * It takes some minutes, and wants a machine that does nothing else: on a busy one all times come out too long.
 */
import { extname } from 'node:path';
import { createServer } from 'vite';
import { type Counts, countThings } from './bench/leaks.ts';
import { measureOpening, OUT } from './bench/opening.ts';
import { weighPackages } from './bench/packages.ts';
import { connections, measureWaits } from './bench/phone.ts';
import type { Sent } from './bench/static-server.ts';
import { openReadyGame } from './play-page.ts';
import { explain } from './usage.ts';

explain(import.meta.filename);

const FIRST_LEVEL = 'level_fault_qgdgm';
/** Nobody expects that it is opened next, so it does not come ahead. */
const OTHER_LEVEL = 'level_fault_jcr';

const [levelId = FIRST_LEVEL] = process.argv.slice(2);
const IN_PAGE = '/tools/bench/in-page.ts';
type InPage = typeof import('./bench/in-page.ts');

const rows: [what: string, measured: string, limit: string][] = [];

// ---- opening

const kinds: Record<string, string> = {
  '.html': 'code',
  '.js': 'code',
  '.webp': 'pictures',
  '.woff2': 'letters',
  '.bin': 'sounds',
};

const bytesOf = (files: Sent[], kind?: string): number =>
  files.filter(({ path }) => !kind || kinds[extname(path)] === kind).reduce((sum, { bytes }) => sum + bytes, 0);
const megabytes = (bytes: number): string => `${(bytes / 1e6).toFixed(2)} MB`;
const seconds = (milliseconds: number): string => `${(milliseconds / 1000).toFixed(2)} s`;

const { home, level, cold, cached, scene } = await measureOpening(OTHER_LEVEL);
rows.push(['a level opened for the first time, to its first frame', seconds(cold), '1 s']);
rows.push(['the same, opened again', seconds(cached), '']);
rows.push(['a scene of hidden objects opened for the first time', seconds(scene), '1 s']);
rows.push(['sent until the home screen stands', megabytes(bytesOf(home)), '3 MB']);
for (const kind of new Set(Object.values(kinds))) rows.push([`… of that ${kind}`, megabytes(bytesOf(home, kind)), '']);
const own = level.filter(({ path }) => path.includes(OTHER_LEVEL));
rows.push(['pictures of a level', megabytes(bytesOf(own, 'pictures')), '1.5 MB']);

// ---- packages for hosts

const { first, ...others } = await weighPackages();
rows.push(['first package of the mini-game', megabytes(first!), '4 MB']);
rows.push(['… all packages', megabytes(Object.values(others).reduce((sum, size) => sum + size, first!)), '20 MB']);
for (const [name, size] of Object.entries(others)) rows.push([`… of them ${name}`, megabytes(size), '']);

// ---- a phone of today's middle class

for (const connection of connections) {
  const waits = await measureWaits(OUT, connection, { likely: FIRST_LEVEL, other: OTHER_LEVEL });
  rows.push([`${connection.name}: from the icon to the home screen`, seconds(waits.home), connection.most.home]);
  rows.push(['… to the level that the player will most likely open', seconds(waits.likely), connection.most.likely]);
  rows.push(['… to any other level', seconds(waits.other), connection.most.other]);
}

// ---- frames

const server = await createServer({
  logLevel: 'error',
  server: {
    port: 0,
    host: '127.0.0.1',
    hmr: false,
    watch: { ignored: ['**'] },
    // Only pages that are cut off from all others may measure short times.
    headers: { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' },
  },
});
await server.listen();
// Few pixels: what they cost is not asked here.
const game = await openReadyGame({ url: server.resolvedUrls!.local[0]!, sharpness: 0.25 });

const frame = await game.page.evaluate(
  async ([module, levelId]) => {
    const { compareFrames }: InPage = await import(module);
    await window.driver!.open(levelId);
    await window.driver!.run(3);
    return compareFrames(300);
  },
  [IN_PAGE, levelId] as const,
);
const microseconds = (milliseconds: number): string => `${Math.round(milliseconds * 1000)} µs`;
rows.push(['script time of one frame of a level', microseconds(frame.game), '']);
rows.push(['the same pictures with PixiJS alone', microseconds(frame.bare), '']);
rows.push(['… the game takes times as much', (frame.game / frame.bare).toFixed(2), '1.5']);

const startAgain = async (): Promise<void> => {
  await game.page.reload();
  await game.page.waitForFunction(() => window.driver);
  await game.page.evaluate(() => window.driver!.ready);
};

await startAgain();
const panning = await game.page.evaluate(async module => {
  const { timePanning }: InPage = await import(module);
  return timePanning(100);
}, IN_PAGE);
rows.push(['script time of one frame while a scene pans', microseconds(panning), '2000 µs']);

// ---- what stays in memory

const FIRST = 5;
const ALL = 100;

const play = (levels: number): Promise<void> =>
  game.page.evaluate(
    async ([module, levels]) => {
      const { openAndCloseLevels }: InPage = await import(module);
      await openAndCloseLevels(levels);
    },
    [IN_PAGE, levels] as const,
  );

await startAgain();
await play(FIRST);
const before = await countThings(game.page);
await play(ALL - FIRST);
const after = await countThings(game.page);
for (const kind of Object.keys(before) as (keyof Counts)[]) {
  const [most, now] = [before[kind], after[kind]].map(count => String(Math.round(count * 10) / 10));
  rows.push([`${kind} after ${ALL} levels`, now!, `${most} after ${FIRST}`]);
}

// ---- pictures on the graphics chip

// As sharp as a phone: texts are pictures too.
const phone = await openReadyGame({ url: server.resolvedUrls!.local[0]!, width: 390, height: 844 });
const memory = await phone.page.evaluate(async module => {
  const { measurePictures }: InPage = await import(module);
  return measurePictures();
}, IN_PAGE);
rows.push(['pictures on the graphics chip at home', megabytes(memory.home), '']);
rows.push([`… with the richest level open, ${memory.richest}`, megabytes(memory.most), '120 MB']);
await phone.close();

const faults = [...game.faults, ...(await game.page.evaluate(() => window.driver!.errors))];
await game.close();
await server.close();

for (const [what, measured, limit] of rows) console.log(`${what.padEnd(56)}${measured.padStart(10)}   ${limit}`);
for (const fault of faults) console.error(fault);
process.exit(faults.length ? 1 : 0);
