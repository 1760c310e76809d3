/** Compiles every bundle side by side, so that the tests find them ready, and names the faults of all. */
import { compileBundle } from './compile.ts';
import { foldersIn } from './files.ts';

const names = await foldersIn('bundles');
const results = await Promise.allSettled(names.map(name => compileBundle(`bundles/${name}`)));
const failed = results.filter(result => result.status === 'rejected');
for (const { reason } of failed) console.error(reason instanceof Error ? reason.message : reason);
console.log(`${names.length - failed.length} of ${names.length} bundles compile`);
if (failed.length) process.exitCode = 1;
