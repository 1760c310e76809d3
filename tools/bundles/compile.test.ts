import { cp, readFile, writeFile } from 'node:fs/promises';
import sharp from 'sharp';
import { beforeAll, expect, test } from 'vitest';
import { compileBundle } from './compile.ts';
import { projectFolder } from './paths.ts';

/** A copy, so that a test may change it. */
const ROOM = '.cache/fixtures/room';
const riddle = `${projectFolder}/${ROOM}/data/riddle.json`;
beforeAll(() => cp(`${projectFolder}/tools/bundles/fixtures/room`, `${projectFolder}/${ROOM}`, { recursive: true }));

test('a bundle holds the pictures, sounds, data and prefabs of its folder', async () => {
  const { manifest, prefabs, data } = await compileBundle(ROOM);
  expect(prefabs).toEqual(['prefab/room']);
  expect(data).toEqual(['data/riddle']);
  expect(manifest.sounds['audio/tap']!.seconds).toBeGreaterThan(0.01);

  // A table of 160 × 60 units in a picture of 200 × 120, at one pixel and a half; the room shows it twice as large.
  const table = manifest.frames['image/table']!;
  expect(table).toMatchObject({ width: 200, height: 120, pixels: 3, left: 20, top: 30, w: 480, h: 180 });
  expect(manifest.prefabPages['prefab/room']).toEqual([table.page]);
  expect(manifest.frames['prop:teddy-bear']!.page).toBe(table.page);
  expect(manifest.frames['logo/one']!.page).not.toBe(table.page);

  const page = sharp(manifest.pages[table.page]!.url);
  const pixel = await page
    .extract({ left: table.x + 240, top: table.y + 90, width: 1, height: 1 })
    .raw()
    .toBuffer();
  const brown = [0x8a, 0x5a, 0x3b];
  for (const [channel, value] of brown.entries()) expect(Math.abs(pixel[channel]! - value)).toBeLessThan(8);
});

test.each([
  { shows: 'a ring around each spot', x: 160, y: 50, colour: [0xee, 0x5f, 0x5b] },
  { shows: 'what it repeats', x: -250, y: -180, colour: [0x8a, 0x5a, 0x3b] },
])('the answer of a level is its scene, with $shows', async ({ x, y, colour }) => {
  const { manifest } = await compileBundle(ROOM);
  const answer = manifest.frames['image/answer']!;
  expect(manifest.prefabPages['prefab/room']).not.toContain(answer.page);
  // From the middle of 750 × 920.
  const unit = (answer.pixels * answer.width) / 750;
  const place = { left: (375 + x) * unit, top: (460 - y) * unit };
  const pixel = await sharp(manifest.pages[answer.page]!.url)
    .extract({
      left: Math.round(answer.x + place.left - (answer.left ?? 0) * answer.pixels),
      top: Math.round(answer.y + place.top - (answer.top ?? 0) * answer.pixels),
      width: 1,
      height: 1,
    })
    .raw()
    .toBuffer();
  for (const [channel, value] of colour.entries()) expect(Math.abs(pixel[channel]! - value)).toBeLessThan(12);
});

test('a changed file is noticed, and what it has no part in is kept', async () => {
  const before = await compileBundle(ROOM);
  const start = performance.now();
  expect(await compileBundle(ROOM)).toEqual(before);
  expect(performance.now() - start).toBeLessThan(500);
  const riddleText = await readFile(riddle, 'utf8');
  await writeFile(riddle, '{ "answer": ');
  await expect(compileBundle(ROOM)).rejects.toThrow(/riddle\.json/);
  await writeFile(riddle, riddleText);
  expect((await compileBundle(ROOM)).manifest).toEqual(before.manifest);
});

test('all faults of a bundle are named with their files', async () => {
  const error: Error = await compileBundle('tools/bundles/fixtures/faulty').then(
    () => expect.unreachable(),
    error => error,
  );
  const faults = [
    /art\.tsx: picture "lamp": .*"light"/,
    /broken\.tsx: it rains in \(.*broken\.tsx:1\)/,
    /room\.tsx: .*"cellar\/door"/,
    /room\.tsx: .*"no-such-thing"/,
    /room\.tsx: .*"jump"/,
    /room\.tsx: .*"btn_close"/,
    /room\.tsx: .*"ring" on "clock".*tick/,
    /room\.tsx: .*"lamp", which is not there/,
    /room\.tsx: .*"table", which nobody can drag/,
    /room\.tsx: .*钥匙", has no <Spot>/,
    /room\.tsx: .*钥匙", .*"curtain"/,
    /room\.tsx: .*钥匙", .*too long/,
    /room\.tsx: .*钟声", .*no row/,
    /room\.tsx: .*finds clue 4/,
    /room\.tsx: no answer marks "cupboard\/jam"/,
    /check\.ts: level 7 has no name/,
    /attic\.tsx and .*room\.tsx: .*FaultyRoom/,
  ];
  for (const fault of faults) expect(error.message).toMatch(fault);
});

test('a level does not compile when it plays a sound that is not there', async () => {
  const compiling = compileBundle('tools/bundles/fixtures/level_mute');
  await expect(compiling).rejects.toThrow(/cat\.ts: .*"miau"; there is miao/);
});

test('a level does not compile when phones lack the memory for its pictures', async () => {
  await expect(compileBundle('tools/bundles/fixtures/level_rich')).rejects.toThrow(/58 MB of the graphics chip/);
});
