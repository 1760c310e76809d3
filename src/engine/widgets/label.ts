/** Text in one style. */
import { register } from '../registry.ts';
import type { TextStyle } from './text/style.ts';
import { TextDrawing } from './text/text-drawing.ts';
import type { Run } from './text/typeset.ts';

export class Label extends TextDrawing {
  protected runs(style: TextStyle): Run[] {
    return [{ text: this.text, style }];
  }
}
register({ Label });
