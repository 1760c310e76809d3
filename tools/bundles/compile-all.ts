/** Compiles every bundle side by side, so that the tests find them ready, and names the faults of all. */
import { compileBundle } from './compile.ts';
import { bundleFolders } from './folders.ts';
import { telling } from './telling.ts';

const folders = [...bundleFolders().values()];
let compiled = 0;
let waiting = 0;
const compiling = folders.map(async folder => {
  const { waitingLines } = await compileBundle(folder);
  waiting += waitingLines;
  compiled++;
});
const results = await telling(() => `${compiled} of ${folders.length} bundles compile`, Promise.allSettled(compiling));
if (waiting) console.log(`${waiting} spoken lines wait for their recording: npm run record`);
for (const result of results) {
  if (result.status === 'fulfilled') continue;
  console.error(result.reason instanceof Error ? result.reason.message : result.reason);
  process.exitCode = 1;
}
