/** The one door to PixiJS, so that it also loads where there is no browser: it looks for a navigator on import. */
import './headless.ts';

export {
  AlphaFilter,
  Buffer,
  BufferUsage,
  CanvasSource,
  Container,
  defaultFilterVert,
  ExtensionType,
  extensions,
  Filter,
  Geometry,
  type GLTextureUploader,
  GlProgram,
  Graphics,
  Matrix,
  Mesh,
  MeshGeometry,
  Rectangle,
  Shader as PixiShader,
  Sprite as PixiSprite,
  Texture,
  TexturePool,
  TextureSource,
  UniformGroup,
  type WebGLRenderer,
} from 'pixi.js';
