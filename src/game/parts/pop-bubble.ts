import { Label, type Node, type Rect, stopTweens, type Tween, tween } from '#engine';
import { type Company, fitBubble, placeBubble, scaleWithin } from './bubble-place.ts';

const POP_SECONDS = 0.2;

/** Writes into a speech bubble and finds room for it. What is given back lets it pop up, and can go on from there. */
export function popBubble(bubble: Node, text: string, keepFree: Rect[], within: Rect, company?: Company): Tween<Node> {
  stopTweens(bubble);
  bubble.scale = 1;
  write(bubble, text);
  fitBubble(bubble, text);
  const scale = scaleWithin(bubble, within);
  bubble.scale = scale;
  placeBubble(bubble, keepFree, within, company);
  return tween(bubble)
    .set({ scale: 0.6 * scale })
    .to(POP_SECONDS, { scale }, { easing: 'backOut' });
}

/** Into the label "msg". */
export function write(words: Node, text: string): void {
  words.child('msg')!.getComponent(Label)!.text = text;
}
