import { callSafely } from '#libs/core/settle';
import type { AnswerListener } from '../pattern/replies.ts';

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
