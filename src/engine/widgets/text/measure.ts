/** How wide letters are. Without a screen they are estimated: a Chinese one is a square, the others are narrower. */
import { Events } from '../../events.ts';
import { cssFont, type TextStyle } from './style.ts';

/** "change" after letters arrived: texts are set and drawn anew. */
export const fontEvents = new Events();

const known = new Map<string, number>();
const MOST_KNOWN = 5000;

export function textWidth(text: string, style: TextStyle): number {
  const font = cssFont(style);
  const key = `${font}|${text}`;
  let width = known.get(key);
  if (width === undefined) {
    if (known.size > MOST_KNOWN) known.clear();
    width = context ? measured(text, font) : estimated(text, style.size);
    known.set(key, width);
  }
  return width;
}

const context = typeof document === 'undefined' ? null : document.createElement('canvas').getContext('2d');

function measured(text: string, font: string): number {
  context!.font = font;
  return context!.measureText(text).width;
}

const NARROW = /[ -~]/;
const estimated = (text: string, size: number): number =>
  [...text].reduce((width, letter) => width + (NARROW.test(letter) ? 0.5 : 1) * size, 0);

/** Letters that were missing are there now, and may be wider or narrower than what stood in for them. */
export function fontChanged(): void {
  known.clear();
  fontEvents.emit('change');
}
