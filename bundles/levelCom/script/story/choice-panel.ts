/**
 * Asks the player how the story goes on, and answers with the name of the button that was pressed:
 *
 *     if ((await this.ask(story, this.whereTo)) === 'home') await this.goHome(story);
 */
import { Component, register } from '#engine';
import { popIn } from '#game';

export class ChoicePanel extends Component {
  /** Names of the buttons. */
  answers: string[] = [];

  ask(): Promise<string> {
    void this.open();
    return new Promise(resolve => {
      for (const answer of this.answers) {
        const button = this.node.child(answer)!;
        button.events.targetOff(this);
        button.on('touchend', () => resolve(this.take(answer)), this);
      }
    });
  }

  /** A thumb that still hurries through the lines before decides nothing. */
  private async open(): Promise<void> {
    const { node } = this;
    node.active = true;
    node.swallowsTouches = true;
    await popIn(node);
    node.swallowsTouches = false;
  }

  private take(answer: string): string {
    this.node.active = false;
    return answer;
  }
}
register({ ChoicePanel });
