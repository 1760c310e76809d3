/**
 * Who waits for an answer. Every store takes the listener out before it calls it, so that a listener may
 * ask again at once, and one that fails leaves nothing behind.
 */
import { callSafely } from '#libs/core/settle';

export type AnswerListener<A extends unknown[]> = (...args: A) => void;

/** One place; a newer listener displaces the one that waits. */
export class ListenerSlot<A extends unknown[]> {
  private listener?: AnswerListener<A>;

  get isWaiting(): boolean {
    return this.listener !== undefined;
  }

  wait(listener?: AnswerListener<A>): void {
    this.listener = listener;
  }

  answer(...args: A): void {
    const { listener } = this;
    this.listener = undefined;
    callSafely(listener, ...args);
  }
}

/** One place per action; answers may name the action with blanks around it. */
export class ListenerMap<A extends unknown[]> {
  private readonly listeners = new Map<string, AnswerListener<A>>();

  wait(action: string, listener: AnswerListener<A>): void {
    this.listeners.set(action, listener);
  }

  answer(action: unknown, ...args: A): void {
    const key = String(action).trim();
    const listener = this.listeners.get(key);
    this.listeners.delete(key);
    callSafely(listener, ...args);
  }
}

/** First come, first served, separately for every key. */
export class ListenerQueues<A extends unknown[]> {
  private readonly queues = new Map<string, AnswerListener<A>[]>();

  wait(key: string, listener: AnswerListener<A>): void {
    const queue = this.queues.get(key);
    if (queue) queue.push(listener);
    else this.queues.set(key, [listener]);
  }

  answer(key: string, ...args: A): void {
    callSafely(this.queues.get(key)?.shift(), ...args);
  }

  /** Answers this listener out of turn, if it still waits. */
  answerOnly(listener: AnswerListener<A>, key: string, ...args: A): void {
    const queue = this.queues.get(key) ?? [];
    const index = queue.lastIndexOf(listener);
    if (index >= 0) callSafely(queue.splice(index, 1)[0], ...args);
  }
}
