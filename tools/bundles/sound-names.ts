/** Sounds that a level's own code plays by a name that none of them has. Only names written out in the code can be known. */
import { unknownName } from '#art/unknown-name';
import { isTest, readText } from './files.ts';

/** `beat.sound('knock')`, `hearNoise(story, this.door, 'knock')` and `sound: 'knock'`; not those of `G.audio`. */
const PLAYED = /(?:(?<!\baudio)\.(?:sound|hear|playEffect)\(|\bhearNoise\([^')]*|\bsound: )'([^']+)'/g;

export async function unknownSounds(files: string[], known: string[]): Promise<string[]> {
  const names = known.map(name => name.replace('audio/', ''));
  const code = files.filter(file => /\.tsx?$/.test(file) && !isTest(file));
  const texts = await Promise.all(code.map(readText));
  return texts.flatMap((text, index) =>
    [...text.matchAll(PLAYED)]
      .filter(([, name]) => !names.includes(name!))
      .map(([, name]) => `${code[index]}: ${unknownName('sound', name!, names).message}`),
  );
}
