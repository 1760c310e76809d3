/** Hit tests, angles and lines. Angles are in degrees, counter-clockwise. */
import { degreesToRadians, type Node, type Point, type TouchEvent } from '#engine';
import { PolygonCollider } from '../polygon-collider.ts';

export const checkBtnPolygonCollider = (node: Node, event: TouchEvent): boolean =>
  checkPolygonCollider(node, event.location);

/** Whether the place in the world lies inside the outline. */
export function checkPolygonCollider(subject: Node | PolygonCollider, place: Point): boolean {
  if (subject instanceof PolygonCollider) return subject.contains(place);
  const collider = subject.getComponent(PolygonCollider);
  if (!collider) throw new Error(`"${subject.path}" has no PolygonCollider`);
  return collider.contains(place);
}

/** Where the stretch from a to b crosses the one from c to d, ends included. */
export function getPolyLinesIntersection(
  a: Point,
  b: Point,
  c: Point,
  d: Point,
): { isIntersection: false } | ({ isIntersection: true } & Point) {
  const one = { x: b.x - a.x, y: b.y - a.y };
  const other = { x: d.x - c.x, y: d.y - c.y };
  const apart = { x: c.x - a.x, y: c.y - a.y };
  const turn = cross(one, other);
  const alongOne = cross(apart, other) / turn;
  const alongOther = cross(apart, one) / turn;
  const isCrossing = turn !== 0 && isShare(alongOne) && isShare(alongOther);
  if (!isCrossing) return { isIntersection: false };
  return { isIntersection: true, x: a.x + one.x * alongOne, y: a.y + one.y * alongOne };
}

const cross = (one: Point, other: Point): number => one.x * other.y - one.y * other.x;
const isShare = (value: number): boolean => value >= 0 && value <= 1;

export const radian_to_angle = (radians: number): number => (radians * 180) / Math.PI;
export const getRadian = degreesToRadians;

/** Which way (x1, y1) lies from (x2, y2), clockwise: 0 right, -90 up. */
export const getAngle = (x1: number, y1: number, x2: number, y2: number): number =>
  radian_to_angle(Math.atan2(y2 - y1, x1 - x2));

/** The angle at which a node that points up points along the vector. */
export const vector_to_angle = ({ x, y }: Point): number => radian_to_angle(Math.atan2(-x, y));

export function getCirclePoint(radius: number, degrees: number): Point {
  const radians = getRadian(degrees);
  return { x: radius * Math.cos(radians), y: radius * Math.sin(radians) };
}
