/**
 * The picture that a level plays in. What matters lies in a field 750 × 920, and places are counted from its upper left
 * corner; above and below it the drawing goes on, to fill high phones: y runs from -145 to 1065.
 */
import type { Element } from '#engine/jsx-runtime';
import { type Picture, picture } from '../picture.ts';

export const field = { width: 750, height: 920 } as const;

/** Of ceiling, and of floor. */
export const spare = 145;

export const sceneSize = { width: field.width, height: field.height + 2 * spare } as const;

export const scene = (drawing: Element): Picture =>
  picture(sceneSize.width, sceneSize.height, {
    type: 'g',
    props: { transform: `translate(0 ${spare})` },
    children: [drawing],
  });
