/** Stands behind the canvas in the page: the graphics chip gets ready while the game's code is on its way. */
import { drawingContext, drawnSharpness } from '../engine/drawing-context.ts';

const screen = document.querySelector('canvas')!;
const { width, height } = screen.getBoundingClientRect();
const sharpness = drawnSharpness(devicePixelRatio || 1);
// Later each change of size would hold up the first picture.
screen.width = Math.round(width * sharpness);
screen.height = Math.round(height * sharpness);

const context = drawingContext(screen) as WebGLRenderingContext | null;
if (context) {
  const find = context.getExtension.bind(context) as (name: string) => unknown;
  // PixiJS asks for every way to pack pictures, waits for each answer, and the game uses none.
  Object.assign(context, { getExtension: (name: string) => (name.includes('compress') ? null : find(name)) });
}
