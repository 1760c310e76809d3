/**
 * Puts the sounds of a bundle into one file, those first that are heard first: the lines with which it opens, noises,
 * which any touch may cause, and then all other lines in the order in which they are written. What is long is music: each
 * piece has a file of its own.
 */
import { readFile } from 'node:fs/promises';
import type { Sound } from '#art/sound/sound';
import type { BundleManifest, SoundInfo } from '#engine/assets/manifest';
import { hashOf, writeWhole } from './cache.ts';
import { cacheFolder } from './paths.ts';
import { atTheDisk } from './turns.ts';

/** A sound with a file of its own. */
export interface MadeSound {
  url: string;
  seconds: number;
}

interface ReadSound extends MadeSound {
  name: string;
  content: Buffer;
}

/** In bytes. */
const LONG = 100_000;
/** A level opens with one line, or with two or three. */
const OPENING_LINES = 3;

/** `declared` is what sounds.ts says, recordings included that take the place of what is declared. */
export async function packSounds(
  made: Record<string, MadeSound>,
  declared: Record<string, Sound>,
): Promise<Pick<BundleManifest, 'sounds' | 'soundPacks'>> {
  const names = [...new Set([...Object.keys(declared), ...Object.keys(made)])];
  const isNoise = (name: string) => declared[name]?.kind === 'effect';
  const lines = names.filter(name => !isNoise(name));
  const inOrder = [...lines.slice(0, OPENING_LINES), ...names.filter(isNoise), ...lines.slice(OPENING_LINES)];
  const sounds: ReadSound[] = await Promise.all(
    inOrder.map(async name => ({ name, ...made[name]!, content: await atTheDisk(() => readFile(made[name]!.url)) })),
  );
  const short = sounds.filter(({ content }) => content.length <= LONG);
  const long = sounds.filter(sound => !short.includes(sound));
  const packs = await Promise.all([...(short.length ? [short] : []), ...long.map(sound => [sound])].map(writePack));
  const placed = packs.flatMap(({ places }, pack) => places.map(([name, place]) => [name, { pack, ...place }]));
  return { sounds: Object.fromEntries(placed), soundPacks: packs.map(({ url, bytes }) => ({ url, bytes })) };
}

async function writePack(sounds: ReadSound[]) {
  // The same sound under several names lies there once.
  const starts = new Map<string, number>();
  const contents: Buffer[] = [];
  let bytes = 0;
  const places = sounds.map(({ name, url, seconds, content }): [string, Omit<SoundInfo, 'pack'>] => {
    if (!starts.has(url)) {
      starts.set(url, bytes);
      contents.push(content);
      bytes += content.length;
    }
    return [name, { seconds, at: starts.get(url)!, bytes: content.length }];
  });
  const whole = Buffer.concat(contents);
  const url = `${cacheFolder}/packs/${hashOf(whole)}.bin`;
  await writeWhole(url, whole);
  return { url, bytes, places };
}
