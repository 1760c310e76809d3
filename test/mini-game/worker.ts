/**
 * The mini-game as a real picture, in a worker: a canvas, one global object, and nothing else of a browser. Whoever opens
 * the worker sends touches, and asks the game's driver.
 */
import { createHost } from './host.ts';
import { openStore } from './worker-store.ts';

export interface Opening {
  canvas: OffscreenCanvas;
  screen: { width: number; height: number };
  /** Where the addresses lead that the game was built with. */
  roads: Record<string, string>;
  hasNewWebGl: boolean;
}

/** A function to call, or a value to read. */
export interface Message {
  id: number;
  to: 'phone' | 'driver' | 'world';
  name: string;
  values: unknown[];
}

interface WorkerScope {
  importScripts(path: string): void;
  postMessage(message: unknown): void;
  fonts: FontFaceSet;
}
const scope = self as never as WorkerScope & typeof globalThis;
const { fetch, createImageBitmap, OffscreenCanvas, Blob, FontFace, XMLHttpRequest, fonts } = scope;
const importScripts = scope.importScripts.bind(self);
const postMessage = scope.postMessage.bind(self);
const world = globalThis as unknown as Record<string, unknown>;

/** As hosts have it: a picture that is told its file, and that both kinds of canvas take. */
function makeImage(read: (path: string) => Promise<ArrayBuffer>): object {
  const image = Object.assign(new OffscreenCanvas(1, 1), { onload() {}, onerror() {} });
  const load = async (path: string) => {
    const picture = await createImageBitmap(new Blob([await read(path)]));
    image.width = picture.width;
    image.height = picture.height;
    image.getContext('2d')!.drawImage(picture, 0, 0);
  };
  return Object.defineProperty(image, 'src', {
    set: (path: string) =>
      void load(path).then(
        () => image.onload(),
        () => image.onerror(),
      ),
  });
}

const fileAt = async (path: string): Promise<ArrayBuffer> => {
  const answer = await fetch(path);
  if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
  return answer.arrayBuffer();
};

/** Hosts answer at once. */
function loadFont(path: string, known?: ArrayBuffer): string {
  const request = new XMLHttpRequest();
  request.open('GET', `game/${path}`, false);
  request.responseType = 'arraybuffer';
  if (!known) request.send();
  const name = `letters ${fonts.size}`;
  fonts.add(new FontFace(name, known ?? request.response));
  return name;
}

const language =
  'Object Function Array Number parseFloat parseInt Infinity NaN undefined Boolean String Symbol Date Promise RegExp ' +
  'Error AggregateError EvalError RangeError ReferenceError SyntaxError TypeError URIError JSON Math Intl ArrayBuffer ' +
  'Uint8Array Int8Array Uint16Array Int16Array Uint32Array Int32Array Float32Array Float64Array Uint8ClampedArray ' +
  'DataView Map BigInt Set WeakMap WeakSet WeakRef Proxy Reflect decodeURI decodeURIComponent encodeURI ' +
  'encodeURIComponent isFinite isNaN globalThis';
const kept = [...language.split(' '), 'console', 'setTimeout', 'clearTimeout', 'requestAnimationFrame', 'wx', 'phone'];

/** All that hosts do not have goes, wherever it stands. */
function leaveNothing(): void {
  for (let owner: object = globalThis; owner !== Object.prototype; owner = Object.getPrototypeOf(owner)) {
    for (const name of Object.getOwnPropertyNames(owner)) if (!kept.includes(name)) Reflect.deleteProperty(owner, name);
  }
}

async function open({ canvas, screen, roads, hasNewWebGl }: Opening): Promise<void> {
  const canvases = [canvas];
  world.phone = createHost({
    screen,
    makeCanvas: () => canvases.shift() ?? new OffscreenCanvas(1, 1),
    makeImage,
    read: path => fileAt(`game/${path}`),
    loadFont,
    run: async path => importScripts(`game/${path}`),
    async fetch(url, options) {
      const [start, road] = Object.entries(roads).find(([start]) => url.startsWith(start))!;
      const answer = await fetch(road + url.slice(start.length), options);
      return { status: answer.status, content: await answer.arrayBuffer() };
    },
    store: await openStore(),
    video: async () => 'watched',
    notice: text => postMessage({ notice: text }),
  });
  world.wx = (world.phone as ReturnType<typeof createHost>).host;
  if (!hasNewWebGl) {
    const getContext = canvas.getContext.bind(canvas) as (kind: string, options?: object) => unknown;
    Object.assign(canvas, {
      getContext: (kind: string, options?: object) => (kind === 'webgl2' ? null : getContext(kind, options)),
    });
  }
  leaveNothing();
  importScripts('game/game.js');
}

/** Before the game is there, everything is undefined. */
async function answer({ data: { id, to, name, values } }: MessageEvent<Message>): Promise<void> {
  const owner = (to === 'world' ? world : world[to]) as Record<string, unknown> | undefined;
  const member = owner?.[name];
  postMessage({ id, answer: await (typeof member === 'function' ? member(...values) : member) });
}

self.onmessage = ({ data }: MessageEvent<Opening>) => {
  self.onmessage = answer;
  void open(data);
};
