/** The built game in a real browser, with `window.driver` and real touches. */
import type { Browser, BrowserContext, Page } from 'playwright-core';
import { build, type Plugin, type PreviewServer, preview } from 'vite';
import { launchBrowser } from '#tools/play-page';
import { levelsAtHand } from '../levels.ts';

/** Test files run side by side, each with a build of its own. */
const OUT = `.cache/test-build/${process.env.VITEST_POOL_ID}`;
const onePixel = Buffer.from('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64');

const LEVEL = 'virtual:bundle/level_';

/** Adds to the page what the tests have to know of the player, and leaves out the levels that they never play. */
const testBuild: Plugin = {
  name: 'test-build',
  enforce: 'pre',
  transformIndexHtml: {
    order: 'pre',
    handler: () => [{ tag: 'script', attrs: { type: 'module', src: '/test/browser/player.ts' }, injectTo: 'body' }],
  },
  load: id =>
    id.includes(LEVEL) && !levelsAtHand.some(level => id.endsWith(level)) ? 'throw new Error("Not at hand")' : null,
};

/**
 * Minified like the game that players get: names of classes and texts go through the same mill. Answers the folder that
 * holds it.
 */
export async function buildGame(): Promise<string> {
  await build({
    mode: 'test',
    logLevel: 'error',
    define: { 'import.meta.env.DEV': 'false' },
    build: { outDir: OUT, emptyOutDir: true },
    plugins: [testBuild],
  });
  return OUT;
}

export class ServedGame {
  private constructor(
    private readonly server: PreviewServer,
    private readonly browser: Browser,
  ) {}

  static async open(): Promise<ServedGame> {
    await buildGame();
    const server = await preview({
      logLevel: 'error',
      build: { outDir: OUT },
      preview: { host: '127.0.0.1', port: 0 },
    });
    return new ServedGame(server, await launchBrowser());
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.server.close();
  }

  /** Nothing is stored on it. */
  newPhone(width = 375, height = 667): Promise<BrowserContext> {
    return this.browser.newContext({ viewport: { width, height }, hasTouch: true, isMobile: true });
  }

  /** Without pictures and sounds, and tiny, it is many times as fast. */
  async newToyPhone(): Promise<BrowserContext> {
    const phone = await this.newPhone(150, 267);
    await phone.route(/\.webp$/, route => route.fulfill({ body: onePixel, contentType: 'image/gif' }));
    await phone.route(/\.bin$/, route => route.abort());
    return phone;
  }

  /** The page alone: whether the game comes is another matter. */
  async visit(phone: BrowserContext): Promise<Page> {
    const page = await phone.newPage();
    // Other tests may keep the machine busy.
    page.setDefaultTimeout(180_000);
    await page.goto(`${this.server.resolvedUrls!.local[0]}?driver`, { waitUntil: 'commit' });
    return page;
  }

  /** Settles when the game can be played. */
  async start(phone: BrowserContext): Promise<Page> {
    const page = await this.visit(phone);
    await this.untilReady(page);
    return page;
  }

  async untilReady(page: Page): Promise<void> {
    await page.waitForFunction(() => window.driver);
    // The start gives the player time for its picture; here that time passes faster.
    await page.evaluate(async () => {
      let isReady = false;
      void window.driver!.ready.then(() => {
        isReady = true;
      });
      while (!isReady) {
        await new Promise(requestAnimationFrame);
        await window.driver!.run(0.2);
      }
      await window.driver!.run(0.5);
    });
  }
}

export const screens = (page: Page): Promise<string[]> => page.evaluate(() => window.driver!.screens());
export const find = (page: Page, path: string) => page.evaluate(path => window.driver!.find(path), path);
export const run = (page: Page, seconds: number): Promise<void> =>
  page.evaluate(seconds => window.driver!.run(seconds), seconds);

async function centre(page: Page, path: string): Promise<[x: number, y: number]> {
  const box = await find(page, path);
  if (!box?.shown) throw new Error(`${path} is not shown; open are ${await screens(page)}`);
  return [box.x + box.width / 2, box.y + box.height / 2];
}

/** A finger on the middle of the node, and time for what follows. */
export async function tap(page: Page, path: string, seconds = 1.5): Promise<void> {
  await page.touchscreen.tap(...(await centre(page, path)));
  await run(page, seconds);
}

/** The same, until that screen is there: its files may still be on their way. */
export async function enter(page: Page, button: string, screen: string): Promise<void> {
  await tap(page, button);
  await page.waitForFunction(screen => window.driver!.screens().includes(screen), screen);
  await run(page, 1);
}

export async function drag(page: Page, from: string, to: string): Promise<void> {
  await page.mouse.move(...(await centre(page, from)));
  await page.mouse.down();
  await page.mouse.move(...(await centre(page, to)), { steps: 5 });
  await page.mouse.up();
  await run(page, 0.5);
}

/** The page stops dead, without a last word, and is gone. Returns what the game knew of the player in that moment. */
export async function crash(page: Page): Promise<string> {
  const devtools = await page.context().newCDPSession(page);
  const lastRecord = page.waitForEvent('console', message => message.type() === 'info');
  void page
    .evaluate(() => {
      console.info(window.playerRecord!());
      for (;;);
    })
    .catch(() => {});
  const record = (await lastRecord).text();
  const isGone = page.waitForEvent('crash');
  void devtools.send('Page.crash').catch(() => {});
  await isGone;
  await page.close();
  return record;
}
