/** Where things stand in a font file of the old format. */

/** A table's entry in the list at the beginning of the file. */
const entriesOf = (font: Buffer): { name: string; start: number; length: number }[] =>
  Array.from({ length: font.readUInt16BE(4) }, (_, index) => {
    const at = 12 + index * 16;
    return {
      name: font.toString('latin1', at, at + 4),
      start: font.readUInt32BE(at + 8),
      length: font.readUInt32BE(at + 12),
    };
  });

export function tableOf(font: Buffer, name: string): Buffer {
  const entry = entriesOf(font).find(entry => entry.name === name);
  if (!entry) throw new Error(`The font has no table ${name}`);
  return font.subarray(entry.start, entry.start + entry.length);
}

/** What draws that glyph; a view of the font itself. */
export function outlineOf(font: Buffer, glyph: number): Buffer {
  const places = tableOf(font, 'loca');
  return tableOf(font, 'glyf').subarray(places.readUInt32BE(4 * glyph), places.readUInt32BE(4 * glyph + 4));
}

/** The letters' glyphs, by their codes. The table lists runs of codes: ends, starts, shifts and further places stand in four rows. */
export function glyphsOf(font: Buffer): Map<number, number> {
  const letters = tableOf(font, 'cmap');
  const runs = letters.subarray(letters.readUInt32BE(8));
  const row = runs.readUInt16BE(6);
  const glyphs = new Map<number, number>();
  for (let end = 14; end < 14 + row; end += 2) {
    const start = end + row + 2;
    const [first, shift, further] = [start, start + row, start + 2 * row].map(at => runs.readUInt16BE(at)) as [
      number,
      number,
      number,
    ];
    for (let code = first; code <= runs.readUInt16BE(end) && code < 0xffff; code++) {
      const listed = further ? runs.readUInt16BE(start + 2 * row + further + 2 * (code - first)) : code;
      if (listed) glyphs.set(code, (listed + shift) & 0xffff);
    }
  }
  return glyphs;
}

const ENTRY = 16;
const HEAD = 12;

/** The same font with other tables in place of its own; each begins at a multiple of four. */
export function fontWithTables(font: Buffer, others: Record<string, Buffer>): Buffer {
  const entries = entriesOf(font);
  const head = Buffer.from(font.subarray(0, HEAD + ENTRY * entries.length));
  const parts = [head];
  let start = head.length;
  for (const [index, { name }] of entries.entries()) {
    const table = others[name] ?? tableOf(font, name);
    const padded = Buffer.alloc(Math.ceil(table.length / 4) * 4);
    table.copy(padded);
    const at = HEAD + ENTRY * index;
    head.writeUInt32BE(checksumOf(padded), at + 4);
    head.writeUInt32BE(start, at + 8);
    head.writeUInt32BE(table.length, at + 12);
    parts.push(padded);
    start += padded.length;
  }
  return Buffer.concat(parts);
}

function checksumOf(table: Buffer): number {
  let sum = 0;
  for (let at = 0; at < table.length; at += 4) sum = (sum + table.readUInt32BE(at)) >>> 0;
  return sum;
}
