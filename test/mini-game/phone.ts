/** A phone in the browser, with a host app on it that plays the mini-game in a worker. */
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname } from 'node:path';
import { build } from 'esbuild';
import type { BrowserContext, Page } from 'playwright-core';
import { Publisher } from '../../src/sdk/testing/publisher.ts';
import { APP_KEY, FILES, GAME_SERVER, PUBLISHER } from './build.ts';
import type { Message, Opening } from './worker.ts';

const types: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript' };
const PAGE = `<!doctype html><meta name="viewport" content="width=device-width, initial-scale=1" />
<body style="margin: 0"><canvas></canvas>`;

async function bundledWorker(): Promise<string> {
  const entryPoints = [`${import.meta.dirname}/worker.ts`];
  const { outputFiles } = await build({ entryPoints, bundle: true, write: false, format: 'iife' });
  return outputFiles[0]!.text;
}

/** Serves the game's folder, and answers for the publisher. */
export async function serveHost(folder: string): Promise<{ url: string; close(): void }> {
  const publisher = new Publisher(APP_KEY);
  const worker = await bundledWorker();
  const contentOf = async (path: string, body: string): Promise<string | Buffer> => {
    if (path === '/') return PAGE;
    if (path === '/worker.js') return worker;
    if (path.startsWith('/publisher')) {
      return JSON.stringify(publisher.answer(`http://host${path.slice('/publisher'.length)}`, body));
    }
    return readFile(folder + path);
  };
  const server = createServer(async (request, response) => {
    let body = '';
    for await (const part of request.setEncoding('utf8')) body += part;
    // No code is made from text.
    response.setHeader('content-security-policy', request.url === '/' ? '' : "script-src 'self'");
    response.setHeader('content-type', types[extname(request.url!) || '.html'] ?? 'application/octet-stream');
    contentOf(request.url!, body).then(
      content => response.end(content),
      () => response.writeHead(404).end(),
    );
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  return { url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`, close: () => server.close() };
}

declare global {
  interface Window {
    ask(to: Message['to'], name: string, ...values: unknown[]): Promise<unknown>;
    notices: string[];
  }
}

/** Runs in the page: opens the worker, and passes on what fingers do. */
function openWorker({ screen, ...opening }: Omit<Opening, 'canvas'>): void {
  const element = document.querySelector('canvas')!;
  Object.assign(element, screen);
  const canvas = element.transferControlToOffscreen();
  const worker = new Worker('worker.js');
  const asked: ((answer: unknown) => void)[] = [];
  window.notices = [];
  worker.onmessage = ({ data }) => {
    if (data.notice) window.notices.push(data.notice);
    else asked[data.id]!(data.answer);
  };
  window.ask = (to, name, ...values) =>
    new Promise(resolve => worker.postMessage({ id: asked.push(resolve) - 1, to, name, values } satisfies Message));
  worker.postMessage({ ...opening, screen, canvas } satisfies Opening, [canvas]);
  for (const [event, kind] of Object.entries({ pointerdown: 'Start', pointermove: 'Move', pointerup: 'End' })) {
    element.addEventListener(event, ({ clientX, clientY }: Event & Partial<PointerEvent>) =>
      window.ask('phone', 'touch', kind, clientX, clientY),
    );
  }
}

interface Start {
  url: string;
  gameServer: string;
  hasNewWebGl?: boolean;
}

/** Opens the host with the game in it, as it stood when it was last open. */
export async function openMiniGame(
  phone: BrowserContext,
  { url, gameServer, hasNewWebGl = true }: Start,
): Promise<Page> {
  const page = await phone.newPage();
  page.setDefaultTimeout(120_000);
  await page.goto(url);
  const roads = { [FILES]: `${url}files`, [PUBLISHER]: `${url}publisher`, [GAME_SERVER]: gameServer };
  await page.evaluate(openWorker, { screen: page.viewportSize()!, roads, hasNewWebGl });
  return page;
}
