/*
 * Renders a prop of 100 in the middle of a 600 square and reads the alpha of three pixels: solid
 * at its centre, empty at two points outside 250 to 350.
 */
import { Resvg } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import { picture } from './picture.ts';
import { Prop } from './props.tsx';
import { toSvg } from './svg.ts';

test('a thing of the library draws nothing beside its own square', () => {
  const side = 600;
  const scene = picture(side, side, <Prop art="package" at={[300, 300]} size={100} />);
  const { pixels } = new Resvg(toSvg(scene)).render();
  const alpha = (x: number, y: number) => pixels[(y * side + x) * 4 + 3];
  expect([alpha(300, 300), alpha(200, 500), alpha(300, 460)]).toEqual([255, 0, 0]);
});
