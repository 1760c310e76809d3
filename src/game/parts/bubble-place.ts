/**
 * Room for a speech bubble. Its tail stays near the mouth; the body leans to either side, above or below it, and moves
 * away a little, so that it covers neither faces nor what is still to be found.
 */
import { Label, type Node, type Point, Rect, type Skeleton } from '#engine';

/** From the mouth to the tail, up or down and to the side, in units; the nearer the better. */
const distances = [0, 40, 80, 120, 170, 220];
const shifts = [0, -50, 50];
/** What a unit of distance costs, and of one below the mouth, where 1 is a thing that is covered altogether. */
const UP_COST = 0.002;
const DOWN_COST = 0.006;
const TURN_COST = 0.3;
const OUTSIDE_COST = 20;
const WRONG_SPEAKER_COST = 1.5;
const POINTS_AWAY_COST = 5;
/** The tail begins beside the face, and leans to the other side. */
const LEANS_AWAY_COST = 0.3;
/** A tail has to be so much further from everybody else. */
const CLEARLY = 1.5;
/** The height of the tail. */
const TAIL = 26;
/** How far a tail may begin from the speaker's face, and how far above it otherwise, where 1 is the size of the face. */
const REACH = 1.75;
const ABOVE = 0.3;

interface Lean {
  /** -1 is mirrored. */
  x: 1 | -1;
  y: 1 | -1;
  distance: number;
  shift: number;
}

interface Place extends Lean {
  /** How far from the mouth, or from the chin if it is below it. */
  away: number;
}

const signs = [1, -1] as const;
const places: Place[] = distances.flatMap(distance =>
  shifts.flatMap(shift =>
    signs.flatMap(y => signs.map(x => ({ x, y, distance, shift, away: distance + Math.abs(shift) }))),
  ),
);

const upright: Lean = { x: 1, y: 1, distance: 0, shift: 0 };

/** From there to the edge of what can be seen. */
const MARGIN = 14;

/** From the tail to the nearer side. */
const TAIL_AT = 36;
const BESIDE_TEXT = 60;

/** For a line that small phones would show in tiny letters otherwise. */
const WIDE = 452;

/** Makes a bubble as wide as its longest line needs. */
export function fitBubble(bubble: Node, text: string): void {
  const shape = bubble.child('shape')!;
  const words = bubble.child('msg')!;
  const letters = Math.max(...text.split('\n').map(line => line.length));
  const needed = letters * words.getComponent(Label)!.size + BESIDE_TEXT;
  const widest = needed > WIDE && !text.includes('\n') ? bubble.width : Math.max(bubble.width, WIDE);
  const width = Math.min(widest, Math.max(150, needed));
  const share = TAIL_AT / width;
  shape.width = width;
  shape.anchorX = bubble.anchorX < 0.5 ? share : 1 - share;
  words.width = width - BESIDE_TEXT * 0.8;
}

/** Of what can be seen. No bubble is wider, except in a picture that the player has come close to. */
const WIDEST = 0.62;

/** So that its words can be read there as well. */
export const scaleWithin = (bubble: Node, within: Rect): number =>
  Math.min(1, (WIDEST * within.width) / bubble.child('shape')!.worldBox().width);

/** Faces of people who stand beside each other. */
export interface Company {
  speaker: Rect | null;
  others: Rect[];
}

/** A speaker who has walked away, stands in a crowd or has little room above him has the tail above the head. */
function reachSpeaker(bubble: Node, company: Company, within: Rect): void {
  const { speaker } = company;
  if (!speaker || shareWithin(speaker, within) < 1) return;
  const tip = bubble.toWorld({ x: 0, y: 0 });
  const isNear = speaker.distanceTo(tip) < REACH * speaker.height && !seemsAnothers(tip, company);
  if (isNear && bubble.worldTransform().applyToRect(bodyOf(bubble, upright)).top <= within.top) return;
  bubble.position = bubble.parent!.toLocal({ x: speaker.centerX, y: speaker.top + ABOVE * speaker.height });
}

