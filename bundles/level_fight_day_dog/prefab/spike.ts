/** Spikes that rise out of the ground, stay for a moment and sink. The plate over them trembles before. */
import { Component, register, stopTweens, tween } from '#engine';
import type { level_fight_day_dog } from './level_fight_day_dog.ts';

const HEIGHT = 300;
const WARNING = '#ff7a66';

export class fight_day_ci extends Component {
  private _level!: level_fight_day_dog;

  init(level: level_fight_day_dog): void {
    this._level = level;
    this.node.height = 0;
  }

  /** Begins its rounds after so many seconds. */
  reset(delay: number): void {
    stopTweens(this.node);
    this.unscheduleAll();
    this.node.height = 0;
    this.scheduleOnce(() => this.playAtkAnim(), delay);
  }

  /** The points stand on top of what has come out of the ground. */
  override update(): void {
    this.node.child('points')!.y = this.node.height;
  }

  playAtkAnim(): void {
    tween(this.node)
      .call(() => this.warn())
      .delay(0.6)
      .to(0.4, { height: HEIGHT })
      .delay(0.3)
      .to(0.4, { height: 0 })
      .delay(3.4)
      .call(() => this.playAtkAnim())
      .start();
  }

  /** Red and restless until the points have come out. */
  private warn(): void {
    const plate = this.node.parent!.child('plate')!;
    plate.color = WARNING;
    tween(plate)
      .to(0.1, { y: 24 })
      .to(0.1, { y: 16 })
      .to(0.1, { y: 26 })
      .to(0.1, { y: 16 })
      .to(0.1, { y: 30 })
      .to(0.1, { y: 16 })
      .delay(0.4)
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
