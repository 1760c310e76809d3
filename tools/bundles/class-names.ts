/** Two classes registered under one name hide each other from prefabs and handlers. */
import { isTest, readText } from './files.ts';

const REGISTRATION = /^register\(\{([^}]*)\}\)/gm;

/** The names that several of the files register, each with these files. */
export async function namesRegisteredTwice(files: string[]): Promise<{ name: string; files: string[] }[]> {
  const places = new Map<string, string[]>();
  const code = files.filter(file => /\.tsx?$/.test(file) && !isTest(file));
  const texts = await Promise.all(code.map(readText));
  for (const [index, text] of texts.entries()) {
    for (const [, entries] of text.matchAll(REGISTRATION)) {
      const names = entries!.split(',').map(entry => entry.split(':')[0]!.trim());
      for (const name of names) if (/^\w+$/.test(name)) places.set(name, [...(places.get(name) ?? []), code[index]!]);
    }
  }
  return [...places].filter(([, files]) => files.length > 1).map(([name, files]) => ({ name, files }));
}
