/** Several pictures side by side in one file, half as large as they are; a single one as it is. */
import { writeFile } from 'node:fs/promises';
import sharp from 'sharp';

const IN_ROW = 5;
const GAP = 8;

export async function contactSheet(pictures: Buffer[], file: string): Promise<void> {
  if (pictures.length === 1) return writeFile(file, pictures[0]!);
  const { width: whole, height: tall } = await sharp(pictures[0]).metadata();
  const [width, height] = [Math.round(whole / 2), Math.round(tall / 2)];
  const small = await Promise.all(pictures.map(picture => sharp(picture).resize(width, height).toBuffer()));
  const columns = Math.min(IN_ROW, small.length);
  const rows = Math.ceil(small.length / IN_ROW);
  const sheet = {
    width: columns * (width + GAP) - GAP,
    height: rows * (height + GAP) - GAP,
    channels: 3 as const,
    background: '#ffffff',
  };
  const layers = small.map((input, index) => ({
    input,
    left: (index % IN_ROW) * (width + GAP),
    top: Math.floor(index / IN_ROW) * (height + GAP),
  }));
  await sharp({ create: sheet }).composite(layers).png().toFile(file);
}
