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
import { type Beat, Tap } from '#game';
import { PolygonCollider } from './polygon-collider.ts';
import { along, type DirectionType } from './swipe/directions.ts';
import { Warning } from './warning.ts';

export interface Rule {
  /** Names of the nodes of which one has to be touched. */
  on: string | readonly string[];
  when?: () => boolean;
  /** It acts a single time; then the next rows have their turn, for a tap once there was time to hear what this one `says`. */
  once?: boolean;
  /** What somebody says about it. */
  says?: SpokenLine;
  /** One beat, which closes input as long as it lasts. */
  does?: (place: Node, beat: Beat) => unknown;
  /** The clue that is found by it, once all is said and done. Then the row holds no longer. */
  finds?: number;
  /** The same for a thing that leaves the scene as soon as it is touched. */
  takes?: number;
  /** Name of what leaves, where only a part of it can be touched. */
  whole?: string;
  /** The player's turn is over, with this word; the story goes on when all is said and done. */
  ends?: string;
}

export interface Drop extends Rule {
  prop: string;
  /** It leaves the tray or the scene: eaten, drunk, worn. Any other goes back to its place. */
  usesUp?: boolean;
}

export interface Swipe extends Rule {
  /** The only way in which it can be pulled; any other does as well when left out. */
  way?: DirectionType;
}

/** Who follows the rules: a level. */
export interface Actor {
  /** Null for what is in another scene than the one that is shown. */
  placeOf(name: string): Node | null;
  /** The level's own, which holds the tray. */
  node: Node;
  isFound(clue: number): boolean;
  /** A scene has begun that ends in this find. */
  foresee(clue: number): void;
  find(clue: number, place: Node): void;
  speak(line: SpokenLine): unknown;
  /** True when it was still said. */
  hush(line: SpokenLine): boolean;
  beat(script: (beat: Beat) => Promise<void>): unknown;
}

type End = (word: string) => void;

/** Rows that have acted `once`. */
const spent = new WeakMap<Rule, Warning>();

/** Rows that have acted at all. */
const done = new WeakSet<Rule>();

/** The last that something came of. Its second half does not shut the door that it has opened. */
let lastTap: Tap | null = null;

/**
 * False when nothing comes of it. The place may be hidden: a fire can be lit where none burns yet. Where people stand
 * close together the prop touches several: whoever lies under its middle or nearest to it is meant, and not the
 * neighbour. Where nobody there has a use for it now, the neighbour will do.
 */
export function dropped(drops: readonly Drop[], prop: Node, actor: Actor, end?: End): boolean {
  const rows = drops.filter(drop => drop.prop === prop.name);
  const middle = prop.worldPosition();
  const touched = openPlaces(rows, actor).filter(place => touch(prop, place));
  const isNearer = (one: Node, other: Node) =>
    (gap(one, middle) - gap(other, middle) || distance(one, middle) - distance(other, middle)) < 0;
  const isMeant = (place: Node) => !touched.some(other => areNeighbours(place, other) && isNearer(other, place));
  return follow(rows, place => touch(prop, place) && isMeant(place), actor, { end, prop });
}

const covers = (place: Node, point: Point): boolean =>
  place.getComponent(PolygonCollider)?.contains(point) ?? place.worldBoxWithChildren().contains(point);

/** 0 where it covers the point. */
const gap = (place: Node, point: Point): number =>
  covers(place, point) ? 0 : place.worldBoxWithChildren().distanceTo(point);

function middleOf(place: Node): Point {
  const { centerX: x, centerY: y } = place.worldBoxWithChildren();
  return { x, y };
}

function distance(place: Node, { x, y }: Point): number {
  const middle = middleOf(place);
  return Math.hypot(middle.x - x, middle.y - y);
}

/** A hand is a part of somebody, and no neighbour. */
const areNeighbours = (one: Node, other: Node): boolean =>
  !covers(one, middleOf(other)) && !covers(other, middleOf(one));

/** The same for a finger; it touches only what is seen. */
export const tapped = (taps: readonly Rule[], point: Point, actor: Actor, end?: End): boolean =>
  follow(taps, place => place.isActive && place.worldBoxWithChildren().contains(point), actor, { end, tap: point });

/** The same for that thing alone, wherever the others lie. */
export const tappedOn = (taps: readonly Rule[], thing: Node, point: Point, actor: Actor): boolean =>
  follow(taps, place => place === thing, actor, { tap: point });

/** In the scene that is shown. */
export const placesOf = (on: Rule['on'], actor: Actor): Node[] =>
  [on].flat().flatMap(name => actor.placeOf(name) ?? []);

