/** Root of the view chain: every screen and every level of the game is a component below this class. */
import { Component } from '#engine';

export abstract class CoreView extends Component {
  /** The registered name: also the screen's id, the name of its prefab and the name that click entries find it by. */
  getClassName(): string {
    return this.className;
  }

  get isEnabled(): boolean {
    return this.isValid && !!this.node?.isValid;
  }
}
