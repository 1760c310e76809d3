/** Spikes that rise out of the ground, stay for a moment and sink. The plate over them trembles before. */
import { Component, type Node, register, stopTweens, tween } from '#engine';
import type { level_fight_day_dog } from './level_fight_day_dog.ts';

const HEIGHT = 300;
export const PLATE_Y = 16;
/** Seconds up and down again, out in the air, and under the ground. */
const [RISE, STAY, REST] = [0.4, 0.3, 4];
/** Long enough for a dog that has just crouched to be over it and gone. */
const WARNING = { seconds: 1.5, colour: '#ff7a66' };

export class fight_day_ci extends Component {
  private _level!: level_fight_day_dog;

  init(level: level_fight_day_dog): void {
    this._level = level;
    this.node.height = 0;
  }

  /** Begins its rounds after so many seconds. */
  reset(delay: number): void {
    const { node, plate } = this;
    stopTweens(node);
    stopTweens(plate);
    this.unscheduleAll();
    node.height = 0;
    plate.y = PLATE_Y;
    plate.color = '#ffffff';
    this.scheduleOnce(() => this.playAtkAnim(), delay);
  }

  private get plate(): Node {
    return this.node.parent!.child('plate')!;
  }

  /** The points stand on top of what has come out of the ground. */
  override update(): void {
    this.node.child('points')!.y = this.node.height;
  }

  playAtkAnim(): void {
    tween(this.node)
      .call(() => this.warn())
      .delay(WARNING.seconds)
      .to(RISE, { height: HEIGHT })
      .delay(STAY)
      .to(RISE, { height: 0 })
      .delay(REST - WARNING.seconds)
      .call(() => this.playAtkAnim())
      .start();
  }

  /** Restless until the points come out, and red until they are gone. */
  private warn(): void {
    const { plate } = this;
    plate.color = WARNING.colour;
    tween(plate)
      .repeat(WARNING.seconds / 0.25, tween(plate).by(0.1, { y: 10 }).by(0.15, { y: -10 }))
      .delay(RISE + STAY + RISE)
      .call(() => {
        plate.color = '#ffffff';
      })
      .start();
  }

  checkCollider(): boolean {
    return this.node.height > 0 && this.node.worldBoxWithChildren().intersects(this._level.dogBox);
  }
}
register({ fight_day_ci });
