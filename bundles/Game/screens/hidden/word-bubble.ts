/** Somebody in the scene answers a tap. */
import { Component, type Rect, register } from '#engine';
import { popBubble } from '#game';
import type { EditTalker } from './scene-items.ts';

const READING_SECONDS = 2.4;

export class WordBubble extends Component {
  /** Beside the face, with nothing of it outside of what can be seen. */
  say({ node: figure, nextWord }: EditTalker, within: Rect): void {
    const { node } = this;
    const face = figure.worldBox();
    node.active = true;
    node.position = node.parent!.toLocal({ x: face.centerX, y: face.centerY + face.height / 4 });
    popBubble(node, nextWord(), [face], within).delay(READING_SECONDS).set({ active: false }).start();
  }
}
register({ WordBubble });
