/** A line of the story on its paper. It hides after its time, or stays until the next one. */
import { Component, Label, ref, register, stopTweens } from '#engine';
import { onceRead } from '#game';

export class Caption extends Component {
  words = ref(Label);

  say(text: string, seconds?: number): void {
    stopTweens(this.node);
    this.words.text = text;
    this.node.active = !!text;
    if (seconds !== undefined) onceRead(this.node, seconds, () => this.hide());
  }

  hide(): void {
    stopTweens(this.node);
    this.node.active = false;
  }
}
register({ Caption });
