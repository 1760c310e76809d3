import { Component, register } from '#engine';

/** Turns its node without end. */
export class Turning extends Component {
  /** Degrees in a second; above 0 is counter-clockwise. */
  speed = -120;

  override update(seconds: number): void {
    this.node.angle = (this.node.angle + this.speed * seconds) % 360;
  }
}
register({ Turning });
