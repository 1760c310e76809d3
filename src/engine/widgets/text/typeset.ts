/** Breaks text into lines. Chinese may break anywhere but before closing and after opening marks; words stay whole. */
import { textWidth } from './measure.ts';
import type { TextStyle } from './style.ts';

/** A stretch of text in one style; "\n" breaks the line. */
export interface Run {
  text: string;
  style: TextStyle;
}

/** A run's part on one line, `x` from the line's start. */
export interface LinePart extends Run {
  x: number;
  width: number;
}

export interface Line {
  parts: LinePart[];
  width: number;
}

const OPENING = '（《「『“‘(<[{【';
const CLOSING = '，。！？、；：）》」』”’…,.!?;:)>\\]}%】~';
const UNBREAKABLE = new RegExp(`\\s+|[${OPENING}]*(?:[\\w'-]+|.)[${CLOSING}]*`, 'gsu');

/** So often at most the lines are made shorter, to keep a last letter company. */
const TRIES = 4;

/** No letter or mark is left alone on a last line, if shorter lines can help it. */
export function typeset(runs: Run[], maxWidth = Number.POSITIVE_INFINITY): Line[] {
  const first = breakLines(runs, maxWidth);
  if (!first.hasLoneLetter) return first.lines;
  const step = Math.max(...runs.map(({ style }) => style.size)) / 2;
  for (let narrower = 1; narrower <= TRIES; narrower++) {
    const next = breakLines(runs, maxWidth - narrower * step);
    if (next.lines.length > first.lines.length) break;
    if (!next.hasLoneLetter) return next.lines;
  }
  return first.lines;
}

function breakLines(runs: Run[], maxWidth: number): LineBuilder {
  const lines = new LineBuilder(maxWidth);
  for (const { text, style } of runs) {
    for (const [index, paragraph] of text.split('\n').entries()) {
      if (index) lines.break();
      if (maxWidth === Number.POSITIVE_INFINITY) lines.add(paragraph, style);
      else for (const [word] of paragraph.matchAll(UNBREAKABLE)) lines.addWord(word, style);
    }
  }
  return lines;
}

const MARKS = new RegExp(`[\\s${OPENING}${CLOSING}]`, 'g');

class LineBuilder {
  readonly lines: Line[] = [{ parts: [], width: 0 }];
  /** Lines that began because the one before was full. */
  private readonly carried = new Set<Line>();

  constructor(private readonly maxWidth: number) {}

  private get line(): Line {
    return this.lines.at(-1)!;
  }

  get hasLoneLetter(): boolean {
    return this.lines.some((line, index) => {
      const next = this.lines[index + 1];
      if (!this.carried.has(line) || (next && this.carried.has(next))) return false;
      const letters = line.parts.map(({ text }) => text).join('');
      return letters.replace(MARKS, '').length <= 1;
    });
  }

  break(isFull = false): void {
    this.lines.push({ parts: [], width: 0 });
    if (isFull) this.carried.add(this.line);
  }

  addWord(word: string, style: TextStyle): void {
    const width = textWidth(word, style);
    const fits = this.line.width + width <= this.maxWidth + 0.01;
    if (fits) return this.add(word, style);
    if (this.line.width) {
      this.break(true);
      // The space at which a line breaks is not carried over.
      if (word.trim()) this.addWord(word, style);
    } else if (word.length > 1) for (const letter of word) this.addLetter(letter, style);
    else this.add(word, style);
  }

  /** Of a word that is longer than a line. */
  private addLetter(letter: string, style: TextStyle): void {
    if (this.line.width && this.line.width + textWidth(letter, style) > this.maxWidth) this.break(true);
    this.add(letter, style);
  }

  add(text: string, style: TextStyle): void {
    if (!text) return;
    const { line } = this;
    const last = line.parts.at(-1);
    const width = textWidth(text, style);
    if (last?.style === style) {
      last.text += text;
      last.width += width;
    } else line.parts.push({ text, style, x: line.width, width });
    line.width += width;
  }
}
