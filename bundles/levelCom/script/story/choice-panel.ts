/**
 * Asks the player how the story goes on, and answers with the name of the button that was pressed:
 *
 *     if ((await this.ask(story, this.whereTo)) === 'home') await this.goHome(story);
 */
import { Component, register } from '#engine';

export class ChoicePanel extends Component {
  /** Names of the buttons. */
  answers: string[] = [];

  ask(): Promise<string> {
    this.node.active = true;
    return new Promise(resolve => {
      for (const answer of this.answers) {
        const button = this.node.child(answer)!;
        button.events.targetOff(this);
        button.on('touchend', () => resolve(this.take(answer)), this);
      }
    });
  }

  private take(answer: string): string {
    this.node.active = false;
    return answer;
  }
}
register({ ChoicePanel });
