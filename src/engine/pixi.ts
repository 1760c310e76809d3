/** The one door to PixiJS, so that it also loads where there is no browser: it looks for a navigator on import. */
import './headless.ts';

export {
  autoDetectRenderer,
  CanvasSource,
  Container,
  Graphics,
  Matrix,
  Mesh,
  MeshGeometry,
  Rectangle,
  type Renderer,
  Sprite as PixiSprite,
  Texture,
  TextureSource,
} from 'pixi.js';
