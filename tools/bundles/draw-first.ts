/**
 * Compiles what the first screens show, before `npm start` gives the game's address: nobody waits in front of an empty
 * page. The server compiles everything else when the page asks for it.
 */
import { compileBundle } from './compile.ts';
import { bundleFolders } from './folders.ts';
import { startBundles } from './letters.ts';
import { work } from './workers.ts';

/** A terminal shows one line that changes; into a file goes another one now and then. */
const { isTTY } = process.stdout;
const [pause, begin, end] = isTTY ? [200, '\r', ''] : [5000, '', '\n'];

const tell = (): void => {
  process.stdout.write(`${begin}Drawing the first screens, once: ${work.done} of ${work.asked} pieces${end}`);
};
const telling = setInterval(tell, pause);

const folders = bundleFolders();
const results = await Promise.allSettled(startBundles.map(name => compileBundle(folders.get(name)!)));
clearInterval(telling);
if (work.asked) tell();
if (isTTY && work.asked) console.log();
// The server goes on: whoever mends the fault sees the page come.
for (const result of results) if (result.status === 'rejected') console.error(result.reason.message);
