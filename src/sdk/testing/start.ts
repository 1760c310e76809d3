/** Starts an SDK on a pretended host, beside pretended services of the publisher. Time is vitest's. */
import { vi } from 'vitest';
import { MemoryStore } from '#engine/storage';
import type { Fields } from '../host.ts';
import type { HostKey } from '../hosts/keys.ts';
import { defineSdk } from '../index.ts';
import type { Surroundings } from '../surroundings.ts';
import type { AdHabits } from './fake-ad.ts';
import { createFakeHost, type FakeHostOptions, globalsOf, type PaymentEnding } from './fake-host.ts';
import { Publisher } from './publisher.ts';

export const APP_KEY = 'the-app-key';

interface World extends Omit<Partial<FakeHostOptions>, 'ads' | 'pay'> {
  ads?: Partial<AdHabits>;
  payment?: PaymentEnding;
  /** What this host does in a way of its own. */
  oddities?: Fields;
  publisher?: Publisher;
  store?: Surroundings['storage'];
  random?: () => number;
  isStarted?: boolean;
  /** The game, as it hears of answers. */
  hear?(callback: string, ...args: unknown[]): void;
}

const base = 'https://publisher.example';
const managers = ['ADManager', 'CoreManager', 'PayManager', 'SocialManager'];

export async function startOn(key: HostKey, world: World = {}) {
  const { publisher = new Publisher(APP_KEY), store = new MemoryStore(), random = () => 0.5 } = world;
  const send =
    world.send ??
    (async (url, body) => {
      const reply = publisher.answer(url, body);
      if (reply === undefined) throw new Error('no answer');
      return reply;
    });
  const options: FakeHostOptions = {
    platform: 'android',
    screen: { width: 390, height: 844 },
    launch: { scene: 1001, query: {} },
    pay: async () => world.payment ?? 'pays',
    isSessionValid: true,
    send,
    latency: 10,
    notice() {},
    paid: payment => publisher.take(payment),
    ...world,
    ads: {
      load: 'loads',
      loadsAlone: key === 'wx',
      promises: true,
      show: 'opens',
      loadTime: 500,
      play: async () => 'watched',
      ...world.ads,
    },
  };
  const host = Object.assign(createFakeHost(key, options), world.oddities);
  const lines: string[] = [];
  vi.spyOn(console, 'debug').mockImplementation(line => lines.push(line));
  /** What the game's managers were told. */
  const answers: [callback: string, ...args: unknown[]][] = [];
  const hear = (name: string, ...args: unknown[]) => {
    answers.push([name, ...args]);
    world.hear?.(name, ...args);
  };
  const listening = new Proxy({}, { get: (_, name: string) => hear.bind(null, name) });
  const scope = { ...globalsOf(key, host), ...Object.fromEntries(managers.map(name => [name, listening])) };
  const sdk = defineSdk({
    scope,
    settings: {
      analytics: base,
      service: base,
      configuration: base,
      userServices: base,
      accountServer: base,
      payCardImage: `${base}/card.png`,
    },
    clock: { now: () => Date.now(), setInterval: (callback, milliseconds) => setInterval(callback, milliseconds) },
    random,
    storage: store,
    post: async (url, body) => send(url, body).then(JSON.stringify, () => null),
    platform: key === 'tt' ? 'douyin' : 'wechat',
  });
  const run = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);
  if (world.isStarted !== false) {
    sdk.init('project', APP_KEY, 'offer', 'cloud');
    await run(1);
  }
  /** The ad results that the game got, oldest first. */
  const adResults = () =>
    answers.filter(([name]) => name === 'VideoCallBack').map(([, text]) => JSON.parse(String(text)));
  return { sdk, host, options, publisher, store, answers, adResults, lines, run };
}
