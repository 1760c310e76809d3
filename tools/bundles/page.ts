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
  /** Shown much larger than it is. */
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
    place(pixels, picture, page, { width, height });
  }
  divideByAlpha(page);
  const { size } = await sharp(page, { raw: { width, height, channels: 4 } })
    .webp({ quality, alphaQuality: Math.min(100, quality + 10), smartSubsample: true })
    .toFile(file);
  return size;
}

/**
 * What reaches a picture's edge goes on for a pixel outside of it: the screen mixes neighbours, and a wall would fade
 * there, or a line of the background show between two pieces of it.
 */
function place(pixels: Uint8Array, picture: PlacedPicture, page: Uint8Array, size: { width: number; height: number }) {
  const from = new Uint32Array(pixels.buffer, pixels.byteOffset, picture.width * picture.height);
  const to = new Uint32Array(page.buffer);
  for (let y = -1; y <= picture.height; y++) {
    const line = picture.y + y;
    if (line < 0 || line >= size.height) continue;
    const row = within(y, picture.height) * picture.width;
    const isInside = y >= 0 && y < picture.height;
    if (isInside) to.set(from.subarray(row, row + picture.width), line * size.width + picture.x);
    for (let x = -1; x <= picture.width; x += isInside ? picture.width + 1 : 1) {
      const column = picture.x + x;
      const pixel = from[row + within(x, picture.width)]!;
      const goesOn = picture.isCoarse || pixel >>> 24 === OPAQUE;
      if (goesOn && column >= 0 && column < size.width) to[line * size.width + column] = pixel;
    }
  }
}

const OPAQUE = 255;
const within = (place: number, length: number) => Math.min(Math.max(place, 0), length - 1);

function divideByAlpha(pixels: Uint8Array): void {
  for (let i = 0; i < pixels.length; i += 4) {
    const alpha = pixels[i + 3]!;
    if (alpha === 0 || alpha === 255) continue;
    for (let channel = i; channel < i + 3; channel++) pixels[channel] = Math.min(255, (pixels[channel]! * 255) / alpha);
  }
}
