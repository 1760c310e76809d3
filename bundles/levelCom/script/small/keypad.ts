/** A lock that opens to the right digits: as many as its display has places for. */
import { Animation, Component, Label, Node, ref, register } from '#engine';

export class Keypad extends Component {
  /** Plays its clip "wrong". */
  display = ref(Animation);
  /** A label for each digit, from the left. */
  passwordRoot = ref(Node);
  erroMsg = ref(Node);
  /** Its children are the keys "0" to "9", "del" and "ok". */
  keyRoot = ref(Node);

  /** Digits come in from the right, and "del" takes back the last; else they stay where they are typed, and it takes all. */
  isTill = false;

  answer = '';
  onPress = () => {};
  onAnswer: (isRight: boolean, typed: string) => void = () => {};

  private typed = '';

  override onLoad(): void {
    for (const key of this.keyRoot.children) key.on('click', () => this.press(key.name));
    this.show();
  }

  clear(): void {
    this.typed = '';
    this.show();
  }

  private press(key: string): void {
    this.onPress();
    if (key === 'ok') return this.check();
    if (key === 'del') this.typed = this.isTill ? this.typed.slice(0, -1) : '';
    else if (this.typed.length < this.passwordRoot.children.length) this.typed += key;
    this.show();
  }

  private check(): void {
    const { typed } = this;
    const isRight = typed === this.answer;
    this.typed = '';
    this.show(!isRight);
    if (!isRight) this.display.play('wrong');
    this.onAnswer(isRight, typed);
  }

  private show(isWrong = false): void {
    this.erroMsg.active = isWrong;
    this.passwordRoot.active = !isWrong;
    const digits = this.passwordRoot.children;
    const first = this.isTill ? digits.length - this.typed.length : 0;
    for (const [place, digit] of digits.entries()) digit.getComponent(Label)!.text = this.typed[place - first] ?? '';
  }
}
register({ Keypad });
