/** How long players wait, and for how many bytes: the finished game on a new phone. */
import type { Page } from 'playwright-core';
import { build } from 'vite';
import type { Driver } from '../../src/driver.ts';
import { openReadyGame } from '../play-page.ts';
import { type Sent, serveFolder } from './static-server.ts';

/** The finished game, once `measureOpening` has built it. */
export const OUT = '.cache/bench-build';

export interface Opening {
  /** Everything that was sent before the home screen stood. */
  home: Sent[];
  level: Sent[];
  /** Milliseconds from the call that opens a level to the first frame that shows it. */
  cold: number;
  cached: number;
  /** The same for a scene of hidden objects. */
  scene: number;
}

const SCENE = 'level_vomtra_library_guide';

export async function measureOpening(levelId: string): Promise<Opening> {
  // As players get it, but with `window.driver`.
  await build({ mode: 'test', logLevel: 'error', build: { outDir: OUT, emptyOutDir: true } });
  const server = await serveFolder(OUT);
  const { page, close } = await openReadyGame({ url: server.url });
  const home = server.sent.splice(0);
  // Players look at the home screen for a moment.
  await page.waitForTimeout(2000);
  server.sent.length = 0;
  const cold = await timeOpening(page, levelId);
  const level = [...server.sent];
  await leave(page);
  const cached = await timeOpening(page, levelId);
  const scene = await timeOpening(page, SCENE);
  await close();
  server.close();
  return { home, level, cold, cached, scene };
}

export const timeOpening = (page: Page, levelId: string): Promise<number> =>
  page.evaluate(async levelId => {
    const start = performance.now();
    void window.driver!.open(levelId);
    const { driver } = window as { driver: Driver };
    while (!driver.find(levelId)?.shown || driver.screens().includes('loading')) {
      await new Promise(requestAnimationFrame);
    }
    await new Promise(requestAnimationFrame);
    return performance.now() - start;
  }, levelId);

/** Back to the list of levels, as players go. */
async function leave(page: Page): Promise<void> {
  for (const button of ['levelGame/btn_close', 'levelHint/btn_qr']) {
    const { x, y, width, height } = await page.evaluate(async button => {
      while (!window.driver!.find(button)?.shown) await new Promise(requestAnimationFrame);
      // Until it has stopped moving.
      await window.driver!.run(2);
      return window.driver!.find(button)!;
    }, button);
    await page.mouse.click(x + width / 2, y + height / 2);
  }
  await page.waitForFunction(() => window.driver!.screens().includes('levelMgr'));
}
