/**
 * What happens in the rooms that nobody is looking at. Some things change at any time; others belong to somebody on her
 * way through the flat, who only goes on when her last trace has been found.
 */
import { random } from '#engine';

interface HauntedRoom {
  /** Change at any time. */
  loose: readonly number[];
  all: readonly number[];
}

const rooms: readonly HauntedRoom[] = [
  { loose: [6, 8, 10, 14], all: [6, 7, 8, 9, 10, 14] },
  { loose: [1, 2, 3, 4], all: [1, 2, 3, 4, 5] },
  { loose: [12], all: [11, 12, 13] },
];
const herWay = [9, 5, 13, 11, 7];

const MOST = 3;
const MOST_IN_ROOM = 2;

export const roomOf = (id: number): number => rooms.findIndex(({ all }) => all.includes(id));

export class Haunting {
  /** Not as they should be now. */
  readonly showing = new Set<number>();
  private readonly seen = new Set<number>();
  private readonly entered = new Set<number>();
  private steps = 0;

  enter(room: number): void {
    this.entered.add(room);
  }

  /** Something changes behind the back of whoever is in that room, or nothing does. */
  haunt(here: number): number | undefined {
    if (this.showing.size >= MOST) return undefined;
    const step = this.nextStep(here);
    const loose = this.looseThing(here);
    const id = step && (!loose || random() < 0.5) ? step : loose;
    if (!id || this.isFull(roomOf(id))) return undefined;
    if (id === step) this.steps++;
    this.showing.add(id);
    this.seen.add(id);
    return id;
  }

  /** It was found. */
  calm(id: number): void {
    this.showing.delete(id);
  }

  /** Where she was last, or will be first, as long as her trace is there. */
  isNearHer(room: number): boolean {
    const last = herWay[Math.max(0, this.steps - 1)]!;
    return this.steps < herWay.length && this.showing.has(last) && roomOf(last) === room;
  }

  private nextStep(here: number): number | undefined {
    const last = herWay[this.steps - 1];
    const next = herWay[this.steps];
    const isHeld = last !== undefined && this.showing.has(last);
    return next !== undefined && !isHeld && roomOf(next) !== here ? next : undefined;
  }

  private looseThing(here: number): number | undefined {
    const waiting = rooms.flatMap(({ loose }, room) =>
      room !== here && this.entered.has(room) && !this.isFull(room) ? loose.filter(id => !this.seen.has(id)) : [],
    );
    return waiting[Math.floor(random() * waiting.length)];
  }

  private isFull(room: number): boolean {
    return [...this.showing].filter(id => roomOf(id) === room).length >= MOST_IN_ROOM;
  }
}
