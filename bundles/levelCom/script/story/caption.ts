/** A line of the story on its paper. It hides after its time, or stays until the next one. */
import { Component, Label, ref, register, stopTweens, tween } from '#engine';

export class Caption extends Component {
  words = ref(Label);

  say(text: string, seconds?: number): void {
    stopTweens(this.node);
    this.words.text = text;
    this.node.active = !!text;
    if (seconds !== undefined) this.hideAfter(seconds);
  }

  hide(): void {
    stopTweens(this.node);
    this.node.active = false;
  }

  private hideAfter(seconds: number): void {
    tween(this.node).delay(seconds).set({ active: false }).start();
  }
}
register({ Caption });
