/** A line of text that the player can change: a tap brings the device's own way of writing. */
import { device } from '#device';
import { boxOnWindow } from '../box-on-window.ts';
import type { Line, Writing } from '../device/device.ts';
import { Handler } from '../handler.ts';
import { handlers } from '../references.ts';
import { register } from '../registry.ts';
import type { TouchEvent } from '../touch.ts';
import { properties } from './properties.ts';
import { type Color, cssColor, fontFamily, type TextStyle } from './text/style.ts';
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

  private writing: Writing | null = null;

  protected runs(style: TextStyle): Run[] {
    if (this.writing?.showsText) return [{ text: '', style }];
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

  /** Where nobody can write, text comes from code alone: see `enter`. */
  edit(): void {
    if (this.writing) return;
    this.writing = device.write({
      text: this.text,
      maxLength: this.maxLength,
      mode: this.mode,
      look: () => this.look(),
      changed: text => this.enter(text),
      ended: () => this.finish(),
    });
    if (this.writing) this.onChange();
  }

  /** The keyboard often makes the window smaller, and all that is in it moves. */
  override draw(): void {
    super.draw();
    this.writing?.follow();
  }

  private look(): ReturnType<Line['look']> {
    const box = boxOnWindow(this.node);
    const unit = box.width / this.node.worldBox().width;
    return { box, size: this.size * unit, font: fontFamily, color: cssColor(this.color), align: this.align };
  }

  /** What the player types; also for tests. */
  enter(text: string): void {
    const allowed = this.mode === 'number' ? text.replace(/\D/g, '') : text;
    this.text = this.maxLength ? allowed.slice(0, this.maxLength) : allowed;
    this.writing?.correct(this.text);
    Handler.emitAll(this.changes, this);
    this.node.emit('textChanged', this);
  }

  finish(): void {
    const { writing } = this;
    if (!writing) return;
    this.writing = null;
    writing.end();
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
