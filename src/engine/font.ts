/** Adds letters to the game's font. Texts that are already shown are drawn anew with them. */
import { reportError } from './events.ts';
import { fontChanged } from './widgets/text/measure.ts';
import { FONT } from './widgets/text/style.ts';

const added = new Map<string, Promise<void>>();

/** Settles when the letters can be drawn; without them the device's own font fills in. */
export function addFont(url: string): Promise<void> {
  const loading = added.get(url) ?? load(url);
  added.set(url, loading);
  return loading;
}

async function load(url: string): Promise<void> {
  if (typeof FontFace === 'undefined') return;
  try {
    document.fonts.add(await new FontFace(FONT, `url(${JSON.stringify(url)})`).load());
    fontChanged();
  } catch (cause) {
    reportError(new Error(`The font ${url} does not load`, { cause }));
  }
}
