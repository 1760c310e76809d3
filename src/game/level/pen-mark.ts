/** The stroke that circles a found fault. */
import type { Node, Size } from '#engine';
import { circle } from '../parts/circle.ts';

const LARGEST_SQUARE = 450;
/** Things that are longer than this against their breadth get a long mark. */
const LONG = 3.5;

/** The ring is often far larger than the thing: a tick on it would lie on something else. */
const MIDDLE = { x: 0, y: 0 };

/** At least as large as the pen's own picture; a square, unless the thing is large and long. */
export function penSize(thing: Size, pen: Size, criterion: number): Size {
  const width = Math.max(thing.width, pen.width);
  const height = Math.max(thing.height, pen.height);
  const [short, long] = width < height ? [width, height] : [height, width];
  if (short >= criterion && long / short >= LONG) return { width, height };
  const side = Math.min(long, LARGEST_SQUARE);
  return { width: side, height: side };
}

/** It stays when the fault itself is hidden. */
export function drawPen(pen: Node, fault: Node, criterion: number): Node {
  const { width, height } = penSize(fault, pen, criterion);
  pen.setSize(width, height);
  pen.child('circle')!.setSize(width, height);
  pen.position = fault.position;
  fault.parent!.addChild(pen);
  pen.active = true;
  circle(pen, MIDDLE);
  return pen;
}
