import { expect, it } from 'vitest';
import { inTwoLines } from './in-two-lines.ts';

it.each([
  ['谁在敲门？', '谁在敲门？'],
  ['大半夜的，家里怪怪的！快帮我找找！', '大半夜的，家里怪怪的！\n快帮我找找！'],
  ['没有标点的一句话说得再长也不断开', '没有标点的一句话说得再长也不断开'],
  ['床底下有双眼睛在发光……', '床底下有双眼睛在发光……'],
  ['风浪太大，你男朋友掉下海了\n我们没找到他', '风浪太大，你男朋友掉下海了\n我们没找到他'],
])('a text takes two lines at most: %j', (text, written) => {
  expect(inTwoLines(text)).toBe(written);
});
