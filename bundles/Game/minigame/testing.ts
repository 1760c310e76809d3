import { bundles, director, type Node, Prefab } from '#engine';
import type { Element } from '#engine/jsx-runtime';
import { run } from '#engine/play';
import { startGame } from '#game/testing';

/** One page of the gallery, alone on the screen. */
export async function playPage(page: Element): Promise<Node> {
  const path = `minigame/prefab/${page.props.name}`;
  await startGame({}, { [path]: page });
  const node = bundles.get('Game')!.known(path, Prefab)!.instantiate();
  director.scene.find('Canvas')!.addChild(node);
  await run(0.1);
  return node;
}
