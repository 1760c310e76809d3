/** Writes a text letter by letter. For another text in its place, call `clear` and `reset` first. */
import { Component, Label, ref, register } from '#engine';

type Done = () => void;

export class TextLabel extends Component {
  text = ref(Label);

  /** Still to be written. */
  private charArr: string[] = [];
  /** Written so far. */
  private str = '';
  private cell: unknown = null;
  private callBack: Done | null = null;

  /** One letter every `interval` seconds; then calls `callBack` with `cell` as its `this`, when both are given. */
  setText(text: string, interval: number, cell?: unknown, callBack?: Done | null, newParagraph = false): void {
    const [first, ...others] = text;
    if (!first) return;
    this.charArr.push(newParagraph ? `\n\n${first}` : first, ...others);
    this.cell = cell ?? null;
    this.callBack = callBack ?? null;
    this.schedule(this.write, interval);
  }

  /** The same, the whole in `totalTime` seconds. */
  setTextByAllTime(
    text: string,
    totalTime: number,
    cell?: unknown,
    callBack?: Done | null,
    newParagraph = false,
  ): void {
    this.setText(text, totalTime / [...text].length, cell, callBack, newParagraph);
  }

  private write(): void {
    this.str += this.charArr.shift();
    this.syncString();
    if (this.charArr.length) return;
    this.unscheduleAll();
    if (this.cell) this.callBack?.call(this.cell);
  }

  /** All that is left at once. */
  showLine(): void {
    this.unscheduleAll();
    this.str += this.charArr.splice(0).join('');
    this.syncString();
    this.callBack?.call(this.cell);
  }

  /** An empty label; what is being written goes on. */
  reset(): void {
    this.str = '';
    this.syncString();
  }

  /** Ends the writing. */
  clear(): void {
    this.unscheduleAll();
    this.charArr = [];
  }

  syncString(): void {
    this.text.text = this.str;
  }

  /** 0 as long as it follows the size of the letters. */
  getLineHeight(): number {
    return this.text.lineHeight;
  }
}
register({ TextLabel });
