/** Eleven rings that hold each other: seven with a gap, and four baskets whose cats have their paws on them. */
import { Node, type Point, ref, register } from '#engine';
import { GamePage } from '../shared/game-page.ts';
import { Paw } from './paw.ts';
import { Ring } from './ring.ts';
import { gameCfg, type RingRule } from './rules.ts';

const offsetAngle = 3;
/** How far from a ring's line a finger still meets it. */
const GRIP = 40;

export class CircularRingGame extends GamePage {
  ringRoot = ref(Node);
  paws = ref(Node);
  hand = ref(Node);
  win = ref(Node);
  private readonly removeIdMap = new Set<number>();

  override onLoad(): void {
    for (const node of this.ringRoot.children) node.getComponent(Ring)!.init(this);
    this.win.active = false;
  }

  /** Lines run near each other: the nearest is meant. Anywhere in a basket its cat is met, unless a line is near. */
  ringAt(place: Point): Node | null {
    const { x, y } = this.ringRoot.toLocal(place);
    const distance = (ring: Node) => {
      const beyond = Math.hypot(x - ring.x, y - ring.y) - ring.width / 2;
      const isInBasket = beyond < 0 && this.ruleOf(Number(ring.name)).rotate.length > 0;
      return isInBasket ? GRIP / 2 : Math.abs(beyond);
    };
    const [nearest] = [...this.ringRoot.children].sort((one, other) => distance(one) - distance(other));
    return nearest && distance(nearest) < GRIP ? nearest : null;
  }

  /** Between 0 and 360. */
  normalizeAngle(angle: number): number {
    return ((angle % 360) + 360) % 360;
  }

  private angleOf(node: Node): number {
    return this.normalizeAngle(node.angle);
  }

  private areGone(ids: readonly number[]): boolean {
    return ids.every(id => this.removeIdMap.has(id));
  }

  checkIsRotate(id: number): boolean {
    return this.areGone(gameCfg[id]!.rotate);
  }

  // ---- paws

  private get allPaws(): Paw[] {
    return this.paws.children.map(node => node.getComponent(Paw)!);
  }

  /** Those of this ring that have nothing under them let go; tells whether there is one. */
  showFreePaws(id: number): boolean {
    const angle = this.angleOf(this.ringRoot.child(`${id}`)!);
    const over = this.allPaws.filter(paw => paw.ring === id && paw.node.active);
    const free = over.filter(paw => Math.abs(paw.angle - angle) < offsetAngle);
    for (const paw of over) paw.showFree(free.includes(paw));
    if (free.length) this.hand.active = false;
    return free.length > 0;
  }

  // ---- what comes free

  removeRing(id: number): void {
    this.removeIdMap.add(id);
  }

  /** One at a time: when it is gone, the next follows. */
  checkIsRemove(): void {
    if (this.removeIdMap.size === gameCfg.length) return this.showWon(this.win);
    for (const node of this.ringRoot.children) {
      const ring = node.getComponent(Ring)!;
      const id = Number(node.name);
      if (ring.isFlying || !this.isFree(node, id)) continue;
      for (const paw of this.allPaws) if (paw.cat === id || paw.ring === id) paw.withdraw();
      return void ring.playFlyAnim();
    }
  }

  private isFree(node: Node, id: number): boolean {
    return (
      this.checkAngleRemove(node, id) ||
      this.checkIdAndAngleRemove(node, id) ||
      this.checkIdAndIdRemove(node, id) ||
      this.checkIdOtherAngle(node, id)
    );
  }

  private ruleOf(id: number): RingRule {
    return gameCfg[id]!;
  }

  checkAngleRemove(node: Node, id: number): boolean {
    const { angle } = this.ruleOf(id);
    return angle !== undefined && Math.abs(angle - this.angleOf(node)) < offsetAngle;
  }

  checkIdAndAngleRemove(node: Node, id: number): boolean {
    const { id_angle = [] } = this.ruleOf(id);
    return id_angle.some(({ id, angle }) => this.areGone(id) && Math.abs(angle - this.angleOf(node)) <= offsetAngle);
  }

  checkIdAndIdRemove(_node: Node, id: number): boolean {
    const { id_id } = this.ruleOf(id);
    return !!id_id && this.areGone(id_id);
  }

  checkIdOtherAngle(_node: Node, id: number): boolean {
    const { id_other_angle: held } = this.ruleOf(id);
    const stands = (other: number, index: number) => {
      const ring = this.ringRoot.child(`${other}`);
      return !ring || Math.abs(held!.angle[index]! - this.angleOf(ring)) <= offsetAngle;
    };
    return !!held && held.id.every(stands);
  }
}
register({ CircularRingGame });
