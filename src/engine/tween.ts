/**
 * Changes of an object's numbers over time: `tween(node).to(0.3, { x: 10 }).call(done).start()`.
 *
 * The first step runs on the next update. A hidden node's tweens stand still and later go on; a destroyed node's end.
 * Where two tweens change one property, the one started later wins.
 */
import { Component } from './component.ts';
import { type Ease, type EasingName, easing } from './easing.ts';
import { reportError } from './events.ts';
import { Node } from './node.ts';

export interface StepOptions {
  easing?: EasingName | Ease;
  /** Called after every change with the eased progress. */
  onUpdate?: (progress: number) => void;
}

type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

/** Uses up time from `seconds` and gives back what is left, or -1 while it still runs. */
interface Step {
  begin(): void;
  advance(seconds: number): number;
  /** For steps that hold tweens: one of their callbacks may have stopped the whole. */
  stop?(): void;
}

export class Tween<T extends object = object> {
  /** 2 runs twice as fast; it can change on the way, and 0 holds everything. */
  speed = 1;

  private readonly steps: Step[] = [];
  private current = -1;
  private stopped = false;
  private group = 0;
  private settle: ((finished: boolean) => void) | null = null;

  /** It pauses and ends with its owner: the node itself, a component's node, or the one given for a plain object. */
  constructor(
    readonly target: T,
    readonly owner: Node | null = ownerOf(target),
  ) {}

  to(seconds: number | undefined, values: Numbers<T>, options?: StepOptions): this {
    return this.change(seconds, values, false, options);
  }

  /** The same, by an amount. */
  by(seconds: number | undefined, values: Numbers<T>, options?: StepOptions): this {
    return this.change(seconds, values, true, options);
  }

  set(values: Partial<T>): this {
    return this.call(() => Object.assign(this.target, values));
  }

  delay(seconds: number | undefined): this {
    this.steps.push(new Lapse(seconds));
    return this;
  }

  call(action: () => void): this {
    this.steps.push(new Call(action));
    return this;
  }

  /** Runs other tweens (not started themselves) side by side, and goes on when the last has ended. */
  parallel(...tweens: Tween[]): this {
    this.steps.push(new Parallel(tweens));
    return this;
  }

  /** All steps of another tween, one after another, `times` times over. */
  repeat(times: number, tween: Tween): this {
    this.steps.push(new Repeat(tween, times));
    return this;
  }

  /** Turns all steps so far into an endless round. */
  forever(): this {
    const round = new Tween(this.target);
    round.steps.push(...this.steps.splice(0));
    this.steps.push(new Repeat(round, Number.POSITIVE_INFINITY));
    return this;
  }

  tag(tag: number): this {
    this.group = tag;
    return this;
  }

  hasTag(tag: number): boolean {
    return this.group === tag;
  }

  start(): this {
    this.begin();
    running.add(this);
    return this;
  }

  /** Starts it and tells when it is over: true at its end, false when it was stopped. */
  run(): Promise<boolean> {
    return new Promise(resolve => {
      this.settle = resolve;
      this.start();
    });
  }

  stop(): void {
    this.stopped = true;
    this.steps[this.current]?.stop?.();
    this.end(false);
  }

  private end(finished: boolean): void {
    running.delete(this);
    const settle = this.settle;
    this.settle = null;
    settle?.(finished);
  }

  private change(seconds: number | undefined, values: object, relative: boolean, options: StepOptions = {}): this {
    this.steps.push(new Change(this.target as Record<string, number>, seconds, values, relative, options));
    return this;
  }

  // ---- for the loop and for tweens that hold this one

  begin(): void {
    this.current = -1;
    this.stopped = false;
  }

  /** The time left over once all steps have ended, or -1. */
  advance(seconds: number): number {
    let left = seconds;
    while (this.current < this.steps.length) {
      if (this.current >= 0) {
        left = this.steps[this.current]!.advance(left);
        // One of the steps may have stopped it, or destroyed its owner.
        if (left < 0 || this.stopped || this.owner?.isValid === false) return -1;
      }
      this.current += 1;
      this.steps[this.current]?.begin();
    }
    return left;
  }

