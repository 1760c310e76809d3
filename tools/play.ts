/**
 * Plays the game from the command line, one touch at a time. The game's time stands still between two commands, so that
 * there is time to look and to think.
 *
 *     npm run play -- start                          opens the game on a tall phone; --size 780x1388
 *     npm run play -- start --host wx                inside that app, whose menu button and ads take room
 *     npm run play -- look room.png                  saves what the player sees; its pixels are where taps go
 *     npm run play -- tap 390 700 200 640            one tap after the other, half a second apart
 *     npm run play -- drag 100 900 390 400           from one place to the other; a fifth number: in so many seconds
 *     npm run play -- drag 100 900 390 400 600 400   round corners too; an odd number at the end: seconds for each part
 *     npm run play -- press 390 700                  a finger that stays down until `lift`
 *     npm run play -- wait 3                         seconds of the game
 *     npm run play -- open level_fault_qgdgm         a level as its sources are now, or a screen such as loading
 *     npm run play -- open level_watersort 50        one of the endless puzzles
 *     npm run play -- reload                         the game from its start, as its sources are now
 *     npm run play -- heard | errors | stop
 *
 * `heard` lists the sounds since it was last asked, since nobody hears them. "then" joins commands, and `keep` puts a
 * picture beside the next that is looked at: `tap 390 700 then keep then wait 1 then look sheet.png`. Whoever knows the
 * names of the nodes can say `tap clickParentRoot/3` and `drag key door`. Two games at once need a --port each.
 */
import { spawn } from 'node:child_process';
import { openSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { serveGame } from './play/served-game.ts';
import { explain } from './usage.ts';

explain(import.meta.filename, { needs: 1 });

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    port: { type: 'string', default: '7070' },
    size: { type: 'string', default: '780x1688' },
    host: { type: 'string' },
  },
});
const { port, size, host } = values;
const address = `http://127.0.0.1:${port}`;

if (positionals[0] === 'start') await start();
else if (positionals[0] === 'serve') await serveGame(Number(port), size, host);
else await play(positionals);

async function play(words: string[]): Promise<void> {
  const answer = await fetch(address, { method: 'POST', body: JSON.stringify(words) }).catch(() => null);
  console.log(answer ? await answer.text() : `No game is open on port ${port}: npm run play -- start`);
  process.exitCode = answer?.ok ? 0 : 1;
}

/** It stays open after this command has ended. */
async function start(): Promise<void> {
  if (await isOpen()) return console.log(`A game is open on port ${port} already`);
  // Tells how far it is, where the game itself would only be slow to open.
  await import('./bundles/draw-first.ts');
  const words = [...process.execArgv, import.meta.filename, 'serve', '--port', port, '--size', size];
  if (host) words.push('--host', host);
  // Not this command's own output: whoever waits for the end of that would wait as long as the game is open.
  const complaints = join(tmpdir(), `played-game-${port}.txt`);
  const game = spawn(process.execPath, words, {
    detached: true,
    stdio: ['ignore', 'ignore', openSync(complaints, 'w')],
  });
  while (game.exitCode === null && !(await isOpen())) await new Promise(resolve => setTimeout(resolve, 500));
  if (game.exitCode !== null) {
    console.error(readFileSync(complaints, 'utf8'));
    process.exit(1);
  }
  console.log(`The game is open, ${size} pixels large`);
  process.exit();
}

async function isOpen(): Promise<boolean> {
  const answer = await fetch(address).catch(() => null);
  return !!answer?.ok;
}
