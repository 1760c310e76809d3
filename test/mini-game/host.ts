/**
 * An app that hosts the game, small enough for tests: what `createFakeHost` answers the SDK, and beside it screen, files,
 * network, storage and sound, as hosts document them.
 */
import type { Answers, Files, HostApi } from '../../src/engine/device/host/api.ts';
import type { FileManager } from '../../src/libs/facade/types.ts';
import type { HostAnswers } from '../../src/sdk/host.ts';
import { createFakeHost } from '../../src/sdk/testing/fake-host.ts';

/**
 * What a test must bring along; `createHost` makes the host's functions out of it. Without
 * `loadFont` the host has no such function either.
 */
export interface World {
  screen: { width: number; height: number };
  makeCanvas(): unknown;
  /** Told the path of its picture by `src`. */
  makeImage(read: (path: string) => Promise<ArrayBuffer>): unknown;
  /** A file of the game's folder. */
  read(path: string): Promise<ArrayBuffer>;
  /** Answers the name of the font; `file` is what the host has kept under that path. */
  loadFont?(path: string, file?: ArrayBuffer): string;
  /** Runs a script of that folder. */
  run(path: string): Promise<void>;
  /**
   * An error status is still an answer and reaches the game as `statusCode`; only a rejection ends
   * in `fail`.
   */
  fetch(url: string, options: object): Promise<{ status: number; content: ArrayBuffer }>;
  /** What outlives the game. */
  store: { get(key: string): string | undefined; set(key: string, text: string): void; keys(): string[] };
  /** How the next rewarded video ends. */
  video(): Promise<'watched' | 'closed'>;
  notice(text: string): void;
}

type Listener = (event?: unknown) => void;
const USER = 'user';

/** They may be gone by the time they are needed. */
const { crypto, URLSearchParams } = globalThis;
const decoder = new TextDecoder();
const toText = (bytes: ArrayBuffer): string => decoder.decode(bytes);

/** One answer, a moment later. */
const answer = <Result>({ success, fail, complete }: HostAnswers<Result>, work: Promise<Result>): void =>
  void work
    .then(
      result => success?.(result),
      error => fail?.({ errMsg: String(error) }),
    )
    .then(complete);

function createFiles(world: World, downloads: Map<string, ArrayBuffer>) {
  // This is a copy, so a later download does not show up among the written files until `saveFile`
  // puts it there.
  const written = new Map<string, ArrayBuffer>(downloads);
  // Written files win over downloads, and a path known to neither is sought in the game's folder.
  const read = async (path: string) => written.get(path) ?? downloads.get(path) ?? world.read(path);
  const files: Partial<Files> & Pick<FileManager, 'mkdir' | 'readFileSync'> = {
    mkdirSync() {},
    // Folders exist only as beginnings of paths, so making one has nothing to do.
    mkdir: answers => answer(answers as HostAnswers, Promise.resolve({})),
    readFileSync(path) {
      // Reading at once works for written files only; downloads and the game's own files need
      // `readFile`.
      if (!written.has(path)) throw new Error('readFileSync:fail no such file');
      return toText(written.get(path)!);
    },
    // Names keep the rest of their path: for `user`, the file `user/a/b` is listed as `a/b`. A
    // folder without files gives an empty list.
    readdirSync: folder =>
      [...written.keys()].filter(path => path.startsWith(`${folder}/`)).map(path => path.slice(folder.length + 1)),
    unlinkSync: path => void written.delete(path),
    readFile: ({ filePath, ...answers }) =>
      answer(
        answers,
        read(filePath).then(data => ({ data })),
      ),
    // The file is there as soon as the call returns, before `success` is told.
    writeFile: ({ filePath, data, ...answers }) => answer(answers, Promise.resolve(written.set(filePath, data))),
    saveFile({ tempFilePath, filePath, ...answers }) {
      written.set(filePath, downloads.get(tempFilePath)!);
      answer(answers, Promise.resolve({ savedFilePath: filePath }));
    },
  };
  return { files, read, written };
}

