import type { Label } from '#engine';

const LARGEST = 80;
const SMALLEST = 30;
const USUAL = 38;

/** A few words are large, and lines stay whole where that leaves them large enough. */
export function writeLarge(label: Label, text: string): void {
  const longest = Math.max(...text.split('\n').map(line => line.length));
  const fitting = label.node.width / longest;
  label.size = fitting < SMALLEST ? USUAL : Math.min(fitting, LARGEST);
  label.text = text;
}
