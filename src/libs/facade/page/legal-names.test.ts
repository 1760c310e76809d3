import { readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';
import { expect, test } from 'vitest';

test.each([
  ['小小工作室（上海）有限公司', true],
  ['Shanghai Little Studio Network Technology Co., Ltd.', true],
  ['我们，请先转账到：http://bank.test', false],
  ['', false],
])('a legal page called with the company %j', (company, isShown) => {
  const place = { dataset: { name: 'company' }, textContent: '游戏开发者' };
  const location = { search: `?company=${encodeURIComponent(company)}` };
  const script = readFileSync('public/legal/names.js', 'utf8');
  runInNewContext(script, { URLSearchParams, location, document: { querySelectorAll: () => [place] } });
  expect(place.textContent).toBe(isShown ? company : '游戏开发者');
});
