/** Lets touches of its node reach what lies beneath as well. */
import { Component, register } from '#engine';

export class ThroughInputEvents extends Component {
  override onLoad(): void {
    this.node.letsTouchesThrough = true;
  }
}
register({ ThroughInputEvents });
