/**
 * Letters that the game's font lacks, put together from those that it has: the vowels of pinyin with their tones, and 镚, a
 * small coin. Without them another font would fill in, and a drawing would show nothing.
 */
import { fontWithTables, glyphsOf, outlineOf, tableOf } from './font-file.ts';

interface Part {
  letter: string;
  /** Where its own corner goes, in units of which a letter is 1000 high. */
  x?: number;
  y?: number;
  /** Below 0 it is mirrored. */
  width?: number;
  height?: number;
}

interface Letter {
  parts: Part[];
  /** As wide as this one. */
  like: string;
}

/** Over the middle of each vowel; an i without its dot is a short l. */
const vowels: Record<string, { parts: Part[]; like: string; middle: number; lift?: number }> = {
  a: { parts: [{ letter: 'a' }], like: 'a', middle: 365 },
  e: { parts: [{ letter: 'e' }], like: 'e', middle: 307 },
  i: { parts: [{ letter: 'l', height: 0.68 }], like: 'i', middle: 123 },
  o: { parts: [{ letter: 'o' }], like: 'o', middle: 290 },
  u: { parts: [{ letter: 'u' }], like: 'u', middle: 319 },
  ü: { parts: [{ letter: 'u' }, { letter: '¨', x: 136 }], like: 'u', middle: 319, lift: 190 },
};

const tones: Record<string, (middle: number, lift: number) => Part> = {
  '\u0304': (middle, y) => ({ letter: '¯', x: middle - 150, y }),
  '\u0301': (middle, y) => ({ letter: '`', x: middle + 122, y, width: -1 }),
  '\u030c': (middle, y) => ({ letter: 'ˇ', x: middle - 157, y }),
  '\u0300': (middle, y) => ({ letter: '`', x: middle - 122, y }),
};

const composed = new Map<string, Letter>([
  [
    '镚',
    {
      parts: [
        { letter: '钅', x: -45, width: 0.58 },
        { letter: '崩', x: 370, width: 0.62 },
      ],
      like: '崩',
    },
  ],
]);
for (const [vowel, { parts, like, middle, lift = 0 }] of Object.entries(vowels)) {
  if (vowel === 'ü') composed.set(vowel, { parts, like });
  for (const [sign, tone] of Object.entries(tones)) {
    composed.set(`${vowel}${sign}`.normalize('NFC'), { parts: [...parts, tone(middle, lift)], like });
  }
}

export function withComposedLetters(font: Buffer): Buffer {
  const glyphs = glyphsOf(font);
  const missing = [...composed].filter(([letter]) => !glyphs.has(letter.codePointAt(0)!));
  const count = tableOf(font, 'maxp').readUInt16BE(4);
  const glyphOf = (letter: string) => {
    const glyph = glyphs.get(letter.codePointAt(0)!);
    if (glyph === undefined) throw new Error(`The font has no ${letter} to make others of`);
    return glyph;
  };
  const outlines = missing.map(([, { parts }]) => compose(font, parts, glyphOf));
  const widths = missing.map(([, { like }]) =>
    tableOf(font, 'hmtx').subarray(4 * glyphOf(like), 4 * glyphOf(like) + 4),
  );
  for (const [index, [letter]] of missing.entries()) glyphs.set(letter.codePointAt(0)!, count + index);

  const outlineEnds = outlines.map((_, index) => joined(outlines.slice(0, index + 1)).length);
  const drawn = tableOf(font, 'glyf');
  return fontWithTables(font, {
    glyf: joined([drawn, ...outlines]),
    loca: joined([tableOf(font, 'loca'), inLongs(outlineEnds.map(end => drawn.length + end))]),
    hmtx: joined([tableOf(font, 'hmtx'), ...widths]),
    cmap: letterTable(glyphs),
    maxp: withNumbers(tableOf(font, 'maxp'), { 4: count + missing.length, ...roomForParts }),
    hhea: withNumbers(tableOf(font, 'hhea'), { 34: count + missing.length }),
    // Version 3 has no names for the glyphs.
    post: withNumbers(tableOf(font, 'post').subarray(0, 32), { 0: 3, 2: 0 }),
  });
}

