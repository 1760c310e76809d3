/** The one door to PixiJS, so that it also loads where there is no browser: it looks for a navigator on import. */
import './headless.ts';

export {
  CanvasSource,
  Container,
  Graphics,
  Matrix,
  Mesh,
  MeshGeometry,
  Rectangle,
  Sprite as PixiSprite,
  Texture,
  TextureSource,
  type WebGLRenderer,
} from 'pixi.js';
