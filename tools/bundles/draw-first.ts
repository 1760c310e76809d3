/**
 * Compiles what the first screens show, before `npm start` gives the game's address: nobody waits in front of an empty
 * page. The server compiles everything else when the page asks for it.
 */
import { compileBundle } from './compile.ts';
import { bundleFolders } from './folders.ts';
import { startBundles } from './letters.ts';
import { telling } from './telling.ts';
import { work } from './workers.ts';

const folders = bundleFolders();
const results = await telling(
  () => (work.asked ? `Drawing the first screens, once: ${work.done} of ${work.asked} pieces` : ''),
  Promise.allSettled(startBundles.map(name => compileBundle(folders.get(name)!))),
);
// The server goes on: whoever mends the fault sees the page come.
for (const result of results) if (result.status === 'rejected') console.error(result.reason.message);
