/** One pip for each difference of a pair of pictures. A star flies to the next one whenever a difference is found. */
import { cloneNode, type Node, Particles, type Point, tween } from '#engine';

/** Units per second. */
const STAR_SPEED = 1000;

export interface PipNodes {
  node_progress: Node;
  /** A pip: child 0 shows until it is found, child 1 from then on, child 2 flashes. */
  node_item: Node;
  node_starParticle: Node;
}

export class DifferencePips {
  constructor(private readonly nodes: PipNodes) {
    nodes.node_item.active = false;
    nodes.node_starParticle.active = false;
  }

  reset(count: number): void {
    const { node_progress, node_item } = this.nodes;
    node_progress.destroyAllChildren();
    for (let index = 0; index < count; index++) {
      const pip = node_progress.addChild(cloneNode(node_item));
      pip.active = true;
      showFound(pip, false);
    }
  }

  /** The n-th difference was found at that place of the world. */
  async light(place: Point, count: number): Promise<void> {
    const pip = this.nodes.node_progress.children[count - 1];
    if (!pip) return;
    await this.flyStar(place, pip);
    if (pip.isValid) flash(pip);
  }

  private async flyStar(place: Point, pip: Node): Promise<void> {
    const { node_starParticle } = this.nodes;
    const layer = node_starParticle.parent!;
    const star = layer.addChild(cloneNode(node_starParticle));
    star.position = layer.toLocal(place);
    star.active = true;
    star.getComponentInChildren(Particles)?.restart();
    const goal = layer.toLocal(pip.worldPosition());
    const way = Math.hypot(goal.x - star.x, goal.y - star.y);
    await tween(star)
      .to(way / STAR_SPEED, goal)
      .run();
    star.destroy();
  }
}

function showFound(pip: Node, found: boolean): void {
  const [open, done, light] = pip.children;
  open!.active = !found;
  done!.active = light!.active = found;
}

function flash(pip: Node): void {
  showFound(pip, true);
  pip.scale = 0.5;
  tween(pip).to(0.2, { scale: 1.3 }).to(0.1, { scale: 1 }).start();
  const light = pip.children[2]!;
  light.opacity = 100;
  tween(light).to(0.2, { opacity: 255 }).delay(0.1).to(0.1, { opacity: 0 }).start();
}
