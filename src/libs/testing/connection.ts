/** Leads to a game server in this process, on the game's clock: answers come as late as a test wants them. */
import { vi } from 'vitest';
import type { clock } from '#engine';
import type { GameServer } from './game-server.ts';

export class Connection {
  /** That of the app which runs now. */
  clock!: typeof clock;
  /** Without one, requests fail at once. */
  isThere = true;
  /** Milliseconds that a request takes, and its answer as many. Infinity: it is lost. */
  delay: (route: string) => number = () => 0;

  constructor(readonly server: GameServer) {
    server.url = 'https://game.test/';
    const { fetch } = globalThis;
    vi.stubGlobal('fetch', (url: string, options: RequestInit) =>
      url.startsWith(server.url) ? this.send(url.slice(server.url.length), options) : fetch(url, options),
    );
  }

  private send(route: string, { body, signal }: RequestInit): Promise<Response> {
    if (!this.isThere) return Promise.reject(new TypeError('no connection'));
    return new Promise((resolve, reject) => {
      signal!.addEventListener('abort', () => reject(signal!.reason));
      void this.exchange(route, String(body)).then(resolve, reject);
    });
  }

  /** The server does what it is asked, also when nobody waits for the answer any more. */
  private async exchange(route: string, body: string): Promise<Response> {
    const delay = this.delay(route);
    await this.clock.wait(delay);
    const answer = this.server.answer(route, body);
    await this.clock.wait(delay);
    return new Response(JSON.stringify(answer));
  }
}
