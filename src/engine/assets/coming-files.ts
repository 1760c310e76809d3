/**
 * Files on their way, each once, whoever asks for it. Somebody waits for some of them. All others give way to those at
 * once and begin anew when they are here; browsers keep what they have of a file that was broken off.
 */
import { device } from '#device';
import type { LoadedFile } from '../device/device.ts';
import { BETWEEN_TRIES, BRIDGED, Ending, fetchAtOnce, LostFile, pause, Refusal } from './fetch-file.ts';

/** In which order files come that nobody waits for. */
export const turn = {
  /** They belong to what the player sees and hears. */
  now: 0,
  /** They belong to what the player will most likely open. */
  next: 1,
  music: 2,
  later: 3,
} as const;

export interface EarlyRequest {
  turn: number;
  /** From when on it is not, the file is left out. */
  isWanted?: () => boolean;
  /** Told of each part, with its place in the file. */
  arrived?: (part: Uint8Array, at: number) => void;
}

/** So many that nobody waits for come side by side. */
const EARLY_AT_ONCE = 4;
/**
 * Milliseconds until they give way: many a file is here already, and waited for only until the browser has found it.
 */
const A_MOMENT = 30;

class ComingFile {
  readonly whole: Promise<LoadedFile>;
  private settle!: (result: LoadedFile | Promise<never>) => void;
  private awaitedSince: number | null = null;
  /** Ends the try that is under way. */
  private ending: Ending | null = null;
  private readonly early: EarlyRequest[] = [];

  constructor(readonly url: string) {
    this.whole = new Promise(resolve => {
      this.settle = resolve;
    });
    // Whoever asked may have stopped listening.
    this.whole.catch(() => {});
  }

  get isAwaited(): boolean {
    return this.awaitedSince !== null;
  }
  get isWanted(): boolean {
    return this.isAwaited || this.early.some(({ isWanted }) => isWanted?.() ?? true);
  }
  get turn(): number {
    return Math.min(...this.early.map(({ turn }) => turn));
  }

  hurry(): void {
    this.awaitedSince ??= device.uptime();
  }

  askEarly(request: EarlyRequest): void {
    this.early.push(request);
  }

  come(): void {
    if (this.ending) return;
    this.ending = new Ending();
    void this.load(this.ending);
  }

  giveWay(): void {
    this.ending?.abort();
    this.ending = null;
  }

  end(result: LoadedFile | Promise<never>): void {
    this.giveWay();
    coming.delete(this);
    this.settle(result);
  }

  private async load(ending: Ending): Promise<void> {
    const hasGivenWay = () => this.ending !== ending;
    try {
      this.end(await fetchAtOnce(this.url, ending, (part, at) => this.tell(part, at)));
    } catch (error) {
      if (hasGivenWay()) return;
      if (this.isHopeless(error)) this.end(Promise.reject(error));
      else {
        await pause(BETWEEN_TRIES);
        if (hasGivenWay()) return;
        this.ending = null;
      }
    }
    arrange();
  }

  private tell(part: Uint8Array, at: number): void {
    for (const arrived of new Set(this.early.map(({ arrived }) => arrived))) arrived?.(part, at);
  }

  /** Nobody has to hear of a file that comes early: it comes as soon as the connection is back. */
  private isHopeless(error: unknown): boolean {
    if (!(error instanceof LostFile) || error instanceof Refusal) return true;
    return this.isAwaited && device.uptime() - this.awaitedSince! > BRIDGED;
  }
}

const coming = new Set<ComingFile>();
/** What somebody waits for beside files. */
let works = 0;
let whenFree: (() => void)[] = [];

const isAwaited = (): boolean => works > 0 || [...coming].some(file => file.isAwaited);

let isArranging = false;

function arrange(): void {
  for (const file of coming) if (file.isAwaited) file.come();
  if (!isArranging) setTimeout(arrangeEarly, A_MOMENT);
  isArranging = true;
}

function arrangeEarly(): void {
  isArranging = false;
  for (const file of coming) {
    if (!file.isWanted) file.end(Promise.reject(new LostFile(`${file.url} is no longer wanted`)));
  }
  const isFree = !isAwaited();
  const early = [...coming].filter(file => !file.isAwaited);
  const first = Math.min(...early.map(({ turn }) => turn));
  const next = early.filter(({ turn }) => isFree && turn === first).slice(0, EARLY_AT_ONCE);
  for (const file of early) {
    if (next.includes(file)) file.come();
    else file.giveWay();
  }
  if (!isFree) return;
  const waiting = whenFree;
  whenFree = [];
  for (const go of waiting) go();
}

function comingFile(url: string): ComingFile {
  const known = [...coming].find(file => file.url === url);
  if (known) return known;
  const file = new ComingFile(url);
  coming.add(file);
  return file;
}

/** Asked for before the code that shows them, and not yet taken. */
const expected = new Map<string, ComingFile>();

function take(url: string): ComingFile {
  const file = expected.get(url) ?? comingFile(url);
  expected.delete(url);
  return file;
}

/** Short breaks of the connection are bridged. */
export function fetchFile(url: string): Promise<LoadedFile> {
  const file = take(url);
  file.hurry();
  arrange();
  return file.whole;
}

/** While nobody waits for any other. Null when it is no longer wanted, or can't be had. */
export function fetchEarly(url: string, request: EarlyRequest): Promise<LoadedFile | null> {
  const file = take(url);
  file.askEarly(request);
  arrange();
  return file.whole.catch(() => null);
}

/** Somebody will ask for these in a moment, and wait for them, unless they may come early. */
export function expectFiles(urls: string[], early?: EarlyRequest): void {
  for (const url of urls.filter(url => !expected.has(url))) {
    const file = comingFile(url);
    if (early) file.askEarly(early);
    else file.hurry();
    expected.set(url, file);
    file.whole.catch(() => expected.delete(url));
  }
  arrange();
}

const namedCode = new Set<string>();

/** The device hears of scripts before they are asked for. */
export function expectCode(urls: string[]): void {
  device.expectScripts(urls.filter(url => !namedCode.has(url)));
  for (const url of urls) namedCode.add(url);
}

/** Somebody waits for this: for a module, which browsers fetch by themselves, or for a screen that is built. */
export async function waitFor<Result>(work: () => Promise<Result>): Promise<Result> {
  works += 1;
  arrange();
  try {
    return await work();
  } finally {
    works -= 1;
    arrange();
  }
}

/** Whether any file is on its way. */
export const isFetching = (): boolean => coming.size > 0 || works > 0;

/** Settles when nobody waits for a file. */
export const whenNobodyWaits = (): Promise<void> =>
  new Promise(go => {
    if (!isAwaited()) return go();
    whenFree.push(go);
  });
