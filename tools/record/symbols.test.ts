import { expect, test } from 'vitest';
import { syllable } from './symbols.ts';

test.each([
  ['jian4', 'ʨjɛ↘n'],
  ['hao3', 'xau↓'],
  ['zhi1', 'ꭧɨ→'],
  ['ji1', 'ʨi→'],
  ['qu4', 'ʨʰy↘'],
  ['lü4', 'ly↘'],
  ['yuan2', 'ɥɛ↗n'],
  ['wo3', 'wo↓'],
  ['o0', 'ɔ'],
])('%s is written %s', (pinyin, symbols) => {
  expect(syllable(pinyin)).toBe(symbols);
});
