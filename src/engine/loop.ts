/**
 * The heartbeat: 59 updates a second on every display, since levels count amounts per frame.
 * One update runs starts, updates, timers and tweens in this order, then the late updates.
 */
import { arrangeChanged } from './changes.ts';
import type { Component } from './component.ts';
import { Events, reportError } from './events.ts';
import type { Node } from './node.ts';
import { lateUpdating, unstarted, updating } from './taking-part.ts';
import { beginFrame, ticking } from './timers.ts';
import { advanceTweens } from './tween.ts';

const FRAME_RATE = 59;
export const FRAME_SECONDS = 1 / FRAME_RATE;

/** A slow phone catches up this many updates per drawn frame; what is more is dropped, so that no frame is long. */
const MOST_STEPS = 3;

class Loop {
  /**
   * "frame" with the seconds, for every frame, paused or not;
   * "beforeUpdate" and "afterUpdate" around each update that is not paused.
   */
  readonly events = new Events();

  /** Updates since the start. */
  frames = 0;

  private pauses = false;
  private debt = 0;

  /** Stops updates, timers, tweens, skeletons and clips; drawing, touch, promises and platform timers go on. */
  get paused(): boolean {
    return this.pauses;
  }
  pause(): void {
    this.pauses = true;
  }
  resume(): void {
    this.pauses = false;
  }

  /** Turns the time between two drawn frames into updates. */
  advance(seconds: number): void {
    this.debt = Math.min(this.debt + seconds, MOST_STEPS * FRAME_SECONDS);
    while (this.debt >= FRAME_SECONDS) {
      this.debt -= FRAME_SECONDS;
      this.step();
    }
  }

  step(seconds = FRAME_SECONDS): void {
    beginFrame();
    this.events.emit('frame', seconds);
    const runs = this.pauses ? ignoresPause : () => true;
    if (!this.pauses) {
      this.frames += 1;
      this.events.emit('beforeUpdate', seconds);
    }
    for (const component of unstarted) if (runs(component.node)) this.start(component);
    this.each(updating, runs, component => component.update!(seconds));
    for (const component of ticking) if (component.isRunning && runs(component.node)) component.timers.tick(seconds);
    advanceTweens(seconds, runs);
    this.each(lateUpdating, runs, component => component.lateUpdate!(seconds));
    arrangeChanged();
    if (!this.pauses) this.events.emit('afterUpdate', seconds);
  }

  private start(component: Component): void {
    unstarted.delete(component);
    component.isStarted = true;
    guarded(() => component.start());
  }

  private each(components: Set<Component>, runs: (node: Node) => boolean, act: (component: Component) => void): void {
    for (const component of components) {
      // What an update has just added waits for its start.
      if (component.isRunning && component.isStarted && runs(component.node)) guarded(() => act(component));
    }
  }
}

function ignoresPause(start: Node): boolean {
  for (let node: Node | null = start; node; node = node.parent) if (node.ignoresPause) return true;
  return false;
}

function guarded(act: () => void): void {
  try {
    act();
  } catch (error) {
    reportError(error);
  }
}

export const loop = new Loop();
