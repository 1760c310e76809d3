/** A lock with four digits. The newest digit stands on the right, as on a till. */
import { Component, Label, Node, ref, register } from '#engine';

const LENGTH = 4;

export class Keypad extends Component {
  /** One label for each digit, the rightmost first. */
  passwordRoot = ref(Node);
  erroMsg = ref(Node);
  /** Its children are the keys "0" to "9", "del" and "ok". */
  keyRoot = ref(Node);

  answer = '';
  onPress = () => {};
  onAnswer: (isRight: boolean) => void = () => {};

  private typed = '';

  override onLoad(): void {
    for (const key of this.keyRoot.children) key.on('click', () => this.press(key.name));
    this.show();
  }

  private press(key: string): void {
    this.onPress();
    if (key === 'ok') return this.check();
    if (key === 'del') this.typed = this.typed.slice(0, -1);
    else if (this.typed.length < LENGTH) this.typed += key;
    this.show();
  }

  private check(): void {
    const isRight = this.typed === this.answer;
    this.typed = '';
    this.show(!isRight);
    this.onAnswer(isRight);
  }

  private show(isWrong = false): void {
    this.erroMsg.active = isWrong;
    this.passwordRoot.active = !isWrong;
    const newestFirst = [...this.typed].reverse();
    for (const [place, digit] of this.passwordRoot.children.entries()) {
      digit.getComponent(Label)!.text = newestFirst[place] ?? '';
    }
  }
}
register({ Keypad });
