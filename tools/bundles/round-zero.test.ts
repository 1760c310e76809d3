import { Resvg } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import { wholeFont } from './whole-font.ts';

/** Where it is dark: at the corners and in the middle of the letter, from the top left on. */
function inkOf(letter: string): string {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="67" height="72"><text y="72" font-size="100">${letter}</text></svg>`;
  const font = { loadSystemFonts: false, fontFiles: [wholeFont], defaultFontFamily: 'ZCOOL KuaiLe' };
  const { pixels, width } = new Resvg(svg, { font }).render();
  const places = [
    [10, 5],
    [33, 4],
    [57, 5],
    [10, 36],
    [33, 36],
    [57, 36],
    [10, 67],
    [33, 68],
    [57, 67],
  ] as const;
  return places.map(([x, y]) => (pixels[4 * (y * width + x) + 3]! > 128 ? '#' : '.')).join('');
}

test('the nought is a ring, not a box like the letter O', () => {
  expect([inkOf('0'), inkOf('O') === inkOf('0')]).toEqual(['.#.#.#.#.', false]);
});
