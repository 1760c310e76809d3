/*
 * Checks where typeset breaks lines by comparing each line's joined text, not its widths or
 * positions.
 */
import { expect, test } from 'vitest';
import { typeset } from './typeset.ts';

const style = { size: 10, color: 0 };

// Without a screen a Chinese letter is 10 wide here, any other 5.
test.each([
  ['一二三四五六', ['一二三四', '五六']],
  ['一二三四，五', ['一二三', '四，五']],
  ['一二三（四五）', ['一二三', '（四五）']],
  ['一二 three 四', ['一二 ', 'three 四']],
  ['sevenseven', ['sevensev', 'en']],
  ['一二三四五', ['一二三', '四五']],
  ['一二三四五！', ['一二三', '四五！']],
  ['一\n\n二', ['一', '', '二']],
])('%s breaks into lines of 40', (text, lines) => {
  // Five Chinese letters first break 4 + 1; retried at 40 - 5 = 35, three fit and two move down.
  const shown = typeset([{ text, style }], 40).map(line => line.parts.map(part => part.text).join(''));
  expect(shown).toEqual(lines);
});
