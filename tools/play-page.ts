/** Opens the game in a real browser, served from the sources, with `window.driver` at hand. */
import { type Browser, chromium, type Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { browserFlags, requireBrowser } from './browser.mjs';

export interface PlayPage {
  page: Page;
  /** Texts of the errors that the page itself reported. */
  faults: string[];
  close(): Promise<void>;
}

interface Options {
  width?: number;
  height?: number;
  /** Device pixels per CSS pixel. */
  sharpness?: number;
  hasTouch?: boolean;
  /** An address to open in place of the sources. */
  url?: string;
}

export async function serveSources(): Promise<{ server: ViteDevServer; url: string }> {
  const server = await createServer({
    logLevel: 'error',
    server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
  });
  await server.listen();
  return { server, url: server.resolvedUrls!.local[0]! };
}

export const launchBrowser = (): Promise<Browser> =>
  chromium.launch({ executablePath: requireBrowser(), args: browserFlags, timeout: 120_000 });

/** Settles as soon as the page is there; the game may still be loading: see `driver.ready`. */
export async function openGame(options: Options = {}): Promise<PlayPage> {
  const { width = 375, height = 667, sharpness = 2, hasTouch = false, url } = options;
  const served = url ? null : await serveSources();
  const browser = await launchBrowser();
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: sharpness, hasTouch });
  const faults: string[] = [];
  page.on('pageerror', error => faults.push(error.stack ?? error.message));
  await page.goto(`${url ?? served!.url}?driver`);
  await page.waitForFunction(() => window.driver, null, { timeout: 120_000 });
  return {
    page,
    faults,
    close: async () => {
      await browser.close();
      await served?.server.close();
    },
  };
}

export async function openReadyGame(options?: Options): Promise<PlayPage> {
  const game = await openGame(options);
  await game.page.evaluate(() => window.driver!.ready);
  return game;
}