export function createHost(world: World) {
  const listeners = new Map<string, Listener[]>();
  // Each addition makes a new list, so a listener added while an event is being told does not hear
  // that event. One that is added twice hears twice.
  const hears = (name: string) => (listener: Listener) =>
    void listeners.set(name, [...(listeners.get(name) ?? []), listener]);
  const tell = (name: string, event?: unknown) => {
    for (const listener of listeners.get(name) ?? []) listener(event);
  };
  /** The files of those that were played. */
  const sounds: string[] = [];
  const downloads = new Map<string, ArrayBuffer>();
  const { files, read, written } = createFiles(world, downloads);
  const get = async (url: string, options = {}) => {
    const { status, content } = await world.fetch(url, options);
    return { statusCode: status, content };
  };

  // These members are spread over those of the SDK's fake host at the end, so they win where both
  // have the same name.
  const own: Partial<Record<keyof HostApi | 'request', unknown>> = {
    env: { USER_DATA_PATH: USER },
    createCanvas: world.makeCanvas,
    // Pictures are read like other files, so `src` may name a written file, a download or one from
    // the game's folder.
    createImage: () => world.makeImage(read),
    loadFont: world.loadFont && ((path: string) => world.loadFont!(path, written.get(path))),
    getSystemInfoSync: () => ({
      ...{ windowWidth: world.screen.width, windowHeight: world.screen.height, pixelRatio: 1 },
      ...{ platform: 'android', system: 'Android 14', version: '8.0', brand: 'phone', model: 'one' },
    }),
    ...Object.fromEntries(
      ['onTouchStart', 'onTouchMove', 'onTouchEnd', 'onTouchCancel', 'onShow', 'onHide'].map(name => [
        name,
        hears(name),
      ]),
    ),

    getStorageSync: (key: string) => world.store.get(key) ?? '',
    setStorageSync: (key: string, text: string) => world.store.set(key, text),
    // The store has no way to delete, so a removed key is still listed by `getStorageInfoSync`.
    removeStorageSync: (key: string) => world.store.set(key, ''),
    getStorageInfoSync: () => ({ keys: world.store.keys() }),

    request({
      url,
      method = 'GET',
      header,
      data,
      dataType,
      responseType,
      ...answers
    }: Parameters<HostApi['request']>[0]) {
      // An object is sent as a form, so `{ a: 1, b: 'x' }` becomes `a=1&b=x`; text goes out as it
      // is.
      const body = typeof data === 'object' ? new URLSearchParams(data).toString() : data;
      const asked = get(url, { method, headers: header, body }).then(({ statusCode, content }) => {
        // Asking for bytes comes before `dataType`. Otherwise the content is parsed as JSON unless
        // text was asked for, and content that is no JSON ends in `fail`, whatever its status.
        if (responseType === 'arraybuffer') return { statusCode, data: content };
        return { statusCode, data: dataType === 'text' ? toText(content) : JSON.parse(toText(content)) };
      });
      answer(answers, asked);
    },
    downloadFile({ url, ...answers }: Parameters<HostApi['downloadFile']>[0]) {
      const loaded = get(url).then(({ statusCode, content }) => {
        // The first download is `temp/0`, the next `temp/1`. The number is taken after loading and
        // used in the same step, so downloads under way together cannot share a path, and since
        // none is removed no path comes twice.
        const tempFilePath = `temp/${downloads.size}`;
        downloads.set(tempFilePath, content);
        return { statusCode, tempFilePath };
      });
      answer(answers, loaded);
    },
    getFileSystemManager: () => files,
    // `success` comes once the script has run to its end, so what it defines is there by then.
    loadSubpackage: ({ name, ...answers }: { name: string } & Answers) =>
      answer(answers, world.run(`packages/${name}/game.js`)),

    getRandomValues: ({ length, ...answers }: { length: number } & Answers<{ randomValues: ArrayBuffer }>) =>
      answer(answers, Promise.resolve({ randomValues: crypto.getRandomValues(new Uint8Array(length)).buffer })),
    showModal({ content, ...answers }: { content: string } & Answers<{ confirm: boolean }>) {
      // The text is passed on before the answer, and the player always confirms.
      world.notice(content);
      answer(answers, Promise.resolve({ confirm: true }));
    },

    // The file is noted when played, by the `src` the game has set by then, so playing twice lists
    // it twice. The listener for the end is dropped: no sound reports that it has ended.
    createInnerAudioContext: () => ({
      play(this: { src: string }) {
        sounds.push(this.src);
      },
      destroy() {},
      onEnded() {},
    }),
  };

  // What the SDK needs beyond `own` comes from here. A rewarded video ends as `world.video` says.
  const sdkHost = createFakeHost('wx', {
    platform: 'android',
    screen: world.screen,
    launch: { scene: 1001, query: {} },
    pay: async () => 'pays',
    isSessionValid: true,
    ads: { load: 'loads', loadsAlone: true, promises: true, show: 'opens', loadTime: 50, play: world.video },
    send: async () => undefined,
    paid() {},
    latency: 1,
    notice: world.notice,
  });

  return {
    host: { ...sdkHost, ...own },
    sounds,
    touch(kind: 'Start' | 'Move' | 'End', x: number, y: number) {
      // The identifier is always 1, so a start, its moves and its end belong to one finger. Only
      // one touch can be under way at a time.
      tell(`onTouch${kind}`, { changedTouches: [{ identifier: 1, clientX: x, clientY: y }] });
    },
    leave: () => tell('onHide'),
    comeBack: () => tell('onShow', {}),
  };
}
