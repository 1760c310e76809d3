/** Opens the game in a real browser, served from the sources, with `window.driver` at hand. */
import { type Browser, type ConsoleMessage, chromium, type Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { browserFlags, requireBrowser } from './browser.mjs';

export interface PlayPage {
  page: Page;
  /** Texts of the errors that the page itself reported. */
  faults: string[];
  /** The page anew, from the sources as they are now. */
  reload(): Promise<void>;
  close(): Promise<void>;
}

interface Options {
  width?: number;
  height?: number;
  /** Device pixels per CSS pixel. */
  sharpness?: number;
  hasTouch?: boolean;
  /** The app around the game, as `wx`: its menu button and its ads take room. */
  host?: string;
  /** An address to open in place of the sources. */
  url?: string;
}

export async function serveSources(): Promise<{ server: ViteDevServer; url: string }> {
  const server = await createServer({
    logLevel: 'error',
    server: { port: 0, host: '127.0.0.1', hmr: false, watch: { ignored: ['**'] } },
  });
  await server.listen();
  return { server, url: server.resolvedUrls!.local[0]! };
}

export const launchBrowser = (): Promise<Browser> =>
  chromium.launch({ executablePath: requireBrowser(), args: browserFlags, timeout: 120_000 });

/** Bundles that have changed are compiled meanwhile. */
const MOST_MS = 240_000;
/** A game that has reported an error may still start, but not much later. */
const MOST_MS_AFTER_ERROR = 20_000;

/** Settles when the game can be played. */
export async function openReadyGame(options: Options = {}): Promise<PlayPage> {
  const { width = 375, height = 667, sharpness = 2, hasTouch = false, host, url } = options;
  const served = url ? null : await serveSources();
  const browser = await launchBrowser();
  const close = async () => {
    await browser.close();
    await served?.server.close();
  };
  try {
    const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: sharpness, hasTouch });
    const faults: string[] = [];
    page.on('pageerror', error => faults.push(error.stack ?? error.message));
    await untilReady(page, () => page.goto(`${url ?? served!.url}?driver${host ? `&host=${host}` : ''}`));
    const reload = () => {
      // Nobody watches the files: the server reads each again when the page asks for it.
      served?.server.environments.client.moduleGraph.invalidateAll();
      return untilReady(page, () => page.reload());
    };
    return { page, faults, reload, close };
  } catch (error) {
    await close();
    throw error;
  }
}

/** Rejects with what the page has complained of when the game does not come. */
async function untilReady(page: Page, load: () => Promise<unknown>): Promise<void> {
  const complaints = new Set<string>();
  let giveUp = () => {};
  const tooLate = new Promise<never>((_, reject) => {
    giveUp = () => reject(new Error(['The game does not start', ...complaints].join('\n')));
  });
  const timers = [setTimeout(giveUp, MOST_MS)];
  const complain = (text: string) => {
    complaints.add(text);
    timers.push(setTimeout(giveUp, MOST_MS_AFTER_ERROR));
  };
  const onMessage = (message: ConsoleMessage) => message.type() === 'error' && complain(message.text());
  const onError = (error: Error) => complain(error.message);
  page.on('console', onMessage).on('pageerror', onError);
  try {
    await load();
    const isReady = page.waitForFunction(() => window.driver?.ready.then(() => true), null, { timeout: 0 });
    await Promise.race([isReady, tooLate]);
  } finally {
    page.off('console', onMessage).off('pageerror', onError);
    timers.forEach(clearTimeout);
  }
}
