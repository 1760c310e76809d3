/** How well somebody fares: points on a bar, and a face that gets happier with them. */
import { Component, Node, ProgressBar, ref, register, stopTweens, tween } from '#engine';
import { log } from '#engine/log';
import { SpriteEx } from '../small/sprite-ex.ts';
import { showGain } from './gain.ts';

const FILL_SECONDS = 0.3;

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

  private get share(): number {
    return Math.min(1, Math.max(0, this.points / this.target));
  }

  /** Points can be lost as well. */
  add(points: number): void {
    this.points += points;
    log(`增加心情  add:${points} moodNum:${this.points}`);
    this.show();
    showGain(this.gain, points);
  }

  /** What the points are worth, or a mood that does not last: the points stay as they are. */
  show(share = this.share, seconds = FILL_SECONDS): void {
    stopTweens(this.bar);
    tween(this.bar).to(seconds, { progress: share }).start();
    this.makeFace(share);
  }

  /** A mood that sinks or rises from frame to frame. */
  follow(share: number): void {
    this.bar.progress = share;
    this.makeFace(share);
  }

  private makeFace(share: number): void {
    this.face.index = Math.round(share * (this.face.spriteFrames.length - 1));
  }
}
register({ MoodMeter });
