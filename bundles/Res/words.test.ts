import { expect, test } from 'vitest';

const texts = import.meta.glob<string>('/bundles/*/level_*/*.ts', { query: '?raw', import: 'default', eager: true });

test('Chinese is written with Chinese marks', () => {
  const wrong = Object.entries(texts)
    .filter(([file]) => !file.endsWith('.test.ts'))
    .flatMap(
      ([file, text]) => text.match(/.*[\u4e00-\u9fff][,!?][\u4e00-\u9fff'].*/g)?.map(line => `${file}: ${line}`) ?? [],
    );
  expect(wrong).toEqual([]);
});
