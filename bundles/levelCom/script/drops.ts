/**
 * What becomes of a thing that is let go over another, and of a tap. The first row that fits decides:
 *
 *     const drops: Drop[] = [
 *       { prop: 'hammer', on: 'tub', when: () => !this.isBroken, does: () => this.smash() },
 *       { prop: 'hammer', on: ['leftToilet', 'rightToilet'], does: toilet => this.break(toilet) },
 *     ];
 *     dropped(drops, hammer, this.node);
 */
import type { Node, Point } from '#engine';
import { PolygonCollider } from './polygon-collider.ts';

export interface Rule {
  /** Names of the nodes of which one has to be touched. */
  on: string | readonly string[];
  when?: () => boolean;
  /** It acts a single time; after that the next rows have their turn. */
  once?: boolean;
  does: (target: Node) => void;
}

export interface Drop extends Rule {
  prop: string;
}

const spent = new WeakSet<Rule>();

/** False when nothing comes of it. The place may be hidden: a fire can be lit where none burns yet. */
export const dropped = (drops: readonly Drop[], prop: Node, level: Node): boolean =>
  follow(
    drops.filter(drop => drop.prop === prop.name),
    target => touch(prop, target),
    level,
  );

/** The same for a finger; it touches only what is seen. */
export const tapped = (taps: readonly Rule[], point: Point, level: Node): boolean =>
  follow(taps, target => target.isActive && target.worldBoxWithChildren().contains(point), level);

/** The boxes meet; a place with an outline of its own has to lie under the middle of the prop. */
export const touch = (prop: Node, place: Node): boolean =>
  place.getComponent(PolygonCollider)?.contains(prop.worldPosition()) ??
  prop.worldBoxWithChildren().intersects(place.worldBoxWithChildren());

/** Where a prop was let go over the scene; null after a mere tap in the tray. */
export function placeIn(scene: Node, prop: Node): Point | null {
  const place = prop.worldPosition();
  return scene.worldBox().contains(place) ? place : null;
}

function follow(rules: readonly Rule[], isMet: (target: Node) => boolean, level: Node): boolean {
  for (const rule of rules) {
    if (spent.has(rule)) continue;
    const target = [rule.on]
      .flat()
      .map(name => nodeOf(level, name))
      .find(isMet);
    if (!target || rule.when?.() === false) continue;
    if (rule.once) spent.add(rule);
    rule.does(target);
    return true;
  }
  return false;
}

export function nodeOf(level: Node, name: string): Node {
  const node = level.find(name);
  if (!node) throw new Error(`"${level.name}" has no "${name}"`);
  return node;
}
