/**
 * Whatever a player does, nothing breaks, nothing hangs, and nothing is lost. To try other players:
 *
 *     SEEDS=1,2,3 npx vitest run test/wander
 */
import { expect, test, vi } from 'vitest';
import { startApp } from './app.ts';
import { Wanderer } from './wanderer.ts';

vi.setConfig({ testTimeout: 120_000 });

const seeds = process.env.SEEDS?.split(',').map(Number) ?? [5, 18, 22, 54];

test.each(seeds)('player %i', async seed => {
  const player = new Wanderer(await startApp(undefined, seed), seed);
  for (let day = 0; day < 3; day++) {
    await player.wander(5);
    if (!player.app.engine.director.hasEnded) {
      await player.goHome();
      await player.openLevel();
    }
    expect(await player.findLost()).toEqual({});
  }
});
