/** A page of the gallery: a small game that is complete in itself. How it ends concerns nobody outside. */
import { Component, Events, type Node } from '#engine';
import { popIn } from '#game';
import { hear } from './hear.ts';

export abstract class GamePage extends Component {
  /** What the pieces of this page tell each other. */
  readonly events = new Events();

  closeGame(): void {
    this.node.active = false;
    this.node.destroy();
  }

  protected showWon(panel: Node): void {
    hear('win');
    this.showPanel(panel);
  }

  protected showLost(panel: Node): void {
    hear('lost');
    this.showPanel(panel);
  }

  private showPanel(panel: Node): void {
    panel.active = true;
    void popIn(panel);
  }
}

/** The page on which a piece lies. */
export function pageOf(piece: Node): GamePage {
  for (let node = piece.parent; node; node = node.parent) {
    const page = node.getComponent(GamePage);
    if (page) return page;
  }
  throw new Error(`"${piece.path}" lies on no page`);
}
