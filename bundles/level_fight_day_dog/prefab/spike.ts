/** Spikes that rise out of the ground, stay for a moment and sink. The plate over them trembles before. */
import { Component, register, stopTweens, tween } from '#engine';
import type { level_fight_day_dog } from './level_fight_day_dog.ts';

const HEIGHT = 300;

export class fight_day_ci extends Component {
  private _level!: level_fight_day_dog;

  init(level: level_fight_day_dog): void {
    this._level = level;
    this.node.height = 0;
  }

  /** Begins its rounds after so many seconds. */
  reset(delay: number): void {
    stopTweens(this.node);
    this.node.height = 0;
    this.scheduleOnce(() => this.playAtkAnim(), delay);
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

  private warn(): void {
    const plate = this.node.parent!.child('plate')!;
    tween(plate)
      .to(0.1, { y: 6 })
      .to(0.1, { y: 0 })
      .to(0.1, { y: 7 })
      .to(0.1, { y: 0 })
      .to(0.1, { y: 9 })
      .to(0.1, { y: 0 })
      .start();
  }

  checkCollider(): boolean {
    return this.node.height > 0 && this.node.worldBoxWithChildren().intersects(this._level.dogBox);
  }
}
register({ fight_day_ci });
