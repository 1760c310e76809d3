/**
 * Asks the player how the story goes on. Its buttons are the children that the answers name:
 *
 *     this.choice.ask({ btn_go: () => this.goToSea(), btn_stay: () => this.stay() });
 */
import { Component, register } from '#engine';

export class ChoicePanel extends Component {
  ask(answers: Record<string, () => void>): void {
    this.node.active = true;
    for (const [name, answer] of Object.entries(answers)) {
      const button = this.node.find(name);
      if (!button) throw new Error(`"${this.node.name}" has no button "${name}"`);
      button.events.targetOff(this);
      button.on(
        'touchend',
        () => {
          // The first answer counts.
          if (!this.node.active) return;
          this.node.active = false;
          answer();
        },
        this,
      );
    }
  }

  hide(): void {
    this.node.active = false;
  }
}
register({ ChoicePanel });
