/** Somebody in the scene answers a tap. */
import { Component, Label, type Rect, register, stopTweens, tween } from '#engine';
import { fitBubble, placeBubble } from '#game';
import type { EditTalker } from './scene-items.ts';

const READING_SECONDS = 2.4;

export class WordBubble extends Component {
  /** Beside the face, with nothing of it outside of what can be seen. */
  say({ node: figure, nextWord }: EditTalker, within: Rect): void {
    const { node } = this;
    const face = figure.worldBox();
    const text = nextWord();
    node.active = true;
    node.scale = 1;
    node.position = node.parent!.toLocal({ x: face.centerX, y: face.centerY + face.height / 4 });
    node.child('msg')!.getComponent(Label)!.text = text;
    fitBubble(node, text);
    placeBubble(node, [face], within);
    stopTweens(node);
    tween(node)
      .set({ scale: 0.6 })
      .to(0.2, { scale: 1 }, { easing: 'backOut' })
      .delay(READING_SECONDS)
      .set({ active: false })
      .start();
  }
}
register({ WordBubble });
