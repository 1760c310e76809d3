/** PixiJS on a host: it draws without making code from text, and finds canvases and pictures there. */
import '../../headless.ts';
import 'pixi.js/unsafe-eval';
import { type Adapter, DOMAdapter } from 'pixi.js';
import { device } from '#device';
import { host } from './api.ts';

const missing = (): never => {
  throw new Error('Hosts have no such thing');
};

/** PixiJS asks by `instanceof` whether a context is an old one. */
const isOldContext = { [Symbol.hasInstance]: (context: object) => !('texStorage2D' in context) };

DOMAdapter.set({
  createCanvas: (width = 1, height = 1) => device.makeCanvas(width, height),
  createImage: () => host.createImage(),
  getWebGLRenderingContext: () => isOldContext,
  getCanvasRenderingContext2D: () => ({ prototype: {} }),
  getNavigator: () => ({ userAgent: device.platform, gpu: null }),
  getBaseUrl: () => '',
  getFontFaceSet: () => null,
  fetch: missing,
  parseXML: missing,
} as unknown as Adapter);
