/** How long players wait on a phone of today's middle class: the finished game, a slow processor, a connection far away. */
import type { BrowserContext, Page } from 'playwright-core';
import { launchBrowser } from '../play-page.ts';
import { timeOpening } from './opening.ts';
import { serveFolder } from './static-server.ts';

/** So many times slower than this machine. */
const SLOWER = 4;

export interface Connection {
  name: string;
  megabits: number;
  /** Milliseconds until an answer begins. */
  delay: number;
  /** Seconds that a player looks at the home screen before choosing a level. */
  look: number;
  /** What it should take. */
  most: Record<keyof Waits, string>;
}

export const connections: Connection[] = [
  { name: '9 Mbit/s, 60 ms', megabits: 9, delay: 60, look: 4, most: { home: '6 s', likely: '0.4 s', other: '1.3 s' } },
  {
    name: '1.6 Mbit/s, 150 ms',
    megabits: 1.6,
    delay: 150,
    look: 10,
    most: { home: '9 s', likely: '0.5 s', other: '4.5 s' },
  },
];

/** In milliseconds. */
export interface Waits {
  /** From the icon to the home screen. */
  home: number;
  /** The level that the player will most likely open. */
  likely: number;
  other: number;
}

/** `folder` holds a build with `window.driver`. */
export async function measureWaits(
  folder: string,
  connection: Connection,
  levels: { likely: string; other: string },
): Promise<Waits> {
  const [server, browser] = await Promise.all([serveFolder(folder), launchBrowser()]);
  try {
    const phone = await browser.newContext({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
    const page = await slowPage(phone, connection);
    const home = await start(page, server.url);
    await page.waitForTimeout(connection.look * 1000);
    const likely = await timeOpening(page, levels.likely);
    // Whoever comes back has the home screen's files.
    const again = await slowPage(phone, connection);
    await page.close();
    await start(again, server.url);
    await again.waitForTimeout(1000);
    return { home, likely, other: await timeOpening(again, levels.other) };
  } finally {
    await browser.close();
    server.close();
  }
}

async function slowPage(phone: BrowserContext, { megabits, delay }: Connection): Promise<Page> {
  const page = await phone.newPage();
  // Nobody reads along on a phone: for us each line would be carried to another process.
  await page.addInitScript('console.log = () => {}');
  const devtools = await phone.newCDPSession(page);
  const speed = (megabits * 1e6) / 8;
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: delay,
    downloadThroughput: speed,
    uploadThroughput: speed,
  });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  return page;
}

/** Milliseconds until the home screen can be seen. */
async function start(page: Page, url: string): Promise<number> {
  await page.goto(`${url}?driver`, { waitUntil: 'commit' });
  await page.waitForFunction(() => window.driver, null, { timeout: 120_000 });
  return page.evaluate(async () => {
    await window.driver!.ready;
    await new Promise(requestAnimationFrame);
    return performance.now();
  });
}
