/** The way into the game on old phones and on bad connections, as the built page goes it. */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { enter, run, ServedGame } from './game.ts';

vi.setConfig({ testTimeout: 240_000, hookTimeout: 300_000 });

let game: ServedGame;

beforeAll(async () => {
  game = await ServedGame.open();
});
afterAll(() => game?.close());

test('a phone of 2021 plays', async () => {
  const phone = await game.newPhone();
  await phone.addInitScript(() => {
    const gone: [object, string[]][] = [
      [Array.prototype, ['at', 'findLast', 'findLastIndex', 'toSorted', 'toReversed', 'toSpliced', 'with']],
      [String.prototype, ['at', 'isWellFormed', 'toWellFormed']],
      [
        Object.getPrototypeOf(Int8Array.prototype),
        ['at', 'findLast', 'findLastIndex', 'toSorted', 'toReversed', 'with'],
      ],
      [Object, ['hasOwn', 'groupBy']],
      [Promise, ['withResolvers', 'try']],
      [Set.prototype, ['union', 'intersection', 'difference', 'isSubsetOf']],
      [
        Object.getPrototypeOf(Object.getPrototypeOf([].values())),
        ['map', 'filter', 'some', 'find', 'toArray', 'reduce'],
      ],
      [Element.prototype, ['replaceChildren']],
      [AbortSignal, ['any', 'timeout']],
      [Crypto.prototype, ['randomUUID']],
      [CanvasRenderingContext2D.prototype, ['roundRect', 'reset', 'createConicGradient']],
      [globalThis, ['structuredClone', 'OffscreenCanvas', 'reportError', 'scheduler', 'createImageBitmap']],
    ];
    for (const [owner, names] of gone) for (const name of names) delete (owner as Record<string, unknown>)[name];
  });
  const said: string[] = [];
  phone.on('console', message => said.push(message.text()));
  const page = await game.start(phone);
  expect(await page.evaluate(() => [...'ab'].at(-1))).toBe('b');
  const walked = await page.evaluate(() => {
    const names: string[] = [];
    for (const name in []) names.push(name);
    return names;
  });
  expect(walked).toEqual([]);
  await enter(page, 'btn_start', 'levelTypeSelect');
  await enter(page, 'mode_1', 'levelGame');
  expect([await page.evaluate(() => window.driver!.errors), said]).toEqual([[], []]);
  await phone.close();
});

test('a phone that cannot draw the game says so', async () => {
  const phone = await game.newPhone();
  await phone.addInitScript(() => {
    const { getContext } = HTMLCanvasElement.prototype;
    Object.assign(HTMLCanvasElement.prototype, {
      getContext(this: HTMLCanvasElement, kind: string) {
        return kind === '2d' ? Reflect.apply(getContext, this, [kind]) : null;
      },
    });
  });
  const page = await game.visit(phone);
  expect(await page.locator('#notice').textContent()).toContain('WebGL');
  await phone.close();
});

const losses: [what: string, address: RegExp, isSilent?: true][] = [
  ['the first script', /index-.*\.js/],
  ['the first scene', /main-.*\.(js|webp)/],
  ['what speaks to the player', /VQC-.*\.(js|webp)/],
  ['the home screen', /Game-.*\.webp/],
  ['an answer to what it asks for', /VQC-.*\.(js|webp)/, true],
];

// Side by side, since time has to pass as it does for players.
test.concurrent.each(losses)(
  'without %s the player knows, and the game goes on by itself',
  async (_, address, isSilent) => {
    const phone = await game.newPhone();
    let isLost = true;
    await phone.route(address, route => {
      if (!isLost) return route.continue();
      return isSilent ? undefined : route.abort();
    });
    const page = await game.visit(phone);
    await page.waitForSelector('#notice', { timeout: 150_000 });
    expect(await page.locator('#notice').textContent()).toContain('网络');
    isLost = false;
    // A failure is mended without the player. Who gets no answer at all can have it asked for anew.
    if (isSilent) await page.click('#notice button');
    await game.untilReady(page);
    expect(await page.locator('#notice').count()).toBe(0);
    await run(page, 1);
    await enter(page, 'btn_start', 'levelTypeSelect');
    await phone.close();
  },
);
