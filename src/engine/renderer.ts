/**
 * PixiJS's renderer with just the parts that the engine draws with: they come with the page, while the renderer would
 * look for them one after another.
 */
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/mesh';
import { WebGLRenderer } from 'pixi.js';
import type { Canvas } from './device/device.ts';
import { MaskPipe } from './mask-pipe.ts';

export async function openRenderer(canvas: Canvas, background: number): Promise<WebGLRenderer> {
  const renderer = new WebGLRenderer<Canvas>();
  await renderer.init({ canvas, background, antialias: false, autoDensity: false, skipExtensionImports: true });
  renderer.renderPipes.stencilMask = new MaskPipe(renderer);
  return renderer;
}
