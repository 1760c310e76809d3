/**
 * How a picture covers a box when it is not simply stretched: cut in nine, repeated, or shown in part.
 *
 * A piece is a convex polygon in the box (origin top left, y down) with the part of the picture that it shows.
 * What the bundle compiler trimmed off is left out, since other pictures lie there on the page.
 */
import type { SpriteFrame } from '../assets/sprite-frame.ts';
import type { Point, Size } from '../geometry.ts';

export interface Piece {
  points: Point[];
  /** The same points in the picture, from 0 to 1. */
  uvs: Point[];
}

/** A cut through picture and box along one axis: from, to. */
type Span = [from: number, to: number];
interface Cut {
  source: Span;
  box: Span;
}

/** The part of the picture that is there, in design units. */
function visiblePart({ width, height, texture }: SpriteFrame): { x: Span; y: Span } {
  const { orig, trim } = texture;
  const { left, right, top, bottom } = trim!;
  const [across, down] = [width / orig.width, height / orig.height];
  return { x: [left * across, right * across], y: [top * down, bottom * down] };
}

function trim({ source, box }: Cut, [from, to]: Span): Cut | null {
  const start = Math.max(source[0], from);
  const end = Math.min(source[1], to);
  if (start >= end) return null;
  const place = (at: number) => box[0] + ((at - source[0]) / (source[1] - source[0])) * (box[1] - box[0]);
  return { source: [start, end], box: [place(start), place(end)] };
}

function grid(frame: SpriteFrame, columns: Cut[], rows: Cut[]): Piece[] {
  const visible = visiblePart(frame);
  const trimmed = (cuts: Cut[], part: Span) => cuts.flatMap(cut => trim(cut, part) ?? []);
  const across = trimmed(columns, visible.x);
  return trimmed(rows, visible.y).flatMap(row => across.map(column => patch(frame, column, row)));
}

function patch(frame: SpriteFrame, column: Cut, row: Cut): Piece {
  const corners = ([x0, x1]: Span, [y0, y1]: Span) => [
    { x: x0, y: y0 },
    { x: x1, y: y0 },
    { x: x1, y: y1 },
    { x: x0, y: y1 },
  ];
  return {
    points: corners(column.box, row.box),
    uvs: corners(column.source, row.source).map(({ x, y }) => ({ x: x / frame.width, y: y / frame.height })),
  };
}

/** Corners keep their size, edges stretch one way, the middle both. */
export function sliced(frame: SpriteFrame, size: Size): Piece[] {
  const [left, top, right, bottom] = frame.info.slice ?? [0, 0, 0, 0];
  return grid(frame, thirds(frame.width, size.width, left, right), thirds(frame.height, size.height, top, bottom));
}

function thirds(picture: number, box: number, first: number, last: number): Cut[] {
  // In a box smaller than its borders they shrink together.
  const shrink = Math.min(1, box / (first + last || 1));
  const source = [0, first, picture - last, picture];
  const target = [0, first * shrink, box - last * shrink, box];
  return [0, 1, 2].map(i => ({ source: [source[i]!, source[i + 1]!], box: [target[i]!, target[i + 1]!] }));
}

/** Repeats from the lower left corner. */
export function tiled(frame: SpriteFrame, size: Size): Piece[] {
  const columns = repeats(frame.width, size.width);
  const rows = repeats(frame.height, size.height).map(
    ({ source, box }): Cut => ({
      source: [frame.height - source[1], frame.height - source[0]],
      box: [size.height - box[1], size.height - box[0]],
    }),
  );
  return grid(frame, columns, rows);
}

function repeats(picture: number, box: number): Cut[] {
  const cuts: Cut[] = [];
  for (let at = 0; at < box; at += picture) {
    const length = Math.min(picture, box - at);
    cuts.push({ source: [0, length], box: [at, at + length] });
  }
  return cuts;
}

/** From 0 to 1; a negative range fills backwards from the start. */
function filledSpan(start: number, range: number): Span {
  const clamp = (value: number) => Math.min(1, Math.max(0, value));
  return [clamp(Math.min(start, start + range)), clamp(Math.max(start, start + range))];
}

const whole = (picture: number, box: number): Cut => ({ source: [0, picture], box: [0, box] });
const part = (picture: number, box: number, [from, to]: Span): Cut => ({
  source: [from * picture, to * picture],
  box: [from * box, to * box],
});

/** From the left. */
export function filledAcross(frame: SpriteFrame, size: Size, start: number, range: number): Piece[] {
  const span = filledSpan(start, range);
  return grid(frame, [part(frame.width, size.width, span)], [whole(frame.height, size.height)]);
}

/** From the bottom. */
export function filledUp(frame: SpriteFrame, size: Size, start: number, range: number): Piece[] {
  const [from, to] = filledSpan(start, range);
  return grid(frame, [whole(frame.width, size.width)], [part(frame.height, size.height, [1 - to, 1 - from])]);
}

/** Around the middle from the right, in turns: counter-clockwise, or clockwise for a negative range. */
export function filledAround(frame: SpriteFrame, size: Size, start: number, range: number): Piece[] {
  const all = grid(frame, [whole(frame.width, size.width)], [whole(frame.height, size.height)]);
  if (Math.abs(range) >= 1) return all;
  const from = Math.min(start, start + range);
  const middle = { x: size.width / 2, y: size.height / 2 };
  // A sector of up to half a turn is what lies on the inner side of both its edges.
  const half = Math.abs(range) / 2;
  return all
    .flatMap(piece => [sector(piece, middle, from, from + half), sector(piece, middle, from + half, from + 2 * half)])
    .filter(piece => piece.points.length > 2);
}

function sector(piece: Piece, middle: Point, from: number, to: number): Piece {
  const edge = (turns: number, side: number) => {
    const angle = turns * 2 * Math.PI;
    // y points down here, so counter-clockwise on the screen is the negative side.
    const direction = { x: Math.cos(angle), y: -Math.sin(angle) };
    return ({ x, y }: Point) => side * (direction.y * (x - middle.x) - direction.x * (y - middle.y));
  };
  if (from === to) return { points: [], uvs: [] };
  return cutOff(cutOff(piece, edge(from, 1)), edge(to, -1));
}

/** Keeps what lies where `inside` is not negative. */
function cutOff({ points, uvs }: Piece, inside: (point: Point) => number): Piece {
  const kept: Piece = { points: [], uvs: [] };
  const between = (one: Point, other: Point, share: number) => ({
    x: one.x + (other.x - one.x) * share,
    y: one.y + (other.y - one.y) * share,
  });
  for (const [index, point] of points.entries()) {
    const next = (index + 1) % points.length;
    const here = inside(point);
    const there = inside(points[next]!);
    if (here >= 0) {
      kept.points.push(point);
      kept.uvs.push(uvs[index]!);
    }
    if (here * there < 0) {
      const share = here / (here - there);
      kept.points.push(between(point, points[next]!, share));
      kept.uvs.push(between(uvs[index]!, uvs[next]!, share));
    }
  }
  return kept;
}
