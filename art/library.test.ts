import { expect, test } from 'vitest';
import { libraryPicture } from './library.ts';
import { toSvg } from './svg.ts';

test('a size in the name comes before the size of the sprite', () => {
  const shown = { width: 500, height: 100 };
  expect(libraryPicture('button:green:340x112', shown)).toMatchObject({ width: 340, height: 112 });
  expect(libraryPicture('badge:blue:92', shown)).toMatchObject({ width: 92, height: 92 });
  expect(libraryPicture('panel:cream', shown)).toMatchObject(shown);
  expect(toSvg(libraryPicture('prop:wind-chime', shown))).toContain('viewBox="0 0 500 100"');
});

test.each([
  ['prop:wind-chimes', /no prop is called "wind-chimes"; there is wind-chime/],
  ['buton:green', /no library picture is called "buton"; there is button/],
  ['button:mauve', /no style of "button" is called "mauve"; there is green/],
  ['button:green:wide', /"wide" where a size/],
])('%s tells what is wrong', (name, message) => {
  expect(() => libraryPicture(name)).toThrow(message);
});