  /** One frame of a started tween. */
  tick(seconds: number): void {
    try {
      if (this.advance(seconds * this.speed) >= 0) this.end(true);
    } catch (error) {
      reportError(error);
      this.end(false);
    }
  }
}

function ownerOf(target: object): Node | null {
  if (target instanceof Node) return target;
  return target instanceof Component ? target.node : null;
}

class Lapse implements Step {
  protected elapsed = 0;
  protected readonly seconds: number;

  constructor(seconds: number | undefined) {
    // Lengths often come from a sound that may be missing: no length is no time.
    this.seconds = Math.max(0, Number(seconds) || 0);
  }

  begin(): void {
    this.elapsed = 0;
  }

  advance(seconds: number): number {
    this.elapsed += seconds;
    const left = this.elapsed - this.seconds;
    // Sums of frame times fall a hair short of round numbers.
    return left > -1e-6 ? Math.max(left, 0) : -1;
  }
}

class Change extends Lapse {
  private readonly ease: Ease;
  private from: Record<string, number> = {};

  constructor(
    private readonly target: Record<string, number>,
    seconds: number | undefined,
    private readonly values: object,
    private readonly relative: boolean,
    private readonly options: StepOptions,
  ) {
    super(seconds);
    this.ease = easing(options.easing);
  }

  override begin(): void {
    super.begin();
    this.from = {};
    for (const key of Object.keys(this.values)) this.from[key] = this.target[key]!;
  }

  override advance(seconds: number): number {
    const left = super.advance(seconds);
    const progress = this.ease(left >= 0 ? 1 : this.elapsed / this.seconds);
    for (const [key, value] of Object.entries(this.values) as [string, number][]) {
      const start = this.from[key]!;
      const end = this.relative ? start + value : value;
      this.target[key] = progress === 1 ? end : start + (end - start) * progress;
    }
    this.options.onUpdate?.(progress);
    return left;
  }
}

class Call implements Step {
  constructor(private readonly action: () => void) {}
  begin(): void {}
  advance(seconds: number): number {
    this.action();
    return seconds;
  }
}

class Parallel implements Step {
  private open: Tween[] = [];
  constructor(private readonly tweens: Tween[]) {}

  begin(): void {
    this.open = [...this.tweens];
    for (const tween of this.open) tween.begin();
  }

  advance(seconds: number): number {
    let left = seconds;
    this.open = this.open.filter(tween => {
      const rest = tween.advance(seconds);
      if (rest >= 0) left = Math.min(left, rest);
      return rest < 0;
    });
    return this.open.length ? -1 : left;
  }

  stop(): void {
    for (const tween of this.tweens) tween.stop();
  }
}

class Repeat implements Step {
  private rounds = 0;
  constructor(
    private readonly tween: Tween,
    private readonly times: number,
  ) {}

  begin(): void {
    this.rounds = 0;
    this.tween.begin();
  }

  advance(seconds: number): number {
    let left = seconds;
    while (this.rounds < this.times) {
      const before = left;
      left = this.tween.advance(left);
      if (left < 0) return -1;
      this.rounds += 1;
      this.tween.begin();
      // An endless round that takes no time would never give the frame back.
      if (left === before && this.times === Number.POSITIVE_INFINITY) return -1;
    }
    return left;
  }

  stop(): void {
    this.tween.stop();
  }
}

const running = new Set<Tween<never>>() as Set<Tween<object>>;

export const tween = <T extends object>(target: T, owner?: Node): Tween<T> => new Tween(target, owner);

/** Ends all tweens of an object, or those with the tag; they stop where they are and call nothing. Tells how many. */
export function stopTweens(target: object, tag?: number): number {
  const ended = [...running].filter(tween => tween.target === target && (tag === undefined || tween.hasTag(tag)));
  for (const tween of ended) tween.stop();
  return ended.length;
}

export const isTweening = (target: object): boolean => [...running].some(tween => tween.target === target);

export function advanceTweens(seconds: number, runs: (node: Node) => boolean): void {
  // What a callback starts now begins with the next frame.
  for (const tween of [...running]) {
    if (!running.has(tween)) continue;
    const owner = tween.owner;
    if (owner && !owner.isValid) tween.stop();
    else if (!owner || (owner.isActive && runs(owner))) tween.tick(seconds);
  }
}
