/** Plays the game from outside: finds nodes, touches them and lets time pass. For tests and the play driver. */
import { clock } from './clock.ts';
import { director } from './director.ts';
import { setErrorReporter } from './events.ts';
import type { Point } from './geometry.ts';
import { FRAME_SECONDS, loop } from './loop.ts';
import type { Node } from './node.ts';
import { seedRandom } from './random.ts';
import { touches } from './touch.ts';

/** Texts of the errors reported so far. */
export const errors: string[] = [];

export function describeError(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  const cause = error.cause === undefined ? '' : `\n  because: ${describeError(error.cause)}`;
  return `${error.stack ?? error.message}${cause}`;
}

/** From here on errors are collected, and shown as before. */
export function collectErrors(): void {
  errors.length = 0;
  const previous = setErrorReporter(error => {
    errors.push(describeError(error));
    previous(error);
  });
}

/** Only `run` moves time, and chance follows from the seed: the same play gives the same game. */
export function takeControl(seed = 1): void {
  clock.freeze();
  seedRandom(seed);
  loop.resume();
}

/** Lets promises that are due go on, and whatever they start. */
export function settle(): Promise<void> {
  return new Promise(resolve => {
    if (typeof setImmediate === 'function') setImmediate(resolve);
    else if (typeof MessageChannel === 'undefined') setTimeout(resolve);
    else {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => {
        port1.close();
        resolve();
      };
      port2.postMessage(null);
    }
  });
}

/** Game time passes at once, frame by frame. */
export async function run(seconds: number): Promise<void> {
  const frames = Math.max(1, Math.round(seconds / FRAME_SECONDS));
  for (let frame = 0; frame < frames; frame++) {
    clock.advance(FRAME_SECONDS * 1000);
    loop.step();
    await settle();
  }
}

/** Frame by frame until it is so; what loads meanwhile takes its real time. */
export async function until(isSo: () => unknown, what = 'what was waited for', mostSeconds = 60): Promise<void> {
  for (let seconds = 0; !isSo(); seconds += FRAME_SECONDS) {
    if (seconds > mostSeconds) {
      // What has gone wrong is mostly why it does not come.
      throw new Error([...new Set(errors), `${what} did not come within ${mostSeconds} s of game time`].join('\n'));
    }
    await run(FRAME_SECONDS);
  }
}

/**
 * By name, or by names joined with "/", each somewhere below the one before. Persistent nodes are included; one that can
 * be seen is preferred.
 */
export function find(path: string): Node | null {
  let hidden: Node | null = null;
  for (const root of [director.persistent, director.scene]) {
    const found = allNamed(root, path);
    const shown = found.find(node => node.isActive);
    if (shown) return shown;
    hidden ??= found[0] ?? null;
  }
  return hidden;
}

/** The topmost first. */
function allNamed(root: Node, path: string): Node[] {
  const [name, ...above] = path.split('/').reverse();
  const found: Node[] = [];
  root.walk(node => {
    if (node.name === name && isBelow(node, above)) found.push(node);
  });
  return found.reverse();
}

/** The names are those of ancestors, the nearest first. */
function isBelow(node: Node, names: string[]): boolean {
  let ancestor = node.parent;
  for (const name of names) {
    while (ancestor && ancestor.name !== name) ancestor = ancestor.parent;
    if (!ancestor) return false;
    ancestor = ancestor.parent;
  }
  return true;
}

export function get(path: string): Node {
  const node = find(path);
  if (!node) throw new Error(`There is no node ${path}`);
  return node;
}

/** The middle of a node. */
type Place = string | Node | Point;

const centre = (target: Place): Point => {
  if (typeof target === 'string') return centre(get(target));
  if (!('worldBox' in target)) return target;
  const { centerX, centerY } = target.worldBox();
  return { x: centerX, y: centerY };
};

/** A short touch in the middle of the node, taken by whatever lies on top there. */
export async function tap(target: Place): Promise<void> {
  const { x, y } = centre(target);
  touches.down(1, x, y);
  await run(2 * FRAME_SECONDS);
  touches.up(1, x, y);
  await run(2 * FRAME_SECONDS);
}

/** Two thumbs come down together, and leave in this order. */
export async function tapBoth(...targets: [Place, Place]): Promise<void> {
  const thumbs = targets.map(centre);
  for (const [id, { x, y }] of thumbs.entries()) touches.down(id, x, y);
  for (const [id, { x, y }] of thumbs.entries()) touches.up(id, x, y);
  await run(2 * FRAME_SECONDS);
}

/** A finger put down on one place, moved to the other in steps, round the corners if there are any, and lifted there. */
export async function drag(from: Place, to: Place, seconds = 0.3, ...corners: Place[]): Promise<void> {
  let start = centre(from);
  touches.down(1, start.x, start.y);
  const steps = Math.max(2, Math.round(seconds / FRAME_SECONDS));
  for (const place of [...corners, to]) {
    for (let step = 1; step <= steps; step++) {
      await run(FRAME_SECONDS);
      const end = centre(place);
      const share = step / steps;
      touches.move(1, start.x + (end.x - start.x) * share, start.y + (end.y - start.y) * share);
    }
    start = centre(place);
  }
  await run(FRAME_SECONDS);
  const end = centre(to);
  touches.up(1, end.x, end.y);
  await run(2 * FRAME_SECONDS);
}
