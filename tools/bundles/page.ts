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
    for (let y = 0; y < picture.height; y++) {
      page.set(pixels.subarray(y * row, (y + 1) * row), ((picture.y + y) * width + picture.x) * 4);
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
