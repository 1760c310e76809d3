/** Pictures of a node in its own size, whatever it is scaled to, and their dots: for whoever works on them. */
import { director, Node, Photo, Shader, type ShaderValue, Sprite, type SpriteFrame, Transform } from '#engine';

/** A function of one's own through which a picture is seen: see `Shader`. */
export interface Material {
  code: string;
  values?: Record<string, ShaderValue>;
}

/** Dots for each unit, whatever the screen has. */
const DOTS = 1;

/** In a picture that the caller has already, or in a new one; null when the node is gone. */
export function getRenderTexture(node: Node, photo?: Photo): Photo | null {
  if (!node.isValid) return null;
  const { centerX, centerY } = node.localBox();
  const [width, height] = [Math.floor(node.width), Math.floor(node.height)];
  const target = photo ?? new Photo(width, height, DOTS);
  target.resize(width, height);
  target.take(node, new Transform(1, 0, 0, 1, -centerX, -centerY));
  return target;
}

export function renderWithMaterial(frame: SpriteFrame, photo?: Photo | Material, material?: Material): Photo | null {
  if (photo && !(photo instanceof Photo)) return renderWithMaterial(frame, undefined, photo);
  const node = director.scene.addChild(new Node('renderWithMaterial'));
  node.setSize(frame.width, frame.height);
  node.addComponent(Sprite).frame = frame;
  if (material) node.addComponent(Shader, shader => Object.assign(shader, material));
  const rendered = getRenderTexture(node, photo);
  node.destroy();
  return rendered;
}

/** Four bytes for each dot, opacity last, the upper row first; with `flip` off the lower one. */
export function getPixelsData(node: Node, flip = true): Uint8Array | null {
  const photo = getRenderTexture(node);
  if (!photo) return null;
  const { pixels, width } = photo.read();
  photo.release();
  return flip ? pixels : flipY(pixels, width * 4);
}

export function flipY(bytes: Uint8Array, rowLength: number): Uint8Array {
  const flipped = new Uint8Array(bytes.length);
  for (let from = 0, to = bytes.length - rowLength; to >= 0; from += rowLength, to -= rowLength)
    flipped.set(bytes.subarray(from, from + rowLength), to);
  return flipped;
}
