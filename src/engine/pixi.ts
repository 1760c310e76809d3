/** The one door to PixiJS, so that it also loads where there is no browser: it looks for a navigator on import. */
import './headless.ts';

export {
  CanvasSource,
  Container,
  defaultFilterVert,
  Filter,
  Graphics,
  Matrix,
  Mesh,
  MeshGeometry,
  Rectangle,
  Sprite as PixiSprite,
  Texture,
  TextureSource,
  UniformGroup,
  type WebGLRenderer,
} from 'pixi.js';
