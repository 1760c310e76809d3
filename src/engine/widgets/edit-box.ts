/** A line of text that the player can change: a tap lays the page's own input field over the node. */
import { Handler } from '../handler.ts';
import { page } from '../page.ts';
import { handlers } from '../references.ts';
import { register } from '../registry.ts';
import type { TouchEvent } from '../touch.ts';
import { properties } from './properties.ts';
import { type Color, cssColor, FONT, type TextStyle } from './text/style.ts';
import { TextDrawing } from './text/text-drawing.ts';
import type { Run } from './text/typeset.ts';

export class EditBox extends TextDrawing {
  declare placeholder: string;
  declare placeholderColor: Color;
  declare mode: 'text' | 'password' | 'number';
  maxLength = 0;

  /** Called with the component after each change by the player; the node emits "textChanged" too. */
  changes = handlers();
  /** The same when the player has finished; the node emits "editEnd". */
  ends = handlers();

  private input: HTMLInputElement | null = null;

  protected runs(style: TextStyle): Run[] {
    // While the input field lies above, it alone shows the text.
    if (this.input) return [{ text: '', style }];
    if (!this.text) return [{ text: this.placeholder, style: { ...style, color: this.placeholderColor } }];
    return [{ text: this.mode === 'password' ? '•'.repeat(this.text.length) : this.text, style }];
  }

  override onEnable(): void {
    super.onEnable();
    this.node.on('touchstart', this.keep, this);
    this.node.on('touchend', this.tap, this);
  }

  override onDisable(): void {
    super.onDisable();
    this.finish();
  }

  private keep(event: TouchEvent): void {
    event.stop();
  }

  private tap(event: TouchEvent): void {
    event.stop();
    this.edit();
  }

  /** Where there is no page, text comes from code alone: see `enter`. */
  edit(): void {
    if (this.input || !page.canvas) return;
    const input = document.createElement('input');
    input.type = this.mode === 'password' ? 'password' : 'text';
    input.inputMode = this.mode === 'number' ? 'numeric' : 'text';
    if (this.maxLength) input.maxLength = this.maxLength;
    input.value = this.text;
    this.dress(input);
    // Chinese is written by its sound: only what comes of that counts, not the letters on the way.
    input.addEventListener('input', event => (event as InputEvent).isComposing || this.enter(input.value));
    input.addEventListener('compositionend', () => this.enter(input.value));
    input.addEventListener('blur', () => this.finish());
    input.addEventListener('keydown', ({ key, isComposing }) => key === 'Enter' && !isComposing && this.finish());
    this.input = input;
    document.body.append(input);
    input.focus();
    this.onChange();
  }

  /** The keyboard often makes the window smaller, and all that is in it moves. */
  override draw(): void {
    super.draw();
    if (this.input) this.dress(this.input);
  }

  private dress(input: HTMLInputElement): void {
    const box = page.boxOf(this.node);
    const unit = box.width / this.node.worldBox().width;
    Object.assign(input.style, {
      position: 'fixed',
      left: `${box.x}px`,
      top: `${box.y}px`,
      width: `${box.width}px`,
      height: `${box.height}px`,
      boxSizing: 'border-box',
      padding: '0',
      border: 'none',
      outline: 'none',
      background: 'transparent',
      color: cssColor(this.color),
      font: `${this.size * unit}px "${FONT}", sans-serif`,
      textAlign: this.align,
    });
  }

  /** What the player types; also for tests. */
  enter(text: string): void {
    const allowed = this.mode === 'number' ? text.replace(/\D/g, '') : text;
    this.text = this.maxLength ? allowed.slice(0, this.maxLength) : allowed;
    if (this.input && this.input.value !== this.text) this.input.value = this.text;
    Handler.emitAll(this.changes, this);
    this.node.emit('textChanged', this);
  }

  finish(): void {
    const { input } = this;
    if (!input) return;
    this.input = null;
    input.remove();
    this.onChange();
    Handler.emitAll(this.ends, this);
    this.node.emit('editEnd', this);
  }
}
properties(EditBox, {
  placeholder: '',
  placeholderColor: 0xb8a99a,
  mode: 'text',
  overflow: 'clamp',
  wrap: false,
  align: 'left',
});
register({ EditBox });
