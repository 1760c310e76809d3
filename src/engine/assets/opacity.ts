/** Where a picture is transparent, read from its page once. */
import { device } from '#device';
import type { FrameInfo } from './manifest.ts';
import type { SpriteFrame } from './sprite-frame.ts';

/** One byte for each pixel of its part of the page. */
const alphas = new WeakMap<SpriteFrame, Uint8Array>();

/** The place is measured in the picture from its upper left corner. Where there is no screen, all of it is opaque. */
export function isOpaque(frame: SpriteFrame, x: number, y: number): boolean {
  if (!device.screen) return true;
  const pixel = pixelAt(frame.info, x, y);
  if (pixel === null || !frame.isLoaded) return false;
  const alpha = alphas.get(frame) ?? readAlpha(frame);
  alphas.set(frame, alpha);
  return alpha[pixel]! > 0;
}

function pixelAt({ left = 0, top = 0, pixels, w, h, rotated }: FrameInfo, x: number, y: number): number | null {
  const across = Math.floor((x - left) * pixels);
  const down = Math.floor((y - top) * pixels);
  const [column, row] = rotated ? [w - 1 - down, across] : [across, down];
  return column >= 0 && row >= 0 && column < w && row < h ? row * w + column : null;
}

function readAlpha({ info: { x, y, w, h }, texture }: SpriteFrame): Uint8Array {
  const context = device.makeCanvas(w, h).getContext('2d')!;
  context.drawImage(texture.source.resource as HTMLImageElement, x, y, w, h, 0, 0, w, h);
  const { data } = context.getImageData(0, 0, w, h);
  return Uint8Array.from({ length: w * h }, (_, pixel) => data[pixel * 4 + 3]!);
}
