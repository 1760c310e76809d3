/**
 * What becomes of a thing that is let go over another, and of a tap. The first row that fits decides:
 *
 *     override drops: Drop[] = [
 *       { prop: 'hammer', on: 'tub', when: () => !this.isBroken, does: (tub, beat) => this.smash(tub, beat) },
 *       { prop: 'hammer', on: ['leftToilet', 'rightToilet'], says: lines.ouch },
 *     ];
 */
import type { SpokenLine } from '#art/sound/lines';
import type { Node, Point } from '#engine';
import { type Beat, levelScreen } from '#game';
import { PolygonCollider } from './polygon-collider.ts';

export interface Rule {
  /** Names of the nodes of which one has to be touched. */
  on: string | readonly string[];
  when?: () => boolean;
  /** It acts a single time; after that the next rows have their turn. */
  once?: boolean;
  /** What somebody says about it. */
  says?: SpokenLine;
  /** One beat, which closes input as long as it lasts. */
  does?: (place: Node, beat: Beat) => unknown;
  /** The player's turn is over, with this word; the story goes on when all is said and done. */
  ends?: string;
}

export interface Drop extends Rule {
  prop: string;
  /** It leaves the tray: eaten, drunk, worn. */
  usesUp?: boolean;
}

/** Who follows the rules: a level. */
export interface Actor {
  /** Null for what is in another scene than the one that is shown. */
  placeOf(name: string): Node | null;
  /** The level's own, which holds the tray. */
  node: Node;
  speak(line: SpokenLine): unknown;
  beat(script: (beat: Beat) => Promise<void>): unknown;
}

type End = (word: string) => void;

const spent = new WeakSet<Rule>();

/** False when nothing comes of it. The place may be hidden: a fire can be lit where none burns yet. */
export const dropped = (drops: readonly Drop[], prop: Node, actor: Actor, end?: End): boolean =>
  follow(
    drops.filter(drop => drop.prop === prop.name),
    place => touch(prop, place),
    actor,
    end,
  );

/** The same for a finger; it touches only what is seen. */
export const tapped = (taps: readonly Rule[], point: Point, actor: Actor, end?: End): boolean =>
  follow(taps, place => place.isActive && place.worldBoxWithChildren().contains(point), actor, end);

/** The boxes meet; a place with an outline of its own has to lie under the middle of the prop. */
export const touch = (prop: Node, place: Node): boolean =>
  place.getComponent(PolygonCollider)?.contains(prop.worldPosition()) ??
  prop.worldBoxWithChildren().intersects(place.worldBoxWithChildren());

/** Where a prop was let go over the scene; null after a mere tap in the tray. */
export function placeIn(scene: Node, prop: Node): Point | null {
  const place = prop.worldPosition();
  return scene.worldBox().contains(place) ? place : null;
}

function follow(rules: readonly (Rule | Drop)[], isMet: (place: Node) => boolean, actor: Actor, end?: End): boolean {
  for (const rule of rules) {
    if (spent.has(rule)) continue;
    const place = [rule.on]
      .flat()
      .map(name => actor.placeOf(name))
      .find(place => place && isMet(place));
    if (!place || rule.when?.() === false) continue;
    // A late tap, which may have meant to hurry a scene, decides nothing.
    if (rule.ends !== undefined && levelScreen().isTouchedLate) return true;
    if (rule.once) spent.add(rule);
    if ('usesUp' in rule && rule.usesUp) nodeOf(actor.node, 'tray').child(rule.prop)!.active = false;
    act(rule, place, actor);
    if (rule.ends !== undefined) end?.(rule.ends);
    return true;
  }
  return false;
}

function act({ says, does, ends }: Rule, place: Node, actor: Actor): void {
  if (says && ends !== undefined) actor.beat(beat => beat.say(says));
  else if (says) actor.speak(says);
  if (does) actor.beat(async beat => void (await does(place, beat)));
}

export function nodeOf(level: Node, name: string): Node {
  const node = level.find(name);
  if (!node) throw new Error(`"${level.name}" has no "${name}"`);
  return node;
}
