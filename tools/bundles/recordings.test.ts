import { mkdir, rm, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { say } from '#art/sound/index';
import { makeSound } from '../sound/index.ts';
import { compileBundle } from './compile.ts';
import { projectFolder } from './paths.ts';
import { recordingOf } from './recordings.ts';

test('a line finds the recording of its own words, speaker and manner', () => {
  expect(recordingOf(say('girl', '又来?\n快跑!'))).toBe('art/voices/girl/又来？，快跑！.mp3');
  expect(recordingOf(say('girl', '快跑', { speed: 1.2, seconds: 2 }))).toBe(
    'art/voices/girl/快跑 (speed 1.2, 2 s).mp3',
  );
  const long = '从前有座山，'.repeat(40);
  expect(Buffer.byteLength(recordingOf(say('girl', long)))).toBeLessThan(250);
  expect(recordingOf(say('girl', long))).not.toBe(recordingOf(say('girl', `${long}山里有座庙`)));
});

const line = say('robot', '这一句只在测试里说');
const recording = `${projectFolder}/${recordingOf(line)}`;
afterAll(() => rm(recording, { force: true }));

test('the synthesiser speaks a line until its recording is there', async () => {
  const folder = '.cache/fixtures/talking';
  await mkdir(`${projectFolder}/${folder}`, { recursive: true });
  const sounds = `export default { hello: ${JSON.stringify(line)} }`;
  await writeFile(`${projectFolder}/${folder}/sounds.ts`, sounds);
  const before = await compileBundle(folder);
  expect(before.waitingLines).toBe(1);

  const { mp3, seconds } = await makeSound(say('man', '你好'));
  await mkdir(dirname(recording), { recursive: true });
  await writeFile(recording, mp3);
  const after = await compileBundle(folder);
  expect(after.waitingLines).toBe(0);
  expect(after.manifest.sounds.hello).toMatchObject({ bytes: mp3.length });
  expect(after.manifest.sounds.hello!.seconds).toBeCloseTo(seconds, 0);
});
