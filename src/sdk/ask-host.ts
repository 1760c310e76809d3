/**
 * Hosts report twice, late or never, they throw, and lack functions that others have. What is asked for through here is
 * answered once, whatever the host does.
 */
import { type Settle, settleOnce } from '#libs/core/settle';
import type { Adapter } from './adapter.ts';
import type { HostAnswers } from './host.ts';
import { log } from './log.ts';
import type { Timer } from './timer.ts';

/** So long a host may be silent, and a player be kept waiting. */
export const PATIENCE_SECONDS = 20;
const silence = { errMsg: '宿主没有回应' };

interface Hearing<Result> extends Pick<HostAnswers<Result>, 'success' | 'fail'> {
  /** A success after so long a silence that it was taken for a failure. */
  late?(result: Result): void;
}

/** `ask` hands the answers to the host's function. */
export function askHost<Result>(
  timer: Timer,
  { late, ...answers }: Hearing<Result>,
  ask: (answers: Settle<Result, unknown>) => void,
): void {
  const settle = settleOnce<Result, unknown>({ ...answers, complete: () => timer.removeTaskByTarget(settle) });
  let heard = settle;
  timer.restart(settle, PATIENCE_SECONDS, () => {
    heard = settleOnce({ success: late });
    settle.fail(silence);
  });
  try {
    ask({ success: result => heard.success(result), fail: error => heard.fail(error) });
  } catch (error) {
    settle.fail({ errMsg: String(error) });
  }
}

/** What the host says on the spot; nothing when it fails, or has no such function. */
export function hostSays<Answer>(ask: () => Answer): Answer | undefined {
  try {
    return ask();
  } catch (error) {
    log(`宿主没有回答 ${error}`);
    return undefined;
  }
}

const questions = ['getSystemInfoSync', 'getLaunchOptionsSync', 'getMiniGameVersion'] as const;

/** The start, analytics, ads and purchases all begin with these, and go on without an answer. */
export function guardQuestions(adapter: Adapter): void {
  for (const name of questions) {
    const ask: () => unknown = adapter[name];
    Object.assign(adapter, { [name]: Object.assign(() => hostSays(ask), ask) });
  }
}
