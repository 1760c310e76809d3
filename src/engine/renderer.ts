/**
 * PixiJS's renderer with just the parts that the engine draws with: they come with the page, while the renderer would
 * look for them one after another.
 */
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/mesh';
import { DOMAdapter, WebGLRenderer } from 'pixi.js';
import type { Canvas } from './device/device.ts';
import { drawingContext } from './drawing-context.ts';
import { MaskPipe } from './mask-pipe.ts';

export async function openRenderer(canvas: Canvas, background: number): Promise<WebGLRenderer> {
  const gl = drawingContext(canvas);
  if (gl) answerFrom(gl);
  const renderer = new WebGLRenderer<Canvas>();
  const { width, height } = canvas;
  const options = { antialias: false, autoDensity: false, skipExtensionImports: true };
  await renderer.init({ canvas, width, height, background, ...options });
  renderer.renderPipes.stencilMask = new MaskPipe(renderer);
  return renderer;
}

/**
 * PixiJS asks what the graphics chip can do in a WebGL context that it opens for that alone and then throws away, which
 * takes longer than anything else at the start. It is answered from the one that is there.
 */
function answerFrom(gl: object): void {
  const answers = new Proxy(gl, {
    get(_, name) {
      // One of them would throw it away.
      if (name === 'getExtension') return () => null;
      const value = Reflect.get(gl, name);
      return typeof value === 'function' ? value.bind(gl) : value;
    },
  });
  const adapter = DOMAdapter.get();
  const createCanvas = (width?: number, height?: number) => {
    const canvas = adapter.createCanvas(width, height) as Canvas;
    const getContext = canvas.getContext.bind(canvas) as (kind: string, options?: object) => unknown;
    return Object.assign(canvas, {
      getContext: (kind: string, options?: object) => (kind === 'webgl' ? answers : getContext(kind, options)),
    });
  };
  DOMAdapter.set({ ...adapter, createCanvas });
}
