/** Compiles every bundle side by side, so that the tests find them ready, and names the faults of all. */
import { compileBundle } from './compile.ts';
import { bundleFolders } from './folders.ts';

const folders = [...bundleFolders().values()];
const results = await Promise.allSettled(folders.map(compileBundle));
const failed = results.filter(result => result.status === 'rejected');
for (const { reason } of failed) console.error(reason instanceof Error ? reason.message : reason);
console.log(`${folders.length - failed.length} of ${folders.length} bundles compile`);
const waiting = results.reduce((sum, one) => sum + (one.status === 'fulfilled' ? one.value.waitingLines : 0), 0);
if (waiting) console.log(`${waiting} spoken lines wait for their recording: npm run record`);
if (failed.length) process.exitCode = 1;
