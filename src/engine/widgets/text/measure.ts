/** How wide letters are. Without a screen they are estimated: a Chinese one is a square, the others are narrower. */
import { device } from '#device';
import { Events } from '../../events.ts';
import { cssFont, type TextStyle } from './style.ts';

/** "change" after letters arrived: texts are set and drawn anew. */
export const fontEvents = new Events();

/** By text and weight, at a size of 1: widths grow with the size, and measuring is slow. */
const known = new Map<string, number>();
const MOST_KNOWN = 5000;

export function textWidth(text: string, { size, bold = false }: TextStyle): number {
  const key = bold ? `bold ${text}` : `thin ${text}`;
  let width = known.get(key);
  if (width === undefined) {
    if (known.size > MOST_KNOWN) known.clear();
    width = context ? measured(text, bold) : estimated(text);
    known.set(key, width);
  }
  return width * size;
}

const context = device.screen && device.makeCanvas(1, 1).getContext('2d');

/** Large enough for an exact answer. */
const MEASURED_SIZE = 100;

function measured(text: string, bold: boolean): number {
  context!.font = cssFont({ size: MEASURED_SIZE, bold, color: 0 });
  return context!.measureText(text).width / MEASURED_SIZE;
}

const NARROW = /[ -~]/;
const estimated = (text: string): number =>
  [...text].reduce((width, letter) => width + (NARROW.test(letter) ? 0.5 : 1), 0);

/** Letters that were missing are there now, and may be wider or narrower than what stood in for them. */
export function fontChanged(): void {
  known.clear();
  fontEvents.emit('change');
}
