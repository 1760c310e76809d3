/** What the player has done in the open level, touch by touch, so that it can happen again. */
import { hasStrayed, loop, type Point, THUMB_ROLLS, type Touch, type TouchEvent, touches } from '#engine';
import type { levelBase } from '#game';
import { type Touched, touchedAt } from './touched.ts';

interface Moment {
  place: Point;
  /** It lies in the picture as the level has it, however far the player had zoomed. */
  isInPicture: boolean;
  /** Frames since the finger came down. */
  frame: number;
}

export interface PlayedTouch {
  way: Moment[];
  /** The frame in which it began. */
  since: number;
  /** For so many frames the level had waited for it. */
  pause: number;
  /** How many turns of the story had begun, and which of them it was for. */
  begun: number;
  turn: number;
  /** How many things were still to be found then. */
  left: number;
  /** What it began on, unless that was the picture. */
  touched?: Touched;
}

interface Held {
  played: PlayedTouch;
  isForPicture: boolean;
}

export class PlayedTouches {
  all: PlayedTouch[] = [];
  private readonly held = new Map<number, Held>();
  private pause = 0;

  constructor(
    private readonly level: () => levelBase | null,
    private readonly isOpen: () => boolean,
  ) {}

  clear(): void {
    this.all = [];
    this.held.clear();
    this.pause = 0;
  }

  /** One frame. */
  pass(): void {
    if (this.isOpen()) this.pause += 1;
  }

  onTouch({ type, touch, location }: TouchEvent): void {
    const { id, startX, startY } = touch;
    // Fingers that came down too early have what they drag only later.
    const isLate = type === 'touchmove' && !this.held.has(id) && hasStrayed(touch, THUMB_ROLLS);
    if (type === 'touchstart' || isLate) this.begin(id, { x: startX, y: startY });
    const held = this.held.get(id);
    if (!held) return;
    if (type !== 'touchstart') held.played.way.push(this.moment(location, held.played.since));
    if (type === 'touchend' || type === 'touchcancel') this.end(held, touch);
  }

  private begin(finger: number, place: Point): void {
    const level = this.level();
    const [target] = touches.nodesAt(place);
    if (!this.isOpen() || !level || !target?.isBelow(level.node)) return;
    const { begun, presentNumber: turn } = level.turns;
    const isForPicture = target === level.getMapNode();
    const touched = isForPicture ? undefined : touchedAt(place, target, level.node);
    const way = [this.moment(place, loop.frames)];
    const played = { way, since: loop.frames, pause: this.pause, begun, turn, left: thingsLeft(level), touched };
    this.held.set(finger, { played, isForPicture });
    this.all.push(played);
    this.pause = 0;
  }

  /** Nothing has come of it but another view of the picture. */
  private end({ played, isForPicture }: Held, touch: Touch): void {
    this.held.delete(touch.id);
    if (isForPicture && hasStrayed(touch, THUMB_ROLLS)) this.all = this.all.filter(other => other !== played);
  }

  private moment(place: Point, since: number): Moment {
    const picture = this.level()?.getMapNode();
    const isInPicture = !!picture?.parent?.worldBox().contains(place);
    return { place: isInPicture ? picture!.toLocal(place) : place, isInPicture, frame: loop.frames - since };
  }
}

export const thingsLeft = ({ turns }: levelBase): number => turns.present?.left?.().length ?? 0;

/** Where that is on the screen now. */
export function placeOf({ place, isInPicture }: Moment, level: levelBase): Point {
  return isInPicture ? level.getMapNode()!.toWorld(place) : place;
}
