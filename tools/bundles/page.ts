/** Puts drawn pictures side by side and writes them as one WebP file. */
import { readFile } from 'node:fs/promises';
import { promisify } from 'node:util';
import { inflate } from 'node:zlib';
import sharp from 'sharp';

export interface PlacedPicture {
  /** As written by the drawing tool. */
  file: string;
  x: number;
  y: number;
  width: number;
  height: number;
  /** Shown much larger than it is: its edge has to go on outside of it, or else it would fade there. */
  isCoarse: boolean;
}

export interface PageOrder {
  width: number;
  height: number;
  pictures: PlacedPicture[];
}

/** Gives the file's size in bytes. */
export async function writePage(
  { width, height, pictures }: PageOrder,
  quality: number,
  file: string,
): Promise<number> {
  const page = new Uint8Array(width * height * 4);
  for (const picture of pictures) {
    const pixels: Uint8Array = await promisify(inflate)(await readFile(picture.file));
    const row = picture.width * 4;
    const put = (y: number, from: number, to: number, x: number) => {
      const column = picture.x + x;
      const line = picture.y + y;
      if (column < 0 || column >= width || line < 0 || line >= height) return;
      const start = Math.min(Math.max(y, 0), picture.height - 1) * row;
      page.set(pixels.subarray(start + from * 4, start + to * 4), (line * width + column) * 4);
    };
    const edge = picture.isCoarse ? 1 : 0;
    for (let y = -edge; y < picture.height + edge; y++) {
      put(y, 0, picture.width, 0);
      if (!edge) continue;
      put(y, 0, 1, -1);
      put(y, picture.width - 1, picture.width, picture.width);
    }
  }
  divideByAlpha(page);
  const { size } = await sharp(page, { raw: { width, height, channels: 4 } })
    .webp({ quality, alphaQuality: Math.min(100, quality + 10), smartSubsample: true })
    .toFile(file);
  return size;
}

function divideByAlpha(pixels: Uint8Array): void {
  for (let i = 0; i < pixels.length; i += 4) {
    const alpha = pixels[i + 3]!;
    if (alpha === 0 || alpha === 255) continue;
    for (let channel = i; channel < i + 3; channel++) pixels[channel] = Math.min(255, (pixels[channel]! * 255) / alpha);
  }
}
