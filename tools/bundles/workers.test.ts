import { expect, test } from 'vitest';
import { renewTools, tool } from './workers.ts';

const page = () => tool<typeof import('./page.ts')>('tools/bundles/page.ts');

test('a tool is made anew once one of its files has changed', async () => {
  const made = await page();
  expect([await renewTools('art/people/looks.ts'), await page()]).toEqual([false, made]);
  expect(await renewTools('tools/bundles/page.ts')).toBe(true);
  expect(await page()).not.toBe(made);
});
