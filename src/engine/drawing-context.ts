/**
 * What the game's screen is drawn through. To open it takes longer than anything else at the start, so a page does that
 * while the game's code is still on its way.
 */
import type { Canvas } from './device/device.ts';

/** More pixels than this cost a phone more than an eye can see. */
const SHARPEST = 2;

/** Pixels for each point of a screen that has so many. */
export const drawnSharpness = (sharpness: number): number => Math.min(sharpness, SHARPEST);

/** As PixiJS would ask for it. */
const wishes = { alpha: false, antialias: false, stencil: true, powerPreference: 'default' } as const;

/** The same one whenever it is asked for. */
export const drawingContext = (screen: Canvas) =>
  screen.getContext('webgl2', wishes) ?? screen.getContext('webgl', wishes);
