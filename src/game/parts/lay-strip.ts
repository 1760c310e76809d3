import { type Node, type Rect, Widget } from '#engine';
import { shareWithin } from './bubble-place.ts';

/** From the strip to the edge of the picture; the speaker's portrait stands out above it. */
const distances = { bottom: 14, top: 40 };

/** Lays the strip of a voice-over along the lower edge of the picture, or the upper one where it covers less. Tells how much. */
export function layStrip(strip: Node, keepFree: readonly Rect[]): number {
  const widget = strip.getComponent(Widget)!;
  const coveredAt = (edge: keyof typeof distances) => {
    // Held at both edges it would spread between them.
    widget.top = widget.bottom = null;
    widget[edge] = distances[edge];
    widget.align();
    const box = strip.worldBox();
    return keepFree.reduce((sum, rect) => sum + shareWithin(rect, box), 0);
  };
  const below = coveredAt('bottom');
  if (!below) return 0;
  const above = coveredAt('top');
  return above < below ? above : coveredAt('bottom');
}
