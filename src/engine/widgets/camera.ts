/** Marks the node that hosts are told to look through. The whole scene is always seen, each unit as one unit. */
import { Component } from '../component.ts';
import type { Point } from '../geometry.ts';
import { register } from '../registry.ts';

export class Camera extends Component {
  /** In design units from the lower left corner of the screen. */
  worldToScreen({ x, y }: Point): Point {
    return { x, y };
  }
}
register({ Camera });
