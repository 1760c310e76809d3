import { mkdtemp, readFile, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { expect, test } from 'vitest';
import { effect, say } from '#art/sound/sound';
import { packSounds } from './sound-packs.ts';

test('noises lie before lines, music by itself, and each sound where it is said to be', async () => {
  const folder = await mkdtemp(`${tmpdir()}/sounds-`);
  const sizes = { hello: 30, bye: 20, song: 200_000, tap: 10 };
  const made = Object.fromEntries(
    Object.entries(sizes).map(([name, size]) => [name, { url: `${folder}/${name}`, seconds: size / 10, size }]),
  );
  for (const [name, { url, size }] of Object.entries(made)) await writeFile(url, name[0]!.repeat(size));
  made.again = made.tap!;

  const declared = { hello: say('girl', '你好'), bye: say('girl', '再见'), tap: effect('tap') };
  const { sounds, soundPacks } = await packSounds(made, declared);
  expect(soundPacks.map(({ bytes }) => bytes)).toEqual([60, 200_000]);
  expect(sounds).toEqual({
    tap: { seconds: 1, pack: 0, at: 0, bytes: 10 },
    hello: { seconds: 3, pack: 0, at: 10, bytes: 30 },
    bye: { seconds: 2, pack: 0, at: 40, bytes: 20 },
    again: { seconds: 1, pack: 0, at: 0, bytes: 10 },
    song: { seconds: 20_000, pack: 1, at: 0, bytes: 200_000 },
  });
  expect(await readFile(soundPacks[0]!.url, 'utf8')).toBe('t'.repeat(10) + 'h'.repeat(30) + 'b'.repeat(20));
});
