/**
 * Records the spoken lines that have no recording yet, and those whose voice or reading has changed:
 *
 *     npm run record                 of the whole game; recordings that nobody speaks any more are removed
 *     npm run record -- level_x      of that bundle alone
 */
import { rm } from 'node:fs/promises';
import { filesIn } from '../bundles/files.ts';
import { projectFolder } from '../bundles/paths.ts';
import { RECORDINGS } from '../bundles/recordings.ts';
import { explain } from '../usage.ts';
import { record } from './crew.ts';
import { findLines } from './lines.ts';
import { furnishStudio } from './studio.ts';

explain(import.meta.filename);

async function main(bundles: string[]): Promise<void> {
  const lines = await findLines(bundles);
  await furnishStudio();
  // It uses what the studio has just got.
  const { isRecorded, orderFor } = await import('./orders.ts');

  const orders = [...new Map(lines.map(orderFor).map(order => [order.file, order])).values()];
  const areRecorded = await Promise.all(orders.map(isRecorded));
  const missing = orders.filter((_, i) => !areRecorded[i]);
  const faults = await record(missing);
  const removed = bundles.length ? [] : await removeOthers(new Set(orders.map(({ file }) => file)));
  console.log(`${missing.length - faults.length} lines recorded, ${removed.length} recordings removed`);
  if (faults.length) throw new Error(faults.join('\n'));
}

async function removeOthers(spoken: Set<string>): Promise<string[]> {
  const files = (await filesIn(RECORDINGS)).map(file => `${projectFolder}/${file}`);
  const unused = files.filter(file => !spoken.has(file));
  for (const file of unused) await rm(file);
  return unused;
}

main(process.argv.slice(2))
  .catch((error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  })
  // What the bundles have imported of the game keeps timers of its own.
  .finally(() => process.exit());
