import { mkdtemp, readFile, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { expect, test } from 'vitest';
import { effect, say } from '#art/sound/sound';
import { packSounds } from './sound-packs.ts';

test('the first lines lie before noises and all others, music by itself, and each sound where it is said to be', async () => {
  const folder = await mkdtemp(`${tmpdir()}/sounds-`);
  const sizes = { hello: 30, how: 5, are: 5, you: 5, bye: 20, song: 200_000, tap: 10 };
  const made = Object.fromEntries(
    Object.entries(sizes).map(([name, size]) => [name, { url: `${folder}/${name}`, seconds: size / 10, size }]),
  );
  for (const [name, { url, size }] of Object.entries(made)) await writeFile(url, name[0]!.repeat(size));
  made.again = made.tap!;

  const lines = Object.fromEntries(['hello', 'how', 'are', 'you', 'bye'].map(name => [name, say('girl', name)]));
  const declared = { ...lines, tap: effect('tap') };
  const { sounds, soundPacks } = await packSounds(made, declared);
  expect(soundPacks.map(({ bytes }) => bytes)).toEqual([75, 200_000]);
  expect(sounds).toMatchObject({
    hello: { seconds: 3, pack: 0, at: 0, bytes: 30 },
    tap: { seconds: 1, pack: 0, at: 40, bytes: 10 },
    again: { seconds: 1, pack: 0, at: 40, bytes: 10 },
    bye: { seconds: 2, pack: 0, at: 55, bytes: 20 },
    song: { seconds: 20_000, pack: 1, at: 0, bytes: 200_000 },
  });
  // Each sound is made of the first letter of its name.
  expect((await readFile(soundPacks[0]!.url, 'utf8')).replace(/(.)\1*/g, '$1')).toBe('hatyb');
});
