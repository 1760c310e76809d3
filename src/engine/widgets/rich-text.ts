/**
 * Text with marks for parts in another style:
 * `<color=#ff3c3c>` (or `c`), `<size=30>`, `<outline color=#ffffff width=2>`, `<b>`, each to its closing mark, and `<br/>`.
 */
import { register } from '../registry.ts';
import type { TextStyle } from './text/style.ts';
import { TextDrawing } from './text/text-drawing.ts';
import type { Run } from './text/typeset.ts';

const MARK = /<(\/?)(color|c|size|outline|b|br)\b([^>]*?)\/?>/g;

export class RichText extends TextDrawing {
  protected runs(style: TextStyle, scale: number): Run[] {
    const runs: Run[] = [];
    const styles = [style];
    let end = 0;
    const upTo = (index: number) => runs.push({ text: this.text.slice(end, index), style: styles.at(-1)! });
    for (const mark of this.text.matchAll(MARK)) {
      upTo(mark.index);
      end = mark.index + mark[0].length;
      const [, closes, name, value] = mark;
      if (name === 'br') runs.push({ text: '\n', style: styles.at(-1)! });
      else if (!closes) styles.push({ ...styles.at(-1)!, ...changes(name!, value!, scale) });
      else if (styles.length > 1) styles.pop();
    }
    upTo(this.text.length);
    return runs;
  }
}
register({ RichText });

function changes(name: string, value: string, scale: number): Partial<TextStyle> {
  const color = value.match(/#[\da-f]{6}/i)?.[0];
  switch (name) {
    case 'c':
    case 'color':
      return color ? { color } : {};
    case 'size':
      return { size: Number.parseFloat(value.slice(1)) * scale };
    case 'outline':
      return { edgeColor: color ?? 0, edgeWidth: Number(value.match(/width=([\d.]+)/)?.[1] ?? 1) * scale };
    default:
      return { bold: true };
  }
}
