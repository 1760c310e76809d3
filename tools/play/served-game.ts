/** A game in a browser whose time moves only by commands, which arrive over HTTP. */
import { createServer } from 'node:http';
import { openReadyGame } from '../play-page.ts';
import { PlayedGame } from './played-game.ts';

export async function serveGame(port: number, size: string, host?: string): Promise<void> {
  const [width, height] = size.split('x').map(Number);
  const page = await openReadyGame({ width, height, sharpness: 1, hasTouch: true, host });
  const game = await PlayedGame.take(page);

  const server = createServer(async (request, response) => {
    if (request.method !== 'POST') return void response.end('open');
    // Pages in a browser tell where they come from; the command line has nothing to tell.
    if (request.headers.origin) return void response.writeHead(403).end();
    let text = '';
    for await (const chunk of request) text += chunk;
    const words: string[] = JSON.parse(text);
    try {
      if (words[0] !== 'stop') return void response.end(await game.play(words));
      response.end('stopped');
      server.close();
      await page.close();
      process.exit();
    } catch (error) {
      response.writeHead(500).end(`It failed: ${(error as Error).message}`);
    }
  });
  server.listen(port, '127.0.0.1');
}
