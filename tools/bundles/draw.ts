/** Turns one drawing or picture file into pixels without its transparent edge. */
import { readFile } from 'node:fs/promises';
import { promisify } from 'node:util';
import { deflate } from 'node:zlib';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { writeWhole } from './cache.ts';
import { wholeFont } from './whole-font.ts';

export interface Pixels {
  /** Pixels per design unit. */
  scale: number;
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Rows of red, green, blue, alpha; colours are multiplied by alpha. */
interface Bitmap {
  width: number;
  height: number;
  pixels: Uint8Array;
}

/** Recorded pictures are drawn at twice the design size. */
const PIXELS_IN_FILES = 2;

export async function measureFile(source: string): Promise<{ width: number; height: number }> {
  const { width, height } = await sharp(source).metadata();
  const scale = source.endsWith('.svg') ? 1 : PIXELS_IN_FILES;
  return { width: width / scale, height: height / scale };
}

/** Writes the compressed pixels to `file`. */
export async function drawSvg(svg: string, scale: number, file: string): Promise<Pixels> {
  const drawing = parse(svg, scale);
  if (!(Math.min(drawing.width, drawing.height) * scale >= 1)) {
    throw new Error(`a picture of ${drawing.width} x ${drawing.height} has no pixels`);
  }
  return keepVisible(drawWhole(svg, drawing, scale), scale, file);
}

const parse = (svg: string, scale: number): Resvg =>
  new Resvg(svg, {
    fitTo: { mode: 'zoom', value: scale },
    font: { loadSystemFonts: false, fontFiles: [wholeFont], defaultFontFamily: 'ZCOOL KuaiLe' },
  });

/**
 * The renderer ends the whole process over a translucent group that lies too far from the picture. So a picture that
 * shows a small part of something large is drawn on a larger sheet and cut out.
 */
function drawWhole(svg: string, drawing: Resvg, scale: number): Bitmap {
  const { width, height } = drawing;
  const box = drawing.getBBox();
  const sheetWidth = sheetFor(width, box?.x, box?.width);
  const sheetHeight = sheetFor(height, box?.y, box?.height);
  if (sheetWidth === width && sheetHeight === height) return render(drawing);

  const frame = `width="${sheetWidth}" height="${sheetHeight}" viewBox="0 0 ${sheetWidth} ${sheetHeight}"`;
  const sheet = render(parse(svg.replace(/width="[^"]*" height="[^"]*" viewBox="[^"]*"/, frame), scale));
  const picture = cut(sheet, { left: 0, top: 0, width: Math.round(width * scale), height: Math.round(height * scale) });
  // The sheet has whole pixels, and what is drawn on it grows or shrinks a little with it.
  return closeEdges(picture, (width * sheet.width) / sheetWidth, (height * sheet.height) / sheetHeight);
}

/**
 * A picture that ends within a pixel covers only a part of its last column or row, and what lies behind would shine
 * through there. They take over what is beside them.
 */
function closeEdges(bitmap: Bitmap, exactWidth: number, exactHeight: number): Bitmap {
  const { width, height, pixels } = bitmap;
  const words = new Uint32Array(pixels.buffer, pixels.byteOffset, width * height);
  if (exactWidth < width - EXACT && width > 1) {
    for (let end = width - 1; end < words.length; end += width) words[end] = words[end - 1]!;
  }
  if (exactHeight < height - EXACT && height > 1)
    words.copyWithin((height - 1) * width, (height - 2) * width, (height - 1) * width);
  return bitmap;
}

/** Sizes are products of fractions. */
const EXACT = 0.01;

function render(drawing: Resvg): Bitmap {
  // The renderer copies all pixels each time they are asked for.
  const { width, height, pixels } = drawing.render();
  return { width, height, pixels };
}

const sheetFor = (length: number, start = 0, span = 0): number =>
  Math.ceil(Math.max(length, 1 - start, start + span + 1));

export async function drawFile(source: string, scale: number, file: string): Promise<Pixels> {
  if (source.endsWith('.svg')) return drawSvg(await readFile(source, 'utf8'), scale, file);
  const own = await sharp(source).metadata();
  const used = Math.min(scale, PIXELS_IN_FILES);
  const { data, info } = await sharp(source)
    .ensureAlpha()
    .resize({ width: Math.round((own.width * used) / PIXELS_IN_FILES) })
    .raw()
    .toBuffer({ resolveWithObject: true });
  multiplyAlpha(data);
  return keepVisible({ width: info.width, height: info.height, pixels: data }, used, file);
}

function multiplyAlpha(pixels: Uint8Array): void {
  for (let i = 0; i < pixels.length; i += 4) {
    const alpha = pixels[i + 3]!;
    if (alpha === 255) continue;
    for (let channel = i; channel < i + 3; channel++) pixels[channel] = Math.round((pixels[channel]! * alpha) / 255);
  }
}

async function keepVisible(bitmap: Bitmap, scale: number, file: string): Promise<Pixels> {
  const box = visibleBox(bitmap);
  await writeWhole(file, await promisify(deflate)(cut(bitmap, box).pixels, { level: 1 }));
  return { scale, ...box };
}

function cut(bitmap: Bitmap, { left, top, width, height }: Omit<Pixels, 'scale'>): Bitmap {
  const pixels = new Uint8Array(width * height * 4);
  for (let y = 0; y < height; y++) {
    const start = ((top + y) * bitmap.width + left) * 4;
    pixels.set(bitmap.pixels.subarray(start, start + width * 4), y * width * 4);
  }
  return { width, height, pixels };
}

/** At least one pixel, so that an empty picture is still a picture. */
function visibleBox({ width, height, pixels }: Bitmap) {
  const words = new Uint32Array(pixels.buffer, pixels.byteOffset, width * height);
  const isRowEmpty = (y: number) => words.subarray(y * width, (y + 1) * width).every(pixel => pixel === 0);
  let top = 0;
  while (top < height - 1 && isRowEmpty(top)) top++;
  let bottom = height;
  while (bottom > top + 1 && isRowEmpty(bottom - 1)) bottom--;
  const isColumnEmpty = (x: number) => {
    for (let y = top; y < bottom; y++) if (words[y * width + x] !== 0) return false;
    return true;
  };
  let left = 0;
  while (left < width - 1 && isColumnEmpty(left)) left++;
  let right = width;
  while (right > left + 1 && isColumnEmpty(right - 1)) right--;
  return { left, top, width: right - left, height: bottom - top };
}
