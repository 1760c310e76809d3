/** Which letters the texts in source files need: the game's code shares one font, a bundle adds what is missing there. */
import { kept } from './cache.ts';
import { filesIn, isTest, readText } from './files.ts';
import { tool } from './workers.ts';

const latin = Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index)).join('');
const punctuation = '，。！？：；、“”‘’（）《》【】…—·～￥%×÷＋－';

/** What stands in a bundle's drawings is a picture by then. */
const isDrawn = (file: string) => file.endsWith('/art.tsx');

/** All that are no plain Latin; device fonts have the coloured pictures. */
export const foreignLetters = (text: string): string[] =>
  text.match(/[^\p{ASCII}\p{Mark}\p{Emoji_Presentation}]/gu) ?? [];

export async function lettersIn(folder: string): Promise<Set<string>> {
  const files = (await filesIn(folder)).filter(file => /\.(tsx?|json)$/.test(file) && !isTest(file) && !isDrawn(file));
  const texts = await Promise.all(files.map(readText));
  return new Set(texts.flatMap(foreignLetters));
}

/** Bundles that are there before any other, in the order in which they come: what follows needs none of their letters. */
export const startBundles = ['main', 'VQC', 'Game', 'Res', 'levelCom'];

/** Those of one build. Each lies in one font alone, unless bundles of which any may be missing share it. */
export class Letters {
  readonly shared = lettersIn('src').then(inCode => new Set([...latin, ...punctuation, ...inCode]));
  private readonly start = startBundles.map(bundle => lettersIn(`bundles/${bundle}`));

  /** What a bundle's texts need beyond the letters that are there already. */
  async ownOf(bundle: string, folder: string): Promise<string[]> {
    const before = startBundles.includes(bundle) ? startBundles.indexOf(bundle) : startBundles.length;
    const known = await Promise.all([this.shared, ...this.start.slice(0, before)]);
    return [...(await lettersIn(folder))].filter(letter => !known.some(letters => letters.has(letter)));
  }
}

/** Pages take the small one; hosts may know only the old one. */
export type FontFormat = 'woff2' | 'ttf';

/** The path of a font file with these letters, or nothing when there are none. */
export async function fontWith(letters: Iterable<string>, format: FontFormat = 'woff2'): Promise<string | undefined> {
  const text = [...letters].sort().join('');
  if (!text) return undefined;
  const fonts = await tool<typeof import('./font.ts')>('tools/bundles/font.ts');
  return kept('fonts', [fonts.version, text, format], async file => {
    await fonts.run('writeFont', text, `${file}.${format}`, format);
    return `${file}.${format}`;
  });
}
