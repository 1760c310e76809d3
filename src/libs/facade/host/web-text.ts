/** Hosts show no web pages: the game draws the texts of its own. */

// Texts, not pages: they come with the code.
import agreement from '../../../../public/legal/agreement.html?raw';
import privacy from '../../../../public/legal/privacy.html?raw';
import { exchange } from '../../net/transport.ts';

const brought: Record<string, string> = { agreement, privacy };
const READING_TIME = 10_000;

async function fetchPage(url: string): Promise<string> {
  const { status, content } = await exchange({ url, method: 'GET', timeout: READING_TIME });
  if (status !== 200) throw new Error(`${url} answers ${status}`);
  return String(content);
}

const valuesIn = (url: string): Record<string, string> =>
  Object.fromEntries(
    [...url.matchAll(/[?&](\w+)=([^&]*)/g)].map(([, name, value]) => [name, decodeURIComponent(value!)]),
  );

const NAMED = /<span data-name="(\w+)">([^<]*)<\/span>/g;
const PARAGRAPH = /<(h1|h2|p|li)\b[^>]*>(.*?)<\/\1>/gs;

/** The page's paragraphs, with marks as `RichText` knows them. The address says what the game and its maker are called. */
export async function readPage(url: string): Promise<string[]> {
  const name = /(\w+)\.html/.exec(url)?.[1] ?? '';
  const page = /^https?:/.test(url) ? await fetchPage(url) : brought[name]!;
  const values = valuesIn(url);
  const text = page.replace(NAMED, (_, name: string, usual: string) => values[name] || usual);
  return [...text.matchAll(PARAGRAPH)].map(([, kind, words]) => {
    const plain = words!.replace(/<(?!\/?b>)[^>]*>/g, '').trim();
    if (kind === 'li') return `· ${plain}`;
    return kind === 'p' ? plain : `<b>${plain}</b>`;
  });
}
