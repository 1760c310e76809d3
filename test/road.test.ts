import { expect, test } from 'vitest';
import { startApp } from './app.ts';

test('boot', async () => {
  let t = performance.now();
  const lap = (name: string) => {
    process.stdout.write(`LAP ${name} ${Math.round(performance.now() - t)}\n`);
    t = performance.now();
  };
  const app = await startApp();
  lap('start');
  await app.until(() => app.isShown('home'), 'home');
  lap('home');
  await app.run(10);
  lap('10s');
  process.stdout.write(`${app.screens()}\n`);
  const app2 = await startApp(app.device);
  lap('restart');
  await app2.until(() => app2.isShown('home'), 'home');
  lap('home');
  expect(app.errors).toEqual([]);
}, 300_000);
