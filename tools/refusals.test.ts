import { createServer } from 'vite';
import { expect, test } from 'vitest';
import { refusals, tellWhy } from './refusals.ts';

test('a page learns why a module did not come, and nothing once it does', async () => {
  let isBroken = true;
  const server = await createServer({
    configFile: false,
    logLevel: 'silent',
    server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
    plugins: [
      refusals(),
      {
        name: 'a-level',
        resolveId: id => (id === '/level.js' ? id : null),
        load(id) {
          if (id !== '/level.js') return null;
          if (isBroken) throw new Error('level.js does not compile');
          return 'export {}';
        },
      },
    ],
  });
  await server.listen();
  const address = server.resolvedUrls!.local[0]!;
  /** Like a browser, which keeps the reason to itself. */
  const load = async () => {
    const answer = await fetch(`${address}level.js`);
    if (!answer.ok) throw new TypeError('Failed to fetch module');
  };
  const told = new Function('fetch', `return ${tellWhy}`)((path: string) => fetch(new URL(path, address)));
  try {
    await expect(load().catch(told)).rejects.toThrow('level.js does not compile');
    isBroken = false;
    await load();
    await expect(Promise.reject(new TypeError('Failed to fetch module')).catch(told)).rejects.toThrow(TypeError);
  } finally {
    await server.close();
  }
});
