/**
 * Asks the player how the story goes on, and answers with the name of the button that was pressed:
 *
 *     if ((await story.turn(choose(this.whereTo))) === 'home') await this.goHome(story);
 */
import { Component, Label, register } from '#engine';
import { popIn } from '#game';
import { thumbRests } from './thumb-rest.ts';

/** Of the buttons, as long as somebody still hurries through the lines before. */
const PALE = 130;

export class ChoicePanel extends Component {
  /** Names of the buttons. */
  answers: string[] = [];

  private canAnswer = false;

  /** Other words for this time, on the buttons from the left; they keep their names. */
  write({ question, answers = [] }: { question?: string; answers?: readonly string[] }): void {
    if (question !== undefined) this.textOf('question').text = question;
    for (const [index, answer] of answers.entries()) this.textOf(this.answers[index]!).text = answer;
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
        button.on('touchend', () => this.canAnswer && resolve(this.take(answer)), this);
      }
    });
  }

  private async open(): Promise<void> {
    const { node } = this;
    node.active = true;
    this.letAnswer(false);
    node.swallowsTouches = true;
    const stands = await popIn(node);
    node.swallowsTouches = false;
    if (!stands) return;
    await thumbRests(node);
    this.letAnswer(true);
  }

  private letAnswer(can: boolean): void {
    this.canAnswer = can;
    for (const answer of this.answers) this.node.child(answer)!.opacity = can ? 255 : PALE;
  }

  private take(answer: string): string {
    this.hide();
    return answer;
  }
}
register({ ChoicePanel });
