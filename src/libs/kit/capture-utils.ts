/** Pictures of a node as it looks now: to be shown, sent or saved. Each belongs to whoever asked for it. */
import { device } from '#device';
import { director, type Node, Photo, type SpriteFrame, system, Transform, view } from '#engine';
import type { Canvas } from '#engine/device/device';
import { vq } from '../facade/vq.ts';

export interface CaptureOptions {
  /** What lies in the middle of the picture, in the node's own space: the middle of its box when left out. */
  x?: number;
  y?: number;
  /** Of the picture; as large as the node is seen when left out. */
  width?: number;
  height?: number;
}

interface HostCanvas extends Canvas {
  toTempFilePathSync?(options: object): string;
}

const SAVED = 'tmpImg.png';

/** The whole scene is seen through the window. */
const boxOf = (node: Node) =>
  node.parent ? node.localBox() : { centerX: view.visibleWidth / 2, centerY: view.visibleHeight / 2, ...visibleSize() };
const visibleSize = () => ({ width: view.visibleWidth, height: view.visibleHeight });

export const getRenderTexture = (node?: Node, options?: CaptureOptions): Photo | null => photograph(node, options);

/** What is sent or saved has a dot for each unit, whatever the screen has. */
const DOTS_IN_FILES = 1;

function photograph(node: Node = director.scene, options: CaptureOptions = {}, dots?: number): Photo | null {
  if (!node.isValid) return null;
  const { a, b, c, d } = node.worldTransform();
  const [scaleX, scaleY] = [Math.hypot(a, b), Math.hypot(c, d)];
  const box = boxOf(node);
  const { x = box.centerX, y = box.centerY, width = box.width * scaleX, height = box.height * scaleY } = options;
  const photo = new Photo(Math.floor(width), Math.floor(height), dots);
  photo.take(node, new Transform(scaleX, 0, 0, scaleY, -x * scaleX, -y * scaleY));
  return photo;
}

export const capture: (node?: Node, options?: CaptureOptions) => SpriteFrame | null = getRenderTexture;

// ---- what others can use

/** With the photo's own dots. */
function canvasOf(photo: Photo): Canvas {
  const { pixels, width, height } = photo.read();
  const canvas = device.makeCanvas(width, height);
  const pen = canvas.getContext('2d')!;
  const picture = pen.createImageData(width, height);
  picture.data.set(pixels);
  pen.putImageData(picture, 0, 0);
  return canvas;
}

/** Address of a PNG picture, which hosts and other apps can open. */
export function toImgUrl(photo: Photo): string {
  const canvas: HostCanvas = device.makeCanvas(photo.width, photo.height);
  canvas.getContext('2d')!.drawImage(canvasOf(photo), 0, 0, photo.width, photo.height);
  if (canvas.toTempFilePathSync) return canvas.toTempFilePathSync({});
  const url = canvas.toDataURL('image/png');
  const folder = vq.env.USER_DATA_PATH;
  if (!system.isNative || !folder) return url;
  const path = `${folder}/${SAVED}`;
  vq.getFileSystemManager().writeFileSync(path, url.slice(url.indexOf(',') + 1), 'base64');
  return path;
}

export function getImgUrl(node?: Node, options?: CaptureOptions): string | null {
  const photo = photograph(node, options, DOTS_IN_FILES);
  if (!photo) return null;
  const url = toImgUrl(photo);
  photo.release();
  return url;
}
