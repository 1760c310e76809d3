/** A note at the beginning of an MP3 file, in the field for whoever has encoded it. */
export function tag(note: string): Buffer {
  const text = Buffer.concat([Buffer.from([0]), Buffer.from(note)]);
  const field = Buffer.concat([Buffer.from('TENC'), length(text), Buffer.from([0, 0]), text]);
  return Buffer.concat([Buffer.from('ID3'), Buffer.from([3, 0, 0]), length(field), field]);
}

/** Both lengths are written alike as long as they stay below 128. */
const length = (content: Buffer) => Buffer.from([0, 0, 0, content.length]);
