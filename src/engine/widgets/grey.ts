/** Grey copies of pictures, made once each, so that grey sprites draw as quickly as others. */
import { device } from '#device';
import type { SpriteFrame } from '../assets/sprite-frame.ts';
import { CanvasSource, Texture } from '../pixi.ts';

const copies = new WeakMap<SpriteFrame, Texture>();

/** The frame must be loaded. */
export function greyTexture(frame: SpriteFrame): Texture {
  const copy = copies.get(frame) ?? makeGrey(frame);
  copies.set(frame, copy);
  return copy;
}

function makeGrey({ info, texture }: SpriteFrame): Texture {
  const { x, y, w, h } = info;
  const canvas = device.makeCanvas(w, h);
  const context = canvas.getContext('2d')!;
  const draw = () => context.drawImage(texture.source.resource as HTMLImageElement, x, y, w, h, 0, 0, w, h);
  draw();
  // Takes all colour out, but also fills the transparent parts: the picture itself then cuts them off again.
  context.globalCompositeOperation = 'saturation';
  context.fillStyle = '#808080';
  context.fillRect(0, 0, w, h);
  context.globalCompositeOperation = 'destination-in';
  draw();
  const source = new CanvasSource({ resource: canvas });
  // The graphics chip gives the copy up together with the picture.
  texture.source.once('unload', () => source.unload());
  return new Texture({
    source,
    orig: texture.orig,
    trim: texture.trim ?? undefined,
    rotate: texture.rotate,
  });
}
