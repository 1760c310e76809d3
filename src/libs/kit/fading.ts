import { type Node, stopTweens, tween } from '#engine';

const SECONDS = 0.1;

export async function fadeIn(node: Node): Promise<void> {
  stopTweens(node);
  node.opacity = 0;
  node.active = true;
  await tween(node).to(SECONDS, { opacity: 255 }).run();
}

export async function fadeOut(node: Node): Promise<void> {
  stopTweens(node);
  // Time stands still for what nobody sees.
  if (!node.isActive) {
    node.opacity = 0;
    node.active = false;
    return;
  }
  // Called back meanwhile, it stays.
  if (await tween(node).to(SECONDS, { opacity: 0 }).run()) node.active = false;
}
