import { G_Res } from '#core/res';
import {
  Button,
  type Camera,
  type Listener,
  type Node,
  Photo,
  type Point,
  Sprite,
  SpriteFrame,
  Transform,
  view,
} from '#engine';
import { log } from '#engine/log';

/** Another parent, the same place on the screen. */
export const changParent = (node: Node, parent: Node): void => node.moveTo(parent);

export function GetWorldPostation2(node: Node): Point {
  log('GetWorldPostation2:', node.position);
  return node.worldPosition();
}

/** The node itself or the first below it, each subtree searched to its end before the next. */
export function DeepFindChildByName(root: Node, name: string): Node | null {
  if (root.name === name) return root;
  for (const child of root.children) {
    const found = DeepFindChildByName(child, name);
    if (found) return found;
  }
  return null;
}

/** False when the node lies wholly to the left or right of the screen; how high it is plays no part. */
export function checkNodeInWinView(node: Node, camera: Camera): boolean {
  const { x } = camera.worldToScreen(node.worldPosition());
  return x - node.width / 2 <= view.visibleWidth && x + node.width / 2 >= 0;
}

// ---- taps

export function addClick(node: Node, handler: Listener, receiver?: unknown): void {
  ensureButton(node);
  node.on('click', handler, receiver);
}

export function addClickOnce(node: Node, handler: Listener, receiver?: unknown): void {
  ensureButton(node);
  node.once('click', handler, receiver);
}

export const removeClick = (node: Node): void => node.off('click');

function ensureButton(node: Node): void {
  if (!node.getComponent(Button)) node.addComponent(Button);
}

// ---- pictures

/** The node as it looks now, around its anchor. A picture that is handed in is taken anew if it has the right size. */
export const getRenderTexture = (node: Node, photo?: Photo): Photo | null => photograph(node, new Transform(), photo);

/** The same, seen from another node's place, left and right exchanged. */
export const getRenderTextureByParent = (node: Node, parent: Node, photo?: Photo): Photo | null =>
  photograph(node, new Transform(-1).times(parent.worldTransform().inverse()).times(node.worldTransform()), photo);

function photograph(node: Node, place: Transform, old?: Photo): Photo | null {
  if (!node.isValid) return null;
  const [width, height] = [Math.floor(node.width), Math.floor(node.height)];
  const photo = old?.width === width && old.height === height ? old : new Photo(width, height);
  photo.take(node, place);
  return photo;
}

/** A picture from an address, or one of the game's own. What cannot be loaded leaves the sprite as it is. */
export async function setSprite(node: Node, path: string): Promise<void> {
  const isRemote = /^(https?:)?\//.test(path);
  const frame = isRemote ? await G_Res.loadUrl(path, '') : await G_Res.load(path, SpriteFrame);
  const sprite = node.getComponent(Sprite);
  if (!frame) log(`加载图片资源失败:${path}`);
  else if (sprite) sprite.frame = frame;
}
