/** Adds letters to the game's font. Texts that did not wait for them are drawn anew. */
import { device } from '#device';
import { fetchFile } from './assets/coming-files.ts';
import { pause } from './assets/fetch-file.ts';
import { reportError } from './events.ts';
import { fontChanged } from './widgets/text/measure.ts';
import { FONT, writeWith } from './widgets/text/style.ts';

const added = new Map<string, Promise<void>>();

/** So long a screen waits for its letters. After that the device's own font fills in until they are here. */
const PATIENCE = 3000;
const BETWEEN_TRIES = 10_000;

/** Settles when the letters can be drawn, or when it takes too long. */
export function addFont(url: string): Promise<void> {
  const loading = added.get(url) ?? addInTime(url);
  added.set(url, loading);
  return loading;
}

async function addInTime(url: string): Promise<void> {
  const patience = pause(PATIENCE);
  let isLate = false;
  const loading = load(url).then(() => isLate && fontChanged());
  await Promise.race([loading, patience.then(() => (isLate = true))]);
}

/** For texts that may be shown before. */
export async function addFontMeanwhile(url: string): Promise<void> {
  await addFont(url);
  fontChanged();
}

/** Settles when all letters that were asked for can be drawn, or when it takes too long. */
export const lettersAreHere = (): Promise<unknown> => Promise.all(added.values());

async function load(url: string): Promise<void> {
  if (!device.screen) return;
  try {
    writeWith(await device.addFont(await fetchFile(url), FONT));
  } catch (cause) {
    reportError(new Error(`The font ${url} does not load`, { cause }));
    await pause(BETWEEN_TRIES);
    return load(url);
  }
}
