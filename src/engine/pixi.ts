/** The one door to PixiJS, so that it also loads where there is no browser: it looks for a navigator on import. */
import './headless.ts';

export {
  CanvasSource,
  Container,
  Graphics,
  GraphicsPath,
  Matrix,
  Mesh,
  MeshGeometry,
  NineSliceSprite,
  Particle,
  ParticleContainer,
  Rectangle,
  RenderTexture,
  Sprite as PixiSprite,
  Text,
  type TextStyleOptions,
  Texture,
  TextureSource,
} from 'pixi.js';