/** The bubble has the children "shape", its drawing, and "msg", its words. */
export function placeBubble(bubble: Node, keepFree: Rect[], within: Rect, company?: Company): void {
  if (company) reachSpeaker(bubble, company, within);
  const chin = company?.speaker && chinOf(bubble, company.speaker);
  const leans = chin ? places.map(lean => (lean.y > 0 ? lean : underChin(lean, chin))) : places;
  const cost = ({ away, ...lean }: Place) => {
    const body = bubble.worldTransform().applyToRect(bodyOf(bubble, lean));
    const covered = keepFree.reduce((sum, rect) => sum + shareWithin(rect, body), 0);
    const distance = lean.y > 0 ? away * UP_COST : TURN_COST + away * DOWN_COST;
    const tip = tipOf(bubble, lean);
    const misled = company && seemsAnothers(tip, company) ? WRONG_SPEAKER_COST : 0;
    const astray = company?.speaker && pointsAway(tip, lean.y, company.speaker) ? POINTS_AWAY_COST : 0;
    const leaning = company?.speaker && leansAway(tip, sideOf(bubble, lean), company.speaker) ? LEANS_AWAY_COST : 0;
    return covered + distance + misled + astray + leaning + OUTSIDE_COST * (1 - shareWithin(body, within));
  };
  const costs = leans.map(cost);
  const best = leans[costs.indexOf(Math.min(...costs))]!;
  const way = wayIn(bubble, best, within);
  lay(bubble, { ...best, shift: best.shift + way.x, distance: best.distance + best.y * way.y });
}

/** Seen from the bubble, which stands above the head; null where it doesn't. */
function chinOf(bubble: Node, speaker: Rect): Point | null {
  const chin = bubble.toLocal({ x: speaker.centerX, y: speaker.y });
  return chin.y < 0 ? chin : null;
}

/** A bubble below its speaker covers no more of the face than one above it. */
const underChin = (place: Place, chin: Point): Place => ({
  ...place,
  distance: place.distance - chin.y,
  shift: place.shift + chin.x,
});

const tipOf = (bubble: Node, { y, distance, shift }: Lean): Point => bubble.toWorld({ x: shift, y: y * distance });

/** Whether somebody else might have said it. */
function seemsAnothers(tip: Point, { speaker, others }: Company): boolean {
  const distance = ({ centerX, centerY }: Rect) => Math.hypot(tip.x - centerX, tip.y - centerY);
  return !!speaker && others.some(other => distance(other) < distance(speaker) * CLEARLY);
}

/** A tail that goes down has its speaker below it, one that goes up above. */
const pointsAway = (tip: Point, lean: Lean['y'], speaker: Rect): boolean =>
  lean > 0 ? speaker.y > tip.y : speaker.top < tip.y;

/** The body goes to the right of its tail, or to the left: -1. */
const sideOf = (bubble: Node, { x }: Lean): number => (bubble.child('shape')!.anchorX < 0.5 ? x : -x);

/** A tail points away from its body. */
const leansAway = (tip: Point, side: number, speaker: Rect): boolean =>
  side > 0 ? tip.x < speaker.x : tip.x > speaker.right;

/** How far it has to go so that nothing of it is cut off, though it covers some hair then. */
function wayIn(bubble: Node, lean: Lean, within: Rect): Point {
  const own = bodyOf(bubble, lean);
  const body = bubble.worldTransform().applyToRect(own);
  const x = Math.max(0, within.x + MARGIN - body.x) - Math.max(0, body.right - within.right + MARGIN);
  const y = Math.max(0, within.y + MARGIN - body.y) - Math.max(0, body.top - within.top + MARGIN);
  return { x: (x * own.width) / body.width, y: (y * own.height) / body.height };
}

function bodyOf(bubble: Node, { x, y, distance, shift }: Lean): Rect {
  const { width, height, anchorX } = bubble.child('shape')!;
  const left = shift + (x > 0 ? -anchorX * width : (anchorX - 1) * width);
  return new Rect(left, y > 0 ? distance + TAIL : -distance - height, width, height - TAIL);
}

function lay(bubble: Node, lean: Lean): void {
  const shape = bubble.child('shape')!;
  const body = bodyOf(bubble, lean);
  shape.setPosition(lean.shift, lean.y * lean.distance);
  shape.setScale(lean.x, lean.y);
  bubble.child('msg')!.setPosition(body.centerX, body.centerY);
}

/** How much of the first lies in the other, from 0 to 1. */
export function shareWithin(one: Rect, other: Rect): number {
  const width = Math.min(one.right, other.right) - Math.max(one.x, other.x);
  const height = Math.min(one.top, other.top) - Math.max(one.y, other.y);
  return (Math.max(0, width) * Math.max(0, height)) / (one.width * one.height || 1);
}

/** A person's face in the world; null for other figures. */
export function faceOf(figure: Skeleton): Rect | null {
  const [neck, face] = ['head', 'above'].map(bone => figure.placeSoon(bone));
  if (!neck || !face) return null;
  const radius = Math.hypot(face.x - neck.x, face.y - neck.y);
  return figure.node.worldTransform().applyToRect(new Rect(face.x - radius, face.y - radius, 2 * radius, 2 * radius));
}
