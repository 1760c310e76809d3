import { TexturePool } from './pixi.ts';

/**
 * Filters and soft masks draw on sheets of their own first. PixiJS keeps one of each size for good: those that nobody
 * draws on leave the graphics chip.
 */
export const freeEffectSheets = (): void => TexturePool.clear();
