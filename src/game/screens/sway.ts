/** Gives life to what stands about: the node swings round its place by these amounts, once in `seconds`. */
import { Component, register } from '#engine';

export class Sway extends Component {
  x = 0;
  y = 0;
  angle = 0;
  /** As a share of its size. */
  scale = 0;
  seconds = 3;
  /** Where in the round it begins, from 0 to 1, so that neighbours differ. */
  phase = 0;

  private place = { x: 0, y: 0, angle: 0, scale: 1 };
  private time = 0;

  override onLoad(): void {
    const { x, y, angle, scale } = this.node;
    this.place = { x, y, angle, scale };
    this.time = this.phase * this.seconds;
  }

  override update(seconds: number): void {
    this.time += seconds;
    const swing = Math.sin((this.time / this.seconds) * 2 * Math.PI);
    const { node, place } = this;
    if (this.x || this.y) node.setPosition(place.x + swing * this.x, place.y + swing * this.y);
    if (this.angle) node.angle = place.angle + swing * this.angle;
    if (this.scale) node.scale = place.scale * (1 + swing * this.scale);
  }
}
register({ Sway });
