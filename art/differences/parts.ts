/** A place as the phone puts it together: each look of each piece is a picture as large as the whole. */
import type { Element } from '#engine/jsx-runtime';
import { type Picture, picture } from '../picture.ts';
import { isSwitch, type Place } from './place.tsx';
import { pictureSize } from './size.ts';

/**
 * Their names in alphabetical order are the order in which they are drawn: "07" for what never changes, "07/pot/1" for
 * the second look of the pot.
 */
export function partsOf({ pieces, light }: Place): Record<string, Picture> {
  const parts: Record<string, Picture> = {};
  for (const [index, piece] of pieces.entries()) {
    const order = String(index).padStart(2, '0');
    if (!isSwitch(piece)) parts[order] = whole(piece);
    else {
      for (const [look, drawing] of piece.looks.entries()) {
        if (drawing) parts[`${order}/${piece.name}/${look}`] = whole(drawing);
      }
    }
  }
  if (light) parts[LIGHT] = { ...whole(light), soft: true };
  return parts;
}

const LIGHT = '99';

const whole = (drawing: Element): Picture => picture(pictureSize.width, pictureSize.height, drawing);
