/** What a tool can do stands at the head of its file, and nowhere else. */
import { readFileSync } from 'node:fs';

/** Prints it and ends, for those who ask with `--help` or say less than the tool needs. */
export function explain(toolFile: string, { needs = 0 } = {}): void {
  const words = process.argv.slice(2);
  const isAsked = words.includes('--help');
  if (!isAsked && words.length >= needs) return;
  const [, head = ''] = /^\/\*\*(.*?)\*\//s.exec(readFileSync(toolFile, 'utf8')) ?? [];
  console.log(head.replace(/^ \* ?/gm, '').trim());
  // Who says nothing at all wants to know, too.
  process.exit(isAsked || !words.length ? 0 : 1);
}
