/** How well somebody fares: points on a bar, and a face that gets happier with them. */
import { Component, cloneNode, Label, Node, ProgressBar, ref, register, stopTweens, tween } from '#engine';
import { SpriteEx } from '../small/sprite-ex.ts';

const FILL_SECONDS = 0.3;
const RISE_SECONDS = 1.5;
const RISE = 100;

export class MoodMeter extends Component {
  bar = ref(ProgressBar);
  /** From the saddest to the happiest. */
  face = ref(SpriteEx);

  /** The model of what rises with each change, from where it stands in the scene. */
  gain = ref(Node);

  /** So many points fill it. */
  target = 10;

  points = 0;

  get isFull(): boolean {
    return this.points >= this.target;
  }

  /** Points can be lost as well. */
  add(points: number): void {
    this.points += points;
    const share = Math.min(1, Math.max(0, this.points / this.target));
    stopTweens(this.bar);
    tween(this.bar).to(FILL_SECONDS, { progress: share }).start();
    this.face.index = Math.round(share * (this.face.spriteFrames.length - 1));
    this.show(points);
  }

  private show(points: number): void {
    const label = cloneNode(this.gain);
    this.gain.parent!.addChild(label);
    label.getComponentInChildren(Label)!.text = points > 0 ? `+${points}` : `${points}`;
    label.active = true;
    tween(label)
      .to(RISE_SECONDS, { y: label.y + RISE, opacity: 0 }, { easing: 'quadIn' })
      .call(() => label.destroy())
      .start();
  }
}
register({ MoodMeter });
