/**
 * What the graphics chip holds while a picture is not here: one clear dot. By itself PixiJS would set aside as much as the
 * whole picture takes, whenever something that still shows it is drawn.
 */
import { ExtensionType, extensions, type GLTextureUploader } from '../pixi.ts';

export const NO_PICTURE = 'none';

const ref: GLTextureUploader = {
  id: NO_PICTURE,
  upload(_, { target, internalFormat, format, type }, gl) {
    gl.texImage2D(target, 0, internalFormat, 1, 1, 0, format, type, null);
  },
};
extensions.add({ type: ExtensionType.TextureUploaderWebGL, name: NO_PICTURE, ref });
