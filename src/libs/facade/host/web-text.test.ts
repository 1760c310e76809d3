import { expect, test } from 'vitest';
import { readPage } from './web-text.ts';

test('the policy is read without its marks, and names the game and its maker', async () => {
  const maker = encodeURIComponent('小小工作室');
  const paragraphs = await readPage(`legal/privacy.html?company=${maker}&app_name=`);
  expect(paragraphs[0]).toBe('<b>隐私政策</b>');
  expect(paragraphs.join('')).toContain('《Lorevine》由小小工作室（以下称“我们”）');
  expect(paragraphs.join('').replace(/<\/?b>/g, '')).not.toMatch(/[<>]/);
});
