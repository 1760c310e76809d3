/** How files come from the server. The network knows no game time: limits here are those of the real clock. */
import { device } from '#device';
import type { LoadedFile } from '../device/device.ts';
import { LostFile } from './lost-file.ts';

export { LostFile };

/** So long short breaks of the connection are bridged, before whoever asked hears of them. */
export const BRIDGED = 10_000;
export const BETWEEN_TRIES = 800;
/** A connection that says nothing for so long is given up. */
const SILENCE = 10_000;

/** The server has answered, so that the connection is not to blame. */
export class Refusal extends LostFile {}

export const pause = (milliseconds: number) => new Promise<void>(resolve => setTimeout(resolve, milliseconds));

/** Tries until it succeeds, or until a short break can no longer be what is wrong. */
async function bridgeBreaks<T>(load: () => Promise<T>): Promise<T> {
  const start = device.uptime();
  for (;;) {
    try {
      return await load();
    } catch (error) {
      const mayPass = error instanceof LostFile && !(error instanceof Refusal);
      if (!mayPass || device.uptime() - start > BRIDGED) throw error;
    }
    await pause(BETWEEN_TRIES);
  }
}

/** Ends each wait that is under way. */
const waits = new Set<() => void>();

/** Nobody waits any longer for answers that may never come: what still matters is asked for again. */
export function giveUpWaiting(): void {
  for (const giveUp of [...waits]) giveUp();
}

/** Rejects when nothing is heard for so many milliseconds; whoever hears something calls `heard`. */
async function withinSilence<T>(silence: number, load: (heard: () => void) => Promise<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let giveUp = () => {};
  const givenUp = new Promise<never>((_, reject) => {
    giveUp = () => reject(new LostFile('The connection has gone silent'));
  });
  const heard = () => {
    clearTimeout(timer);
    timer = setTimeout(giveUp, silence);
  };
  heard();
  waits.add(giveUp);
  try {
    return await Promise.race([load(heard), givenUp]);
  } finally {
    clearTimeout(timer);
    waits.delete(giveUp);
  }
}

type Arrived = (part: Uint8Array, at: number) => void;

/** Breaks off a try, also one that has not begun. */
export class Ending {
  private isOver = false;
  private act = () => {};

  abort(): void {
    this.isOver = true;
    this.act();
  }

  ends(act: () => void): void {
    this.act = act;
    if (this.isOver) act();
  }
}

/** In one try, which `ending` can break off. */
export async function fetchAtOnce(url: string, ending: Ending, arrived?: Arrived): Promise<LoadedFile> {
  try {
    return await withinSilence(SILENCE, async heard => {
      const download = device.download(url, (part, at) => {
        heard();
        arrived?.(part, at);
      });
      ending.ends(download.abort);
      const { status, file } = await download.result;
      if (status >= 400) throw new (status < 500 ? Refusal : LostFile)(`${url} answered ${status}`);
      return file;
    });
  } catch (cause) {
    ending.abort();
    throw cause instanceof LostFile ? cause : new LostFile(`${url} does not load`, { cause });
  }
}

/** Nothing tells how far a module has come, so that a slow connection needs time. */
const LONGEST_IMPORT = 45_000;

/** Browsers tell of a module that did not come by this kind of error; one that has a fault throws its own. */
const isLostModule = (error: unknown): boolean => error instanceof TypeError && /module/i.test(error.message);

export const loadModule = <Module>(load: () => Promise<Module>): Promise<Module> =>
  bridgeBreaks(() =>
    withinSilence(LONGEST_IMPORT, load).catch(error => {
      throw isLostModule(error) ? new LostFile('A module does not load', { cause: error }) : error;
    }),
  );
