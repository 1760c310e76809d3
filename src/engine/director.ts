/** Which scene runs, and the nodes that outlive scenes. */

import type { Progress } from './assets/bundle.ts';
import { bundles } from './assets/bundles.ts';
import { audio } from './audio.ts';
import { Events } from './events.ts';
import { loop } from './loop.ts';
import { Node } from './node.ts';
import { Prefab } from './prefab.ts';
import { touches } from './touch.ts';
import { view } from './view.ts';

/** The bundle that the game cannot start without. Its scenes, like those of other bundles, lie in the folder "scene". */
const START_BUNDLE = 'main';

class Director {
  /** "end" when the game is over. */
  readonly events = new Events();

  /** The running scene's root: origin bottom left, as large as what can be seen. */
  scene: Node;

  /** Holds the nodes that stay when scenes change; they draw above the scene. */
  readonly persistent: Node;

  private ended = false;

  constructor() {
    this.scene = makeRoot('');
    this.persistent = makeRoot('persistent');
    this.persistent.refreshActive(true);
    touches.roots = () => [this.scene, this.persistent];
    view.events.on('resize', () => {
      for (const root of [this.scene, this.persistent]) root.setSize(view.visibleWidth, view.visibleHeight);
    });
  }

  get hasEnded(): boolean {
    return this.ended;
  }

  /** Takes a node over into all later scenes, at the same place. */
  keep(node: Node): void {
    node.moveTo(this.persistent);
  }

  async preloadScene(name: string, progress?: Progress): Promise<void> {
    progress?.(0, 1);
    await this.scenePrefab(name);
    progress?.(1, 1);
  }

  private async scenePrefab(name: string): Promise<Prefab> {
    const path = `scene/${name}`;
    const home = bundles.all().find(bundle => bundle.has(path, Prefab)) ?? (await bundles.load(START_BUNDLE));
    return home.load(path, Prefab);
  }

  /** Settles after the new scene's load hooks ran; inside them it already is the current one. */
  async loadScene(name: string): Promise<Node> {
    const prefab = await this.scenePrefab(name);
    return this.runScene(name, prefab.instantiate());
  }

  /** The node's children become the scene's; tests hand over what they built. */
  runScene(name: string, content: Node): Node {
    const old = this.scene;
    this.scene = makeRoot(name);
    old.active = false;
    for (const child of [...content.children]) child.setParent(this.scene);
    content.destroy();
    old.destroy();
    this.scene.refreshActive(true);
    return this.scene;
  }

  /** For good: nothing updates any more. The page that shows the game puts its own last word on top. */
  end(): void {
    if (this.ended) return;
    this.ended = true;
    loop.pause();
    touches.cancelAll();
    audio.stopAll();
    this.events.emit('end');
  }
}

function makeRoot(name: string): Node {
  const root = new Node(name);
  root.setAnchor(0, 0);
  root.setSize(view.visibleWidth, view.visibleHeight);
  return root;
}

export const director = new Director();
