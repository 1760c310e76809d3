/** Decides which pictures share a page, and where on it each one lies. */
import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';

export const PAGE_LIMIT = 2048;
/** Keeps a picture's neighbours out of its edge when it is scaled or turned. */
const GAP = 2;

export interface Sized {
  width: number;
  height: number;
}

export interface Place<T> {
  item: T;
  x: number;
  y: number;
}

export interface Page<T> {
  width: number;
  height: number;
  places: Place<T>[];
}

export function pack<T extends Sized>(items: T[]): Page<T>[] {
  const packer = new MaxRectsPacker<Place<T> & Sized>(PAGE_LIMIT, PAGE_LIMIT, GAP, { pot: false });
  packer.addArray(items.map(item => ({ item, x: 0, y: 0, width: item.width, height: item.height })));
  return packer.bins.map(({ width, height, rects }) => ({ width, height, places: rects }));
}

interface Use {
  /** What each prefab shows. */
  prefabs: Record<string, string[]>;
  /** The lower, the earlier players see the prefab. */
  stageOf: (prefab: string) => number;
  /** Pictures and folders of pictures that are loaded one by one. */
  alone: string[];
}

/**
 * Pictures that are shown together lie together, so that a screen loads what it needs and little more: those that one
 * prefab alone shows, those that several share, from the first of them on, and those that only code asks for.
 */
export function groupByUse(names: string[], { prefabs, stageOf, alone }: Use): string[][] {
  const users = new Map<string, string[]>();
  for (const [prefab, shown] of Object.entries(prefabs)) {
    for (const name of shown) users.set(name, [...(users.get(name) ?? []), prefab]);
  }
  const groups = new Map<string, string[]>();
  for (const name of names) {
    const shownIn = users.get(name) ?? [];
    const shared = `shared from ${Math.min(...shownIn.map(stageOf))} on`;
    const key = liesAlone(name, alone) ? `alone ${name}` : shownIn.length > 1 ? shared : `in ${shownIn[0] ?? ''}`;
    groups.set(key, [...(groups.get(key) ?? []), name]);
  }
  return [...groups.values()];
}

/** `alone` names pictures and whole folders. */
export const liesAlone = (name: string, alone: string[]): boolean =>
  alone.some(own => name === own || name.startsWith(`${own.replace(/\/$/, '')}/`));
