/*
 * Plays the server by hand: a stubbed `fetch` records each request, and the tests send bytes, end
 * it or cut it off. Which addresses are open after a short wait shows whom the scheduler lets
 * through and whom it makes give way.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { LoadedFile } from '../device/device.ts';

interface Request {
  url: string;
  signal: AbortSignal;
  send(...parts: number[]): void;
  /** Nothing more comes: the file is whole, or the connection is lost. */
  end(isLost?: boolean): void;
}

let { expectFiles, fetchEarly, fetchFile, turn } = {} as typeof import('./coming-files.ts');
let requests: Request[] = [];
const open = () => requests.filter(({ signal }) => !signal.aborted).map(({ url }) => url);
const last = (url: string) => requests.filter(request => request.url === url).at(-1)!;
/**
 * Longer than the 30 milliseconds after which early files are arranged, so that this has happened
 * when it resolves.
 */
const settle = () => new Promise(resolve => setTimeout(resolve, 50));

beforeEach(async () => {
  requests = [];
  // The files on their way are kept in module variables; a fresh import keeps one test's files out
  // of the next.
  vi.resetModules();
  ({ expectFiles, fetchEarly, fetchFile, turn } = await import('./coming-files.ts'));
  vi.stubGlobal('fetch', async (url: string, { signal }: { signal: AbortSignal }) => {
    let line!: ReadableStreamDefaultController<Uint8Array>;
    const body = new ReadableStream<Uint8Array>({
      start: controller => {
        // Streams call `start` while they are constructed, so `line` is set before anything is
        // sent.
        line = controller;
      },
    });
    const leave = () => {
      requests = requests.filter(request => request !== own);
    };
    const own: Request = {
      url,
      signal,
      send: (...parts) => line.enqueue(new Uint8Array(parts)),
      end: isLost => {
        // Leaves the list first, so that `open` no longer names it and `last` finds the next try.
        leave();
        isLost ? line.error(new TypeError('No connection')) : line.close();
      },
    };
    signal.addEventListener('abort', () => line.error(signal.reason));
    requests.push(own);
    return new Response(body);
  });
});
afterEach(() => vi.unstubAllGlobals());

const bytesOf = async (file: Promise<LoadedFile | null>) => [...new Uint8Array(await (await file)!.arrayBuffer())];

test('what nobody waits for gives way at once, and comes afterwards', async () => {
  const popup = fetchEarly('popup', { turn: turn.later });
  await settle();
  last('popup').send(1);
  const picture = fetchFile('picture');
  await settle();
  expect(open()).toEqual(['picture']);
  last('picture').end();
  await picture;
  await settle();
  expect(open()).toEqual(['popup']);
  // The second try begins at the first byte, so 1 is sent again and appears once in the result.
  last('popup').send(1, 2);
  last('popup').end();
  expect(await bytesOf(popup)).toEqual([1, 2]);
});

test('a file that comes early goes on when somebody begins to wait for it', async () => {
  const heard: number[] = [];
  void fetchEarly('level', { turn: turn.next, arrived: (part, at) => heard.push(at, ...part) });
  void fetchEarly('music', { turn: turn.music });
  await settle();
  last('level').send(7);
  const level = fetchFile('level');
  await settle();
  expect(open()).toEqual(['level']);
  last('level').send(8, 9);
  last('level').end();
  expect(await bytesOf(level)).toEqual([7, 8, 9]);
  // Each part follows its place: 7 at 0, then 8 and 9 at 1. A restart would have told of place 0
  // twice.
  expect(heard).toEqual([0, 7, 1, 8, 9]);
  await settle();
  expect(open()).toEqual(['music']);
});

test('the nearest come first, and what is no longer wanted not at all', async () => {
  let isWanted = true;
  for (const name of ['popup', 'result']) void fetchEarly(name, { turn: turn.later });
  await settle();
  expect(open()).toEqual(['popup', 'result']);
  const level = fetchEarly('level', { turn: turn.next, isWanted: () => isWanted });
  await settle();
  expect(open()).toEqual(['level']);
  // Nothing watches this flag; the next request sets off the arranging that reads it.
  isWanted = false;
  void fetchEarly('other level', { turn: turn.next });
  await settle();
  expect(open()).toEqual(['other level']);
  expect(await level).toBeNull();
});

test('what is expected is fetched once, and a short break bridged', async () => {
  expectFiles(['page', 'letters']);
  await settle();
  last('page').send(1);
  last('page').end(true);
  last('letters').end();
  const page = fetchFile('page');
  // The next try starts 800 milliseconds after the break, hence the longer patience.
  await vi.waitFor(() => expect(open()).toEqual(['page']), 3000);
  last('page').send(1, 2);
  last('page').end();
  expect(await bytesOf(page)).toEqual([1, 2]);
  // It was whole before anybody asked. A second request would stay unanswered, and this line would
  // never finish.
  await fetchFile('letters');
  expect(open()).toEqual([]);
});
