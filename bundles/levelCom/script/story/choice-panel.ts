/**
 * Asks the player how the story goes on, and answers with the name of the button that was pressed:
 *
 *     if ((await story.turn(choose(this.whereTo))) === 'home') await this.goHome(story);
 */
import { Component, Label, register } from '#engine';
import { popIn } from '#game';

export class ChoicePanel extends Component {
  /** Names of the buttons. */
  answers: string[] = [];

  /** Other words for this time, on the buttons from the left; they keep their names. */
  write(answers: readonly string[], question?: string): void {
    if (question !== undefined) this.textOf('question').text = question;
    for (const [index, name] of this.answers.entries()) this.textOf(name).text = answers[index]!;
  }

  private textOf(name: string): Label {
    return this.node.child(name)!.getComponentInChildren(Label)!;
  }

  hide(): void {
    this.node.active = false;
  }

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
    this.hide();
    return answer;
  }
}
register({ ChoicePanel });