/** Where something comes of a tap now. */
export const openPlaces = (taps: readonly Rule[], actor: Actor): Node[] =>
  taps
    .filter(rule => isOpen(rule, actor))
    .flatMap(({ on }) => placesOf(on, actor))
    .filter(({ isActive }) => isActive);

/** Where a tap finds something. */
export const findingPlaces = (taps: readonly Rule[], actor: Actor): Node[] =>
  openPlaces(
    taps.filter(({ takes, finds = takes }) => finds !== undefined),
    actor,
  );

/** So far a finger has to pull. */
export const PULL = 30;

/** The same for a thing that a finger has pulled so far. */
export const swiped = (swipes: readonly Swipe[], thing: Node, pulled: Point, actor: Actor): boolean =>
  follow(
    swipes.filter(({ way }) => (way ? along(way, pulled) : Math.hypot(pulled.x, pulled.y)) >= PULL),
    place => place === thing,
    actor,
  );

/** The boxes meet; a place with an outline of its own has to lie under the middle of the prop. */
export const touch = (prop: Node, place: Node): boolean =>
  place.getComponent(PolygonCollider)?.contains(prop.worldPosition()) ??
  prop.worldBoxWithChildren().intersects(place.worldBoxWithChildren());

/** Where a prop was let go over the scene; null after a mere tap in the tray. */
export function placeIn(scene: Node, prop: Node): Point | null {
  const place = prop.worldPosition();
  return scene.worldBox().contains(place) ? place : null;
}

interface Touched {
  end?: End;
  tap?: Point;
  /** What was dropped. */
  prop?: Node;
}

function follow(
  rules: readonly (Rule | Drop)[],
  isMet: (place: Node) => boolean,
  actor: Actor,
  { end, tap, prop }: Touched = {},
): boolean {
  for (const rule of rules) {
    const before = spent.get(rule);
    if (before && !(tap && rule.says)) continue;
    const place = placesOf(rule.on, actor).find(isMet);
    if (!place || (!before && !holds(rule, actor))) continue;
    if (before?.isHeard(rule.says!, actor)) continue;
    if (before || (tap && lastTap?.hasBroughtUp(place, tap))) return true;
    if (rule.once) spent.set(rule, new Warning());
    done.add(rule);
    if (tap) lastTap = new Tap(tap);
    if (prop && 'usesUp' in rule && rule.usesUp) slotOf(prop, actor).active = false;
    act(rule, place, actor);
    if (rule.ends !== undefined) end?.(rule.ends);
    return true;
  }
  return false;
}

/** Whatever does not lie in the tray has none but itself. */
const slotOf = (prop: Node, { node: level }: Actor): Node => level.find('tray')?.child(prop.name) ?? prop;

const isOpen = (rule: Rule, actor: Actor): boolean => !spent.has(rule) && holds(rule, actor);

/** The prop has done its work, there or everywhere: nobody has to be told what it is for. */
export function hasServed(drops: readonly Drop[], prop: Node, actor: Actor): boolean {
  const deeds = drops.filter(drop => drop.prop === prop.name && isDeed(drop));
  const over = deeds.filter(deed => done.has(deed) && !isOpen(deed, actor));
  const isThere = over.some(({ on }) => placesOf(on, actor).some(place => touch(prop, place)));
  return isThere || (over.length > 0 && !deeds.some(deed => isOpen(deed, actor)));
}

/** More than words come of it. */
const isDeed = ({ does, finds, takes, ends }: Rule): boolean =>
  [does, finds, takes, ends].some(consequence => consequence !== undefined);

/** Whether anything comes of it now. */
export const holds = ({ when, takes, finds = takes }: Rule, actor: Actor): boolean =>
  when?.() !== false && (finds === undefined || !actor.isFound(finds));

function act({ says, does, ends, takes, finds = takes, whole }: Rule, place: Node, actor: Actor): void {
  if (takes !== undefined) (whole ? nodeOf(actor.node, whole) : place).active = false;
  if (finds !== undefined) {
    actor.foresee(finds);
    actor.beat(async beat => {
      const doing = does?.(place, beat);
      if (says) await beat.say(says);
      await doing;
      actor.find(finds, place);
    });
    return;
  }
  if (says && ends !== undefined) actor.beat(beat => beat.say(says));
  else if (says) actor.speak(says);
  if (does) actor.beat(async beat => void (await does(place, beat)));
}

export function nodeOf(level: Node, name: string): Node {
  const node = level.find(name);
  if (!node) throw new Error(`"${level.name}" has no "${name}"`);
  return node;
}