/** The most points, outlines, parts and levels of parts in a composed letter. */
const roomForParts = { 10: 600, 12: 60, 28: 3, 30: 2 };

// ---- one letter

const WORDS = 0x1;
const OFFSETS = 0x2;
const MORE = 0x20;
const SCALED_BOTH = 0x40;
const OFFSETS_AS_THEY_ARE = 0x1000;
/** What a scale of 1 is written as. */
const ONE = 0x4000;

function compose(font: Buffer, parts: Part[], glyphOf: (letter: string) => number): Buffer {
  const boxes = parts.map(({ letter, x = 0, y = 0, width = 1, height = 1 }) => {
    const [left, low, right, high] = [2, 4, 6, 8].map(at => outlineOf(font, glyphOf(letter)).readInt16BE(at)) as Box;
    return { x: [x + left * width, x + right * width], y: [y + low * height, y + high * height] };
  });
  const [xs, ys] = [boxes.flatMap(({ x }) => x), boxes.flatMap(({ y }) => y)];
  const box = [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
  const written = parts.flatMap(({ letter, x = 0, y = 0, width = 1, height = 1 }, index) => {
    const more = index < parts.length - 1 ? MORE : 0;
    const kind = WORDS | OFFSETS | SCALED_BOTH | OFFSETS_AS_THEY_ARE | more;
    return [kind, glyphOf(letter), x, y, width * ONE, height * ONE];
  });
  return inWords([-1, ...box, ...written]);
}

type Box = [left: number, low: number, right: number, high: number];

// ---- tables

const joined = (parts: readonly Uint8Array[]): Buffer => Buffer.concat(parts);

function inWords(numbers: readonly number[]): Buffer {
  const bytes = Buffer.alloc(2 * numbers.length);
  for (const [index, number] of numbers.entries()) bytes.writeUInt16BE(Math.round(number) & 0xffff, 2 * index);
  return bytes;
}

function inLongs(numbers: readonly number[]): Buffer {
  const bytes = Buffer.alloc(4 * numbers.length);
  for (const [index, number] of numbers.entries()) bytes.writeUInt32BE(number, 4 * index);
  return bytes;
}

/** By their places. */
function withNumbers(table: Buffer, numbers: Record<number, number>): Buffer {
  const changed = Buffer.from(table);
  for (const [at, number] of Object.entries(numbers)) changed.writeUInt16BE(number, Number(at));
  return changed;
}

/** Runs of codes whose glyphs follow each other, too: see `glyphsOf`. */
function letterTable(glyphs: Map<number, number>): Buffer {
  const runs: { first: number; last: number; shift: number }[] = [];
  for (const [code, glyph] of [...glyphs].sort(([one], [other]) => one - other)) {
    const run = runs.at(-1);
    if (run?.last === code - 1 && run.shift === glyph - code) run.last = code;
    else runs.push({ first: code, last: code, shift: glyph - code });
  }
  runs.push({ first: 0xffff, last: 0xffff, shift: 1 });
  const level = Math.floor(Math.log2(runs.length));
  const search = [2 ** (level + 1), level, 2 * runs.length - 2 ** (level + 1)];
  const rows = [
    runs.map(run => run.last),
    [0],
    runs.map(run => run.first),
    runs.map(run => run.shift),
    runs.map(() => 0),
  ];
  const body = inWords([2 * runs.length, ...search, ...rows.flat()]);
  // For all systems, and for Windows.
  const head = joined([inWords([0, 2, 0, 3]), inLongs([20]), inWords([3, 1]), inLongs([20])]);
  return joined([head, inWords([4, body.length + 6, 0]), body]);
}
